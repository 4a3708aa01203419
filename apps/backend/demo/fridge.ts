/*
 * Stocks the demo account's fridge from a fixed table, with expiry dates counted from today. Days
 * before today are passed over, and on a later day the entries of the same name are overwritten
 * rather than joined by new ones.
 */
import type { FoodExpiryStatus, FoodStorage } from '@velmora/client';
import { addDays } from '@velmora/domain';
import { expiryItems } from '../expiry/expiryItems';
import type { DemoPart } from './demoData';

interface DemoFood {
  name: string;
  category: string;
  /** Until it expires. */
  days: number;
  /**
   * Refrigerated if left out; a missing status likewise means active.
   */
  storage?: FoodStorage;
  quantity: string;
  note?: string;
  status?: FoodExpiryStatus;
}

/**
 * Names must differ, as an entry is found again by its name alone.
 */
const FOODS: DemoFood[] = [
  { name: '嫩豆腐', category: '豆制品', days: -1, quantity: '1 盒' },
  { name: '鲜牛奶', category: '乳制品', days: 0, quantity: '1 盒', note: '已经开封，早餐喝掉' },
  { name: '草莓', category: '水果', days: 1, quantity: '半盒' },
  { name: '全麦吐司', category: '面包', days: 2, storage: 'room_temp', quantity: '5 片' },
  { name: '鸡蛋', category: '蛋类', days: 14, quantity: '8 个' },
  { name: '三文鱼', category: '海鲜', days: 25, storage: 'frozen', quantity: '2 份' },
  { name: '速冻水饺', category: '冷冻食品', days: 90, storage: 'frozen', quantity: '1 袋' },
  { name: '酸奶', category: '乳制品', days: -2, quantity: '4 杯', status: 'consumed' },
  { name: '卤牛肉', category: '熟食', days: -3, quantity: '1 份', status: 'consumed' },
  { name: '生菜', category: '蔬菜', days: -4, quantity: '半棵', note: '叶子蔫了', status: 'discarded' },
];

/** Whoever comes back on another day finds the fridge filled anew, with food of every urgency. */
export const fridge: DemoPart = {
  name: 'fridge',
  day(day, { me }) {
    if (day !== me.today()) return;
    const items = me.own(expiryItems);
    for (const { name, days, storage = 'refrigerated', quantity, status = 'active', ...food } of FOODS) {
      // The same carton bought again: a new entry each day would soon fill the list.
      const before = items.find({ food_name: name });
      // Later fields win: an entry found keeps its identity but gets a new date and status, so
      // milk marked as consumed is active again the next day. Where none was found, spreading
      // undefined adds nothing and a new entry is made.
      items.put({
        ...before,
        ...food,
        food_name: name,
        expire_date: addDays(day, days),
        storage_type: storage,
        quantity_note: quantity,
        source_type: 'manual',
        status,
      });
    }
  },
};
