import { keyValueStore } from './device/keyValueStore';

/** A stored value that doesn't parse, or can't be read, counts as nothing stored. */
export async function readJson(key: string): Promise<unknown> {
  try {
    return JSON.parse((await keyValueStore.get(key)) ?? 'null');
  } catch {
    return null;
  }
}

export const writeJson = (key: string, value: unknown) => keyValueStore.set(key, JSON.stringify(value));
