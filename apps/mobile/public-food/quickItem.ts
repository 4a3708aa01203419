/*
 * Converts a shared food into the item manual recording takes, with totals for the whole dish and
 * nutrients scaled to the portion's weight.
 */
import type { ManualFoodItem, PublicFoodItem } from '@velmora/client';
import { firstNumber, isCampusPublicFoodItem, nutrientSums, publicFoodTotals } from './publicFoodModel';

/** A shared dish as manual recording takes it: one whole portion. */
export function publicFoodQuickItem(food: PublicFoodItem): ManualFoodItem {
  const isCampus = isCampusPublicFoodItem(food);
  const title = (food.food_name || food.description || (isCampus ? '校园菜品' : '公共食物')).trim();
  const { calories, protein, carbs, fat } = publicFoodTotals(food);
  // The first part alone supplies the weight and label, even if the dish has more.
  const part = food.items?.[0];
  // The first readable number wins, and null reads as 0; the final `|| 100` turns such a 0 into
  // 100, which also keeps the division below from dividing by zero.
  const grams = firstNumber(part?.intake, part?.weight, calories > 0 ? 1 : 100) || 100;
  // Sums over all parts. With 8 of protein and 320 grams, 8 * 100 / 320 = 2.5 per 100 g, and 320
  // grams of that give 8 again.
  const perPortion = Object.entries(nutrientSums(food));
  return {
    id: food.id,
    title,
    name: title,
    source: 'public_library',
    source_id: food.id,
    source_label: isCampus ? '校园食堂' : '真实餐食',
    default_weight_grams: grams,
    total_calories: calories,
    total_protein: protein,
    total_carbs: carbs,
    total_fat: fat,
    // Of the portion's own weight, so that the diary gets what the whole dish holds.
    nutrients_per_100g: Object.fromEntries(perPortion.map(([name, sum]) => [name, (sum * 100) / grams])),
    portion_label: (part?.manual_portion_label || food.portion_description || '1份').trim() || '1份',
    recommend_reason: isCampus ? '校园真实菜品，热量价格一目了然' : '整份复用更快，适合商家餐和外卖',
    image_path: food.image_path,
    image_paths: food.image_paths,
    is_campus_food: isCampus,
    type: food.type,
  };
}
