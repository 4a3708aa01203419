/*
 * Holds what the friend actions say and what they do to the lists. Confirmations are the questions
 * put beforehand, doneText is the message afterwards, and listsAfter works out the new lists
 * without asking the backend again. It returns new objects and leaves the given lists untouched,
 * so it can serve as an updater for cached data.
 */
import type { FriendRequest } from '@velmora/client';
import { blockUserId, friendId, type FriendLists, type FriendRow } from './friendsModel';

export type FriendAction = 'accept' | 'reject' | 'cancel' | 'delete' | 'block' | 'unblock';

interface Confirmation {
  title: string;
  message: (name: string) => string;
  confirmText: string;
  danger: boolean;
}

/** What is asked before it is done. Accepting needs no second thought. */
export const confirmations: Record<Exclude<FriendAction, 'accept'>, Confirmation> = {
  reject: {
    title: '拒绝好友申请',
    message: (name) => `确定拒绝「${name}」的好友申请吗？`,
    confirmText: '拒绝',
    danger: true,
  },
  cancel: {
    title: '撤销申请',
    message: (name) => `确定撤销对「${name}」的好友申请吗？`,
    confirmText: '撤销',
    danger: true,
  },
  delete: {
    title: '删除好友',
    message: (name) => `确定删除好友「${name}」吗？删除后需要重新添加。`,
    confirmText: '删除',
    danger: true,
  },
  block: {
    title: '拉黑用户',
    message: (name) => `拉黑「${name}」后会解除好友关系，双方无法私信、加好友，也不会在圈子里互相看到内容。`,
    confirmText: '拉黑',
    danger: true,
  },
  unblock: {
    title: '解除拉黑',
    message: (name) => `确定解除对「${name}」的拉黑吗？解除后不会自动恢复好友关系。`,
    confirmText: '解除',
    danger: false,
  },
};

export const doneText: Record<FriendAction, (name: string) => string> = {
  accept: (name) => `已添加${name}为好友`,
  reject: (name) => `已拒绝${name}的好友申请`,
  cancel: (name) => `已撤销对${name}的好友申请`,
  delete: (name) => `已删除好友${name}`,
  block: (name) => `已将${name}加入黑名单`,
  unblock: (name) => `已解除对${name}的拉黑`,
};

/** What the backend knows the row's matter by: a request by its own id, anything else by the person's. */
export const subjectOf = (row: FriendRow) => ('request' in row ? row.request.id : row.userId);

/** The lists once the backend has agreed. They change in place; the next load brings its own. */
export function listsAfter(
  action: FriendAction,
  row: FriendRow,
  lists: FriendLists,
  now = new Date(),
): FriendLists {
  const { userId, name: nickname, picture: avatar } = row;
  // A function, so that the requests are gone through only for accept and reject. An answered
  // request stays in the list with its new status, whereas a cancelled one is taken out.
  const answered = (status: string) => lists.received.map(withStatus(subjectOf(row), status));
  // Ids are compared after trimming, so several entries for one person go together.
  const otherFriends = lists.friends.filter((friend) => friendId(friend) !== userId);
  const otherBlocks = lists.blocks.filter((block) => blockUserId(block) !== userId);
  switch (action) {
    case 'accept': {
      // Equal lengths mean the filter removed nobody, so the person isn't a friend yet. With
      // friends ann and ben, accepting carl leaves 2 of 2 and puts him first; accepting ben leaves
      // 1 of 2 and keeps the list as it is. Without a user id nobody is added.
      const isNew = userId && otherFriends.length === lists.friends.length;
      const friends = isNew ? [{ id: userId, nickname, avatar }, ...lists.friends] : lists.friends;
      return { ...lists, friends, received: answered('accepted') };
    }
    case 'reject':
      return { ...lists, received: answered('rejected') };
    case 'cancel':
      return { ...lists, sent: lists.sent.filter(({ id }) => id !== subjectOf(row)) };
    case 'delete':
      return { ...lists, friends: otherFriends };
    case 'block': {
      // The backend's id for the new block isn't known here, so "ann" gets the made-up
      // "local-ann". Rows and unblocking go by blocked_user_id, which blockUserId prefers. Putting
      // the block before otherBlocks keeps a person from appearing twice under one row key.
      const ids = { id: `local-${userId}`, blocked_user_id: userId };
      const block = { ...ids, nickname, avatar, blocked_at: now.toISOString() };
      return { ...lists, friends: otherFriends, blocks: [block, ...otherBlocks] };
    }
    case 'unblock':
      return { ...lists, blocks: otherBlocks };
  }
}

/**
 * Requests that don't match are passed on as the same objects.
 */
const withStatus = (id: string, status: string) => (request: FriendRequest) =>
  request.id === id ? { ...request, status } : request;
