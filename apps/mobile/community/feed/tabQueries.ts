/*
 * Loads what stands above the feed for somebody signed in: the top of the ranking and three
 * counts. The queries run only while signed in, and their keys begin with RANKING or WAITING, so a
 * pull on the feed can invalidate each group at once.
 */
import { apiClient } from '../../shared/apiClient';
import { pendingRequests } from '../../shared/people/friendRequests';
import { WAITING, type Waiting } from '../../shared/people/waitingCounts';
import { useScreenQuery } from '../../shared/queries';
import { useAuth } from '../../shared/session/AuthProvider';

export const RANKING = ['community', 'ranking'];

/** What only somebody signed in sees above the feed. */
export function useTabNews() {
  const { isAuthenticated: enabled } = useAuth();
  const ranking = useScreenQuery({
    queryKey: RANKING,
    // An answer without a list becomes an empty one, as a query function must not return
    // undefined.
    queryFn: async () => (await apiClient.communityGetCheckinLeaderboard()).list?.slice(0, 3) ?? [],
    enabled,
  });
  return { ranking, unread: useCommunityBadges(enabled) };
}

export type TabNews = ReturnType<typeof useTabNews>;

/** What waits to be read or answered. A count that can't be told shows no badge. */
function useCommunityBadges(enabled: boolean) {
  const interactions = useCount('interactions', enabled, async () => {
    // Only the count is used, so one notification is enough to ask for.
    const { unread_count } = await apiClient.listCommunityNotifications({ limit: 1 });
    return unread_count;
  });
  const messages = useCount(
    'messages',
    enabled,
    async () => (await apiClient.getUnreadPrivateMessageCount()).count,
  );
  const friendRequests = useCount('friend requests', enabled, async () => {
    const { received } = await apiClient.getFriendRequestsOverview();
    return pendingRequests(received).length;
  });
  return { interactions, messages, friendRequests };
}

function useCount(name: Waiting, enabled: boolean, load: () => Promise<number | undefined>) {
  const { data, isError } = useScreenQuery({
    queryKey: [...WAITING, name],
    // Undefined or unreadable counts become NaN and then 0, and -2 is raised to 0.
    queryFn: async () => Math.max(0, Number(await load()) || 0),
    enabled,
  });
  // After a failed refresh data still holds the former count, so the error is asked about first.
  return isError ? 0 : (data ?? 0);
}
