import type { TokenStorage } from '@velmora/client';
import { secretStore } from './secretStore';

const ACCESS_TOKEN = 'velmora_mobile_access_token';
const REFRESH_TOKEN = 'velmora_mobile_refresh_token';
const USER_ID = 'velmora_mobile_user_id';

/**
 * The access token makes a sign-in valid: it goes first and comes last, so that an app killed in
 * between finds a whole sign-in or none.
 */
export const tokenStorage: TokenStorage = {
  getAccessToken: () => secretStore.get(ACCESS_TOKEN),
  async setTokens({ accessToken, refreshToken, userId }) {
    await secretStore.remove(ACCESS_TOKEN);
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

export const hasStoredToken = async () => Boolean(await secretStore.get(ACCESS_TOKEN));
export const getStoredUserId = () => secretStore.get(USER_ID);
export const watchStoredToken = (onChange: () => void) => secretStore.watch(ACCESS_TOKEN, onChange);
