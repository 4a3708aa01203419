/*
 * Lists blocks, looks up the block status between two people, and sets or lifts a block. The route
 * types pair every method and path with its body and answer, and the operations send through the
 * shared `core` and hand its answer on unchanged.
 */
import type { Person } from '@velmora/domain/records/person';
import type { ApiCore } from './core';
import { requiredText } from './values';

/** An entry of the block list; its own id stands for the person's when that is missing. */
export interface BlockedUser extends Person {
  blocked_user_id?: string;
  blocked_at?: string;
  /** Counts when `blocked_at` is missing. */
  created_at?: string;
}

export interface FriendBlockStatus {
  is_blocked_by_me?: boolean;
  has_blocked_me?: boolean;
  blocked_either?: boolean;
}

export interface BlockRoutes {
  'GET /api/friend/blocks': { answer: { list?: BlockedUser[] } };
  'GET /api/friend/block-status/{userId}': { answer: FriendBlockStatus };
  'POST /api/friend/block': { body: { blocked_user_id: string }; answer: unknown };
  'DELETE /api/friend-blocks/{userId}': { answer: unknown };
}

const ID_MISSING = '缺少用户 ID';

export const blockOperations = (core: ApiCore) => ({
  listBlockedUsers: () => core.send('GET /api/friend/blocks'),

  getFriendBlockStatus: (userId: string) =>
    core.send('GET /api/friend/block-status/{userId}', { params: { userId } }),

  async blockUser(userId: string) {
    // The body is built before `send`, so a blank id sends nothing. Because the method is async,
    // the caller gets a rejected promise rather than a thrown error.
    const body = { blocked_user_id: requiredText(userId, ID_MISSING) };
    return core.send('POST /api/friend/block', { body });
  },

  async unblockUser(userId: string) {
    // The id goes into the path here, not into a body as it does for blocking.
    const params = { userId: requiredText(userId, ID_MISSING) };
    return core.send('DELETE /api/friend-blocks/{userId}', { params });
  },
});
