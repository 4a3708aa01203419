import type { ManualFoodItem } from '@velmora/client';
import { FOOD_CATEGORIES, type FoodCategory } from '@velmora/domain/foodCategories';
import { manualFoodTitle } from './manualFood';

/** The person's own foods, which the app keeps itself. */
export const CUSTOM: FoodCategory = { key: 'custom', label: '自定义' };

/** The backend's tabs, or the usual ones until it has named them, with the person's own foods as the second. */
export function tabsFrom(categories: FoodCategory[] = []) {
  const told = categories.filter(({ key }) => key !== CUSTOM.key);
  const [first, ...others] = told.length ? told : FOOD_CATEGORIES;
  return [first!, CUSTOM, ...others];
}

export const named = (foods: ManualFoodItem[], text: string) =>
  foods.filter((food) => manualFoodTitle(food).includes(text));
