/*
 * Checks that deleting a comment takes out its whole thread and lowers the count.
 */
import { feedItem } from '../../shared/testing/examples';
import { toFeedEntry } from '../feedEntry';
import { buildCommunityCommentSubtreeIds, withoutComments } from './postComments';

test('a comment takes its replies with it, and theirs, wherever they stand', () => {
  // The deepest reply stands before its parent, so one pass over the list would miss it.
  const comments = [
    { id: 'reply to a reply', parent_comment_id: 'reply' },
    { id: 'first' },
    { id: 'reply', parent_comment_id: 'first' },
    { id: 'another' },
  ];
  const gone = buildCommunityCommentSubtreeIds(comments, 'first');
  // Three comments go but the count says 2, so it must stop at 0 and not reach -1.
  const post = toFeedEntry(feedItem({ comments, comment_count: 2 }));
  expect(withoutComments(post, gone)).toMatchObject({ comments: [{ id: 'another' }], comment_count: 0 });
});
