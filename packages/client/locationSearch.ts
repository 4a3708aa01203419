/*
 * Searches places by keyword and passes the answer on as it came. The types list the alternative
 * names under which a list, a city or a position may arrive, so choosing among them is left to the
 * caller.
 */
import type { ApiCore } from './core';

/** The map service's own words, which differ from place to place; each field under one of its names. */
export interface LocationSearchResult {
  keyword?: string;
  pois?: LocationPoi[];
  list?: LocationPoi[];
  items?: LocationPoi[];
  promptCity?: string;
  city?: string;
  prompt?: { admins?: { adminName?: string; name?: string }[] }[];
  /**
   * The result may sit one level deeper, in the same shape, so a reader has to look here as well.
   */
  data?: LocationSearchResult;
}

export interface LocationPoi {
  id?: string;
  name?: string;
  title?: string;
  address?: string;
  category?: string;
  /** These three: longitude, a comma, latitude. */
  lonlat?: string;
  lnglat?: string;
  lonLat?: string;
  /**
   * Coordinates may be numbers or text; convert them before calculating.
   */
  location?: { lng?: number | string; lat?: number | string };
  longitude?: number | string;
  latitude?: number | string;
  province?: string;
  city?: string;
  district?: string;
  promptCity?: string;
  addressComponent?: LocationAddress;
  address_component?: LocationAddress;
}

export interface LocationAddress {
  province?: string;
  city?: string;
  county?: string;
  district?: string;
}

export interface LocationSearchRoutes {
  'POST /api/location/search': { body: { keyword: string }; answer: LocationSearchResult };
}

export const locationSearchOperations = (core: ApiCore) => ({
  async searchLocation(text: string): Promise<LocationSearchResult> {
    const keyword = text.trim();
    // Blank text is answered here with an empty list and no request, so callers needn't treat it
    // as an error.
    if (!keyword) return { keyword, pois: [] };
    return core.send('POST /api/location/search', { body: { keyword }, timeoutMs: 15_000 });
  },
});
