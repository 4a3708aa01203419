/**
 * Keeps the latest exchanges in memory for a feedback report and offers parsers for raw answers
 * and headers. Recording reduces an exchange to a short trace: a path without its host, a few
 * header values and a shortened error. The traces sit in one module-wide list in the order in
 * which they were recorded, which reading copies and clearing empties.
 */
export const RECENT_REQUEST_TRACE_LIMIT = 50;

/** One exchange as a feedback report shows it: never a body, a token or a picture. */
export interface RequestTrace {
  method: string;
  path: string;
  /** 0 when no answer arrived. */
  statusCode: number;
  durationMs: number;
  startedAt: string;
  traceId?: string;
  requestId?: string;
  hostName?: string;
  errorMessage?: string;
}

export interface Exchange {
  apiBaseUrl: string;
  url: string;
  method: string;
  /** Milliseconds since the epoch. */
  startedAt: number;
  status?: number;
  headers?: Record<string, string>;
  failure?: unknown;
}

const traces: RequestTrace[] = [];

export function recordRequestTrace(exchange: Exchange) {
  const { status = 0, headers = {}, startedAt } = exchange;
  // Some answers carry a placeholder instead of an id. The value is already trimmed here, so '
  // NONE ' matches the pattern below and the trace gets no id.
  const traceId = headerValue(headers, 'x-trace-id');
  traces.push({
    method: exchange.method.toUpperCase(),
    path: normalizeRequestPath(exchange.url, exchange.apiBaseUrl),
    statusCode: status,
    durationMs: Math.max(0, Date.now() - startedAt),
    startedAt: new Date(startedAt).toISOString(),
    traceId: /^(no-trace-id|none|null|undefined)$/i.test(traceId ?? '') ? undefined : traceId,
    requestId: headerValue(headers, 'x-request-id'),
    hostName: headerValue(headers, 'x-host-name'),
    errorMessage: failureText(exchange.failure) || (status ? undefined : '未收到 HTTP 响应'),
  });
  // One trace is added per call, so removing one is enough to hold the limit.
  if (traces.length > RECENT_REQUEST_TRACE_LIMIT) traces.shift();
}

/** Oldest first. */
export function getRecentRequestTraces(count = RECENT_REQUEST_TRACE_LIMIT) {
  // The start is computed because slice(-count) would return the whole list for a count of 0. With
  // 50 traces and a count of 2.9 it starts at 48. The array is new, but the traces in it are the
  // stored objects.
  return traces.slice(Math.max(0, traces.length - Math.max(0, Math.floor(count))));
}

export function clearRecentRequestTraces() {
  traces.length = 0;
}

export function normalizeRequestPath(url: string, apiBaseUrl: string) {
  const text = url.trim();
  // An address below the base loses the whole base, including a part such as /v1; another one
  // loses just its scheme and host. If nothing is left, the next step makes it '/'.
  const path = text.startsWith(apiBaseUrl)
    ? text.slice(apiBaseUrl.length)
    : text.replace(/^[a-z][a-z\d+.-]*:\/\/[^/?]*/i, '');
  // Whom somebody has looked for is nobody else's business.
  return (path.startsWith('/') ? path : `/${path}`).replace(/([?&]telephone=)[^&]*/, '$1***');
}

/** Text that isn't JSON becomes {message}, as if the backend had sent it as one. */
export function parseResponseText(text: string): unknown {
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch {
    return { message: text };
  }
}

export function parseRawHeaders(block: string) {
  const headers: Record<string, string> = {};
  for (const line of block.split('\n')) {
    // The first colon splits the line, so 'X-B : a:b' gives 'X-B' and 'a:b'. Without a colon the
    // index is -1, and Math.max turns that into an empty name, which is skipped; slice(0, -1)
    // would have made 'broke' out of 'broken'. Trimming also removes the \r at the end of a line.
    const colon = line.indexOf(':');
    const name = line.slice(0, Math.max(0, colon)).trim();
    if (name) headers[name] = line.slice(colon + 1).trim();
  }
  return headers;
}

function headerValue(headers: Record<string, string>, name: string) {
  // Header names are compared in lower case, so the name passed in must be in lower case already.
  // A blank value counts as missing.
  const key = Object.keys(headers).find((header) => header.toLowerCase() === name);
  return (key && headers[key]?.trim()) || undefined;
}

function failureText(failure: unknown) {
  // A thrown string or number gives no text; the trace then has an error message only if the
  // status is 0.
  if (typeof failure !== 'object' || failure === null) return undefined;
  const { message, errMsg } = failure as { message?: unknown; errMsg?: unknown };
  // An empty message gives way to errMsg. The result is cut to 160 characters, and an empty one
  // lets the caller choose its own text.
  return String(message || errMsg || '')
    .trim()
    .slice(0, 160);
}
