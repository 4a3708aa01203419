export interface FoodNutritionValues {
  canonical_name: string;
  kcal_per_100g: number;
  protein_per_100g: number;
  carbs_per_100g: number;
  fat_per_100g: number;
  source_text?: string;
  evidence_image_paths?: string[];
}

/** Somebody's proposal of values for a standard food. */
export interface FoodNutritionContribution extends FoodNutritionValues {
  id: string;
  /** Any other state is shown as pending. */
  status?: 'pending' | 'approved' | 'rejected';
  review_note?: string;
}
