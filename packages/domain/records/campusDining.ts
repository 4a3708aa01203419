import type { FoodPriceType } from './publicFood';

interface Named {
  id: string;
  name: string;
}

export type DiningLocationType = 'university' | 'company' | 'community';

export interface DiningLocation extends Named {
  location_type?: DiningLocationType;
  province?: string;
  city?: string;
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

/** Without a campus or canteen it asks for all of them. */
export interface CampusCollectorApplication {
  school_id: string;
  campus_id?: string;
  canteen_id?: string;
  applicant_note?: string;
}

/** Dishes of one canteen, photographed on one round. */
export interface CampusCollectorBatch {
  /** Keeps a repeated request from adding the dishes twice. */
  client_batch_key: string;
  batch_name: string;
  venue_type: DiningLocationType;
  school_id: string;
  campus_id: string;
  canteen_id: string;
  organization_name: string;
  area_name: string;
  canteen_name: string;
  default_floor?: string;
  default_window_name?: string;
  default_window_layout: string;
  default_service_mode: string;
  captured_at: string;
  source_note?: string;
  entries: CampusCollectorEntry[];
}

export interface CampusCollectorEntry {
  entry_type: 'dish';
  name: string;
  image_paths: string[];
  floor?: string;
  window_name?: string;
  price_type: FoodPriceType;
  price?: number;
  price_unit?: string;
  portion_description?: string;
}
