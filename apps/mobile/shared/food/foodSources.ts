import type { ManualFoodItem } from '@velmora/client';

const fullNames = new Map([
  ['nutrition_library', '标准食物库'],
  ['custom', '我的自定义食物'],
  ['user_custom', '我的自定义食物'],
  ['manual', '手动录入'],
  ['public_library', '真实餐食'],
  ['public_food', '公共食物库'],
  ['campus_food', '校园食堂'],
  ['packaged_food', '包装食品库'],
  ['recent', '最近记录'],
  ['recipe', '我的收藏'],
]);

export function manualFoodLibrarySourceLabel({ source }: ManualFoodItem) {
  const key = source?.trim() || 'nutrition_library';
  return fullNames.get(key) ?? key;
}

const shortNames = new Map([
  ['public_library', '真实餐食'],
  ['packaged_food', '包装食品'],
  ['custom', '自定义'],
  ['recent', '最近记录'],
]);

/** Beside a food in a list, for one that has no label of its own. */
export const shortSourceName = (source?: string) => shortNames.get(source ?? '');
