/*
 * Checks the texts and rows that friendsModel makes: the age of a request, the date of a block,
 * whom a row is about, the counts and the search. Times are reckoned from one fixed moment, so the
 * results don't depend on the day the tests run.
 */
import { blockDate, countOf, type FriendLists, requestAge, rowsOf } from './friendsModel';

/**
 * Months count from zero, so this is noon on 20 May 2026, local time.
 */
const now = new Date(2026, 4, 20, 12);
/**
 * Negative seconds lie ahead: ago(-5) is five seconds after `now`, which still has to read as just
 * now.
 */
const ago = (seconds: number) => new Date(now.getTime() - seconds * 1000).toISOString();
const [MINUTE, HOUR] = [60, 3600];

// The cases sit on the borders. One second short of 24 hours still counts hours, 24 hours up to
// just under 48 is yesterday, and 48 exactly becomes a date. A date in another year carries its
// year.
test.each([
  [undefined, '好友申请'],
  ['soon', '好友申请'],
  [ago(-5), '刚刚'],
  [ago(24 * HOUR - 1), '23小时前'],
  [ago(24 * HOUR), '昨天'],
  [ago(48 * HOUR - MINUTE), '昨天'],
  [ago(48 * HOUR), '5月18日'],
  [ago(365 * 24 * HOUR), '2025年5月20日'],
])('a request of %s reads "%s"', (created_at, text) => {
  expect(requestAge(created_at, now)).toBe(text);
});

test.each([
  [{}, '已加入黑名单'],
  [{ blocked_at: '?' }, '拉黑于 近期'],
  [{ created_at: ago(0) }, '拉黑于 5月20日'],
])('a block of %o reads "%s"', (dates, text) => {
  expect(blockDate({ id: 'b', ...dates }, now)).toBe(text);
});

/**
 * "r2" checks that spaces and capitals don't hide an answer, which leaves one received request to
 * count. "s1" carries one's own nickname, which must not be shown as the other side's.
 */
const lists: FriendLists = {
  friends: [{ id: ' f1 ', nickname: 'Ann Lee ' }, { id: 'f2' }],
  received: [
    { id: 'r1', from_user_id: 'u1', to_user_id: 'me', from_nickname: '阿月' },
    { id: 'r2', status: ' Accepted ', counterpart_user_id: 'u2' },
  ],
  sent: [{ id: 's1', from_user_id: 'me', to_user_id: 'u3', from_nickname: '我', status: 'pending' }],
  blocks: [{ id: 'u4' }, { id: 'b2', blocked_user_id: 'u5' }],
};

test('requests concern the other side, and only those without an answer are counted', () => {
  const shown = (tab: keyof FriendLists) => rowsOf(tab, lists).map(({ userId, name }) => [userId, name]);
  expect(shown('received')).toEqual([
    ['u1', '阿月'],
    ['u2', '用户'],
  ]);
  expect(shown('sent')).toEqual([['u3', '用户']]);
  expect(shown('blocks').map(([id]) => id)).toEqual(['u4', 'u5']);
  expect([countOf('friends', lists), countOf('received', lists), countOf('sent', lists)]).toEqual([2, 1, 1]);
});

// A blank query keeps everybody. "用" finds f2, who has no nickname and is searched by the fallback
// name.
test.each([
  ['  ', ['f1', 'f2']],
  [' LEE', ['f1']],
  ['用', ['f2']],
  ['x', []],
])('the search for "%s" finds %o', (query, ids) => {
  expect(rowsOf('friends', lists, query).map(({ userId }) => userId)).toEqual(ids);
});
