import { refuse } from './refusal';
import { text } from './readers';

/**
 * Pictures are stored by path and sent with the host by which the asker reached this machine:
 * the browser, a phone and tomorrow's port each need another one.
 */
const PATH = String.raw`\/(?:uploads|pictures)(?:\/[\w-]+)+\.\w+`;
const OWN_PATH = new RegExp(`^${PATH}$`);
const OWN_ADDRESS = new RegExp(`^https?:\\/\\/[^/]+(${PATH})$`);

export function withHost(answer: unknown, origin: string) {
  return JSON.stringify(answer, (_, value) => (isPicture(value) ? origin + value : value));
}

export function withoutHost(value: unknown): unknown {
  if (typeof value === 'string') return OWN_ADDRESS.exec(value)?.[1] ?? value;
  if (Array.isArray(value)) return value.map(withoutHost);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, withoutHost(entry)]));
}

/** Reads the address of a picture that this backend serves; others could spy on who looks. */
export function picture(value: unknown) {
  const path = text(value, '图片地址无效，请重新上传');
  if (!isPicture(path)) throw refuse(400, '图片地址无效，请重新上传');
  return path;
}

export function isPicture(value: unknown): value is string {
  return typeof value === 'string' && OWN_PATH.test(value);
}
