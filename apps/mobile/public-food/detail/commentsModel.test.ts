/*
 * Checks the functions that add, remove, count and word comments, all on one small thread. The
 * cases share that thread, so they also rely on the functions leaving their input unchanged.
 */
import { commentText, countComments, replyTarget, withComment, withoutComment } from './commentsModel';

const reply = { id: 'r1', user_id: 'b', nickname: '小满', parent_comment_id: 'c1' };
const first = { id: 'c1', user_id: 'a', nickname: '阿拾', replies: [reply] };
/**
 * Three in all: c1, its answer r1, and c2, which has no list of answers.
 */
const comments = [first, { id: 'c2' }];

test('an answer to an answer stands last below the same comment', () => {
  const target = replyTarget(reply, first);
  expect(target).toEqual({ parentCommentId: 'c1', replyToUserId: 'b', nickname: '小满' });
  const after = withComment(comments, { id: 'r2' }, target);
  expect(after[0]!.replies).toEqual([reply, { id: 'r2' }]);
  expect(countComments(after)).toBe(4);
  expect(withComment(comments, { id: 'c3' })[0]).toEqual({ id: 'c3' });
});

// Without c1 its answer goes too, so 1 of 3 is left.
test.each([
  ['c1', 1],
  ['r1', 2],
])('without %s there are %d', (id, left) => {
  expect(countComments(withoutComment(comments, id))).toBe(left);
});

test.each([
  ['阿拾', '好吃'],
  ['小满', '回复 小满 · 好吃'],
])('an answer to %s reads "%s"', (reply_to_nickname, text) => {
  expect(commentText({ id: 'r2', content: '好吃', reply_to_nickname }, first)).toBe(text);
});
