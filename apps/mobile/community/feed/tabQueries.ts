import { apiClient } from '../../shared/apiClient';
import { pendingRequests } from '../../shared/people/friendRequests';
import { useScreenQuery } from '../../shared/queries';
import { WAITING, type Waiting } from '../../shared/people/waitingCounts';

export const RANKING = ['community', 'ranking'];

/** The best of this week's check-ins. */
export const useRanking = () =>
  useScreenQuery({
    queryKey: RANKING,
    queryFn: async () => (await apiClient.communityGetCheckinLeaderboard()).list?.slice(0, 3) ?? [],
  });

/** What waits to be read or answered. A count that can't be told shows no badge. */
export function useCommunityBadges() {
  const interactions = useCount('interactions', async () => {
    const { unread_count } = await apiClient.listCommunityNotifications({ limit: 1 });
    return unread_count;
  });
  const messages = useCount('messages', async () => (await apiClient.getUnreadPrivateMessageCount()).count);
  const friendRequests = useCount('friend requests', async () => {
    const { received } = await apiClient.getFriendRequestsOverview();
    return pendingRequests(received).length;
  });
  return { interactions, messages, friendRequests };
}

function useCount(name: Waiting, load: () => Promise<number | undefined>) {
  const { data, isError } = useScreenQuery({
    queryKey: [...WAITING, name],
    queryFn: async () => Math.max(0, Number(await load()) || 0),
  });
  return isError ? 0 : (data ?? 0);
}
