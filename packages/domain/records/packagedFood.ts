/*
 * Gives one packaged food its shapes as label reading, editor input, full payload and stored item.
 * All four draw on the same two field groups, so a nutrient added to `PackagedFoodNumbers` appears
 * in each: required in the payload, optional elsewhere. The editor's shape also accepts typed text
 * for numbers, which must be parsed before they fit a payload.
 */
import type { AnalysisTask } from './analysisTask';
import type { Nutrients } from './foodRecord';
import type { CamelCased } from './twoSpellings';

/**
 * An unknown optional text is left out, whereas an unknown number is sent as 0.
 */
interface PackagedFoodTexts {
  brand?: string;
  product_name: string;
  display_name: string;
  barcode?: string;
  spec_text?: string;
  flavor_text?: string;
  package_category?: string;
  ingredients_text?: string;
  ocr_raw_text?: string;
  /** As printed: kcal or kJ. */
  energy_unit_raw?: string;
  conversion_status?: string;
  /** 'per_100g', or another number of grams. */
  nutrition_basis_unit: string;
  ingest_method: string;
  review_status: string;
}

/** Grams unless the name says otherwise; 0 when the label doesn't tell. */
export interface PackagedFoodNumbers {
  /** 0 to 1. */
  extract_confidence: number;
  net_weight_g: number;
  serving_weight_g: number;
  /**
   * In kcal even when the label prints kJ: 1883 kJ per 100 g is about 450 here, and a 30 g serving
   * then has 135 kcal.
   */
  kcal_per_100g: number;
  protein_per_100g: number;
  carbs_per_100g: number;
  fat_per_100g: number;
  fiber_per_100g: number;
  sugar_per_100g: number;
  saturated_fat_per_100g: number;
  cholesterol_mg_per_100g: number;
  sodium_mg_per_100g: number;
  potassium_mg_per_100g: number;
  calcium_mg_per_100g: number;
  iron_mg_per_100g: number;
  magnesium_mg_per_100g: number;
  zinc_mg_per_100g: number;
  vitamin_a_rae_mcg_per_100g: number;
  vitamin_c_mg_per_100g: number;
  vitamin_d_mcg_per_100g: number;
  vitamin_e_mg_per_100g: number;
  vitamin_k_mcg_per_100g: number;
  thiamin_mg_per_100g: number;
  riboflavin_mg_per_100g: number;
  niacin_mg_per_100g: number;
  vitamin_b6_mg_per_100g: number;
  folate_mcg_per_100g: number;
  vitamin_b12_mcg_per_100g: number;
}

export interface PackagedFoodPayload extends PackagedFoodTexts, PackagedFoodNumbers {
  source_image_urls: string[];
  /**
   * Untyped, like the next field, so narrow it before reading anything inside.
   */
  field_confidence?: unknown;
  raw_label_payload?: unknown;
}

/** What an editor holds: numbers may still be the texts that were typed. */
export type PackagedFoodInput = CamelCased<
  Partial<PackagedFoodTexts> &
    Partial<Record<keyof PackagedFoodNumbers, number | string>> &
    Pick<PackagedFoodPayload, 'field_confidence' | 'raw_label_payload'>
> & { productName: string; sourceImageUrls: string[] };

export interface PackagedFoodItem extends Partial<PackagedFoodPayload> {
  /**
   * The one field sure to be present; a missing number here is undefined, not 0.
   */
  id: string;
}

/** What a label task read from the photos. */
export interface ExtractedPackagedProduct extends Partial<PackagedFoodPayload> {
  name?: string;
  /** Net content when there is no net weight. */
  net_content_value?: number;
  unit_nutrition_per_100g?: Nutrients;
  packaged_food_id?: string;
  needs_more_images?: string[];
  auto_ingest_result?: {
    status?: 'ingested' | 'blocked' | 'duplicate' | 'skipped';
    upsert_action?: 'inserted' | 'updated' | 'skipped' | 'merged' | 'duplicate';
    packaged_food_id?: string;
    reason?: string;
    missing_fields?: string[];
    conflict_reasons?: string[];
  };
}

/**
 * The product can sit here or inside the inherited `result`, and both places are optional.
 */
export interface PackagedProductExtractTask extends AnalysisTask {
  packaged_product?: ExtractedPackagedProduct;
}
