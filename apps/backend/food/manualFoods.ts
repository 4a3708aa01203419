import type { ManualFoodItem, Nutrients } from '@velmora/client';
import { addDays } from '@velmora/domain';
import { foodRecords } from '../records/foodRecords';
import { recipes } from '../records/recipes';
import { eatenNutrients } from '../records/recordItems';
import type { PersonalContext } from '../server/context';
import { searchFoods } from './foodSearch';
import { allFoods, findFood, nutrientsOf, type Food } from './foodTable';
import { nutrientsFor, type FoodNutrients } from './nutrients';
import { searchPackagedFoods, type PackagedFood } from './packagedFoods';

/** The tabs of the catalogue; the app puts people's own foods among them by itself. */
export const CATEGORIES = [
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

/** What most people have every week. */
const COMMON = `cooked-rice egg milk apple banana whole-wheat-bread corn sweet-potato oats yogurt soy-milk
tomato-eggs pan-fried-chicken-breast stir-fried-greens garlic-broccoli pepper-pork-strips steamed-bass
boiled-shrimp mantou pork-bun millet-congee tea-egg latte coffee orange tomato cucumber mapo-tofu
beef-noodle-soup cabbage-dumplings chicken-salad tomato-egg-soup kung-pao-chicken shredded-potato
smashed-cucumber braised-pork-belly milk-tea mixed-grain-rice`.split(/\s+/);

export function foodsOf(context: PersonalContext, category: string): ManualFoodItem[] {
  if (category === 'common') return COMMON.flatMap((id) => findFood(id) ?? []).map(manualFood);
  if (category === 'recent') return recentFoods(context);
  if (category === 'favorites') return favourites(context);
  return allFoods()
    .filter((food) => food.group === category && food.meals.length > 0)
    .map(manualFood);
}

export function searchManualFoods(text: string, limit: number, source?: string) {
  const packaged = searchPackagedFoods(text, limit).flatMap(packagedFoods);
  if (source === 'packaged_food') return packaged.slice(0, limit);
  const foods = searchFoods(text, limit).map(manualFood);
  // A few packages among the first answers, for whoever types a brand.
  return [...foods.slice(0, 8), ...packaged.slice(0, 8), ...foods.slice(8)].slice(0, limit);
}

export function manualFood(food: Food): ManualFoodItem {
  const unit = food.group === 'beverage' ? 'ml' : 'g';
  return {
    id: food.id,
    source: 'nutrition_library',
    source_id: food.id,
    source_label: '标准食物',
    title: food.name,
    subtitle: food.otherNames.join('、'),
    image_path: `/pictures/${food.picture}`,
    serving_presets: food.portions,
    nutrition_highlights: highlights(nutrientsOf(food)),
    ...portion(food.per100g, food.portion.grams, food.portion.label, unit),
  };
}

/** One entry for each size. */
function packagedFoods({ brand, name, category, sizes, per100g, kin }: PackagedFood): ManualFoodItem[] {
  return sizes.map((size) => {
    const factor = size.unit === 'kg' || size.unit === 'l' ? 1000 : 1;
    const unit = size.unit === 'ml' || size.unit === 'l' ? 'ml' : 'g';
    const grams = size.netWeightG ?? (size.value ?? 100) * (size.value ? factor : 1);
    return {
      id: size.id,
      source: 'packaged_food',
      source_id: size.id,
      source_label: '包装食品',
      title: `${brand} ${name}`,
      subtitle: [category, size.label].join(' · '),
      image_path: `/pictures/${kin.picture}`,
      nutrition_highlights: highlights(nutrientsFor(per100g, grams)),
      // Nobody empties a family pack at once.
      ...portion(per100g, grams <= 500 ? grams : 100, size.label, unit),
    };
  });
}

/** Foods that the person wrote down of late, each with the amount of the last time. */
function recentFoods(context: PersonalContext): ManualFoodItem[] {
  const records = context.own(foodRecords).list({ from: addDays(context.today(), -30) });
  const byName = new Map(records.flatMap((record) => record.items).map((item) => [item.name, item] as const));
  return [...byName.values()].reverse().flatMap((item) => {
    if (!item.weight) return [];
    const whole = eatenNutrients({ items: [{ ...item, ratio: 100 }] });
    return {
      id: item.name,
      source: 'recent',
      source_id: item.manual_source_id ?? item.matched_food_id ?? item.name,
      title: item.name,
      image_path: item.image_path,
      nutrition_highlights: highlights(whole),
      ...portion(per100g(whole, item.weight), item.weight, `${item.weight}g`, 'g'),
    };
  });
}

function favourites(context: PersonalContext): ManualFoodItem[] {
  const kept = context
    .own(recipes)
    .list({ where: { is_favorite: true } })
    .reverse();
  return kept.flatMap((recipe) => {
    const grams = recipe.total_weight_grams;
    if (!grams) return [];
    const { total_calories, total_protein, total_carbs, total_fat } = recipe;
    return {
      id: recipe.id,
      source: 'recipe',
      source_id: recipe.id,
      source_label: '我的收藏',
      title: recipe.recipe_name,
      image_path: recipe.image_path,
      ...portion(per100g(eatenNutrients(recipe), grams), grams, '1 份', 'serving'),
      total_calories,
      total_protein,
      total_carbs,
      total_fat,
    };
  });
}

function per100g(whole: FoodNutrients, grams: number) {
  return nutrientsFor(whole, 10_000 / grams);
}

/** The totals belong to the portion, the other amounts to 100 g. */
function portion(per100g: FoodNutrients, grams: number, label: string, unit: 'g' | 'ml' | 'serving') {
  const { calories, protein, carbs, fat } = nutrientsFor(per100g, grams);
  const nutrients: Nutrients = { ...per100g };
  return {
    portion_label: label,
    default_weight_grams: grams,
    display_unit: unit,
    total_calories: calories,
    total_protein: protein,
    total_carbs: carbs,
    total_fat: fat,
    nutrients_per_100g: nutrients,
    extra_nutrients: nutrients,
  };
}

function highlights({ calories, protein, fiber, sodiumMg, sugar }: FoodNutrients) {
  const found = [
    protein >= 20 && '高蛋白',
    fiber >= 5 && '膳食纤维丰富',
    calories <= 100 && '低热量',
    sugar >= 25 && '糖偏高',
    sodiumMg >= 1200 && '钠偏高',
  ];
  return found.filter((highlight) => highlight !== false);
}
