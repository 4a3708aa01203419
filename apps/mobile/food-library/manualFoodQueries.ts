/*
 * Reads the food lists that come from the backend: catalogue pages, browse lists and search
 * answers. A catalogue page does two things, since it gives foods and also leaves the categories
 * it names in the query cache. useTabs only listens to that cache entry, so tabs change when a
 * catalogue answer brings new ones. foodSearch is a plain query description, so one search has the
 * same cache key wherever it is asked for.
 */
import { keepPreviousData, skipToken, useQuery, useQueryClient } from '@tanstack/react-query';
import type { ManualBrowseLists, ManualFoodItem } from '@velmora/client';
import type { FoodCategory } from '@velmora/domain/foodCategories';
import { useEffect, useState } from 'react';
import { apiClient } from '../shared/apiClient';
import { usePages, useScreenQuery } from '../shared/queries';
import { CUSTOM, tabsFrom } from './catalogue';
import { mergeFoods } from './manualFood';

const PAGE_SIZE = 30;
const AFTER_TYPING_MS = 250;
const TABS = ['manual-food', 'tabs'];

/** The tabs that the catalogue named last. */
export function useTabs() {
  // With skipToken this query never fetches; its data stays undefined until useCatalogue writes
  // under the same key.
  const { data } = useQuery<FoodCategory[]>({ queryKey: TABS, queryFn: skipToken });
  return tabsFrom(data);
}

/** The foods of a tab; the person's own are none of the catalogue's. */
export function useCatalogue(category: string) {
  const client = useQueryClient();
  const pages = usePages<ManualFoodItem>(['manual-food', 'catalogue', category], async (from) => {
    // Ends after one empty page and without a request, as the hook runs for every tab.
    if (category === CUSTOM.key) return { items: [] };
    const page = Number(from ?? 1);
    const answer = await apiClient.getManualFoodCatalog(category, { page, pageSize: PAGE_SIZE });
    if (answer.categories?.length) client.setQueryData(TABS, answer.categories);
    const items = answer.items ?? [];
    // Only an empty first page of 'common' falls back to the browse lists; having no next, they
    // are the whole list.
    if (!items.length && page === 1 && category === 'common') {
      return { items: recommendedFoods(await apiClient.getManualFoodBrowse(20)) };
    }
    // The page that the backend says it gave counts before the one asked for: page 2 with has_more
    // leads to 3.
    return { items, next: answer.has_more ? (answer.page ?? page) + 1 : undefined };
  });
  // While one reads on, a food may have moved to the next page.
  return { ...pages, items: pages.items && mergeFoods(pages.items) };
}

export const recommendedFoods = (lists: ManualBrowseLists) => [
  ...(lists.recent_items ?? []),
  ...(lists.collected_public_library ?? []),
  ...(lists.public_library ?? []),
  ...(lists.nutrition_library ?? []),
];

export const foodSearch = (text: string) => ({
  queryKey: ['manual-food', 'search', text],
  // The text travels with its foods, so an answer kept from before can still be told from the one
  // wanted now.
  queryFn: async () => ({ text, foods: (await apiClient.searchManualFood(text, 40)).results ?? [] }),
});

/** Searches while one types. Until the answer is there, the last search stays, under its own name. */
export function useTypedSearch(typed: string) {
  const wanted = typed.trim();
  const [text, setText] = useState('');
  useEffect(() => {
    // Each change cancels the timer before it, so a text is searched once typing rests for 250 ms;
    // an emptied field takes effect without that wait.
    const timer = setTimeout(() => setText(wanted), wanted ? AFTER_TYPING_MS : 0);
    return () => clearTimeout(timer);
  }, [wanted]);
  const { data, error, isFetching, refetch } = useScreenQuery({
    ...foodSearch(text),
    placeholderData: keepPreviousData,
  });
  // The search for '' is no find, and an error shows only while it belongs to the text that is
  // typed now.
  return {
    found: wanted && data?.text ? data : undefined,
    error: wanted === text ? error : null,
    searching: wanted !== '' && (isFetching || wanted !== text),
    searchAgain: refetch,
  };
}
