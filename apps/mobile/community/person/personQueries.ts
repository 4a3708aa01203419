/*
 * Loads and caches what a person's page needs: the page itself, the feed and the favourite
 * recipes. Loading a page settles blocks and closed accounts first, so that the views receive one
 * page shape with flags instead of errors. The keys built here tie things together: a change made
 * by hand reaches the view only if it uses the same key as the query.
 */
import { useQueryClient } from '@tanstack/react-query';
import { VelmoraApiError } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { getStoredUserId } from '../../shared/device/tokenStorage';
import { nextOffset } from '../../shared/nextOffset';
import { usePages, useScreenQuery } from '../../shared/queries';
import { ENTRY_LISTS } from '../entryQueries';
import { dedupeFeedItems, toFeedEntries } from '../feedEntry';
import { blockedPage, gonePage, type PersonPage, type PersonTab } from './personModel';

/** Whose page it is; one's own needs no id. */
const pageKey = (userId?: string) => ['community', 'person', userId ?? 'me'];

export const usePersonPage = (userId?: string) =>
  useScreenQuery({
    queryKey: pageKey(userId),
    queryFn: () => (userId ? loadPerson(userId) : loadOwnPage()),
  });

async function loadOwnPage(): Promise<PersonPage> {
  const profile = await apiClient.getUserProfile();
  // The stored id steps in when the profile has none, and a failed read counts as no id. With an
  // empty id no follow stats are asked for, and spreading the empty string adds nothing.
  const id = profile.id || (await getStoredUserId().catch(() => null)) || '';
  const hidden: PersonTab[] = [];
  // Only an explicit false hides a tab; a missing setting leaves it visible.
  if (profile.public_records === false) hidden.push('feed');
  if (profile.public_favorite_recipes === false) hidden.push('collections');
  return { profile: { ...profile, id, ...(id && (await followStats(id))) }, hidden };
}

async function loadPerson(userId: string): Promise<PersonPage> {
  // A failed block check counts as not blocked, so the page still loads. It has to finish before
  // the next requests, because a blocked page must not ask for the profile.
  const block = await apiClient.getFriendBlockStatus(userId).catch(() => ({ blocked_either: false }));
  if (block.blocked_either) return blockedPage(userId, block);
  try {
    // Both requests run at once. The stats turn their own failure into an empty object, so only
    // the profile can make this fail.
    const [profile, stats] = await Promise.all([apiClient.getPublicProfile(userId), followStats(userId)]);
    return { profile: { ...profile, id: userId, ...stats }, block };
  } catch (error) {
    // Not found (404) and gone (410) become a page of their own; other errors are passed on for
    // the query to report.
    if (error instanceof VelmoraApiError && [404, 410].includes(error.status)) return gonePage(userId);
    throw error;
  }
}

/** The page stands without its counts. */
const followStats = (userId: string) => apiClient.getFollowStats(userId).catch(() => ({}));

/**
 * Edits the cached page without a request. The change gets the page as it is at that moment, and
 * nothing is stored if none is cached. Without an id it reaches the own page under "me".
 */
export function usePersonPageChange(userId?: string) {
  const client = useQueryClient();
  return (change: (page: PersonPage) => PersonPage) =>
    client.setQueryData<PersonPage>(pageKey(userId), (page) => page && change(page));
}

const entriesKey = (userId: string) => [...ENTRY_LISTS, 'person', userId];
/**
 * Begins with the same parts as the page's key, so an operation that matches keys by prefix on the
 * page reaches the recipes too.
 */
const recipesKey = (userId: string) => ['community', 'person', userId, 'recipes'];
/** What stands below the top of the page. */
export const personLists = (userId = '') => [entriesKey(userId), recipesKey(userId)];

const HOMEPAGE_FEED_PAGE_SIZE = 15;

export function usePersonFeed(authorId: string, isOwn: boolean) {
  const pages = usePages(entriesKey(authorId), async (from) => {
    // The first page comes without a cursor and starts at 0.
    const offset = Number(from ?? 0);
    const load = isOwn ? apiClient.communityGetFeed : apiClient.communityGetPublicFeed;
    const page = await load({
      offset,
      limit: HOMEPAGE_FEED_PAGE_SIZE,
      includeComments: false,
      params: { author_id: authorId, sort_by: 'latest' },
    });
    return {
      items: toFeedEntries(page.list),
      next: nextOffset(offset, page, HOMEPAGE_FEED_PAGE_SIZE),
    };
  });
  // Entries can repeat across pages, since a new post shifts the offsets: what stood at 14 moves
  // to 15 and comes again with a page starting there. Items stay undefined until something has
  // loaded.
  return { ...pages, items: pages.items && dedupeFeedItems(pages.items) };
}

export const usePersonRecipes = (userId: string, isOwn: boolean) =>
  useScreenQuery({
    queryKey: recipesKey(userId),
    queryFn: async () => {
      const { recipes = [] } = isOwn
        ? await apiClient.listRecipes({ isFavorite: true })
        : await apiClient.getUserFavoriteRecipes(userId);
      return recipes;
    },
  });
