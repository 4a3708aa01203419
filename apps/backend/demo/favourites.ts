/*
 * Saves ready-made recipes for the demo account and some of the people around it, then one custom
 * food for the demo account. Each entry of the table names its foods in the menu's notation; they
 * are looked up in the food table, turned into recipe items with nutrients, and stored as a
 * favourite. The use count and last use are written in a second step. All of it happens in begin,
 * so later starts add nothing.
 */
import type { MealType } from '@velmora/client';
import { buildFoodRecordItemPayloadFromAnalyzeItem } from '@velmora/domain';
import { saveCustomFood } from '../food/customFoods';
import type { MentionedFood } from '../food/foodsInText';
import { nutrientsOf } from '../food/foodTable';
import { pictureOfMeal } from '../food/mealPictures';
import { createRecipe, recipes } from '../records/recipes';
import type { PersonalContext } from '../server/context';
import type { DemoPart } from './demoData';
import { readMeal } from './menu';
import type { PersonKey } from './people';

interface KeptMeal {
  /** The demo account where nobody is named. */
  owner?: PersonKey;
  /**
   * Becomes the recipe's name, while the note becomes its description.
   */
  name: string;
  note: string;
  meal: MealType;
  /** As on the menu. */
  foods: string;
  tags: string[];
  /**
   * Written to the recipe as it stands; no diary entries are made here to match it.
   */
  uses: number;
  usedDaysAgo: number;
}

/**
 * The first three entries name no owner and go to the demo account. A food id that the food table
 * lacks makes begin throw.
 */
export const KEPT: KeptMeal[] = [
  {
    name: '周一能量早餐',
    note: '前一晚把燕麦泡好，早上五分钟搞定',
    meal: 'breakfast',
    foods: 'oatmeal, blueberry 60',
    tags: ['五分钟'],
    uses: 14,
    usedDaysAgo: 2,
  },
  {
    name: '减脂虾仁饭',
    note: '加班也能吃好，少油少盐',
    meal: 'lunch',
    foods: 'shrimp-grain-bowl, apple',
    tags: ['高蛋白', '少油'],
    uses: 6,
    usedDaysAgo: 5,
  },
  {
    name: '清蒸鲈鱼套餐',
    note: '周末给爸妈做的，零失败',
    meal: 'dinner',
    foods: 'steamed-bass, cooked-rice 100, garlic-leaf-lettuce 180',
    tags: ['家宴'],
    uses: 3,
    usedDaysAgo: 11,
  },
  {
    owner: 'bento',
    name: '先生的三文鱼便当',
    note: '晚上腌好，早上煎十分钟就能装盒',
    meal: 'lunch',
    foods: 'pan-fried-salmon 120, cooked-rice 130, asparagus-fried 150',
    tags: ['带饭', '高蛋白'],
    uses: 21,
    usedDaysAgo: 1,
  },
  {
    owner: 'bento',
    name: '黑椒牛柳便当',
    note: '牛柳最后放，回锅也不老',
    meal: 'lunch',
    foods: 'black-pepper-beef 150, cooked-rice 130, lotus-pond-stir-fry 150',
    tags: ['带饭'],
    uses: 9,
    usedDaysAgo: 4,
  },
  {
    owner: 'shoe',
    name: '长距离前一晚的意面',
    note: '十点前吃完，第二天腿不空',
    meal: 'dinner',
    foods: 'spaghetti-bolognese, vegetable-salad',
    tags: ['碳水日'],
    uses: 12,
    usedDaysAgo: 3,
  },
  {
    owner: 'herb',
    name: '藜麦沙拉碗',
    note: '藜麦多煮一杯，能吃两天',
    meal: 'lunch',
    foods: 'quinoa-salad, mushroom-soup',
    tags: ['素食'],
    uses: 8,
    usedDaysAgo: 2,
  },
  {
    owner: 'muscle',
    name: '练腿日牛排',
    note: '土豆先蒸再煎，外脆里糯',
    meal: 'dinner',
    foods: 'steak 250, potato 250, vegetable-salad',
    tags: ['增肌'],
    uses: 16,
    usedDaysAgo: 2,
  },
  {
    owner: 'penguin',
    name: '饺子也能减脂',
    note: '先吃木耳再吃饺子，二百五十克刚好',
    meal: 'lunch',
    foods: 'cabbage-dumplings 250, wood-ear-salad 120',
    tags: ['减脂'],
    uses: 5,
    usedDaysAgo: 6,
  },
];

/** Meals that people have kept, and a food of the demo account that no table knows. */
export const favourites: DemoPart = {
  name: 'favourites',
  begin({ me, others }) {
    // Taking the owner out leaves the fields that keep needs. Everybody in others exists by now,
    // as fillDemoData signs up whoever is missing before the parts live.
    for (const { owner, ...kept } of KEPT) keep(owner ? others[owner] : me, kept);
    // The totals belong to one piece of 80 g and must agree with the values per 100 g: 245 × 0.8 =
    // 196 calories, 8 × 0.8 = 6.4 protein.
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

function keep(owner: PersonalContext, { name, note, meal, foods, tags, uses, usedDaysAgo }: KeptMeal) {
  // readMeal only returns a function; the second call does the lookup. 'oatmeal, blueberry 60'
  // gives the usual portion of oatmeal and 60 g of blueberries.
  const eaten = readMeal(foods)();
  const recipe = createRecipe(owner, {
    recipe_name: name,
    description: note,
    image_path: pictureOfMeal(eaten),
    items: eaten.map(itemOf),
    tags,
    meal_type: meal,
    is_favorite: true,
  });
  // Counted in whole days of 24 hours back from the start, so the last use has the same time of
  // day as the start itself.
  const last_used_at = new Date(owner.now.getTime() - usedDaysAgo * 86_400_000).toISOString();
  // The count and last use aren't handed to createRecipe, so they are laid over the recipe that it
  // returned.
  owner.own(recipes).put({ ...recipe, use_count: uses, last_used_at });
}

/**
 * The nutrients are worked out for the same grams that are given as the weight, so the two must
 * change together.
 */
function itemOf({ food, name, grams }: MentionedFood) {
  return buildFoodRecordItemPayloadFromAnalyzeItem({
    name,
    estimatedWeightGrams: grams,
    nutrients: nutrientsOf(food, grams),
  });
}
