import { createVelmoraApiClient } from '@velmora/client';
import { Platform } from 'react-native';
import { API_BASE_URL, SHARE_API_ENV, SHARE_BASE_URL } from './config';
import { request } from './device/request';
import { tokenStorage } from './device/tokenStorage';
import { uploadFile } from './device/uploadFile';
import { newUuid } from './device/uuid';

/** Browsers ask a service at another address first, and send nothing if it doesn't know the header. */
const takesKeys = Platform.OS !== 'web' || new URL(API_BASE_URL).origin === globalThis.location?.origin;

/** The one way to the backend. */
export const apiClient = createVelmoraApiClient({
  baseUrl: API_BASE_URL,
  shareBaseUrl: SHARE_BASE_URL,
  shareApiEnv: SHARE_API_ENV,
  adapters: { request, uploadFile, tokenStorage },
  newKey: takesKeys ? newUuid : undefined,
});
