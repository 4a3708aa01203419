import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { PersonalContext } from '../server/context';

/** The bytes, because a photo that is uploaded again gets a new address. */
export function pictureContent(context: PersonalContext, address: string): Uint8Array | string {
  const [, name] = /^\/uploads\/(.+)$/.exec(address) ?? [];
  const path = name && join(context.services.media.path, name);
  return path && existsSync(path) ? readFileSync(path) : address;
}
