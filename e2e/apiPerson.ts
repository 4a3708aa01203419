import {
  createVelmoraApiClient,
  parseResponseText,
  type ClientAdapters,
  type StoredTokens,
} from '@velmora/client';

/** Somebody who uses the API without the app: to prepare a journey, or to be met in one. */
export function apiPerson(baseUrl: string) {
  let tokens: StoredTokens | undefined;

  /** What a browser holds in which this person has signed in. */
  const browserState = () => {
    if (!tokens) throw new Error('Not signed in');
    const localStorage = [
      { name: 'velmora_mobile_access_token', value: tokens.accessToken },
      { name: 'velmora_mobile_refresh_token', value: tokens.refreshToken },
      { name: 'velmora_mobile_user_id', value: tokens.userId },
    ];
    return { cookies: [], origins: [{ origin: baseUrl, localStorage }] };
  };

  const client = createVelmoraApiClient({
    baseUrl,
    adapters: {
      request,
      uploadFile: () => Promise.reject(new Error('Upload files through the app.')),
      tokenStorage: {
        getAccessToken: async () => tokens?.accessToken,
        setTokens: async (given) => void (tokens = given),
        clearTokens: async () => void (tokens = undefined),
      },
    },
  });
  return { client, browserState };
}

const request: ClientAdapters['request'] = async (url, { method, headers, body }) => {
  const answer = await fetch(url, {
    method,
    headers,
    body: body == null ? undefined : JSON.stringify(body),
  });
  return {
    status: answer.status,
    data: parseResponseText(await answer.text()),
    headers: Object.fromEntries(answer.headers),
  };
};
