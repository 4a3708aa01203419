import { useQueryClient } from '@tanstack/react-query';
import type { ManualFoodItem } from '@velmora/client';
import { apiClient } from '../shared/apiClient';
import { useScreenQuery } from '../shared/queries';
import { changeLocalCustomFoods, getCustomStorageKey } from './localCustomFoods';
import { manualFoodTitle, mergeFoods } from './manualFood';

const CUSTOM_FOODS = ['manual-food', 'custom'];

/** The foods that the person has described: the backend's, then those that only this device knows. */
export const useCustomFoods = () =>
  useScreenQuery({ queryKey: CUSTOM_FOODS, queryFn: ({ signal }) => loadCustomFoods(signal) });

async function loadCustomFoods(signal: AbortSignal) {
  const storageKey = await getCustomStorageKey();
  const answer = await apiClient.getCustomFoods(100).catch((error: unknown) => ({ error }));
  // The answer may be older than what was added meanwhile, or belong to whoever signed in meanwhile.
  if (signal.aborted || storageKey !== (await getCustomStorageKey())) return [];
  const known = 'items' in answer ? (answer.items ?? []) : [];
  const foods = await changeLocalCustomFoods(storageKey, (stored) => mergeFoods([...known, ...stored]));
  if ('error' in answer && !foods.length) throw answer.error;
  return foods;
}

/** Puts a food at the head of the person's own; an older one of that name goes. */
export function useAddCustomFood() {
  const client = useQueryClient();
  return async (food: ManualFoodItem) => {
    const add = (foods: ManualFoodItem[] = []) =>
      mergeFoods([food, ...foods.filter((other) => manualFoodTitle(other) !== manualFoodTitle(food))]);
    await client.cancelQueries({ queryKey: CUSTOM_FOODS });
    const stored = await changeLocalCustomFoods(await getCustomStorageKey(), add);
    const shown = client.getQueryData<ManualFoodItem[]>(CUSTOM_FOODS);
    client.setQueryData(CUSTOM_FOODS, add(shown ?? stored));
    // The first load was cut short.
    if (!shown) client.invalidateQueries({ queryKey: CUSTOM_FOODS });
  };
}
