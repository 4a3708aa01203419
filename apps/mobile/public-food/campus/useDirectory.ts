/*
 * Looks up the entries of one dining level, from location down to window, as a cached query. Each
 * level needs its parent from the choice and yields an empty list without a request when that is
 * missing.
 */
import { useQuery } from '@tanstack/react-query';
import { apiClient } from '../../shared/apiClient';
import type { DiningChoice, DiningEntry, DiningLevel } from './diningChoice';

const load: Record<DiningLevel, (choice: DiningChoice) => Promise<DiningEntry[]>> = {
  location: ({ type }) => apiClient.searchDiningLocations({ type, limit: 100 }),
  site: async ({ location }) => (location ? apiClient.getDiningLocationSites(location.id) : []),
  canteen: async ({ site }) => (site ? apiClient.getDiningLocationCanteens(site.id) : []),
  floor: async ({ canteen }) => (canteen ? apiClient.getDiningCanteenFloors(canteen.id) : []),
  // Windows hang on the canteen; the floor merely narrows them and may be absent.
  window: async ({ canteen, floor }) =>
    canteen ? apiClient.getDiningCanteenWindows(canteen.id, floor?.name) : [],
};

/** The entries of one level inside what is chosen above it. */
export const useDirectory = (level: DiningLevel, choice: DiningChoice, enabled = true) =>
  useQuery({
    queryKey: [
      'dining directory',
      level,
      choice.type,
      choice.location?.id,
      choice.site?.id,
      choice.canteen?.id,
      level === 'window' && choice.floor?.name,
    ],
    // The floor name enters the key for windows alone, so choosing a floor doesn't reload the
    // other levels.
    queryFn: () => load[level](choice),
    enabled,
  });
