import { keyValueStore } from './keyValueStore';

type Store = typeof import('./secretStore').secretStore;

/** A browser offers nothing better to a page than its local storage. */
export const secretStore: Store = {
  ...keyValueStore,
  watch(key, onChange) {
    // Tabs tell only each other, and have no key when all was cleared.
    const listen = (change: StorageEvent) => (change.key === key || !change.key) && onChange();
    addEventListener('storage', listen);
    return () => removeEventListener('storage', listen);
  },
};
