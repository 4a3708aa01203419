import type { CommunityFeedPage } from '@velmora/client';
import { nextOffset } from '../../shared/nextOffset';
import type { Page, Pages } from '../../shared/queries';
import { dedupeFeedItems, type FeedEntry, toFeedEntries } from '../feedEntry';
import type { FeedCacheEntry } from './feedCache';

export const COMMUNITY_FEED_PAGE_SIZE = 10;

export const toFeedPart = (page: CommunityFeedPage, offset = 0): Page<FeedEntry> => ({
  items: dedupeFeedItems(toFeedEntries(page.list)),
  next: nextOffset(offset, page, COMMUNITY_FEED_PAGE_SIZE),
});

/** What the device kept of a feed, cut as the backend sends it: then all of it is asked for again. */
export function keptPages({ list, hasMore }: Pick<FeedCacheEntry, 'list' | 'hasMore'>): Pages<FeedEntry> {
  const pages: Page<FeedEntry>[] = [];
  for (let start = 0; start < list.length; start += COMMUNITY_FEED_PAGE_SIZE) {
    const items = list.slice(start, start + COMMUNITY_FEED_PAGE_SIZE);
    const end = start + items.length;
    pages.push({ items, next: end < list.length || hasMore ? end : undefined });
  }
  return { pages, pageParams: [undefined, ...pages.slice(0, -1).map(({ next }) => next)] };
}

/** Nothing in it is new to whoever reads these pages. */
export function isShown(part: Page<FeedEntry>, { pages }: Pages<FeedEntry>) {
  const known = new Set(pages.flatMap(({ items }) => items.map(({ id }) => id)));
  return part.items.every(({ id }) => known.has(id));
}
