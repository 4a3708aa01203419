/*
 * Fixed choices and limits behind the share form: the homemade tag, photo limits, tag suggestions,
 * price types and availability states.
 */
import type { FoodAvailability, FoodPriceType } from '@velmora/client';
import type { FoodSource } from '../../shared/food/foodSharing';

/**
 * Stored with the food and read back by formOf; with another text, stored homemade meals would no
 * longer be recognised.
 */
export const HOMEMADE = '自制';

/**
 * Submitting cuts the photos to this number.
 */
export const MOST_PHOTOS: Record<FoodSource, number> = { restaurant: 3, homemade: 3, campus: 5 };

export const PUBLIC_FOOD_TAG_SUGGESTIONS = [
  '少油',
  '少盐',
  '高蛋白',
  '低碳水',
  '清淡',
  '外卖',
  '健身餐',
] as const;
export const CAMPUS_FOOD_TAG_SUGGESTIONS = [
  '招牌菜',
  '性价比高',
  '大份量',
  '清淡',
  '少油',
  '高蛋白',
  '排队少',
] as const;

/**
 * formOf looks stored types up here, so one without an entry is shown as fixed.
 */
export const PUBLIC_FOOD_PRICE_TYPES: { key: FoodPriceType; label: string; hint: string }[] = [
  { key: 'fixed', label: '固定价', hint: '适合一份一价，例如 15 元/份。' },
  { key: 'weight', label: '称重', hint: '适合按斤或按克称重的窗口。' },
  { key: 'range', label: '区间价', hint: '适合配菜组合或价格浮动较大的菜品。' },
  { key: 'combo', label: '套餐', hint: '适合套餐、双拼或固定组合。' },
  { key: 'unknown', label: '暂不确定', hint: '不知道价格时也可以先补充食堂信息。' },
];

export const CAMPUS_FOOD_AVAILABILITY_OPTIONS: { key: FoodAvailability; label: string }[] = [
  { key: 'available', label: '正常供应' },
  { key: 'temporarily_unavailable', label: '暂时无售' },
  { key: 'discontinued', label: '已停售' },
  { key: 'unknown', label: '待确认' },
];
