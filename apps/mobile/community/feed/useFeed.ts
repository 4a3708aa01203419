/*
 * Opens the feed with what the device kept, loads it page by page and stores its beginning again.
 * useFeedBeginning puts the stored pages into the query cache under the key that useFeed reads, so
 * it has to be done before useFeed starts. Both build their keys from the filters, so useFeed
 * needs them in the form feedQueryParams gives.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import type { CommunityFeedFilters } from '@velmora/client';
import { useEffect, useRef } from 'react';
import { apiClient } from '../../shared/apiClient';
import { type Pages, usePages } from '../../shared/queries';
import { useAuth } from '../../shared/session/AuthProvider';
import { FEEDS } from '../entryQueries';
import { COMMENTS_IN_LISTS, dedupeFeedItems, type FeedEntry } from '../feedEntry';
import { feedQueryParams } from '../filters/feedFilters';
import type { FeedPreferences } from '../filters/feedPreferences';
import { COMMUNITY_FEED_CACHE_LIMIT, feedCacheStorageKey, readFeedCache, saveFeedCache } from './feedCache';
import { COMMUNITY_FEED_PAGE_SIZE, isShown, keptPages, toFeedPart } from './feedPages';

/**
 * The wait before the beginning is stored. Whatever runs the effect again meanwhile starts it
 * anew, so a burst of changes ends in one write.
 */
const CALM_MS = 800;
/** In pages. */
const MOST_MOVED = 5;

const feedKey = (filters: CommunityFeedFilters) => [...FEEDS, filters];

/** Tells when the feed may open: with what the device kept of it, which the backend's answer would else overtake. */
export function useFeedBeginning(preferences: FeedPreferences | undefined) {
  // The store is read once: the query never goes stale, and its key holds neither user nor
  // filters. isFetched also turns true after an error, so a failed read does not keep the feed
  // shut.
  const client = useQueryClient();
  return useQuery({
    queryKey: ['community', 'kept feed'],
    queryFn: async () => {
      const { userKey, filters, priorityIds } = preferences!;
      const query = feedQueryParams(filters, priorityIds);
      const kept = await readFeedCache(feedCacheStorageKey(userKey, query));
      if (kept?.list.length) client.setQueryData(feedKey(query), keptPages(kept));
      return true;
    },
    enabled: preferences !== undefined,
    staleTime: Infinity,
    gcTime: Infinity,
  }).isFetched;
}

/** The feed of one person through one filter. */
export function useFeed(userKey: string, filters: CommunityFeedFilters) {
  const { isAuthenticated } = useAuth();
  const client = useQueryClient();
  const queryKey = feedKey(filters);

  const ask = async (offset: number) => {
    const query = {
      offset,
      limit: COMMUNITY_FEED_PAGE_SIZE,
      includeComments: true,
      commentsLimit: COMMENTS_IN_LISTS,
      params: filters,
    };
    const answer = isAuthenticated
      ? apiClient.communityGetFeed(query)
      : apiClient.communityGetPublicFeed(query);
    return toFeedPart(await answer, offset);
  };
  const pages = usePages<FeedEntry>(queryKey, async (from = 0) => {
    let part = await ask(Number(from));
    const shown = client.getQueryData<Pages<FeedEntry>>(queryKey);
    // Only a page that follows directly on the last one shown is checked for repeats. When pages
    // are loaded afresh, known entries are expected and pass as they are.
    if (!shown || shown.pages.at(-1)?.next !== from) return part;
    // So much was shared since that a whole page of what is shown has moved down.
    for (let more = 0; more < MOST_MOVED && isShown(part, shown) && part.next !== undefined; more += 1) {
      // With 20 entries shown and 10 shared since, offset 20 brings the former 10 to 19 again, all
      // known, so 30 is tried next.
      part = await ask(Number(part.next));
    }
    // If there is still nothing new, an empty page without a next offset is handed over in place
    // of the repeats.
    return isShown(part, shown) ? { items: [] } : part;
  });

  const { hasMore } = pages;
  // Each part is free of doubles only in itself; entries that moved down can be in two pages.
  // While nothing is loaded this stays undefined, which FeedList tells apart from an empty feed.
  const entries = pages.items && dedupeFeedItems(pages.items);
  useKeptFeed(feedCacheStorageKey(userKey, filters), entries, hasMore);

  return { ...pages, items: entries };
}

/** Keeps the beginning of the feed for the next start of the app. */
function useKeptFeed(storageKey: string, entries: FeedEntry[] | undefined, hasMore: boolean) {
  const kept = useRef<FeedEntry[]>([]);
  useEffect(() => {
    if (!entries) return;
    const beginning = entries.slice(0, COMMUNITY_FEED_CACHE_LIMIT);
    // What is scrolled to further down changes nothing here.
    if (isSame(beginning, kept.current)) return;
    const timer = setTimeout(() => {
      kept.current = beginning;
      // With 45 entries loaded only 30 are stored, so more is noted even when the backend has no
      // further page.
      saveFeedCache(storageKey, beginning, hasMore || entries.length > beginning.length);
    }, CALM_MS);
    return () => clearTimeout(timer);
  }, [storageKey, entries, hasMore]);
}

/**
 * Compares the objects and not their ids, so an entry replaced by a changed copy is stored again.
 */
const isSame = (some: FeedEntry[], others: FeedEntry[]) =>
  some.length === others.length && some.every((entry, index) => entry === others[index]);
