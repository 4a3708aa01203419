import { type FeedTargetType, VelmoraApiError } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { useScreenQuery } from '../../shared/queries';
import { entryPageKey } from '../entryQueries';
import { type FeedEntry, getFeedTargetKey } from '../feedEntry';

/** One entry whole. Of what kind it is, the way to it says. */
export function usePost(target_type: FeedTargetType, target_id: string) {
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
  });
}
