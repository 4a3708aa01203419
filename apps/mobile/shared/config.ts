import Constants from 'expo-constants';
import { Platform } from 'react-native';
import { version } from '../package.json';

const settings = Constants.expoConfig?.extra ?? {};

/** Without a setting the backend is the one that stands beside the app while it is being built. */
function localBackend() {
  if (Platform.OS === 'web') return globalThis.location?.origin ?? 'http://localhost:8080';
  const host = Constants.expoConfig?.hostUri?.split(':')[0] ?? 'localhost';
  return `http://${host}:${settings.backendPort || 8080}`;
}

export const API_BASE_URL: string = settings.apiBaseUrl || localBackend();
export const SHARE_BASE_URL: string | undefined = settings.shareBaseUrl;
/** What the share site calls the backend, if it knows more than one. */
export const SHARE_API_ENV: string | undefined = settings.shareApiEnv;
export const WECHAT_APP_ID: string = settings.wechatAppId || 'wx-velmora-mobile';
export const APP_VERSION: string = version || Constants.expoConfig?.version || '0.0.0';
export const OFFICIAL_CONTACT_EMAIL = 'hello@velmora.example';

/** Shows developers' ways in. Off in everything that people get. */
export const SHOW_DEBUG_LOGIN: boolean = false;
/** Who the one-tap debug sign-in signs in as. */
export const DEBUG_IDENTITY = 'velmora-debug';
