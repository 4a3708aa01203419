/*
 * Applies each friend action to one set of lists and compares all four lists afterwards. A case
 * names just the lists it changes and is spread over `before`, so an unwanted change in another
 * list fails as well.
 */
import { type FriendAction, listsAfter } from './friendActions';
import { type FriendLists, type FriendTab, rowsOf } from './friendsModel';

/**
 * The ids cover the edge cases: "ann " is the same person as "ann" once trimmed, "ben" is both a
 * friend and a requester, "r3" names nobody, and the second block has only its own id to tell the
 * person by.
 */
const lists: FriendLists = {
  friends: [{ id: 'ann', nickname: '安安' }, { id: 'ben' }, { id: 'ann ' }],
  received: [
    { id: 'r1', counterpart_user_id: 'carl', counterpart_nickname: '卡尔' },
    { id: 'r2', counterpart_user_id: 'ben' },
    { id: 'r3' },
  ],
  sent: [{ id: 's1' }, { id: 's2' }],
  blocks: [{ id: 'b1', blocked_user_id: 'dora' }, { id: 'ann' }],
};

/** Whom each list names afterwards, with the answers to requests. */
function after(action: FriendAction, tab: FriendTab, index: number) {
  const { friends, received, sent, blocks } = listsAfter(action, rowsOf(tab, lists)[index]!, lists);
  return {
    friends: friends.map(({ id }) => id),
    received: received.map(({ status }) => status),
    sent: sent.map(({ id }) => id),
    blocks: blocks.map(({ id }) => id),
  };
}
const before = {
  friends: ['ann', 'ben', 'ann '],
  received: [undefined, undefined, undefined],
  sent: ['s1', 's2'],
  blocks: ['b1', 'ann'],
};

// Deleting "ann" removes both spellings. Blocking her also replaces her old block, so "local-ann"
// stands alone before "b1".
test.each([
  [
    'accept',
    'received',
    0,
    { friends: ['carl', 'ann', 'ben', 'ann '], received: ['accepted', undefined, undefined] },
  ],
  // A friend already, and somebody without an id.
  ['accept', 'received', 1, { received: [undefined, 'accepted', undefined] }],
  ['accept', 'received', 2, { received: [undefined, undefined, 'accepted'] }],
  ['reject', 'received', 0, { received: ['rejected', undefined, undefined] }],
  ['cancel', 'sent', 0, { sent: ['s2'] }],
  ['delete', 'friends', 0, { friends: ['ben'] }],
  ['block', 'friends', 0, { friends: ['ben'], blocks: ['local-ann', 'b1'] }],
  ['unblock', 'blocks', 0, { blocks: ['ann'] }],
] as const)('%s in %s, row %i', (action, tab, index, changed) => {
  expect(after(action, tab, index)).toEqual({ ...before, ...changed });
});
