import { useFocusEffect } from '@react-navigation/native';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import type { CommunityFeedFilters } from '@velmora/client';
import { useEffect, useRef } from 'react';
import { apiClient } from '../../shared/apiClient';
import { useAuth } from '../../shared/session/AuthProvider';
import { type Pages, usePages } from '../../shared/queries';
import { FEEDS } from '../entryQueries';
import { dedupeFeedItems, type FeedEntry } from '../feedEntry';
import { COMMUNITY_FEED_CACHE_LIMIT, feedCacheStorageKey, readFeedCache, saveFeedCache } from './feedCache';
import { asLeft, COMMUNITY_FEED_PAGE_SIZE, continued, isShown, toFeedPart } from './feedPages';

const CALM_MS = 800;
/** In pages. */
const MOST_MOVED = 5;

/** The feed of one person through one filter. */
export function useFeed(userKey: string, filters: CommunityFeedFilters) {
  const { isAuthenticated } = useAuth();
  const client = useQueryClient();
  const queryKey = [...FEEDS, filters];
  const storageKey = feedCacheStorageKey(userKey, filters);
  const known = () => client.getQueryData<Pages<FeedEntry>>(queryKey);

  useQuery({
    queryKey: ['community', 'kept feed', storageKey],
    queryFn: async () => {
      const kept = await readFeedCache(storageKey);
      // The backend may have been quicker.
      if (kept && !known()) {
        const page = { items: kept.list, next: kept.hasMore ? kept.list.length : undefined };
        client.setQueryData(queryKey, asLeft({ pages: [page], pageParams: [undefined] }));
      }
      return true;
    },
    staleTime: Infinity,
  });

  const ask = async (offset: number) => {
    const query = {
      offset,
      limit: COMMUNITY_FEED_PAGE_SIZE,
      includeComments: true,
      commentsLimit: 5,
      params: filters,
    };
    const answer = isAuthenticated
      ? apiClient.communityGetFeed(query)
      : apiClient.communityGetPublicFeed(query);
    return toFeedPart(await answer, offset);
  };
  const pages = usePages<FeedEntry>(queryKey, async (from) => {
    let part = await ask(Number(from ?? 0));
    if (from === undefined) return continued(part, known()?.pages[0]);
    const shown = known();
    if (!shown || shown.pageParams.includes(from)) return part;
    // So much was shared since that a whole page of what is shown has moved down.
    for (let more = 0; more < MOST_MOVED && isShown(part, shown) && part.next !== undefined; more += 1) {
      part = await ask(Number(part.next));
    }
    return isShown(part, shown) ? { items: [] } : part;
  });

  useFocusEffect(() => () => {
    client.setQueryData<Pages<FeedEntry>>(queryKey, (data) => data && asLeft(data));
  });

  const { hasMore } = pages;
  const entries = pages.items && dedupeFeedItems(pages.items);
  useKeptFeed(storageKey, entries, hasMore);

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
      saveFeedCache(storageKey, beginning, hasMore || entries.length > beginning.length);
    }, CALM_MS);
    return () => clearTimeout(timer);
  }, [storageKey, entries, hasMore]);
}

const isSame = (some: FeedEntry[], others: FeedEntry[]) =>
  some.length === others.length && some.every((entry, index) => entry === others[index]);
