export interface FoodCategory {
  key: string;
  label: string;
}

/** The tabs of the food catalogue; the app puts people's own foods among them by itself. */
export const FOOD_CATEGORIES: FoodCategory[] = [
  { key: 'common', label: '常见' },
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
