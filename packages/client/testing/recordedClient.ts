/*
 * Builds the API client on adapters that touch neither network nor storage, for tests that look at
 * what was sent. The adapters append to arrays that the test holds as well, so these fill up as
 * calls are made.
 */
import type { RequestOptions, StoredTokens, UploadFileOptions } from '../adapters';
import { createVelmoraApiClient } from '../client';

interface Situation {
  answer?: unknown;
  status?: number;
  /**
   * Null leaves the client without a token; only leaving the field out gives 'token-1'.
   */
  token?: string | null;
}

/** A client whose every request gets the same answer and can be looked at afterwards. */
export function recordedClient({ answer = {}, status = 200, token = 'token-1' }: Situation = {}) {
  const requests: (RequestOptions & { url: string })[] = [];
  const uploads: UploadFileOptions[] = [];
  const stored: StoredTokens[] = [];
  const response = { status, data: answer, headers: {} };
  const client = createVelmoraApiClient({
    baseUrl: 'http://localhost:8080/',
    adapters: {
      async request(url, options) {
        // The slash after the port stays, so addresses are noted as '/api/...'. Uploads keep their
        // full address.
        requests.push({ url: url.replace('http://localhost:8080', ''), ...options });
        return response;
      },
      async uploadFile(options) {
        uploads.push(options);
        return response;
      },
      tokenStorage: {
        getAccessToken: async () => token,
        setTokens: async (tokens) => void stored.push(tokens),
        clearTokens: async () => {},
      },
    },
  });
  return { client, requests, uploads, stored };
}
