import type { FoodExpiryRoutes } from '@velmora/client';
import { expiryDashboard } from '../expiry/expiryItems';
import type { Family } from '../server/family';

export const foodExpiry: Family<FoodExpiryRoutes> = {
  routes: {
    'GET /api/expiry/dashboard': (_, context) => expiryDashboard(context),
  },
};
