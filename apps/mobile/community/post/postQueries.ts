import { useQueryClient } from '@tanstack/react-query';
import { type FeedTargetType, VelmoraApiError } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { changeItem, type Pages, useScreenQuery } from '../../shared/queries';
import { ENTRY_LISTS, entryPageKey, FEEDS, useEntryRemoval } from '../entryQueries';
import { type FeedEntry, getFeedTargetKey, withNews } from '../feedEntry';

/**
 * One entry whole; until it is there, what the feed knows of it. Of what kind it is, the way to it says.
 * What is new about it shows in the lists as well, before anybody goes back to them.
 */
export function usePost(target_type: FeedTargetType, target_id: string) {
  const client = useQueryClient();
  const takeOut = useEntryRemoval();
  const id = getFeedTargetKey(target_type, target_id);
  return useScreenQuery({
    queryKey: entryPageKey(id),
    queryFn: async ({ signal }): Promise<FeedEntry | null> => {
      try {
        const { item } = await apiClient.communityGetContext(target_id, target_type);
        if (!item?.record) return null;
        const post = { ...item, id, target_type, target_id };
        // Given up because of a later like or comment, it would undo that in the lists.
        if (!signal.aborted) {
          changeItem<FeedEntry>(client, ENTRY_LISTS, id, (entry) => withNews(entry, post));
        }
        return post;
      } catch (error) {
        if (!(error instanceof VelmoraApiError && error.status === 404)) throw error;
        // Deleted, or its author has been blocked in the meantime: what was shown of it goes too.
        await takeOut(id);
        return null;
      }
    },
    placeholderData: () =>
      client
        .getQueriesData<Pages<FeedEntry>>({ queryKey: FEEDS })
        .flatMap(([, feed]) => feed?.pages.flatMap(({ items }) => items) ?? [])
        .find((entry) => entry.id === id),
  });
}
