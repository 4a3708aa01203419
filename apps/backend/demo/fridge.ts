import type { FoodStorage } from '@velmora/client';
import { addDays } from '@velmora/domain';
import { expiryItems } from '../expiry/expiryItems';
import type { DemoPart } from './demoData';

/** What lies at home and for how many days it keeps. */
const FOODS: [name: string, category: string, days: number, storage: FoodStorage, quantity: string][] = [
  ['鲜牛奶', '乳制品', 0, 'refrigerated', '半盒'],
  ['草莓', '水果', 1, 'refrigerated', '1 盒'],
  ['嫩豆腐', '豆制品', 2, 'refrigerated', '1 块'],
  ['全麦吐司', '面包', 3, 'room_temp', '5 片'],
  ['鸡蛋', '蛋类', 12, 'refrigerated', '8 个'],
  ['三文鱼', '海鲜', 25, 'frozen', '2 份'],
  ['速冻水饺', '冷冻食品', 90, 'frozen', '1 袋'],
];

/** Whoever comes back after some days finds the old food thrown out and the fridge filled again. */
export const fridge: DemoPart = {
  name: 'fridge',
  day(day, { me }) {
    if (day !== me.today()) return;
    const items = me.own(expiryItems);
    for (const item of items.list({ to: addDays(day, -1), where: { status: 'active' } })) {
      items.put({ ...item, status: 'discarded' });
    }
    const left = items.list({ where: { status: 'active' } }).map((item) => item.food_name);
    for (const [food_name, category, days, storage_type, quantity_note] of FOODS) {
      if (left.includes(food_name)) continue;
      items.put({
        food_name,
        category,
        expire_date: addDays(day, days),
        storage_type,
        quantity_note,
        source_type: 'manual',
        status: 'active',
      });
    }
  },
};
