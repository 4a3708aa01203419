/*
 * Holds the share form as it is typed and fills it from its sources: newForm for a new food,
 * formOf for a stored one, and fieldsOf for a chosen place, whose result is merged over an
 * existing form. Amounts and prices stay text here and become numbers only when a request is
 * built. Tags are likewise one string, which splitTextList and toggleTag take apart and join
 * again.
 */
import type { FoodAvailability, FoodPriceType, PublicFoodItem } from '@velmora/client';
import { dayInChina, numberIn, todayKey, toTenth } from '@velmora/domain';
import type { FoodSource, LocationSelection, PublicFoodShareDraft } from '../../shared/food/foodSharing';
import { isCampusPublicFoodItem } from '../publicFoodModel';
import { HOMEMADE, PUBLIC_FOOD_PRICE_TYPES } from './shareTables';

/** What is typed or chosen; the photos stand beside it. */
export interface ShareForm {
  sourceKind: FoodSource;
  foodName: string;
  description: string;
  /**
   * The amounts are text so that half-typed input survives; '' stands for an unknown amount.
   */
  calories: string;
  protein: string;
  carbs: string;
  fat: string;
  /** 0 while there is none. */
  tasteRating: number;
  suitableForFatLoss: boolean;
  /**
   * Entries are parted by commas, 、 or line breaks, and may repeat until the request is built.
   */
  tags: string;
  notes: string;

  merchantName: string;
  province: string;
  city: string;
  district: string;
  detailAddress: string;
  /**
   * Both coordinates stay undefined until a place is known; a restaurant food can't be shared
   * without them.
   */
  latitude?: number;
  longitude?: number;

  schoolName: string;
  canteenName: string;
  floor: string;
  windowName: string;
  priceType: FoodPriceType;
  price: string;
  priceMin: string;
  priceMax: string;
  priceUnit: string;
  /**
   * A plain day such as 2026-05-18, without time or zone; collectedAt adds those.
   */
  priceCollectedAt: string;
  portionDescription: string;
  availability: FoodAvailability;
}

const empty: ShareForm = {
  sourceKind: 'restaurant',
  foodName: '',
  description: '',
  calories: '',
  protein: '',
  carbs: '',
  fat: '',
  tasteRating: 0,
  suitableForFatLoss: true,
  tags: '',
  notes: '',
  merchantName: '',
  province: '',
  city: '',
  district: '',
  detailAddress: '',
  schoolName: '',
  canteenName: '',
  floor: '',
  windowName: '',
  priceType: 'fixed',
  price: '',
  priceMin: '',
  priceMax: '',
  priceUnit: '份',
  priceCollectedAt: '',
  portionDescription: '',
  availability: 'available',
};

/**
 * The draft is spread last and overrides both the defaults and the mode. A field it holds as
 * undefined would override too, so unknown fields have to be left out. Its imageUrls are dropped,
 * as they are no form field.
 */
export function newForm(mode?: string, { imageUrls: _, ...draft }: PublicFoodShareDraft = {}): ShareForm {
  const sourceKind = mode === 'campus' ? 'campus' : 'restaurant';
  return { ...empty, priceCollectedAt: todayKey(), sourceKind, ...draft };
}

/**
 * Formats a stored number for a text field: 523.6 with Math.round gives '524', an unknown one
 * gives ''.
 */
const shown = (amount?: number, rounded = (value: number) => value) => {
  const known = numberIn(amount);
  return known === undefined ? '' : String(rounded(known));
};

/**
 * Also run on the stored food to get the "before" side of an edit, so the same food must give the
 * same form, or untouched fields would look changed. Homemade is read from the tag, and a price
 * type that isn't in the table becomes fixed.
 */
export function formOf(food: PublicFoodItem): ShareForm {
  const tags = food.user_tags ?? [];
  return {
    sourceKind: isCampusPublicFoodItem(food) ? 'campus' : tags.includes(HOMEMADE) ? 'homemade' : 'restaurant',
    foodName: food.food_name ?? '',
    description: food.description ?? '',
    calories: shown(food.total_calories, Math.round),
    protein: shown(food.total_protein, toTenth),
    carbs: shown(food.total_carbs, toTenth),
    fat: shown(food.total_fat, toTenth),
    tasteRating: numberIn(food.taste_rating) ?? 0,
    suitableForFatLoss: food.suitable_for_fat_loss ?? true,
    tags: tags.join('、'),
    notes: food.user_notes ?? '',
    merchantName: food.merchant_name ?? '',
    province: food.province ?? '',
    city: food.city ?? '',
    district: food.district ?? '',
    detailAddress: food.detail_address || food.merchant_address || '',
    latitude: numberIn(food.latitude),
    longitude: numberIn(food.longitude),
    schoolName: food.school_name ?? '',
    canteenName: food.canteen_name ?? '',
    floor: food.floor ?? '',
    windowName: food.window_name ?? '',
    priceType: PUBLIC_FOOD_PRICE_TYPES.find(({ key }) => key === food.price_type)?.key ?? 'fixed',
    price: shown(food.price),
    priceMin: shown(food.price_min),
    priceMax: shown(food.price_max),
    priceUnit: food.price_unit || '份',
    // A collection day is sent as its midnight in China, which in UTC is still the day before.
    priceCollectedAt: dayInChina(food.price_collected_at) || todayKey(),
    portionDescription: food.portion_description ?? '',
    availability: food.availability_status ?? 'unknown',
  };
}

/** What a chosen place tells; what it leaves open stays as it was typed. */
export function fieldsOf(place: LocationSelection): Partial<ShareForm> {
  const told = {
    merchantName: place.name,
    detailAddress: place.address,
    province: place.province,
    city: place.city || place.promptCity,
    district: place.district,
    latitude: place.latitude,
    longitude: place.longitude,
  };
  // Blanks have to go because the result is laid over the form, where '' would wipe out typed
  // text. A coordinate of 0 is kept.
  const known = Object.entries(told).filter(([, value]) => value !== undefined && value !== '');
  // Choosing a place turns the food into a restaurant one, whatever it was before.
  return { sourceKind: 'restaurant', ...Object.fromEntries(known) };
}

/**
 * Empty entries fall away, so '少油,,家常、' gives two tags; duplicates stay.
 */
export const splitTextList = (text: string) =>
  text
    .split(/[\n,，、]/)
    .map((part) => part.trim())
    .filter(Boolean);

/**
 * Removes each occurrence of the tag if it is there, else appends it. Either way the text is
 * rejoined with 、, whatever separators were typed.
 */
export function toggleTag(tags: string, tag: string) {
  const all = splitTextList(tags);
  return (all.includes(tag) ? all.filter((one) => one !== tag) : [...all, tag]).join('、');
}
