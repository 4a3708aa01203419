/*
 * Wraps the pure functions of pickedFoods in React state, so each action swaps the list for a new
 * one. Foods are addressed by key, and an unknown key changes nothing.
 */
import type { ManualFoodItem } from '@velmora/client';
import { useState } from 'react';
import {
  addManualFood,
  changeAmountText,
  commitAmountText,
  setAmount,
  type SelectedManualFood,
} from './pickedFoods';

/** The foods of the meal that is being put together. While they are saved, nothing changes them. */
export function usePickedFoods({ locked }: { locked: boolean }) {
  const [picked, setPicked] = useState<SelectedManualFood[]>([]);
  const change = (next: (foods: SelectedManualFood[]) => SelectedManualFood[]) => {
    // While locked a change is dropped, not kept for later. Given as a function, each change
    // builds on the one before, even within one render.
    if (!locked) setPicked(next);
  };
  return {
    picked,
    add: (food: ManualFoodItem) => change((foods) => addManualFood(foods, food)),
    type: (key: string, text: string) => change((foods) => changeAmountText(foods, key, text)),
    commit: (key: string) => change((foods) => commitAmountText(foods, key)),
    set: (key: string, grams: number) => change((foods) => setAmount(foods, key, grams)),
    remove: (key: string) => change((foods) => foods.filter((food) => food.key !== key)),
    // Passes by the lock, so the list can be emptied while a save is still running.
    clear: () => setPicked([]),
  };
}

export type PickedFoods = ReturnType<typeof usePickedFoods>;
