import type { FoodRecordItemPayload, FoodRecordTotals, RecipeInput } from '@velmora/client';

type Meal = FoodRecordTotals & { items: FoodRecordItemPayload[] };

/** A recognised meal as a favourite that can be recorded again. */
export const favouriteMeal = (meal: Meal, told: RecipeInput): RecipeInput => ({
  ...told,
  items: meal.items,
  totalCalories: meal.total_calories,
  totalProtein: meal.total_protein,
  totalCarbs: meal.total_carbs,
  totalFat: meal.total_fat,
  totalWeightGrams: meal.total_weight_grams,
  tags: ['识别记录'],
  isFavorite: true,
});
