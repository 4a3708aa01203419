/*
 * Checks the pure rules behind the follow lists: who is listed, what is known of them, and how
 * local changes meet later answers.
 */
import { buildFollowStates, changedSince, dedupeUsers, withoutUnfollowed } from './followModel';

/**
 * ' b ' tests trimming, the second 'a' must lose to the first, and 'c' has no state of its own.
 */
const users = [
  { id: 'a', is_following: false },
  { user_id: ' b ', is_following: true },
  { id: 'me', is_following: true },
  { id: 'c' },
  { id: 'a', is_following: true },
  { nickname: 'nobody' },
];

test('everybody is listed once, and only those with an id', () => {
  expect(dedupeUsers(users)).toEqual(users.slice(0, 4));
});

test.each([
  ['followers', 'me', { a: false, b: true }],
  ['following', 'b', { a: false, b: true }],
  ['following', 'me', { a: true, b: true, c: true }],
] as const)('among the %s of %s, the viewer follows %o', (type, ownerId, states) => {
  expect(buildFollowStates(users.slice(0, 4), { type, ownerId }, 'me')).toEqual(states);
});

// `a` changed and `c` is new, so both outlive the answer; `b` is as before and drops out. Two
// unfollowed make 20 - 2 = 18.
test('a follow that was sent meanwhile outlives an older answer; whoever was unfollowed moves the next page', () => {
  expect(changedSince({ a: true, b: true }, { a: false, b: true, c: true })).toEqual({ a: false, c: true });
  expect(withoutUnfollowed(20, { a: false, b: true, c: false })).toBe(18);
});
