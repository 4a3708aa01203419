/**
 * Puts the browser's synchronous `localStorage` behind the promises of the phone's store; since
 * the functions are async, a write that throws, as over quota, rejects.
 */
type Store = typeof import('./keyValueStore').keyValueStore;

export const keyValueStore: Store = {
  get: async (key) => localStorage.getItem(key),
  set: async (key, value) => localStorage.setItem(key, value),
  remove: async (key) => localStorage.removeItem(key),
  setMany: async (entries) => {
    for (const [key, value] of entries) localStorage.setItem(key, value);
  },
  removeMany: async (keys) => {
    for (const key of keys) localStorage.removeItem(key);
  },
  keys: async () => Object.keys(localStorage),
};
