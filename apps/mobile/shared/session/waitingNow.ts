import { apiClient } from '../apiClient';
import { askedTogether } from '../askedTogether';

/** What waits for the person. The Me tab and the badge on it ask for it at the same moment. */
export const friendRequestsNow = askedTogether(() => apiClient.getFriendRequestsOverview());
export const expiringFoodNow = askedTogether(() => apiClient.getFoodExpiryDashboard());
