import type { AccountRoutes } from './account';

/**
 * Every request the app can send, by verb and path. The client sends through this map and the
 * backend implements it, so an answer that the app wouldn't understand fails the type check.
 * Each operation family declares its own rows beside its operations:
 *
 *   'PUT /api/push/devices/{installationId}': { body: PushDevice; answer: Saved };
 */
export interface Routes extends AccountRoutes {}

export interface RouteShape {
  query?: object;
  body?: object;
  answer: unknown;
}

export type RouteName = keyof Routes;

/** 'GET /api/analyze/tasks/{taskId}' gives 'taskId'. */
export type PathParameter<Name> = Name extends `${string}{${infer Parameter}}${infer Rest}`
  ? Parameter | PathParameter<Rest>
  : never;

export type Answer<Name extends RouteName> = Routes[Name]['answer'];
