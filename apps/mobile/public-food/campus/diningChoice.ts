import type {
  DiningCanteen,
  DiningCanteenFloor,
  DiningCanteenWindow,
  DiningLocation,
  DiningLocationSite,
  DiningLocationType,
} from '@velmora/client';

/** What is chosen of the dining directory; each level lies inside the one before it. */
export interface DiningChoice {
  type: DiningLocationType;
  location?: DiningLocation;
  site?: DiningLocationSite;
  canteen?: DiningCanteen;
  floor?: DiningCanteenFloor;
  window?: DiningCanteenWindow;
}

export const DINING_LEVELS = ['location', 'site', 'canteen', 'floor', 'window'] as const;
export type DiningLevel = (typeof DINING_LEVELS)[number];

/** What the directory lists on any level. */
export type DiningEntry =
  | DiningLocation
  | DiningLocationSite
  | DiningCanteen
  | DiningCanteenFloor
  | DiningCanteenWindow;

const needs: Partial<Record<DiningLevel, { level: DiningLevel; refusal: string }[]>> = {
  site: [{ level: 'location', refusal: '请先选择地点' }],
  canteen: [{ level: 'site', refusal: '请先选择校区/园区' }],
  floor: [{ level: 'canteen', refusal: '请先选择食堂' }],
  window: [
    { level: 'canteen', refusal: '请先选择食堂' },
    { level: 'floor', refusal: '请先选择楼层' },
  ],
};

/** What has to be chosen before this level can be. */
export const refusalOf = (choice: DiningChoice, level: DiningLevel) =>
  needs[level]?.find((need) => !choice[need.level])?.refusal;

/** All that lies inside the old entry goes. */
export function choose(choice: DiningChoice, level: DiningLevel, entry: DiningEntry): DiningChoice {
  const kept = DINING_LEVELS.slice(0, DINING_LEVELS.indexOf(level)).map((above) => [above, choice[above]]);
  const next: DiningChoice = { type: choice.type, ...Object.fromEntries(kept), [level]: entry };
  // A window knows on which floor it is.
  const floor = level === 'window' && 'floor' in entry ? entry.floor : undefined;
  return floor ? { ...next, floor: { id: floor, name: floor, sort_order: 0 } } : next;
}
