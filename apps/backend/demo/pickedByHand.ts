/*
 * Enters a few snacks in the diaries of other people, without any photo. Each row of PICKED
 * becomes a moment in the life of its eater and a list of foods, and both are saved as one diary
 * entry. photographedMeals reads the dish strings of the same rows, so they have to stay in the
 * form that readMeal understands.
 */
import type { MealType } from '@velmora/client';
import { addDays } from '@velmora/domain';
import { nutrientsOf } from '../food/foodTable';
import { manualFood } from '../food/manualFoodEntries';
import { saveFoodRecord } from '../records/foodRecords';
import type { DemoPart } from './demoData';
import { at } from './livedDays';
import { readMeal } from './menu';
import type { PersonKey } from './people';

/** Who picked what from the catalogue, how many days ago, and how much of it they ate. */
export const PICKED: [PersonKey, daysAgo: number, time: string, MealType, dishes: string, percent: number][] =
  [
    ['penguin', 0, '10:20', 'morning_snack', 'apple, almond', 100],
    ['books', 1, '15:40', 'afternoon_snack', 'egg-tart, milk-tea 400', 50],
    ['herb', 1, '16:10', 'afternoon_snack', 'walnut, orange, yogurt, soy-milk', 100],
    ['mountain', 2, '15:30', 'afternoon_snack', 'corn', 100],
  ];

/** Meals without a photo: of these the community lists the foods. */
export const pickedByHand: DemoPart = {
  name: 'picked by hand',
  begin({ me, others }) {
    for (const [key, daysAgo, time, meal_type, dishes, ratio] of PICKED) {
      const eater = at(others[key], addDays(me.today(), -daysAgo), time);
      // A row of today can still lie ahead: when filled at 09:00, penguin's snack of 10:20 is left
      // out.
      if (eater.now > me.now) continue;
      const foods = readMeal(dishes)();
      saveFoodRecord(eater, {
        meal_type,
        entry_type: 'food_library',
        description: `手动记录：${foods.map(({ name }) => name).join('、')}`,
        items: foods.map(({ food, name, grams }) => {
          // Weight and nutrients stand for the whole portion; only intake is scaled. With 400
          // grams and 50 percent, weight stays 400 and intake becomes 200.
          const { source, source_id, image_path, portion_label } = manualFood(food);
          return {
            name,
            weight: grams,
            ratio,
            intake: (grams * ratio) / 100,
            nutrients: nutrientsOf(food, grams),
            image_path,
            manual_source: source,
            manual_source_id: source_id,
            manual_source_title: name,
            manual_portion_label: portion_label,
          };
        }),
      });
    }
  },
};
