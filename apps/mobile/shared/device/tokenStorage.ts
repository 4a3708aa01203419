import type { TokenStorage } from '@velmora/client';
import { keyValueStore } from './keyValueStore';
import { secretStore } from './secretStore';

const ACCESS_TOKEN = 'velmora_mobile_access_token';
const REFRESH_TOKEN = 'velmora_mobile_refresh_token';
const USER_ID = 'velmora_mobile_user_id';
const INSTALLED = 'velmora_mobile_installed';

/**
 * The access token makes a sign-in valid: it goes first and comes last, so that an app killed in
 * between finds a whole sign-in or none.
 */
export const tokenStorage: TokenStorage = {
  getAccessToken: () => secretStore.get(ACCESS_TOKEN),
  async setTokens({ accessToken, refreshToken, userId }) {
    await secretStore.remove(ACCESS_TOKEN);
    // Where nothing more can be stored there is enough already.
    await keyValueStore.set(INSTALLED, '1').catch(() => {});
    await secretStore.set(REFRESH_TOKEN, refreshToken);
    await secretStore.set(USER_ID, userId);
    await secretStore.set(ACCESS_TOKEN, accessToken);
  },
  async clearTokens() {
    await secretStore.remove(ACCESS_TOKEN);
    await secretStore.remove(REFRESH_TOKEN);
    await secretStore.remove(USER_ID);
  },
};

/**
 * An iPhone's keychain outlives the app. Where nothing else is stored the app has been installed anew, maybe by
 * somebody else, and the sign-in of before ends.
 */
export async function hasStoredToken() {
  const [token, others] = await Promise.all([secretStore.get(ACCESS_TOKEN), keyValueStore.keys()]);
  if (token && !others.length) await tokenStorage.clearTokens();
  return Boolean(token && others.length);
}
export const getStoredUserId = () => secretStore.get(USER_ID);
export const watchStoredToken = (onChange: () => void) => secretStore.watch(ACCESS_TOKEN, onChange);
