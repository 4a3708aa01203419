/*
 * Handles friends and friend requests: listing, searching, asking, answering, withdrawing and
 * ending a friendship. Each method maps to one row of the route table and sends it through
 * `core.send` with its default access, so a signed-in user is required once a request is due.
 * Search is the one method that may answer by itself.
 */
import type { Person } from '@velmora/domain/records/person';
import type { ApiCore } from './core';
import { optionalText, requiredText } from './values';

export interface FriendRequest {
  id: string;
  /** Missing counts as pending. */
  status?: string;
  counterpart_user_id?: string;
  from_user_id?: string;
  to_user_id?: string;
  counterpart_nickname?: string;
  from_nickname?: string;
  counterpart_avatar?: string;
  from_avatar?: string;
  created_at?: string;
}

export interface FriendRequestsOverview {
  received?: FriendRequest[];
  sent?: FriendRequest[];
}

export interface FoundPerson extends Person {
  is_friend?: boolean;
  /** A request to this person waits for an answer. */
  is_pending?: boolean;
}

export interface FriendSearch {
  nickname?: string;
  telephone?: string;
}

export interface FriendRoutes {
  'GET /api/friend/list': { answer: { list?: Person[] } };
  'GET /api/friend/count': { answer: { count: number } };
  'GET /api/friend/search': { query: FriendSearch; answer: { list?: FoundPerson[] } };
  'GET /api/friend/requests/all': { answer: FriendRequestsOverview };
  'POST /api/friend/request': { body: { to_user_id: string }; answer: unknown };
  'POST /api/friend/request/{requestId}/respond': {
    body: { action: 'accept' | 'reject' };
    answer: unknown;
  };
  'DELETE /api/friend/request/{requestId}': { answer: unknown };
  'DELETE /api/friend/{userId}': { answer: unknown };
}

export const friendOperations = (core: ApiCore) => ({
  listFriends: () => core.send('GET /api/friend/list'),

  getFriendCount: () => core.send('GET /api/friend/count'),

  // A plain string is taken as a nickname, even if it consists of digits; to search by number,
  // pass `{ telephone: '138' }`.
  async searchFriends(search: string | FriendSearch) {
    const { nickname, telephone } = typeof search === 'string' ? { nickname: search } : search;
    const query = { nickname: optionalText(nickname), telephone: optionalText(telephone) };
    // Text that is blank after trimming has become undefined, so a search for nothing ends here
    // with an empty list, without a request or a need for a token.
    if (!query.nickname && !query.telephone) return { list: [] };
    return core.send('GET /api/friend/search', { query });
  },

  getFriendRequestsOverview: () => core.send('GET /api/friend/requests/all'),

  // Async so that a blank id rejects the promise instead of throwing at the call.
  async sendFriendRequest(userId: string) {
    const body = { to_user_id: requiredText(userId, '缺少用户 ID') };
    return core.send('POST /api/friend/request', { body });
  },

  // Accepting and rejecting share one route; the body alone tells them apart.
  respondFriendRequest: (requestId: string, action: 'accept' | 'reject') =>
    core.send('POST /api/friend/request/{requestId}/respond', { params: { requestId }, body: { action } }),

  // Takes the id of the request, whereas `deleteFriend` takes the id of the person.
  async cancelSentFriendRequest(requestId: string) {
    const params = { requestId: requiredText(requestId, '缺少好友申请 ID') };
    return core.send('DELETE /api/friend/request/{requestId}', { params });
  },

  deleteFriend: (userId: string) => core.send('DELETE /api/friend/{userId}', { params: { userId } }),
});
