import type { ManualFoodItem } from '@velmora/client';
import { manualFoodTitle } from './manualFood';

export interface ManualCategory {
  key: string;
  label: string;
}

/** The person's own foods, which the app keeps itself. */
export const CUSTOM: ManualCategory = { key: 'custom', label: '自定义' };
const COMMON: ManualCategory = { key: 'common', label: '常见' };

/** Until the backend has named its own. */
const MANUAL_FOOD_CATEGORIES: ManualCategory[] = [
  COMMON,
  CUSTOM,
  { key: 'campus', label: '校园食堂' },
  { key: 'recent', label: '最近' },
  { key: 'favorites', label: '收藏' },
  { key: 'staple', label: '主食' },
  { key: 'protein', label: '肉蛋奶' },
  { key: 'vegetable', label: '蔬菜' },
  { key: 'fruit', label: '水果' },
  { key: 'dairy', label: '乳品' },
  { key: 'beverage', label: '饮品' },
  { key: 'soup', label: '汤饮' },
  { key: 'snack', label: '零食' },
  { key: 'meal', label: '菜肴' },
  { key: 'other', label: '其他' },
];

/** The backend's tabs with the person's own foods as the second. */
export function tabsFrom(categories: ManualCategory[] = []) {
  if (!categories.length) return MANUAL_FOOD_CATEGORIES;
  const [first = COMMON, ...others] = categories.filter(({ key }) => key !== CUSTOM.key);
  return [first, CUSTOM, ...others];
}

export const named = (foods: ManualFoodItem[], text: string) =>
  foods.filter((food) => manualFoodTitle(food).includes(text));
