/*
 * Keeps the searched words in the query cache and in device storage. Recording or removing a word
 * goes through change, which works out the new list from the cached one, updates the cache and
 * then writes it out.
 */
import { type QueryClient, useQuery, useQueryClient } from '@tanstack/react-query';
import { keyValueStore } from '../../shared/device/keyValueStore';
import { readJson, writeJson } from '../../shared/jsonStore';
import { parseHistory, SEARCH_HISTORY, searchedNow } from './searchHistory';

/**
 * Never goes stale, because each change below also updates the cache.
 */
const stored = {
  queryKey: ['community', 'search history'],
  queryFn: async () => parseHistory(await readJson(SEARCH_HISTORY)),
  staleTime: Infinity,
};

async function change(client: QueryClient, next: (history: string[]) => string[]) {
  // A search may begin before the history has been read.
  const words = next(await client.ensureQueryData(stored));
  // The cache comes first, so screens show the new list at once; a failed write is swallowed and
  // leaves the change in memory only.
  client.setQueryData(stored.queryKey, words);
  await writeJson(SEARCH_HISTORY, words).catch(() => {});
}

export const recordSearch = (client: QueryClient, keyword: string) =>
  change(client, (words) => searchedNow(words, keyword));

export function useSearchHistory() {
  const client = useQueryClient();
  const { data: history = [] } = useQuery(stored);
  return {
    history,
    removeHistoryItem: (keyword: string) =>
      change(client, (words) => words.filter((word) => word !== keyword)),
    clearHistory: () => {
      client.setQueryData(stored.queryKey, []);
      keyValueStore.remove(SEARCH_HISTORY).catch(() => {});
    },
  };
}
