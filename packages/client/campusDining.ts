/*
 * Looks up places to eat step by step and sends in what campus collectors contribute. A search
 * yields locations, a location's id leads to its sites, a site's id to its canteens, and a
 * canteen's id to floors and windows. These lookups run their answer through `entries`, so callers
 * can loop over the result without a check. The collector operations return the answer of `core`
 * as it is.
 */
import type {
  CampusCollectorApplication,
  CampusCollectorBatch,
  CampusCollectorProfile,
  DiningCanteen,
  DiningCanteenFloor,
  DiningCanteenWindow,
  DiningLocation,
  DiningLocationSite,
  DiningLocationType,
} from '@velmora/domain/records/campusDining';
import type { ApiCore } from './core';
import { optionalText, wholeWithin } from './values';

export interface CampusDiningRoutes {
  'GET /api/schools': {
    query: { keyword?: string; province?: string; location_type: DiningLocationType; limit: number };
    answer: DiningLocation[];
  };
  'GET /api/schools/{locationId}/campuses': { answer: DiningLocationSite[] };
  'GET /api/school-campuses/{campusId}/canteens': { answer: DiningCanteen[] };
  'GET /api/school-canteens/{canteenId}/floors': { answer: DiningCanteenFloor[] };
  'GET /api/school-canteens/{canteenId}/windows': {
    query: { floor?: string };
    answer: DiningCanteenWindow[];
  };
  'GET /api/campus-food-collectors/profile': { answer: CampusCollectorProfile };
  'POST /api/campus-food-collectors/applications': { body: CampusCollectorApplication; answer: unknown };
  'POST /api/campus-food-collection/batches': { body: CampusCollectorBatch; answer: unknown };
}

export const campusDiningOperations = (core: ApiCore) => ({
  async searchDiningLocations(
    wanted: { keyword?: string; province?: string; type?: DiningLocationType; limit?: number } = {},
  ) {
    // `||` rather than `??` makes a limit of 0 count as not given: 0 becomes 50, while 500 is cut
    // to 100. The keyword is trimmed, so ' 清华 ' is sent as '清华'.
    const query = {
      keyword: optionalText(wanted.keyword),
      province: optionalText(wanted.province),
      location_type: wanted.type ?? 'university',
      limit: wholeWithin(wanted.limit || 50, 1, 100),
    };
    return entries(await core.send('GET /api/schools', { query }));
  },

  async getDiningLocationSites(locationId: string) {
    return entries(await core.send('GET /api/schools/{locationId}/campuses', { params: { locationId } }));
  },

  async getDiningLocationCanteens(campusId: string) {
    return entries(await core.send('GET /api/school-campuses/{campusId}/canteens', { params: { campusId } }));
  },

  async getDiningCanteenFloors(canteenId: string) {
    return entries(await core.send('GET /api/school-canteens/{canteenId}/floors', { params: { canteenId } }));
  },

  // Without a floor the query asks for the windows of the whole canteen.
  async getDiningCanteenWindows(canteenId: string, floor?: string) {
    return entries(
      await core.send('GET /api/school-canteens/{canteenId}/windows', {
        params: { canteenId },
        query: { floor: optionalText(floor) },
      }),
    );
  },

  getCampusCollectorProfile: () => core.send('GET /api/campus-food-collectors/profile'),

  applyCampusCollector: (application: CampusCollectorApplication) =>
    core.send('POST /api/campus-food-collectors/applications', { body: application }),

  createCampusCollectorBatch: (batch: CampusCollectorBatch) =>
    core.send('POST /api/campus-food-collection/batches', { body: batch, timeoutMs: 30_000 }),
});

/** Where nothing is listed the backend may answer nothing at all. */
function entries<Entry>(answer: Entry[]) {
  // Testing for an array covers null, undefined and an empty object alike. That matters because a
  // null answer can resolve to {}, as core.test.ts shows for `listAnalyzeTasks`.
  return Array.isArray(answer) ? answer : [];
}
