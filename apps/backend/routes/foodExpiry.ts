import type { FoodExpiryRoutes } from '@velmora/client';
import { expiryDashboard } from '../expiry/expiryItems';
import type { Family } from '../server/family';

export const foodExpiry: Family<Pick<FoodExpiryRoutes, 'GET /api/expiry/dashboard'>> = {
  routes: {
    'GET /api/expiry/dashboard': (_, context) => expiryDashboard(context),
  },
};
