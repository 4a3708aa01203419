/** Dishes that the pet recommends, best first. */
export interface DietRecommendationResult {
  resolved_school?: { id?: string; name?: string };
  /** Within that school. */
  campus_id?: string;
  ai_used?: boolean;
  /** Number of dishes that the recommendation compared once more. */
  ai_rerank_count?: number;
  recommendations?: DietRecommendationOption[];
}

export interface DietRecommendationOption {
  title?: string;
  campus_name?: string;
  canteen_name?: string;
  floor?: string;
  window_name?: string;
  /** Yuan; 0 when unknown. */
  price?: number;
  /** '元/份' */
  price_unit?: string;
  /** 'public_food_library' when `source_id` names a dish there. */
  source?: string;
  source_id?: string;
  is_campus_food?: boolean;
  calories?: number;
  protein?: number;
  carbs?: number;
  fat?: number;
  /** 'library_estimate', 'nutrition_label', … */
  nutrition_basis?: string;
  items?: { name?: string; amount?: string }[];
  /** 'visual_estimate', 'ai_estimate', … */
  weight_method?: string;
  /** From 0 to 1. */
  weight_confidence?: number;
  reason?: string;
}
