/*
 * Serves the stored feed preferences from the query cache and lets screens change them. A change
 * is put into the cache first, so it is drawn at once, and then written to the device. Filters
 * stay changed even if that write fails, while a priority author is rolled back and the person is
 * told.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { useAuth } from '../../shared/session/AuthProvider';
import type { FeedFilterPreferences } from './feedFilters';
import {
  readFeedPreferences,
  writeFilters,
  writePriorityAuthorIds,
  type FeedPreferences,
} from './feedPreferences';

const queryKey = ['community', 'preferences'];

/** How this person reads the feed; nothing until the device has told. */
export function useFeedPreferences() {
  const { isAuthenticated } = useAuth();
  const { alert } = useAppDialog();
  const client = useQueryClient();
  const { data } = useQuery({
    queryKey,
    queryFn: () => readFeedPreferences(isAuthenticated),
    staleTime: Infinity,
    gcTime: Infinity,
  });
  if (!data) return undefined;

  // Merges part of the preferences into the cached entry; if the cache has none, the drawn data is
  // the base.
  const show = (changes: Partial<FeedPreferences>) =>
    client.setQueryData<FeedPreferences>(queryKey, (now = data) => ({ ...now, ...changes }));
  const { userKey, priorityIds } = data;
  return {
    ...data,
    changeFilters: (changes: Partial<FeedFilterPreferences>) => {
      // Two changes may come before the first is drawn.
      const now = client.getQueryData<FeedPreferences>(queryKey)?.filters ?? data.filters;
      const filters = { ...now, ...changes };
      show({ filters });
      writeFilters(userKey, filters);
    },
    togglePriorityAuthor: async (id: string) => {
      // Taken before anything changes, as it decides both the new list and the words of the
      // message.
      const was = priorityIds.includes(id);
      const ids = was ? priorityIds.filter((known) => known !== id) : [...priorityIds, id];
      show({ priorityIds: ids });
      try {
        await writePriorityAuthorIds(userKey, ids);
        alert(was ? '已取消特别关注' : '已设为特别关注', undefined, 'success');
      } catch {
        // The new list is already on screen, so the one from before the tap is put back.
        show({ priorityIds });
        alert('保存特别关注失败', '请稍后重试。', 'danger');
      }
    },
  };
}
