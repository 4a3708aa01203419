export { unwrapResponseData, VelmoraApiError } from './answers';
export { createVelmoraApiClient, type VelmoraApiClient } from './client';
export {
  clearRecentRequestTraces,
  getRecentRequestTraces,
  parseRawHeaders,
  parseResponseText,
  RECENT_REQUEST_TRACE_LIMIT,
  recordRequestTrace,
} from './requestTraces';

export type * from './adapters';
export type * from './account';
export type * from './analysisTasks';
export type * from './blocks';
export type * from './bodyMetrics';
export type * from './campusDining';
export type * from './circlePosts';
export type * from './community';
export type * from './communityFeedQuery';
export type * from './communityNotifications';
export type * from './exerciseLogs';
export type * from './feedback';
export type * from './foodExpiry';
export type * from './foodNutritionContributions';
export type * from './foodRecords';
export type * from './friends';
export type * from './gooseDuckChicken';
export type * from './healthProfile';
export type * from './home';
export type * from './invites';
export type * from './leaderboards';
export type * from './locationSearch';
export type * from './manualFoods';
export type * from './messages';
export type * from './packagedFoods';
export type * from './petChats';
export type * from './petChatStream';
export type * from './pets';
export type * from './precisionSessions';
export type * from './publicFoodPayload';
export type * from './publicFoods';
export type * from './pushReminders';
export type * from './recipes';
export type * from './sleepRecords';
export type * from './stats';
export type * from './supplements';
export type * from './uploads';
export type { ClientOptions, LocalFile, LoginTokens } from './core';
export type { RequestTrace } from './requestTraces';
export type * from './manualFoodRecord';
export type * from './records/analysisRequest';
export type * from './records/analysisTask';
export type * from './records/bodyMetrics';
export type * from './records/campusDining';
export type * from './records/communityFeed';
export type * from './records/dietRecommendation';
export type * from './records/exerciseLog';
export type * from './records/foodExpiry';
export type * from './records/foodNutritionContribution';
export type * from './records/foodRecord';
export type * from './records/healthProfile';
export type * from './records/homeDashboard';
export type * from './records/manualFood';
export type * from './records/mealSuggestion';
export type * from './records/mealType';
export type * from './records/packagedFood';
export type * from './records/person';
export type * from './records/pet';
export type * from './records/petChat';
export type * from './records/privateMessage';
export type * from './records/publicFood';
export type * from './records/recipe';
export type * from './records/sleepRecord';
export type * from './records/statsSummary';
export type * from './records/supplement';
export type * from './routes';
export type * from './userPages';
