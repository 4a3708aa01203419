import { useQueryClient } from '@tanstack/react-query';
import { apiClient } from '../shared/apiClient';
import { useTellFailure } from '../shared/forms/useTellFailure';
import { changeHeld, changeItem, sendChange } from '../shared/queries';
import { withoutItems } from '../shared/withoutItems';
import { type FeedEntry, withLike } from './feedEntry';

const ENTRIES = ['community', 'entries'];

/** The key of every `usePages` list of `FeedEntry` begins so: a like then shows in all of them. */
export const ENTRY_LISTS = [...ENTRIES, 'lists'];

/** Of those lists the ones whose entries have all that stands at the top of an entry's page. */
export const FEEDS = [...ENTRY_LISTS, 'feed'];

/** Of an entry on its own page, held as one `FeedEntry`. */
export const entryPageKey = (id: string) => [...ENTRIES, 'page', id];

/** Changes an entry wherever it is shown. */
export function useEntryChange() {
  const client = useQueryClient();
  return (id: string, change: (entry: FeedEntry) => FeedEntry) => {
    changeItem(client, ENTRY_LISTS, id, change);
    client.setQueryData<FeedEntry>(entryPageKey(id), (entry) => entry && change(entry));
  };
}

/** Tells the backend of a change while that is shown: what was asked for before it doesn't undo it. */
export function useSendChange() {
  const client = useQueryClient();
  return <Answer>(send: () => Promise<Answer>) => sendChange(client, ENTRIES, send);
}

/** Of a new or changed entry, whose place in the lists only the backend knows. Long lists are asked for, too. */
export function useEntryNews() {
  const client = useQueryClient();
  return () => client.invalidateQueries({ queryKey: ENTRIES });
}

/** Takes an entry out of all lists. */
export function useEntryRemoval() {
  const client = useQueryClient();
  return (gone: string) =>
    changeHeld(client, ENTRY_LISTS, (data) => withoutItems(data, ({ id }) => id === gone));
}

/** Whose like is on its way. One at a time: a second tap would otherwise overtake the first. */
const liking = new Set<string>();

/** Likes an entry or takes the like back: at once, and only this is undone when the backend refuses. */
export function useLike({ id, target_id, target_type, liked }: FeedEntry) {
  const change = useEntryChange();
  const send = useSendChange();
  const tellFailure = useTellFailure();
  return async () => {
    if (!target_id || liking.has(id)) return;
    liking.add(id);
    const show = (state: boolean) => change(id, (entry) => withLike(entry, state));
    show(!liked);
    try {
      await send(() =>
        liked
          ? apiClient.communityUnlike(target_id, target_type)
          : apiClient.communityLike(target_id, target_type),
      );
      // What was loaded in the meantime may have brought the old state back.
      show(!liked);
    } catch (error) {
      show(Boolean(liked));
      tellFailure('操作失败', error);
    }
    liking.delete(id);
  };
}
