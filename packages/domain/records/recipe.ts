import type { FoodRecordItemPayload, FoodRecordTotals } from './foodRecord';
import type { StoredMealType } from './mealType';

/** One food of a favourite; what the app didn't write itself may stand under other names. */
export interface RecipeItem extends Partial<Omit<FoodRecordItemPayload, 'ratio'>> {
  /** Percent that counts: all of it when missing, nothing when null. */
  ratio?: number | null;
  food_name?: string;
  weight_grams?: number;
  amount?: number;
  calories?: number;
}

/** A favourite meal. */
export interface Recipe extends Partial<FoodRecordTotals> {
  id: string;
  /** Only the owner may edit or delete it. */
  user_id?: string;
  /** May carry light markup. */
  recipe_name?: string;
  description?: string;
  image_path?: string;
  items?: RecipeItem[];
  tags?: string[];
  meal_type?: StoredMealType;
  is_favorite?: boolean;
  use_count?: number;
  last_used_at?: string;
}
