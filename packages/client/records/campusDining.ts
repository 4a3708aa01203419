import type { FoodRecordTotals } from './foodRecord';

interface Named {
  id: string;
  name: string;
}

export interface DiningLocation extends Named {
  location_type?: 'university' | 'company' | 'community';
}

/** A campus or park of a location. */
export interface DiningLocationSite extends Named {
  school_id?: string;
}

export interface DiningCanteen extends Named {
  school_id?: string;
  campus_id?: string;
}

export interface DiningCanteenFloor extends Named {
  sort_order?: number;
  is_default?: boolean;
}

export interface DiningCanteenWindow extends Named {
  /** The name of its floor. */
  floor?: string;
}

export interface CampusFoodDetail {
  item: CampusFood;
}

/** A dish of the public food library with what is known of the place that serves it. */
export interface CampusFood extends Partial<Omit<FoodRecordTotals, 'total_weight_grams'>> {
  id: string;
  food_name?: string;
  image_path?: string;
  image_paths?: string[];
  is_campus_food?: boolean;
  /** 'campus' in any letter case marks a campus dish too. */
  type?: string;
  school_name?: string;
  campus_name?: string;
  canteen_name?: string;
  floor?: string;
  window_name?: string;
  /** The whole place in one text. */
  campus_location_text?: string;
  merchant_name?: string;
  merchant_address?: string;
  price?: number;
  /** 'fixed' when missing. */
  price_type?: 'fixed' | 'range' | 'unknown';
  price_min?: number;
  price_max?: number;
  price_unit?: string;
  price_collected_at?: string;
  portion_description?: string;
  /** 'unknown' when missing. */
  availability_status?: 'available' | 'temporarily_unavailable' | 'discontinued' | 'unknown';
  /** A correction sends it back as the version it builds on; 1 when missing. */
  content_version?: number;
  last_verified_at?: string;
  like_count?: number;
  comment_count?: number;
  collection_count?: number;
  taste_rating?: number;
  suitable_for_fat_loss?: boolean;
  user_tags?: string[];
  user_notes?: string;
  user_id?: string;
  analysis_status?: string;
  created_at?: string;
  updated_at?: string;
  published_at?: string;
}

export interface CampusCollectorProfile {
  can_batch?: boolean;
  /** Without a campus or canteen id a scope covers all of them. */
  active_scopes?: CampusCollectorScope[];
  applications?: { status?: string }[];
}

export interface CampusCollectorScope {
  school_id?: string;
  school_name?: string;
  campus_id?: string;
  campus_name?: string;
  canteen_id?: string;
  canteen_name?: string;
}
