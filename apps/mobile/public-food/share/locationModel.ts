/*
 * Reads map search answers into the app's own values: the places listed, the city the answer is
 * about, and one place as a LocationSelection. Each value comes from the first candidate field
 * that serves, so the order of candidates is the precedence.
 */
import type { LocationPoi, LocationSearchResult } from '@velmora/client';
import { numberIn } from '@velmora/domain';
import type { LocationSelection } from '../../shared/food/foodSharing';

/** The map service names its lists and fields differently from place to place. */

export function placesIn(result?: LocationSearchResult): LocationPoi[] {
  // The first array wins even when it is empty; later lists are not consulted then.
  const lists = [result?.pois, result?.list, result?.items, result?.data?.pois, result?.data?.list];
  return lists.find(Array.isArray) ?? [];
}

/**
 * Tries this level's own city, then the first named admin in its prompt, then the same again one
 * level down in data. Without further data the answer is ''.
 */
export function locationPromptCityFromResult(result?: LocationSearchResult): string {
  if (!result) return '';
  const told = filled(result.promptCity || result.city);
  if (told) return told;
  const admins = (Array.isArray(result.prompt) ? result.prompt : []).flatMap((entry) =>
    Array.isArray(entry?.admins) ? entry.admins : [],
  );
  const named = admins.map((admin) => filled(admin?.adminName || admin?.name)).find(Boolean);
  return named ?? locationPromptCityFromResult(result.data);
}

export function locationSelectionFromItem(poi: LocationPoi, cityHint = ''): LocationSelection {
  const text = filled(poi.lonlat || poi.lnglat || poi.lonLat);
  // The text reads longitude first: '116.4,39.9' gives east 116.4 and north 39.9. They count only
  // where the separate fields hold no number.
  const [east, north] = (text ?? '').split(',');
  const longitude = firstNumber(poi.location?.lng, poi.longitude, east);
  const latitude = firstNumber(poi.location?.lat, poi.latitude, north);
  const area = poi.addressComponent || poi.address_component;
  const city = filled(poi.city || area?.city || poi.promptCity || cityHint);
  // The pair is rewritten from the two numbers; if either is missing, the trimmed source text
  // stands in.
  return {
    name: filled(poi.name || poi.title) ?? '',
    address: filled(poi.address) ?? '',
    lonlat: longitude === undefined || latitude === undefined ? text : `${longitude},${latitude}`,
    longitude,
    latitude,
    province: filled(poi.province || area?.province),
    city,
    district: filled(poi.district || area?.county || area?.district),
    promptCity: filled(poi.promptCity) ?? city,
  };
}

/**
 * Blank text becomes undefined, which lets ?? and find pass on to the next choice.
 */
const filled = (value: unknown) => String(value ?? '').trim() || undefined;

/**
 * Compared with undefined, not by truthiness, so a coordinate of 0 still counts.
 */
const firstNumber = (...values: unknown[]) => values.map(numberIn).find((number) => number !== undefined);
