import { useQueryClient } from '@tanstack/react-query';
import type { FriendBlockStatus } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { useScreenQuery } from '../../shared/queries';
import { SYSTEM_MESSAGE_USER_ID } from './privateMessages';

const keyOf = (userId: string) => ['messages', 'blocked', userId];

/** Whether one of the two has blocked the other; nothing while it isn't known. */
export const useBlockStatus = (userId: string) =>
  useScreenQuery({
    queryKey: keyOf(userId),
    queryFn: () => apiClient.getFriendBlockStatus(userId),
    enabled: userId !== SYSTEM_MESSAGE_USER_ID,
  });

export function useBlockChange(userId: string) {
  const client = useQueryClient();
  return (change: (known?: FriendBlockStatus) => FriendBlockStatus) =>
    client.setQueryData<FriendBlockStatus>(keyOf(userId), change);
}

/** Messages come with a word on whether the two are apart, but not on who wanted it. */
export function useBlockTold(userId: string) {
  const change = useBlockChange(userId);
  return (blocked?: boolean) => {
    if (blocked === undefined) return;
    change((known) => (blocked ? { ...known, blocked_either: true } : {}));
  };
}
