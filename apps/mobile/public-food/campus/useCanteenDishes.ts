/*
 * Loads up to 80 campus dishes for the chosen place, search text and sort order, as a query that
 * runs again whenever one of these changes.
 */
import type { PublicFoodItem } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { useScreenQuery } from '../../shared/queries';
import { FOOD_LISTS } from '../publicFoodQueries';
import type { CampusSort } from './canteenModel';
import type { DiningChoice } from './diningChoice';

interface Wanted {
  choice: DiningChoice;
  search: string;
  sort: CampusSort;
}

/** Another choice leaves the last dishes in view until its own are there. */
export function useCanteenDishes({ choice: { location, site, canteen, window }, search, sort }: Wanted) {
  // One object serves as both cache key and request, so a filter added here can't show dishes
  // cached for another. An empty search becomes undefined.
  const query = {
    limit: 80,
    type: 'campus',
    isCampusFood: true,
    sortBy: sort,
    schoolName: location?.name,
    canteenName: canteen?.name,
    schoolId: location?.id,
    campusId: site?.id,
    canteenId: canteen?.id,
    windowId: window?.id,
    merchantName: search || undefined,
  };
  return useScreenQuery<PublicFoodItem[]>({
    queryKey: [...FOOD_LISTS, 'canteens', query],
    // An answer without a list counts as no dishes.
    queryFn: async () => (await apiClient.listPublicFoods(query)).list ?? [],
    placeholderData: (last) => last,
  });
}
