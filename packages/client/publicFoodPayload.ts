/*
 * Turns the camelCase values of a form or a filter into the snake_case fields of the public food
 * routes. The field types are declared once in snake_case and renamed by CamelCased, which keeps
 * both spellings in step. A payload keeps an empty text, because it clears the stored field, while
 * a query drops a blank city, name or id. Both builders leave a field undefined when it wasn't
 * given, and such a field vanishes once the object becomes JSON or a query string.
 */
import type { FoodRecordItemPayload, FoodRecordTotals } from '@velmora/domain/records/foodRecord';
import type { FoodPriceType } from '@velmora/domain/records/publicFood';
import type { CamelCased } from '@velmora/domain/records/twoSpellings';
import { filledTexts, optionalNumber, optionalText, optionalWhole } from './values';

/**
 * The fields that a form may still hold as typed text: PublicFoodInput accepts a number or a
 * string for each key here, and publicFoodPayload passes each through optionalNumber. The single
 * price stands in Details instead, so it must already be a number when it gets here.
 */
type Amounts = Omit<FoodRecordTotals, 'total_weight_grams'> & {
  latitude: number;
  longitude: number;
  price_min: number;
  price_max: number;
};

interface Details {
  food_name: string;
  description: string;
  /** The meal of the diary that is shared. */
  source_record_id: string;
  items: FoodRecordItemPayload[];
  image_path: string;
  image_paths: string[];
  merchant_name: string;
  merchant_address: string;
  /** 1 to 5; 0 takes it back. */
  taste_rating: number;
  suitable_for_fat_loss: boolean;
  user_tags: string[];
  user_notes: string;
  province: string;
  city: string;
  district: string;
  detail_address: string;
  /** 'campus' or 'common'. */
  type: string;
  is_campus_food: boolean;
  school_name: string;
  campus_name: string;
  canteen_name: string;
  floor: string;
  window_name: string;
  price: number;
  price_type: FoodPriceType;
  price_unit: string;
  price_collected_at: string;
  portion_description: string;
  campus_location_text: string;
}

/** A field left out stays as it is; an empty text empties it. */
export type PublicFoodPayload = Partial<Details & Amounts>;

/** What a form holds: amounts may still be the texts that were typed. */
export type PublicFoodInput = Partial<CamelCased<Details & Record<keyof Amounts, number | string>>>;

export function publicFoodPayload(input: PublicFoodInput): PublicFoodPayload {
  const { type, isCampusFood } = input;
  // Used when the type is missing or blank but at least one of the two fields was given: {
  // isCampusFood: true } yields type 'campus'. A filled type wins over the flag. With neither
  // given, type stays undefined, so an update of the notes alone can't turn a campus dish into a
  // common one.
  const usualType = isCampusFood ? 'campus' : 'common';
  // The satisfies clause at the end demands a line for each key of PublicFoodPayload. The fields
  // are optional, so without it a forgotten one would compile and its value would silently not be
  // sent. Lists are filtered behind &&, so a missing list stays missing.
  return {
    food_name: input.foodName?.trim(),
    description: input.description?.trim(),
    source_record_id: input.sourceRecordId?.trim(),
    total_calories: optionalNumber(input.totalCalories),
    total_protein: optionalNumber(input.totalProtein),
    total_carbs: optionalNumber(input.totalCarbs),
    total_fat: optionalNumber(input.totalFat),
    items: input.items,
    image_path: input.imagePath?.trim(),
    image_paths: input.imagePaths && filledTexts(input.imagePaths),
    merchant_name: input.merchantName?.trim(),
    merchant_address: input.merchantAddress?.trim(),
    taste_rating: input.tasteRating,
    suitable_for_fat_loss: input.suitableForFatLoss,
    user_tags: input.userTags && filledTexts(input.userTags),
    user_notes: input.userNotes?.trim(),
    latitude: optionalNumber(input.latitude),
    longitude: optionalNumber(input.longitude),
    province: input.province?.trim(),
    city: input.city?.trim(),
    district: input.district?.trim(),
    detail_address: input.detailAddress?.trim(),
    type: type === undefined && isCampusFood === undefined ? undefined : (optionalText(type) ?? usualType),
    is_campus_food: isCampusFood,
    school_name: input.schoolName?.trim(),
    campus_name: input.campusName?.trim(),
    canteen_name: input.canteenName?.trim(),
    floor: input.floor?.trim(),
    window_name: input.windowName?.trim(),
    price: input.price,
    price_type: input.priceType,
    price_min: optionalNumber(input.priceMin),
    price_max: optionalNumber(input.priceMax),
    price_unit: input.priceUnit?.trim(),
    price_collected_at: input.priceCollectedAt?.trim(),
    portion_description: input.portionDescription?.trim(),
    campus_location_text: input.campusLocationText?.trim(),
  } satisfies Record<keyof PublicFoodPayload, unknown>;
}

export interface PublicFoodQueryFields {
  limit?: number;
  offset?: number;
  sort_by?: 'latest' | 'hot' | 'rating' | 'high_protein' | 'low_calorie' | 'value';
  /** 'campus' for campus dishes. */
  type?: string;
  city?: string;
  /** Finds foods by their names too. */
  merchant_name?: string;
  suitable_for_fat_loss?: boolean;
  is_campus_food?: boolean;
  is_campus_highlight?: boolean;
  school_name?: string;
  canteen_name?: string;
  school_id?: string;
  campus_id?: string;
  canteen_id?: string;
  window_id?: string;
  min_calories?: number;
  max_calories?: number;
  /** Only what has a place on the map. */
  has_location?: boolean;
}

/**
 * A filter added to PublicFoodQueryFields shows up here by itself, but buildPublicFoodQuery has to
 * copy it by hand, and the compiler doesn't report a forgotten line because the fields are
 * optional.
 */
export type PublicFoodQuery = CamelCased<PublicFoodQueryFields>;

/**
 * Paging is brought into range, not refused: a limit of 0 becomes 1, 12.7 becomes 12, and an
 * offset of -5 becomes 0. The values false and 0 count as given, so minCalories 0 goes out as
 * min_calories=0.
 */
export function buildPublicFoodQuery(query: PublicFoodQuery = {}): PublicFoodQueryFields {
  return {
    limit: optionalWhole(query.limit, 1, 100),
    offset: optionalWhole(query.offset, 0),
    sort_by: query.sortBy,
    type: query.type,
    city: optionalText(query.city),
    merchant_name: optionalText(query.merchantName),
    suitable_for_fat_loss: query.suitableForFatLoss,
    is_campus_food: query.isCampusFood,
    is_campus_highlight: query.isCampusHighlight,
    school_name: optionalText(query.schoolName),
    canteen_name: optionalText(query.canteenName),
    school_id: optionalText(query.schoolId),
    campus_id: optionalText(query.campusId),
    canteen_id: optionalText(query.canteenId),
    window_id: optionalText(query.windowId),
    min_calories: optionalNumber(query.minCalories),
    max_calories: optionalNumber(query.maxCalories),
    has_location: query.hasLocation,
  };
}
