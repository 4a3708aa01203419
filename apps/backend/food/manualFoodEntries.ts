/*
 * Turns foods of the table and sizes of packaged products into catalogue entries of one shape.
 * Both builders hand their amounts per 100 g to portion, which works out the totals for the
 * suggested amount, while highlights compares amounts with fixed limits to pick short labels.
 * Nothing is kept between calls.
 */
import type { ManualFoodItem, Nutrients } from '@velmora/client';
import { nutrientsOf, type Food } from './foodTable';
import { nutrientsFor, type FoodNutrients } from './nutrients';
import type { PackageFacts, PackageSize } from './packagedFoods';
import { GRAMS, MILLILITRES, presetsOf, unitOf, type ServingUnit } from './servings';

/** A food of the table, as the catalogue offers it. */
export function manualFood(food: Food): ManualFoodItem {
  return {
    id: food.id,
    source: 'nutrition_library',
    source_id: food.id,
    source_label: '标准食物',
    title: food.name,
    subtitle: food.otherNames.join('、'),
    image_path: `/pictures/${food.picture}`,
    nutrition_highlights: highlights(nutrientsOf(food)),
    ...portion(food.per100g, food.portion.grams, food.portion.label, unitOf(food)),
  };
}

/** Drinks are judged by it; other packages by 100 g, however much there is in them. */
const GLASS = 250;

export function manualPackage(
  { brand, name, category, per100g, picture }: PackageFacts,
  size: PackageSize,
): ManualFoodItem {
  const factor = size.unit === 'kg' || size.unit === 'l' ? 1000 : 1;
  // A stated net weight wins. Otherwise the value is converted, so 1.5 l becomes 1500, with
  // millilitres counted as grams. A missing value becomes 100, which the factor must not multiply.
  const grams = size.netWeightG ?? (size.value ?? 100) * (size.value ? factor : 1);
  const isDrink = size.unit === 'ml' || size.unit === 'l';
  // Nobody empties a family pack at once.
  const eaten = size.servingG ?? (grams <= 500 ? grams : 100);
  // A 1.5 l bottle without a serving size is offered as 100ml; a 330 ml can keeps its own label,
  // because the portion is all of it.
  return {
    id: size.id,
    source: 'packaged_food',
    source_id: size.id,
    source_label: '包装食品',
    title: [brand, name].filter(Boolean).join(' '),
    subtitle: [category, size.label].filter(Boolean).join(' · '),
    image_path: picture,
    nutrition_highlights: highlights(nutrientsFor(per100g, isDrink ? GLASS : 100)),
    ...portion(
      per100g,
      eaten,
      eaten === grams ? size.label : `${eaten}${isDrink ? 'ml' : 'g'}`,
      isDrink ? MILLILITRES : GRAMS,
    ),
  };
}

/** The totals belong to the portion, the other amounts to 100 g. */
export function portion(per100g: FoodNutrients, grams: number, label: string, unit: ServingUnit) {
  const { calories, protein, carbs, fat } = nutrientsFor(per100g, grams);
  // Both fields below share this one copy, so a change to either shows in the other but leaves the
  // caller's per100g alone.
  const nutrients: Nutrients = { ...per100g };
  return {
    portion_label: label,
    default_weight_grams: grams,
    ...unit,
    serving_presets: presetsOf(unit, grams),
    total_calories: calories,
    total_protein: protein,
    total_carbs: carbs,
    total_fat: fat,
    nutrients_per_100g: nutrients,
    extra_nutrients: nutrients,
  };
}

export function highlights({ calories, protein, fiber, sodiumMg, sugar }: FoodNutrients) {
  // The limits apply to the amount passed in, not to 100 g: a drink with 10 g of sugar per 100 ml
  // reaches 25 in a glass and gets the label.
  const found = [
    protein >= 20 && '高蛋白',
    fiber >= 5 && '膳食纤维丰富',
    calories <= 100 && '低热量',
    sugar >= 25 && '糖偏高',
    sodiumMg >= 1200 && '钠偏高',
  ];
  return found.filter((highlight) => highlight !== false);
}
