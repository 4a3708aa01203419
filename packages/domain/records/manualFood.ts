import type { Nutrients } from './foodRecord';

/** A food that can be picked by hand: from the catalogue, the public library, a label or one's own. */
export interface ManualFoodItem {
  id?: string | number;
  source_id?: string | number;
  /** 'nutrition_library', 'public_library', 'packaged_food', 'custom', 'recent', … */
  source?: string;
  source_label?: string;
  is_campus_food?: boolean;
  /** 'campus' for a campus dish. */
  type?: string;
  title?: string;
  name?: string;
  subtitle?: string;
  recommend_reason?: string;
  /** The portion to which the totals below refer. */
  portion_label?: string;
  default_weight_grams?: number;
  /** 'g', 'ml', 'piece', 'serving' or another unit. */
  display_unit?: string;
  display_unit_label?: string;
  serving_presets?: { label: string; grams: number }[];
  nutrition_highlights?: string[];
  total_calories?: number;
  total_protein?: number;
  total_carbs?: number;
  total_fat?: number;
  /** These four stand in for the totals above. */
  calories?: number;
  protein?: number;
  carbs?: number;
  fat?: number;
  nutrients_per_100g?: Nutrients;
  extra_nutrients?: Nutrients;
  image_path?: string;
  image_paths?: string[];
}

export interface ManualFoodPage {
  /** The tabs that the catalogue offers. */
  categories?: { key: string; label: string }[];
  items?: ManualFoodItem[];
  page?: number;
  has_more?: boolean;
}

export interface ManualBrowseLists {
  recent_items?: ManualFoodItem[];
  collected_public_library?: ManualFoodItem[];
  public_library?: ManualFoodItem[];
  nutrition_library?: ManualFoodItem[];
}
