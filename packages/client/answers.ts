import type { ApiResponse } from './adapters';

/** A refusal by the backend, told apart from checks and transport failures by its `status`. */
export class VelmoraApiError extends Error {
  override name = 'VelmoraApiError';

  constructor(
    message: string,
    readonly status: number,
    readonly data: unknown,
  ) {
    super(message);
  }
}

type Body = Record<string, unknown>;

const isOk = (status: number) => status >= 200 && status < 300;

export function assertOk({ status, data }: ApiResponse, fallback: string) {
  if (isOk(status)) return;
  const { detail, message } = isObject(data) && !isWebPage(data) ? data : ({} as Body);
  throw new VelmoraApiError(asText(detail || message || fallback), status, data ?? null);
}

/** The payload of a successful answer, which the backend sends either bare or as {code, data}. */
export function unwrapResponseData(body: unknown): unknown {
  if (!isObject(body)) return body;
  if (isWebPage(body)) {
    throw new VelmoraApiError('当前网络可能需要登录认证，请检查网络后重试', 200, body);
  }
  const { code, data, message } = body;
  if ('code' in body && 'data' in body) {
    if (Number(code) === 0) return data;
  } else if (typeof code !== 'number' || typeof message !== 'string' || code === 0 || isOk(code)) {
    return body;
  }
  throw new VelmoraApiError(asText(message || '请求失败'), 200, body);
}

/** False for what may come from something on the way, so that nobody knows whether the request arrived. */
export const isFromBackend = ({ status, data }: ApiResponse) =>
  status < 500 && !(isObject(data) && isWebPage(data));

function isObject(value: unknown): value is Body {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** A network's login page or a proxy's error page arrives where an answer should be. */
function isWebPage(body: Body) {
  const isBareText = Object.keys(body).length === 1 && typeof body.message === 'string';
  return isBareText && /^\s*<(!|\?xml|(html|head|meta|script|body)\b)/i.test(body.message as string);
}

function asText(value: unknown) {
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
}
