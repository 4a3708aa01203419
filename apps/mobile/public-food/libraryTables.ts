/*
 * Holds the fixed tables of the public food library: its tabs, its sort choices and the labels of
 * a canteen dish's fields. The key types are derived from the tables, so a new row widens its type
 * as well.
 */
import type { PublicFoodQuery } from '@velmora/client';

/** The parts of the library, in the order of their tabs. */
export const PUBLIC_FOOD_MODES = [
  { key: 'all', label: '全部' },
  { key: 'campus', label: '校园食堂' },
  { key: 'collections', label: '收藏夹' },
  { key: 'mine', label: '我上传的' },
] as const;

/**
 * A union of the four literal keys; without "as const" above it would be plain string.
 */
export type PublicFoodMode = (typeof PUBLIC_FOOD_MODES)[number]['key'];

/**
 * A key that the query's sortBy doesn't accept fails to compile here, while the literal keys are
 * kept for the type below.
 */
export const PUBLIC_FOOD_SORT_OPTIONS = [
  { key: 'latest', label: '最新' },
  { key: 'hot', label: '最热' },
  { key: 'rating', label: '评分' },
] as const satisfies { key: PublicFoodQuery['sortBy']; label: string }[];

export type PublicFoodSort = (typeof PUBLIC_FOOD_SORT_OPTIONS)[number]['key'];

/** The fields of a canteen dish, as its history names them. */
export const CAMPUS_FOOD_FIELD_LABELS = new Map(
  Object.entries({
    name: '菜品名称',
    image_paths: '菜品照片',
    school_id: '学校',
    campus_id: '校区',
    canteen_id: '食堂',
    window_id: '窗口',
    floor: '楼层',
    window_name: '窗口名称',
    price: '价格',
    price_min: '最低价',
    price_max: '最高价',
    price_type: '计价方式',
    price_unit: '价格单位',
    price_collected_at: '采集日期',
    portion_description: '份量说明',
    availability_status: '供应状态',
    description: '菜品说明',
    meal_periods: '供应餐时',
    available_weekdays: '供应日期',
  }),
);
