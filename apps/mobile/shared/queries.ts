import { useIsFocused } from '@react-navigation/native';
import {
  replaceEqualDeep,
  useInfiniteQuery,
  useQuery,
  useQueryClient,
  type InfiniteData,
  type InfiniteQueryObserver,
  type Query,
  type QueryClient,
  type QueryFilters,
  type QueryKey,
  type UseQueryOptions,
} from '@tanstack/react-query';
import { useState } from 'react';
import { useLast } from './useLast';

/**
 * Whoever comes back to a list has all of it renewed, page after page. One that was scrolled through further
 * than so many pages stays as it was for a while: on the way back from one of its items nobody waits for that.
 */
const RENEWED_PAGES = 10;
const LONG_LIST_MS = 5 * 60 * 1000;

/** A screen that is covered counts as unused, but is gone back to; its data must still be there. */
const KEEP_MS = 60 * 60 * 1000;

/** Server data of a screen. Loaded when the screen opens, and again when it is shown again and the data is stale. */
export function useScreenQuery<Data>(options: UseQueryOptions<Data>) {
  return useQuery({ gcTime: KEEP_MS, ...options, subscribed: useIsFocused() });
}

/** For what opens a dialog when it fails: a phone that has just woken up may have no network yet. */
export const onlyWhenOpened = { refetchOnWindowFocus: false };

export interface Page<Item> {
  items: Item[];
  /** What to hand to the next load; missing at the end. */
  next?: number | string;
}
/** What a `usePages` list holds in the cache. */
export type Pages<Item> = InfiniteData<Page<Item>, number | string | undefined>;

/** The next page comes with the others as they were when it was asked for; what has changed in them since stays. */
function withChanges(held: Pages<unknown> | undefined, arrived: Pages<unknown>) {
  const known = held?.pages.length ?? 0;
  if (!held || arrived.pages.length <= known) return arrived;
  return { ...arrived, pages: [...held.pages, ...arrived.pages.slice(known)] };
}

interface PagesOptions {
  /** When the key changes, as with every letter of a search, the last list stays until the next one is there. */
  keepLast?: boolean;
  /** For so long the list isn't loaded again when one comes back to it. */
  staleTime?: number;
}

/** A list that grows while one scrolls. `refresh` starts anew with its first page. */
export function usePages<Item>(
  queryKey: QueryKey,
  load: (from?: number | string) => Promise<Page<Item>>,
  { keepLast = false, staleTime = 0 }: PagesOptions = {},
) {
  const client = useQueryClient();
  const [refreshing, setRefreshing] = useState(false);
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => load(pageParam),
    initialPageParam: undefined as number | string | undefined,
    getNextPageParam: (page) => page.next,
    structuralSharing: (held, arrived) =>
      replaceEqualDeep(held, withChanges(held as Pages<Item> | undefined, arrived as Pages<Item>)),
    gcTime: KEEP_MS,
    staleTime: ({ state }) =>
      (state.data?.pages.length ?? 0) > RENEWED_PAGES ? Math.max(staleTime, LONG_LIST_MS) : staleTime,
    subscribed: useIsFocused(),
  });
  const [wantsMore, setWantsMore] = useState(false);
  const last = useLast(query.data);
  const data = keepLast ? last : query.data;

  return {
    items: data?.pages.flatMap((page) => page.items),
    error: query.error,
    /** The list is loaded from its beginning, for whatever reason. */
    loading: query.isFetching && !query.isFetchingNextPage,
    hasMore: query.hasNextPage,
    loadingMore: query.isFetchingNextPage || wantsMore,
    /** What is there stays; `loadMore` tries again. */
    moreFailed: query.isFetchNextPageError,
    refreshing,
    loadMore: async () => {
      if (!query.hasNextPage || query.isFetchingNextPage || wantsMore) return;
      setWantsMore(true);
      // Who comes to the end while the list is being renewed gets the next page after that.
      if (query.isFetching) await query.refetch({ cancelRefetch: false });
      await query.fetchNextPage({ cancelRefetch: false });
      setWantsMore(false);
    },
    refresh: async () => {
      setRefreshing(true);
      // Otherwise every page that was scrolled to is asked for again.
      client.setQueryData<Pages<Item>>(
        queryKey,
        (data) => data && { pages: data.pages.slice(0, 1), pageParams: data.pageParams.slice(0, 1) },
      );
      await query.refetch();
      setRefreshing(false);
    },
  };
}

/** Stops what is being asked for. What this returns asks for it anew. */
async function stopAsking(client: QueryClient, filters: QueryFilters) {
  const asked = client
    .getQueryCache()
    .findAll({ ...filters, fetchStatus: 'fetching' })
    .map(({ observers: [observer], state }) => ({ observer, more: state.fetchMeta?.fetchMore }));
  await client.cancelQueries(filters);
  return () => {
    for (const { observer, more } of asked) {
      if (more) (observer as InfiniteQueryObserver | undefined)?.fetchNextPage();
      else observer?.refetch();
    }
  };
}

/**
 * Changes what is held under keys that begin so. An answer that is on its way may be older than the change;
 * it is asked for anew.
 */
export async function changeHeld(
  client: QueryClient,
  queryKey: QueryKey,
  change: (data: unknown) => unknown,
) {
  const askAnew = await stopAsking(client, { queryKey });
  for (const { queryKey: key, state } of client.getQueryCache().findAll({ queryKey })) {
    const changed = state.data && change(state.data);
    if (changed !== state.data) client.setQueryData(key, changed, { updatedAt: state.dataUpdatedAt });
  }
  askAnew();
}

/**
 * Tells the backend of a change that is shown already under keys that begin so. Answers that may be older would
 * undo it on the screen; they are asked for anew once the backend knows.
 */
export async function sendChange<Answer>(
  client: QueryClient,
  queryKey: QueryKey,
  send: () => Promise<Answer>,
) {
  // The next page of a list leaves the others as they are.
  const filters = { queryKey, predicate: ({ state }: Query) => !state.fetchMeta?.fetchMore };
  const askAnew = [await stopAsking(client, filters)];
  try {
    return await send();
  } finally {
    askAnew.push(await stopAsking(client, filters));
    for (const ask of askAnew) ask();
  }
}

/** Changes the pages of a `usePages` list, and of its searches, without loading them again. */
export function usePageChange<Item>(queryKey: QueryKey) {
  const client = useQueryClient();
  return (change: (page: Page<Item>) => Page<Item>) =>
    changeHeld(client, queryKey, (data) => {
      const { pages, pageParams } = data as Pages<Item>;
      return { pages: pages.map(change), pageParams };
    });
}

/** Changes one item in all `usePages` lists whose keys begin so. */
export const changeItem = <Item extends { id: string }>(
  client: QueryClient,
  queryKey: QueryKey,
  id: string,
  next: (item: Item) => Item,
) =>
  client.setQueriesData<Pages<Item>>(
    { queryKey },
    (data) =>
      data && {
        ...data,
        pages: data.pages.map((page) => ({
          ...page,
          items: page.items.map((item) => (item.id === id ? next(item) : item)),
        })),
      },
  );
