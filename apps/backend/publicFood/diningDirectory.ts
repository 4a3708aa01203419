import type { DiningCanteenWindow, DiningLocationType, PublicFoodItem } from '@velmora/client';
import { CITY, LOCATIONS, type TownCanteen } from './town';

/** Where a canteen dish is served. */
type DiningPlace = Pick<
  PublicFoodItem,
  | 'school_id'
  | 'school_name'
  | 'campus_id'
  | 'campus_name'
  | 'canteen_id'
  | 'canteen_name'
  | 'floor'
  | 'window_id'
  | 'window_name'
>;

const sites = LOCATIONS.flatMap(({ sites }) => sites);
const canteens = sites.flatMap(({ canteens }) => canteens);

export function locationsOf(type: DiningLocationType, { keyword = '', province = '' }) {
  return LOCATIONS.filter((location) => location.type === type && location.name.includes(keyword))
    .map(({ id, name }) => ({ id, name, location_type: type, ...CITY }))
    .filter((location) => location.province.includes(province));
}

export function sitesOf(school_id: string) {
  const location = LOCATIONS.find(({ id }) => id === school_id);
  return (location?.sites ?? []).map(({ id, name }) => ({ id, name, school_id }));
}

export function canteensOf(campus_id: string) {
  const school_id = LOCATIONS.find(({ sites }) => sites.some(({ id }) => id === campus_id))?.id;
  const site = sites.find(({ id }) => id === campus_id);
  return (site?.canteens ?? []).map(({ id, name }) => ({ id, name, school_id, campus_id }));
}

export function floorsOf(canteenId: string) {
  const floors = [...new Set(windowsOf(canteenId).map(({ floor }) => floor))];
  return floors.map((name, index) => ({
    id: `${canteenId}-f${index + 1}`,
    name,
    sort_order: index,
    is_default: index === 0,
  }));
}

export function windowsOf(canteenId: string) {
  const canteen = canteens.find(({ id }) => id === canteenId);
  return canteen ? readWindows(canteen) : [];
}

export function readWindows({ id, windows }: TownCanteen) {
  return windows
    .trim()
    .split('\n')
    .map((row, index) => {
      const [floor = '', name = '', menu = ''] = row.split(' | ');
      return { id: `${id}-w${index + 1}`, name, floor, menu };
    });
}

/**
 * What people call a place, as the directory knows it: with its ids and its place on the map, so that
 * filters and the map find what is served there. What the directory lacks stays as it was typed.
 */
export function placeOf(given: DiningPlace) {
  const location = find(LOCATIONS, given.school_id, given.school_name);
  const known = location?.sites ?? [];
  const chosen = find(known, given.campus_id, given.campus_name);
  const canteen = find(
    (chosen ? [chosen] : known).flatMap(({ canteens }) => canteens),
    given.canteen_id,
    given.canteen_name,
  );
  const around = canteen && known.find(({ canteens }) => canteens.includes(canteen));
  const site = around ?? chosen ?? (known.length === 1 ? known[0] : undefined);
  const window = canteen && windowNamed(readWindows(canteen), given);
  return {
    school_id: location?.id,
    school_name: location?.name ?? given.school_name,
    campus_id: site?.id,
    campus_name: site?.name ?? given.campus_name,
    canteen_id: canteen?.id,
    canteen_name: canteen?.name ?? given.canteen_name,
    // A window may have moved since the directory was written.
    floor: window && (!given.floor || isSame(window.floor, given.floor)) ? window.floor : given.floor,
    window_id: window?.id,
    window_name: window?.name ?? given.window_name,
    ...(location && { ...CITY, district: location.district }),
    ...(site && { detail_address: site.address, latitude: site.at[0], longitude: site.at[1] }),
  };
}

function find<Entry extends { id: string; name: string }>(entries: Entry[], id?: string, name?: string) {
  return entries.find((entry) => entry.id === id) ?? entries.find((entry) => isSame(entry.name, name));
}

/** The name decides, for people correct names, not ids; on the floor they say, if there is one there. */
function windowNamed(windows: DiningCanteenWindow[], { window_name, floor }: DiningPlace) {
  const named = windows.filter(({ name }) => isSame(name, window_name));
  return named.find((window) => isSame(window.floor, floor)) ?? named[0];
}

function isSame(known = '', typed = '') {
  return plain(typed) !== '' && plain(known) === plain(typed);
}

const NUMERALS = '零一二三四五六七八九';

/** '2F', '2 楼' and '二层' are one floor, '12 号窗口' and '12号' one window. */
function plain(name: string) {
  return name
    .toLowerCase()
    .replace(/\s/g, '')
    .replace(/(?<=.)(窗口|层|楼|f)$/, '')
    .replace(/^[一二三四五六七八九]$/, (numeral) => String(NUMERALS.indexOf(numeral)));
}
