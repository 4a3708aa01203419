import type { CommunityFeedPage } from '@velmora/client';
import { nextOffset } from '../../shared/nextOffset';
import type { Page, Pages } from '../../shared/queries';
import { dedupeFeedItems, type FeedEntry, toFeedEntry } from '../feedEntry';

export const COMMUNITY_FEED_PAGE_SIZE = 10;

/** A part of the feed that was left, or kept on the device: its beginning may be old. */
export interface FeedPart extends Page<FeedEntry> {
  left?: boolean;
}

export const toFeedPart = (page: CommunityFeedPage, offset = 0): FeedPart => ({
  items: dedupeFeedItems((page.list ?? []).map(toFeedEntry)),
  next: nextOffset(offset, page, COMMUNITY_FEED_PAGE_SIZE),
});

/** Whoever comes back finds the place where they were, and only the beginning is asked for again. */
export const asLeft = (data: Pages<FeedEntry>): Pages<FeedEntry> => ({
  pages: [
    {
      items: dedupeFeedItems(data.pages.flatMap(({ items }) => items)),
      next: data.pages.at(-1)?.next,
      left: true,
    } as FeedPart,
  ],
  pageParams: [undefined],
});

/** What was read before follows on the new beginning, unless entries between the two are unknown. */
export function continued(latest: FeedPart, before: FeedPart | undefined): FeedPart {
  if (!before?.left || latest.next === undefined) return latest;
  const known = new Set(latest.items.map(({ id }) => id));
  const seam = before.items.findLastIndex(({ id }) => known.has(id));
  const behind = seam < 0 ? [] : before.items.slice(seam + 1);
  if (!behind.length) return latest;
  const items = [...latest.items, ...behind];
  return { items, next: before.next === undefined ? undefined : items.length };
}

/** Nothing in it is new to whoever reads these pages. */
export function isShown(part: FeedPart, { pages }: Pages<FeedEntry>) {
  const known = new Set(pages.flatMap(({ items }) => items.map(({ id }) => id)));
  return part.items.every(({ id }) => known.has(id));
}
