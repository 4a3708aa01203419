import type { MealType, StoredMealType } from './mealType';

/** Amounts by nutrient. Micronutrients keep the keys under which the analysis names them. */
export type Nutrients = Record<string, number>;

/** Amounts for the item's whole weight, not only for the share that was eaten. */
export interface FoodRecordNutrients extends Nutrients {
  calories: number;
  protein: number;
  carbs: number;
  fat: number;
  fiber: number;
  sugar: number;
  sodium_mg: number;
  waterMl: number;
  water_ml: number;
}

/** How the analysis came to an item's weight and values. The app passes these on untouched. */
export interface FoodProvenance {
  gross_weight_grams?: number;
  edible_portion_ratio?: number;
  edible_portion_reason?: string;
  edible_portion_source?: string;
  suggested_ratio?: number;
  suggested_ratio_reason?: string;
  suggested_ratio_source?: string;
  nutrition_source?: string;
  nutrition_source_category?: string;
  matched_food_id?: string;
  packaged_food_id?: string;
  package_match_status?: string;
  package_match_confidence?: number;
  package_weight_source?: string;
  package_weight_applied?: boolean;
  package_weight_reason?: string;
  packaged_candidates?: PackagedCandidate[];
}

/** One size of a packaged food; texts may arrive as numbers and numbers as texts. */
export type PackagedCandidate = Record<string, unknown>;

export type ManualFoodSource = 'public_library' | 'nutrition_library' | 'packaged_food' | 'custom';

export interface FoodRecordItemPayload extends FoodProvenance {
  name: string;
  /** Grams of the whole portion. */
  weight: number;
  /** Percent of the portion that was eaten. */
  ratio: number;
  /** Grams that were eaten. */
  intake: number;
  water_ml?: number;
  nutrients: Nutrients;
  image_path?: string;
  image_paths?: string[];
  manual_source?: ManualFoodSource;
  manual_source_id?: string;
  manual_source_title?: string;
  manual_portion_label?: string;
}

/** A food as stored: older records lack fields. */
export interface FoodRecordItem extends Partial<FoodRecordItemPayload> {
  waterMl?: number;
}

export type EatingMood = 'happy' | 'calm' | 'stressed' | 'tired' | 'bored' | 'treat';

export interface FoodRecordTotals {
  total_calories: number;
  total_protein: number;
  total_carbs: number;
  total_fat: number;
  total_weight_grams: number;
}

interface MealNotes {
  description?: string;
  insight?: string;
  image_path?: string;
  image_paths?: string[];
  diet_goal?: string;
  activity_timing?: string;
  eating_mood?: EatingMood;
  pfc_ratio_comment?: string;
  absorption_notes?: string;
  context_advice?: string;
}

/** The one body with which every meal is saved. */
export interface FoodRecordSaveRequest extends MealNotes, FoodRecordTotals {
  meal_type: MealType;
  /** YYYY-MM-DD, the eater's local day; today when left out. */
  date?: string;
  items: FoodRecordItemPayload[];
  source_task_id?: string;
  entry_type: string;
}

export interface FoodRecord extends MealNotes, Partial<FoodRecordTotals> {
  id: string;
  meal_type: StoredMealType;
  /** Begins with the record's own day. */
  record_time: string;
  items?: FoodRecordItem[];
}

export interface FoodRecordDayList {
  records?: FoodRecord[];
}
