import { useQueryClient } from '@tanstack/react-query';
import { VelmoraApiError, type PublicFoodItem, type PublicFoodList } from '@velmora/client';
import { apiClient } from '../shared/apiClient';
import { useScreenQuery } from '../shared/queries';
import type { PublicFoodMode, PublicFoodSort } from './libraryTables';
import { isCampusPublicFoodItem, publicFoodAnalysis } from './publicFoodModel';

const FOODS = ['public-foods'];
/** Begins the key of every list of foods, so that a change reaches them all. */
export const FOOD_LISTS = [...FOODS, 'lists'];
const foodKey = (id: string) => [...FOODS, 'one', id];
export const revisionsKey = (id: string) => [...FOODS, 'revisions', id];

export interface LibraryFilters {
  sort: PublicFoodSort;
  search: string;
  forFatLoss: boolean;
}

const MOST = 50;

const requests: Record<PublicFoodMode, (filters: LibraryFilters) => Promise<PublicFoodList>> = {
  all: ({ sort, search, forFatLoss }) =>
    apiClient.listPublicFoods({
      limit: MOST,
      sortBy: sort,
      merchantName: search || undefined,
      suitableForFatLoss: forFatLoss || undefined,
    }),
  campus: ({ sort }) => apiClient.listPublicFoods({ limit: MOST, sortBy: sort, type: 'campus' }),
  collections: () => apiClient.listCollectedPublicFoods(),
  mine: () => apiClient.listMyPublicFoods(),
};

/** Another order or search leaves the last list of this mode in view until its own is there. */
export function usePublicFoods(mode: PublicFoodMode, filters: LibraryFilters, enabled: boolean) {
  const { sort } = filters;
  const wanted = mode === 'all' ? filters : mode === 'campus' ? { sort } : {};
  return useScreenQuery<PublicFoodItem[]>({
    queryKey: [...FOOD_LISTS, mode, wanted],
    queryFn: async () => (await requests[mode](filters)).list ?? [],
    placeholderData: (last, query) => (query?.queryKey[FOOD_LISTS.length] === mode ? last : undefined),
    enabled,
  });
}

/** Loaded once for each visit, and again when somebody asks. */
export const useMapFoods = (visit: string, enabled: boolean) =>
  useScreenQuery({
    queryKey: [...FOOD_LISTS, 'map', visit],
    queryFn: async () =>
      (await apiClient.listPublicFoods({ hasLocation: true, sortBy: 'hot', limit: 100 })).list ?? [],
    staleTime: Infinity,
    enabled,
  });

/** While a food is analysed or reviewed. */
const UNDER_WAY_MS = 8000;

export function usePublicFood(id: string, isCampus = false) {
  const client = useQueryClient();
  return useScreenQuery<PublicFoodItem>({
    queryKey: foodKey(id),
    queryFn: async () => {
      const campusDetail = async () => (await apiClient.getCampusFoodDetail(id)).item;
      const listed = isCampus ? await campusDetail() : await apiClient.getPublicFood(id);
      const food = !isCampus && isCampusPublicFoodItem(listed) ? await campusDetail() : listed;
      // Otherwise a food that is gone would be an empty one.
      if (!food?.id) throw new VelmoraApiError('这份食物不存在或已被删除', 404, food);
      return food;
    },
    // Whoever comes from a list sees the food at once.
    initialData: () =>
      client
        .getQueriesData<PublicFoodItem[]>({ queryKey: FOOD_LISTS })
        .flatMap(([, foods]) => foods ?? [])
        .find((food) => food.id === id),
    initialDataUpdatedAt: 0,
    refetchInterval: ({ state: { data } }) =>
      data && (publicFoodAnalysis(data) === 'running' || data.review_status === 'pending')
        ? UNDER_WAY_MS
        : false,
  });
}

/** Changes a food wherever it is shown; without an answer it is gone. */
export function useFoodChange() {
  const client = useQueryClient();
  return (id: string, change: (food: PublicFoodItem) => PublicFoodItem | undefined) => {
    client.setQueriesData<PublicFoodItem[]>({ queryKey: FOOD_LISTS }, (foods) =>
      foods?.flatMap((food) => (food.id === id ? (change(food) ?? []) : food)),
    );
    // A deleted food stays on its own page until that closes.
    client.setQueryData<PublicFoodItem>(foodKey(id), (food) => food && (change(food) ?? food));
  };
}

/** To be called after something was shared or edited: all that is shown of the library is loaded again. */
export function useLibraryReload() {
  const client = useQueryClient();
  return () => client.invalidateQueries({ queryKey: FOODS });
}
