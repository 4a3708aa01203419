/*
 * Signs in through tokenStorage with both stores replaced by maps in memory, then empties only the
 * key-value store, as removing the app would. The keychain map still holds the tokens at that
 * point.
 */
import { memory } from '../testing/memoryStore';
import { getStoredUserId, hasStoredToken, tokenStorage } from './tokenStorage';

const mockKeychain = new Map<string, string>();
jest.mock('./secretStore', () => ({
  secretStore: {
    get: async (key: string) => mockKeychain.get(key) ?? null,
    set: async (key: string, value: string) => void mockKeychain.set(key, value),
    remove: async (key: string) => void mockKeychain.delete(key),
  },
}));
jest.mock('./keyValueStore', () => ({ keyValueStore: require('../testing/memoryStore').memoryStore }));

test('a sign-in outlives the run of the app, but not the app', async () => {
  await tokenStorage.setTokens({ accessToken: 'a', refreshToken: 'r', userId: 'ming' });
  expect(await hasStoredToken()).toBe(true);
  // Deleting the app leaves the keychain as it is.
  memory.clear();
  // The array is filled from left to right: hasStoredToken first clears the old sign-in, so the
  // user id read after it is null.
  expect([await hasStoredToken(), await getStoredUserId()]).toEqual([false, null]);
});
