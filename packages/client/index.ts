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
export type * from '@velmora/domain/records/analysisRequest';
export type * from '@velmora/domain/records/analysisTask';
export type * from '@velmora/domain/records/bodyMetrics';
export type * from '@velmora/domain/records/campusDining';
export type * from '@velmora/domain/records/communityFeed';
export type * from '@velmora/domain/records/dietRecommendation';
export type * from '@velmora/domain/records/exerciseLog';
export type * from '@velmora/domain/records/foodExpiry';
export type * from '@velmora/domain/records/foodNutritionContribution';
export type * from '@velmora/domain/records/foodRecord';
export type * from '@velmora/domain/records/healthProfile';
export type * from '@velmora/domain/records/homeDashboard';
export type * from '@velmora/domain/records/manualFood';
export type * from '@velmora/domain/records/mealSuggestion';
export type * from '@velmora/domain/records/mealType';
export type * from '@velmora/domain/records/packagedFood';
export type * from '@velmora/domain/records/person';
export type * from '@velmora/domain/records/pet';
export type * from '@velmora/domain/records/petChat';
export type * from '@velmora/domain/records/privateMessage';
export type * from '@velmora/domain/records/publicFood';
export type * from '@velmora/domain/records/recipe';
export type * from '@velmora/domain/records/sleepRecord';
export type * from '@velmora/domain/records/statsSummary';
export type * from '@velmora/domain/records/supplement';
export type * from './routes';
export type * from './userPages';
