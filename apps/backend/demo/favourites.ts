import { buildFoodRecordItemPayloadFromAnalyzeItem } from '@velmora/domain';
import { saveCustomFood } from '../food/customFoods';
import type { MentionedFood } from '../food/foodsInText';
import { nutrientsOf } from '../food/foodTable';
import { createRecipe } from '../records/recipes';
import type { DemoPart } from './demoData';
import { mealsOn, type Menu } from './menu';

const KEPT: [name: string, note: string, menu: Menu, line: number][] = [
  ['周一能量早餐', '前一晚把燕麦泡好，早上五分钟搞定', 'breakfast', 2],
  ['减脂虾仁饭', '加班也能吃好，少油少盐', 'lunch', 7],
  ['清蒸鲈鱼套餐', '周末给爸妈做的，零失败', 'dinner', 0],
];

/** Meals that the demo account has kept, and a food that no table knows. */
export const favourites: DemoPart = {
  name: 'favourites',
  begin({ me }) {
    for (const [recipe_name, description, menu, line] of KEPT) {
      const foods = mealsOn(menu)[line]!();
      createRecipe(me, {
        recipe_name,
        description,
        image_path: `/pictures/${foods[0]!.food.picture}`,
        items: foods.map(itemOf),
        tags: ['识别记录'],
        meal_type: menu,
        is_favorite: true,
      });
    }
    saveCustomFood(me, {
      title: '妈妈的杂粮饼',
      default_weight_grams: 80,
      total_calories: 196,
      total_protein: 6.4,
      total_carbs: 32,
      total_fat: 4.8,
      nutrients_per_100g: { calories: 245, protein: 8, carbs: 40, fat: 6, fiber: 5 },
      portion_label: '1 张',
    });
  },
};

function itemOf({ food, name, grams }: MentionedFood) {
  return buildFoodRecordItemPayloadFromAnalyzeItem({
    name,
    estimatedWeightGrams: grams,
    nutrients: nutrientsOf(food, grams),
  });
}
