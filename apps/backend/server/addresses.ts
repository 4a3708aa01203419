import type { PersonalContext } from './context';
import { text } from './readers';
import { refuse, UNREADABLE } from './refusal';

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

/** What the app sends lies a few levels deep; much deeper JSON is meant to exhaust the stack. */
const MOST_LEVELS = 50;

export function withoutHost(value: unknown, level = 0): unknown {
  if (typeof value === 'string') return OWN_ADDRESS.exec(value)?.[1] ?? value;
  if (typeof value !== 'object' || value === null) return value;
  if (level > MOST_LEVELS) throw refuse(400, UNREADABLE);
  if (Array.isArray(value)) return value.map((entry) => withoutHost(entry, level + 1));
  return Object.fromEntries(
    Object.entries(value).map(([key, entry]) => [key, withoutHost(entry, level + 1)]),
  );
}

/** Reads the address of a picture that this backend serves; others could spy on who looks. */
export function picture(value: unknown) {
  const path = text(value, '图片地址无效，请重新上传');
  if (!isPicture(path)) throw refuse(400, '图片地址无效，请重新上传');
  return path;
}

/** For what is nobody else's business: an uploaded picture must be the person's own. */
export function ownPicture({ user }: PersonalContext, value: unknown) {
  const path = picture(value);
  const [, uploader = user.id] = /^\/uploads\/([^/]+)\//.exec(path) ?? [];
  if (uploader !== user.id) throw refuse(400, '图片地址无效，请重新上传');
  return path;
}

export function isPicture(value: unknown): value is string {
  return typeof value === 'string' && OWN_PATH.test(value);
}
