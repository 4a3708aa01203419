import type { PublicFoodItem } from '@velmora/client';
import { normalizeNumber, numberIn } from '@velmora/domain';

/** A place on the map where somebody has shared food. */
export interface FoodMapSpot {
  /** Places closer than a metre are one. */
  key: string;
  latitude: number;
  longitude: number;
  /** The most popular first. */
  items: PublicFoodItem[];
  featuredItem: PublicFoodItem;
}

export function hasValidFoodCoordinates(food: PublicFoodItem) {
  const latitude = numberIn(food.latitude);
  const longitude = numberIn(food.longitude);
  if (latitude === undefined || longitude === undefined) return false;
  // The point where both are 0 stands for a missing place.
  return Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180 && (latitude !== 0 || longitude !== 0);
}

/** A picture counts for more than any number of likes. */
function foodMapPopularity(food: PublicFoodItem) {
  const count = (value: unknown) => Math.max(0, normalizeNumber(value));
  return (
    (food.image_path || food.image_paths?.length ? 1000 : 0) +
    3 * count(food.like_count) +
    4 * count(food.collection_count) +
    2 * count(food.comment_count) +
    count(food.avg_rating)
  );
}

/** Those with the most popular food come first. */
export function buildFoodMapSpots(foods: PublicFoodItem[]): FoodMapSpot[] {
  const byPlace = new Map<string, PublicFoodItem[]>();
  for (const food of foods.filter(hasValidFoodCoordinates)) {
    const key = `${Number(food.latitude).toFixed(5)}:${Number(food.longitude).toFixed(5)}`;
    byPlace.set(key, [...(byPlace.get(key) ?? []), food]);
  }
  return [...byPlace]
    .map(([key, there]) => {
      const items = there.sort((a, b) => foodMapPopularity(b) - foodMapPopularity(a));
      const featuredItem = items[0]!;
      return {
        key,
        latitude: Number(featuredItem.latitude),
        longitude: Number(featuredItem.longitude),
        items,
        featuredItem,
      };
    })
    .sort((a, b) => foodMapPopularity(b.featuredItem) - foodMapPopularity(a.featuredItem));
}

/** Where the pins stand, as shares of the canvas, north at the top. */
export function placeSpots(spots: Pick<FoodMapSpot, 'latitude' | 'longitude'>[]) {
  if (spots.length < 2) return spots.map(() => ({ x: 0.5, y: 0.44 }));
  const latitudes = spots.map(({ latitude }) => latitude);
  const longitudes = spots.map(({ longitude }) => longitude);
  const north = Math.max(...latitudes);
  const west = Math.min(...longitudes);
  // However near each other, they stay apart from a division by nothing.
  const height = Math.max(north - Math.min(...latitudes), 0.0001);
  const width = Math.max(Math.max(...longitudes) - west, 0.0001);
  return spots.map(({ latitude, longitude }) => ({
    x: 0.08 + ((longitude - west) / width) * 0.84,
    y: 0.08 + ((north - latitude) / height) * 0.62,
  }));
}
