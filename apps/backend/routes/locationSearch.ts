import type { LocationSearchRoutes } from '@velmora/client';
import { searchPlaces } from '../publicFood/locationSearch';
import type { Family } from '../server/family';
import { text } from '../server/readers';

export const locationSearch: Family<LocationSearchRoutes> = {
  routes: {
    'POST /api/location/search': ({ body }) => searchPlaces(text(body.keyword, '请输入关键词', 100)),
  },
};
