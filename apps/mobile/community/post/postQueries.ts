import { useQueryClient } from '@tanstack/react-query';
import { type FeedTargetType, VelmoraApiError } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { type Pages, useScreenQuery } from '../../shared/queries';
import { entryPageKey, FEEDS } from '../entryQueries';
import { type FeedEntry, getFeedTargetKey } from '../feedEntry';

/** One entry whole; until it is there, what the feed knows of it. Of what kind it is, the way to it says. */
export function usePost(target_type: FeedTargetType, target_id: string) {
  const client = useQueryClient();
  const id = getFeedTargetKey(target_type, target_id);
  return useScreenQuery({
    queryKey: entryPageKey(id),
    queryFn: async (): Promise<FeedEntry | null> => {
      try {
        const { item } = await apiClient.communityGetContext(target_id, target_type);
        return item?.record ? { ...item, id, target_type, target_id } : null;
      } catch (error) {
        // Deleted, or its author has been blocked in the meantime: what was shown of it goes too.
        if (error instanceof VelmoraApiError && error.status === 404) return null;
        throw error;
      }
    },
    placeholderData: () =>
      client
        .getQueriesData<Pages<FeedEntry>>({ queryKey: FEEDS })
        .flatMap(([, feed]) => feed?.pages.flatMap(({ items }) => items) ?? [])
        .find((entry) => entry.id === id),
  });
}
