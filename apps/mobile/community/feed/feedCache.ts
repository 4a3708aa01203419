import type { CommunityFeedFilters } from '@velmora/client';
import { keyValueStore } from '../../shared/device/keyValueStore';
import { readJson, writeJson } from '../../shared/jsonStore';
import type { FeedEntry } from '../feedEntry';

export const COMMUNITY_FEED_CACHE_LIMIT = 30;
const COMMUNITY_FEED_CACHE_MAX_AGE_MS = 5 * 60_000;
const PREFIX = 'mobile_community_feed_v2:';

export interface FeedCacheEntry {
  savedAt: number;
  list: FeedEntry[];
  hasMore: boolean;
}

export const feedCacheStorageKey = (userKey: string, filters: CommunityFeedFilters) =>
  PREFIX + [userKey, JSON.stringify(filters)].map(encodeURIComponent).join(':');

/** The beginning of the feed as it was a moment ago; nothing when that was longer. */
export async function readFeedCache(key: string) {
  const stored = (await readJson(key)) as Partial<FeedCacheEntry> | null;
  const isFresh = Date.now() - (stored?.savedAt ?? 0) <= COMMUNITY_FEED_CACHE_MAX_AGE_MS;
  if (stored && isFresh && Array.isArray(stored.list)) return stored as FeedCacheEntry;
  await keyValueStore.remove(key).catch(() => {});
  return undefined;
}

export async function saveFeedCache(key: string, list: FeedEntry[], hasMore: boolean) {
  try {
    // Every filter has a feed of its own; together they would fill the device's store.
    const others = (await keyValueStore.keys()).filter((known) => known.startsWith(PREFIX) && known !== key);
    if (others.length) await keyValueStore.removeMany(others);
    await writeJson(key, { savedAt: Date.now(), list, hasMore } satisfies FeedCacheEntry);
  } catch {
    // The next visit asks the backend anyway.
  }
}
