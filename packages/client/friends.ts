import type { ApiCore } from './core';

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

export interface FriendRoutes {
  'GET /api/friend/requests/all': { answer: FriendRequestsOverview };
}

export const friendOperations = (core: ApiCore) => ({
  getFriendRequestsOverview: () => core.send('GET /api/friend/requests/all'),
});
