import type { ApiCore } from './core';
import type { FoodExpiryDashboard } from './records/foodExpiry';

export interface FoodExpiryRoutes {
  'GET /api/expiry/dashboard': { answer: FoodExpiryDashboard };
}

export const foodExpiryOperations = (core: ApiCore) => ({
  getFoodExpiryDashboard: () => core.send('GET /api/expiry/dashboard'),
});
