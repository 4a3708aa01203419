import type { FoodRecordItemPayload, FoodRecordTotals } from './foodRecord';

/** One food of the public library: shared by somebody, from a restaurant, a kitchen or a canteen. */
export interface PublicFoodItem extends Partial<Omit<FoodRecordTotals, 'total_weight_grams'>> {
  id: string;
  /** 'campus' in any letter case marks a campus dish, 'common' any other food. */
  type?: string;
  /** Marks a campus dish too. */
  is_campus_food?: boolean;
  /** Who shared it. */
  user_id?: string;
  author?: PublicFoodAuthor;
  /** Until it is approved only its sharer sees it; approved when missing. */
  review_status?: 'pending' | 'approved' | 'rejected';
  /** Why it was refused. */
  review_note?: string;
  food_name?: string;
  description?: string;
  recommend_reason?: string;
  insight?: string;
  /** '自制' marks a home-made meal. */
  user_tags?: string[];
  user_notes?: string;
  /** The sharer's, 1 to 5. */
  taste_rating?: number;
  suitable_for_fat_loss?: boolean;
  image_paths?: string[];
  /** Counts when there are no `image_paths`. */
  image_path?: string;
  items?: PublicFoodComponent[];
  /** 'pending' and 'processing' run, 'failed' and 'timed_out' have failed. */
  analysis_status?: string;

  merchant_name?: string;
  merchant_address?: string;
  detail_address?: string;
  province?: string;
  city?: string;
  district?: string;
  latitude?: number;
  longitude?: number;

  /** The whole place on a campus in one text, its parts separated by '·'. */
  campus_location_text?: string;
  school_id?: string;
  campus_id?: string;
  canteen_id?: string;
  window_id?: string;
  school_name?: string;
  campus_name?: string;
  canteen_name?: string;
  floor?: string;
  window_name?: string;

  /** Yuan. */
  price?: number;
  price_min?: number;
  price_max?: number;
  /** 'fixed' when missing. */
  price_type?: FoodPriceType;
  price_unit?: string;
  price_collected_at?: string;
  portion_description?: string;
  /** 'unknown' when missing. */
  availability_status?: FoodAvailability;
  /** A correction sends it back as the version it builds on; 1 when missing. */
  content_version?: number;
  last_verified_at?: string;

  liked?: boolean;
  collected?: boolean;
  like_count?: number;
  collection_count?: number;
  comment_count?: number;
  /** 0 to 5; 0 means not rated. */
  avg_rating?: number;
  published_at?: string;
  created_at?: string;
  updated_at?: string;
}

export type FoodPriceType = 'fixed' | 'weight' | 'range' | 'combo' | 'unknown';

export type FoodAvailability = 'available' | 'temporarily_unavailable' | 'discontinued' | 'unknown';

export interface PublicFoodAuthor {
  id?: string;
  nickname?: string;
  avatar?: string;
}

/** One part of a meal; its energy may stand outside its nutrients, under either name. */
export interface PublicFoodComponent extends Partial<FoodRecordItemPayload> {
  calories?: number;
  total_calories?: number;
}

export interface PublicFoodList {
  list?: PublicFoodItem[];
}

/** Replies stand below a comment, never below another reply. */
export interface PublicFoodComment {
  id: string;
  user_id?: string;
  nickname?: string;
  avatar?: string;
  content?: string;
  /** 1 to 5, of first-level comments only; 0 or missing means none. */
  rating?: number;
  created_at?: string;
  parent_comment_id?: string;
  reply_to_nickname?: string;
  replies?: PublicFoodComment[];
}

export interface CampusFoodDetail {
  item: PublicFoodItem;
}

/** One change of a campus dish. */
export interface CampusFoodRevision {
  id: string;
  /** The content version that the change made. */
  result_version?: number;
  /** 'admin', 'user', or the system. */
  actor_type?: string;
  /** 'create', 'rollback', or an update. */
  action_type?: string;
  /** Names of `CampusFoodPatch` and others. */
  changed_fields?: string[];
  reason?: string;
  created_at?: string;
}

/** What a correction says of a dish; null takes a value away. */
export interface CampusFoodPatch {
  name?: string;
  description?: string;
  image_paths?: string[];
  school_id?: string;
  campus_id?: string;
  canteen_id?: string;
  window_id?: string | null;
  floor?: string;
  window_name?: string;
  price_type?: FoodPriceType;
  price?: number | null;
  price_min?: number | null;
  price_max?: number | null;
  price_unit?: string;
  price_collected_at?: string | null;
  portion_description?: string;
  availability_status?: FoodAvailability;
}

export interface CampusFoodCorrection {
  /** The `content_version` that was edited. */
  base_version: number;
  patch: CampusFoodPatch;
  evidence_image_paths?: string[];
  reason?: string;
}
