import { parseResponseText, recordRequestTrace, type ClientAdapters } from '@velmora/client';
import { API_BASE_URL } from '../config';

/** Sends one exchange and judges nothing: every HTTP answer resolves, whatever its status. */
export const request: ClientAdapters['request'] = async (url, options) => {
  const { method = 'GET', body, timeoutMs } = options;
  const trace = { apiBaseUrl: API_BASE_URL, url, method, startedAt: Date.now() };
  const abort = new AbortController();
  const timer = timeoutMs ? setTimeout(() => abort.abort(), timeoutMs) : undefined;
  try {
    const response = await fetch(url, {
      method,
      headers: { 'X-Velmora-Client': 'mobile_app', ...options.headers },
      body: body === undefined || body === null ? undefined : JSON.stringify(body),
      signal: abort.signal,
    });
    const headers: Record<string, string> = {};
    response.headers.forEach((value, name) => {
      headers[name] = value;
    });
    const text = await response.text();
    const data = parseResponseText(text);
    if (abort.signal.aborted || (response.ok && brokeOff(response, text, data))) {
      throw new Error('Network request failed');
    }
    const answer = { status: response.status, data, headers };
    recordRequestTrace({ ...trace, status: answer.status, headers });
    return answer;
  } catch (failure) {
    recordRequestTrace({ ...trace, failure });
    throw failure;
  } finally {
    clearTimeout(timer);
  }
};

/** Android hands out what has come when a connection breaks as if it were all: half a day, or an empty one. */
function brokeOff({ status, headers }: Response, text: string, data: unknown) {
  if (!/json/i.test(headers.get('content-type') ?? '')) return false;
  if (!text) return status !== 204 && headers.get('content-length') !== '0';
  // Words that are no JSON are read as a message.
  return Object(data).message === text;
}
