/*
 * Tracks food and when it expires: an overview, a list by status, single items and recognition of
 * food from a request. Single items are answered wrapped in `item`, whether read, added or
 * changed.
 */
import type { FoodExpiryRoutes } from '@velmora/client';
import {
  addExpiryItem,
  changeExpiryItem,
  expiryDashboard,
  expiryItem,
  expiryList,
  readStatus,
} from '../expiry/expiryItems';
import { recogniseFood } from '../expiry/foodRecognition';
import type { Family } from '../server/family';
import { optional } from '../server/readers';

/**
 * The status route is a narrow form of the update: it hands `changeExpiryItem` the status alone,
 * so other fields in the body are ignored. The status is required there, but optional as a filter
 * of the list.
 */
export const foodExpiry: Family<FoodExpiryRoutes> = {
  routes: {
    'GET /api/expiry/dashboard': (_, context) => expiryDashboard(context),
    'GET /api/expiry/items': ({ query }, context) => ({
      items: expiryList(context, optional(query.status, readStatus)),
    }),
    'GET /api/expiry/items/{itemId}': ({ params }, context) => ({ item: expiryItem(context, params.itemId) }),
    'POST /api/expiry/items': ({ body }, context) => ({ item: addExpiryItem(context, body) }),
    'PUT /api/expiry/items/{itemId}': ({ params, body }, context) => ({
      item: changeExpiryItem(context, params.itemId, body),
    }),
    'POST /api/expiry/items/{itemId}/status': ({ params, body }, context) => ({
      item: changeExpiryItem(context, params.itemId, { status: readStatus(body.status) }),
    }),
    'POST /api/expiry/recognize': ({ body }, context) => recogniseFood(context, body),
  },
};
