/*
 * Searches the town's restaurants and canteens by keyword. Both are brought into one shape by
 * allPlaces from the tables in town.ts, anew for each search.
 */
import type { LocationPoi, LocationSearchResult } from '@velmora/client';
import { CITY, LOCATIONS, RESTAURANTS } from './town';

/** The restaurants and canteens of the town, as a map service would name them. */
export function searchPlaces(keyword: string): LocationSearchResult {
  // Without any word every place matches, so an empty keyword lists places up to the limit.
  const words = keyword.toLowerCase().split(/\s+/).filter(Boolean);
  const pois = allPlaces().filter(({ name, address, category, district }) =>
    words.every((word) =>
      [name, address, category, district].some((text) => text?.toLowerCase().includes(word)),
    ),
  );
  // The twenty restaurants come first, so an unfiltered list ends before the canteens.
  return { keyword, promptCity: CITY.city, pois: pois.slice(0, 20) };
}

export function readRestaurants() {
  return RESTAURANTS.trim()
    .split('\n')
    .map((row) => {
      // Columns count by position and are split at a bar with one blank on either side.
      const [name = '', address = '', district = '', position = '', menu = ''] = row.split(' | ');
      const [latitude = 0, longitude = 0] = position.split(' ').map(Number);
      return { name, address, district, latitude, longitude, menu };
    });
}

function allPlaces(): LocationPoi[] {
  const restaurants = readRestaurants().map(({ menu: _, ...place }) => ({ ...place, category: '餐饮服务' }));
  const canteens = LOCATIONS.flatMap(({ name: owner, district, sites }) =>
    sites.flatMap(({ name: site, address, at: [latitude, longitude], canteens }) =>
      canteens.map(({ name }) => ({
        name: `${owner}${name}`,
        address: `${address}（${site}）`,
        category: '食堂',
        district,
        latitude,
        longitude,
      })),
    ),
  );
  // Numbered before the search, so a place has the same id whatever the keyword. lonlat puts
  // longitude first, unlike the tables.
  return [...restaurants, ...canteens].map(({ latitude, longitude, ...place }, index) => ({
    id: `poi-${index + 1}`,
    ...place,
    ...CITY,
    lonlat: `${longitude},${latitude}`,
  }));
}
