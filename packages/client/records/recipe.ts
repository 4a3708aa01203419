import type { FoodRecordItemPayload, FoodRecordTotals } from './foodRecord';
import type { StoredMealType } from './mealType';

/** A favourite meal. */
export interface Recipe extends Partial<FoodRecordTotals> {
  id: string;
  /** Only the owner may edit or delete it. */
  user_id?: string;
  /** May carry light markup. */
  recipe_name?: string;
  description?: string;
  image_path?: string;
  items?: FoodRecordItemPayload[];
  tags?: string[];
  meal_type?: StoredMealType;
  is_favorite?: boolean;
  use_count?: number;
  last_used_at?: string;
}
