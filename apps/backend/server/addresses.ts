import { refuse } from './refusal';
import { text } from './readers';

/**
 * Pictures are stored by path and sent with the host by which the asker reached this machine:
 * the browser, a phone and tomorrow's port each need another one.
 */
const PATH = String.raw`\/(?:uploads|pictures)(?:\/[\w-]+)+\.\w+`;
const OWN_PATH = new RegExp(`^${PATH}$`);
const OWN_ADDRESS = new RegExp(`^https?:\\/\\/[^/]+(${PATH})$`);

export function withHost(value: unknown, origin: string) {
  return mapTexts(value, (text) => (OWN_PATH.test(text) ? origin + text : text));
}

export function withoutHost(value: unknown) {
  return mapTexts(value, (text) => OWN_ADDRESS.exec(text)?.[1] ?? text);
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

function mapTexts(value: unknown, change: (text: string) => string): unknown {
  if (typeof value === 'string') return change(value);
  if (Array.isArray(value)) return value.map((entry) => mapTexts(entry, change));
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, mapTexts(entry, change)]));
}
