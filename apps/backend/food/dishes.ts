import type { Course, FoodGroup } from './foodTable';
import { MAIN_DISHES } from './mainDishes';
import { STAPLE_DISHES } from './stapleDishes';
import { TREATS } from './treats';

export interface DishSection {
  group: FoodGroup;
  course: Course;
  rows: string;
}

/**
 * id | name | other names / names of close relatives | portions and their edible weight as served, the usual one first | meals | ingredients of the usual portion in edible grams | edible share
 * Water isn't listed: whatever the portion weighs beyond the dry matter of its ingredients is water.
 * Oil counts as far as it is eaten, not what stays in the pan.
 */
export const DISHES: DishSection[] = [...STAPLE_DISHES, ...MAIN_DISHES, ...TREATS];
