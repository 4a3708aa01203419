/*
 * Holds the fixed choices of the form: storage places, food categories and templates that fill a
 * card.
 */
import type { FoodStorage } from '@velmora/client';

export const EXPIRY_STORAGE_OPTIONS: { value: FoodStorage; label: string }[] = [
  { value: 'refrigerated', label: '冷藏' },
  { value: 'room_temp', label: '常温' },
  { value: 'frozen', label: '冷冻' },
];

/**
 * The first entry is the default of a new card, and the last is the fallback for a missing
 * category.
 */
export const EXPIRY_CATEGORIES = [
  '乳制品',
  '水果',
  '蔬菜',
  '肉类',
  '海鲜',
  '蛋类',
  '豆制品',
  '熟食',
  '剩菜',
  '主食',
  '面包',
  '零食',
  '饮料',
  '冷冻食品',
  '调味品',
  '其他',
];

export interface ExpiryTemplate {
  name: string;
  /**
   * Has to be listed in `EXPIRY_CATEGORIES`, or the filled card would ask for a category of one's
   * own.
   */
  category: string;
  /** From today until it expires. */
  days: number;
  storageType: FoodStorage;
}

export const EXPIRY_TEMPLATES: ExpiryTemplate[] = [
  { name: '牛奶', category: '乳制品', days: 3, storageType: 'refrigerated' },
  { name: '酸奶', category: '乳制品', days: 5, storageType: 'refrigerated' },
  { name: '水果', category: '水果', days: 3, storageType: 'refrigerated' },
  { name: '面包', category: '面包', days: 3, storageType: 'room_temp' },
  { name: '剩菜', category: '剩菜', days: 1, storageType: 'refrigerated' },
  { name: '熟食', category: '熟食', days: 2, storageType: 'refrigerated' },
];
