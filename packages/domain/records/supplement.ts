/** An item of the supplement cabinet. */
export interface Supplement {
  id: string;
  name?: string;
  brand?: string;
  /** '1份' when empty. */
  serving_label?: string;
  /** Values not above 0 count as 1. */
  default_servings?: number;
  schedule_enabled?: boolean;
  /** 'HH:mm' */
  schedule_time?: string;
  components?: SupplementComponent[];
  image_url?: string;
  image_urls?: string[];
  label_confirmed_at?: string;
  status?: string;
}

/** A product of the public catalogue, to start one's own entry from. */
export interface SupplementTemplate extends Pick<
  Supplement,
  'id' | 'name' | 'brand' | 'serving_label' | 'components' | 'image_url'
> {
  category?: string;
  description?: string;
}

/** May carry more fields than these; an edited supplement sends them back. */
export interface SupplementComponent {
  code?: string;
  name?: string;
  category?: 'nutrient' | 'functional' | 'blend';
  amount?: number;
  unit?: string;
  nutrient_key?: string;
}

export interface SupplementIntake {
  id: string;
  supplement_id?: string;
  supplement_name?: string;
  servings?: number;
  serving_label?: string;
  taken_at?: string;
}

/** A day of the cabinet. */
export interface SupplementDashboard {
  planned_count?: number;
  completed_count?: number;
  supplements?: Supplement[];
  intakes?: SupplementIntake[];
}

/** What the home tab shows of a day's supplements. */
export interface SupplementSummary {
  completed_count?: number;
  planned_count?: number;
  pending_supplement?: Pick<
    Supplement,
    'id' | 'name' | 'default_servings' | 'serving_label' | 'schedule_enabled' | 'schedule_time'
  >;
  /** Names of components that several supplements contain. */
  duplicate_components?: string[];
  additional_nutrients?: SupplementComponent[];
  functional_components?: SupplementComponent[];
}
