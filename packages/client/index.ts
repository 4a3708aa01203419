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

export type * from './account';
export type * from './adapters';
export type { ClientOptions, LocalFile, LoginTokens } from './core';
export type { RequestTrace } from './requestTraces';
export type * from './records/analysisTask';
export type * from './records/foodRecord';
export type * from './records/mealType';
export type * from './routes';
