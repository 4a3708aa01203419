import type { AccountRoutes } from './account';

/**
 * Every request the app can send, by verb and path. The client sends through this map and the
 * backend implements it, so an answer that the app wouldn't understand fails the type check.
 * Each operation family declares its own rows beside its operations:
 *
 *   'PUT /api/push/devices/{installationId}': { body: PushDevice; answer: Saved };
 *   'GET /api/analyze/tasks': { query: { limit?: number }; answer: AnalyzeTaskPage };
 *   'POST /api/pet/pixel-avatar': { upload: { name: string }; answer: { pet: Pet } };
 *
 * `answer` is the payload, with or without the {code, data} around it. `upload` marks a multipart
 * request: the text fields that travel beside the part `file`.
 */
export interface Routes extends AccountRoutes {}

export interface RouteShape {
  query?: object;
  body?: unknown;
  upload?: Record<string, string>;
  answer: unknown;
}

export type RouteName = keyof Routes;

export type UploadName = {
  [Name in RouteName]: Routes[Name] extends { upload: Record<string, string> } ? Name : never;
}[RouteName];

/** 'GET /api/analyze/tasks/{taskId}' gives 'taskId'. */
export type PathParameter<Name> = Name extends `${string}{${infer Parameter}}${infer Rest}`
  ? Parameter | PathParameter<Rest>
  : never;

export type PathParameters<Name> = [PathParameter<Name>] extends [never]
  ? {}
  : { params: Record<PathParameter<Name>, string> };

export type Answer<Name extends RouteName> = Routes[Name]['answer'];
