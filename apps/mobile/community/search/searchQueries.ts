/*
 * Fetches the two lists of a community search, entries and people, page by page, and shares the
 * totals between them. Both lists ask through useSearchPage, which records the keyword, requests
 * one tab from an offset and writes both totals into the query cache under the search.
 * useFoundCounts only watches that cache entry.
 */
import { skipToken, useQuery, useQueryClient } from '@tanstack/react-query';
import type { CommunitySearchPage, CommunitySearchTab, CommunitySearchUserHit } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { nextOffset } from '../../shared/nextOffset';
import { usePages } from '../../shared/queries';
import { ENTRY_LISTS } from '../entryQueries';
import { type FeedEntry, hitAsEntry } from '../feedEntry';
import { recordSearch } from './useSearchHistory';

const PAGE_SIZE = 20;

/** The words that were looked for. Another number is another search, even for the same words. */
export interface Search {
  keyword: string;
  number: number;
}

interface Counts {
  content: number;
  users: number;
}

/**
 * With no search the key ends in undefined, an entry that is not written here, so the counts stay
 * at zero. The query that reads this key has a skipToken and waits for setQueryData instead of
 * fetching.
 */
const countsKey = (search?: Search) => ['community', 'search counts', search];

/** How much was found in all; any answer tells both. */
export const useFoundCounts = (search?: Search) =>
  useQuery<Counts>({ queryKey: countsKey(search), queryFn: skipToken }).data ?? { content: 0, users: 0 };

function useSearchPage(search: Search) {
  const client = useQueryClient();
  return async <Tab extends CommunitySearchTab>(tab: Tab, offset: number) => {
    const { keyword } = search;
    // Not awaited, so the request does not wait for storage.
    recordSearch(client, keyword);
    const page: CommunitySearchPage<Tab> = await apiClient.communitySearch({
      keyword,
      tab,
      offset,
      limit: PAGE_SIZE,
    });
    const { list = [], content_count = 0, user_count = 0 } = page;
    const counts: Counts = { content: content_count, users: user_count };
    client.setQueryData(countsKey(search), counts);
    return { list, next: nextOffset(offset, page), counts };
  };
}

/** Tells when nobody wrote about it, but somebody is called so. */
export function useFoundEntries(search: Search, onOnlyPeople: () => void) {
  const client = useQueryClient();
  const ask = useSearchPage(search);
  // Starting with ENTRY_LISTS lets whatever addresses that prefix in the cache reach search
  // results too.
  const queryKey = [...ENTRY_LISTS, 'search', search];
  return usePages<FeedEntry>(queryKey, async (from = 0) => {
    // Data under this key means an answer came in before, so later pages and refetches do not call
    // onOnlyPeople again. A first answer of 0 entries and 3 people calls it; 0 and 0 does not.
    const isFirst = !client.getQueryData(queryKey);
    const { list, next, counts } = await ask('content', Number(from));
    if (isFirst && !counts.content && counts.users) onOnlyPeople();
    return { items: list.map(hitAsEntry), next };
  });
}

export function useFoundPeople(search: Search) {
  const ask = useSearchPage(search);
  return usePages<CommunitySearchUserHit>(['community', 'search people', search], async (from = 0) => {
    const { list, next } = await ask('users', Number(from));
    return { items: list, next };
  });
}
