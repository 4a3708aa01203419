/** Where a shared food comes from. */
export type FoodSource = 'restaurant' | 'homemade' | 'campus';

/** What the form for sharing a food may begin with, as texts. */
export interface PublicFoodShareDraft {
  foodName?: string;
  description?: string;
  /** One address a line. */
  imageUrls?: string;
  calories?: string;
  protein?: string;
  carbs?: string;
  fat?: string;
  sourceKind?: FoodSource;
  suitableForFatLoss?: boolean;
  tags?: string;
}

/** A place found by its name. Without both coordinates it can't be chosen. */
export interface LocationSelection {
  name: string;
  address: string;
  lonlat?: string;
  longitude?: number;
  latitude?: number;
  province?: string;
  city?: string;
  district?: string;
  promptCity?: string;
}
