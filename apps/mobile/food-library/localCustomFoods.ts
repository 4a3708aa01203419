import type { ManualFoodItem } from '@velmora/client';
import { getStoredUserId } from '../shared/device/tokenStorage';
import { readJson, writeJson } from '../shared/jsonStore';

const STORED = 'mobile_manual_custom_foods_v2';
const MOST = 120;

/** Each person of the device has a list of their own. */
export const getCustomStorageKey = async () => `${STORED}:${(await getStoredUserId()) || 'guest'}`;

/** The whole list is written each time, so one change waits for the other. */
let lastChange: Promise<unknown> = Promise.resolve();

/** Gives the whole new list, of which the device may keep only a part, or nothing. */
export function changeLocalCustomFoods(
  storageKey: string,
  change: (foods: ManualFoodItem[]) => ManualFoodItem[],
) {
  const changed = lastChange.then(async () => {
    const stored = await readJson(storageKey);
    const foods = change(Array.isArray(stored) ? stored : []);
    await writeJson(storageKey, keptOnDevice(foods)).catch(() => {});
    return foods;
  });
  lastChange = changed;
  return changed;
}

/** Foods that only the device knows are the last to go. */
function keptOnDevice(foods: ManualFoodItem[]) {
  const isLocal = ({ id }: ManualFoodItem) => String(id).startsWith('custom:');
  const kept = new Set([...foods.filter(isLocal), ...foods.filter((food) => !isLocal(food))].slice(0, MOST));
  return foods.filter((food) => kept.has(food));
}
