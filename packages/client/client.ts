import { accountOperations } from './account';
import { ApiCore, type ClientOptions } from './core';

const operations = (core: ApiCore) => ({
  ...accountOperations(core),
});

/** The app's one way to the backend. */
export type VelmoraApiClient = ApiCore & ReturnType<typeof operations>;

export function createVelmoraApiClient(options: ClientOptions): VelmoraApiClient {
  const core = new ApiCore(options);
  return Object.assign(core, operations(core));
}
