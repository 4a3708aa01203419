/*
 * Replaces the device's store in tests; its methods all work on one exported map, which tests can
 * fill and inspect directly.
 */
import type { keyValueStore } from '../device/keyValueStore';

/** The device's key-value store, in memory. Clear it between tests. */
export const memory = new Map<string, string>();

export const memoryStore: typeof keyValueStore = {
  // A missing key reads as null, not undefined.
  get: async (key) => memory.get(key) ?? null,
  set: async (key, value) => void memory.set(key, value),
  remove: async (key) => void memory.delete(key),
  setMany: async (entries) => entries.forEach(([key, value]) => memory.set(key, value)),
  removeMany: async (keys) => keys.forEach((key) => memory.delete(key)),
  keys: async () => [...memory.keys()],
};
