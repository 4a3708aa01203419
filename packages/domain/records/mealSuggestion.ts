export interface MealSuggestionPreview {
  recommendations?: MealSuggestion[];
  data_notes?: string[];
}

export interface MealSuggestion {
  /** 'food_record' is a meal of one's own, 'public_food_library' one of the public or campus library. */
  source?: string;
  source_id?: string;
  title?: string;
  items?: { name?: string }[];
  image_path?: string;
  history_date?: string;
  is_campus_food?: boolean;
  school_name?: string;
  canteen_name?: string;
  window_name?: string;
  merchant_name?: string;
  requires_campus_access_confirmation?: boolean;
  reason?: string;
  calories?: number;
}
