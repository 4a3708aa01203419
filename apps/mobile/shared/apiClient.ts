import { createVelmoraApiClient } from '@velmora/client';
import { API_BASE_URL, SHARE_BASE_URL } from './config';
import { request } from './device/request';
import { tokenStorage } from './device/tokenStorage';
import { uploadFile } from './device/uploadFile';

/** The one way to the backend. */
export const apiClient = createVelmoraApiClient({
  baseUrl: API_BASE_URL,
  shareBaseUrl: SHARE_BASE_URL,
  adapters: { request, uploadFile, tokenStorage },
});
