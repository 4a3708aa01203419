import { keyValueStore } from './keyValueStore';

type Store = typeof import('./secretStore').secretStore;

/** A browser offers nothing better to a page than its local storage. */
export const secretStore: Store = keyValueStore;
