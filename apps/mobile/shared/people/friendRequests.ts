import type { FriendRequest } from '@velmora/client';

/** 'pending', 'accepted' or 'rejected'; nobody has answered one without a status. */
export const requestStatus = ({ status }: FriendRequest) => status?.trim().toLowerCase() || 'pending';

/** What every badge for friend requests counts. */
export const pendingRequests = (requests: FriendRequest[] = []) =>
  requests.filter((request) => requestStatus(request) === 'pending');
