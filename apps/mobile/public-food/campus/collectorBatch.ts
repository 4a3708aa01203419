/*
 * Prepares dishes photographed in a canteen for publishing as one batch. A scope gives the
 * starting choice and later judges each change of place; batchObstacle checks the dishes, and
 * collectorBatch turns place, texts and dishes into the request. Dish texts stay strings as typed
 * until that last step, which trims them and reads the numbers.
 */
import type { CampusCollectorBatch, CampusCollectorScope } from '@velmora/client';
import { numberIn } from '@velmora/domain';
import type { DiningChoice, DiningLevel } from './diningChoice';

export const MAX_COLLECTOR_BATCH_DISHES = 30;

/** What is written beside the photo of a dish. */
export interface DishTexts {
  name: string;
  price: string;
  portion: string;
}

export const noTexts: DishTexts = { name: '', price: '', portion: '' };

interface CollectorDish extends DishTexts {
  imageUrl?: string;
}

/**
 * Time and a random part together keep keys apart, even for two batches begun in the same
 * millisecond; the slice cuts off the leading `0.`.
 */
export const newBatchKey = () => `collector-${Date.now()}-${Math.random().toString(16).slice(2)}`;

/**
 * Floor and window have no text, as scopeRefusal compares nothing deeper than the canteen.
 */
const refusals: Partial<Record<DiningLevel, string>> = {
  location: '该学校不在授权范围',
  site: '该校区不在授权范围',
  canteen: '该食堂不在授权范围',
};

/** A scope without a campus or canteen covers all of them. */
export function scopeRefusal(scopes: CampusCollectorScope[], choice: DiningChoice, level: DiningLevel) {
  // A single scope has to fit on every level; a school from one and a campus from another don't
  // add up. Levels not chosen yet don't count against a scope, so a choice can be checked while it
  // is still being made.
  const isCovered = scopes.some(
    (scope) =>
      scope.school_id === choice.location?.id &&
      (!choice.site || !scope.campus_id || scope.campus_id === choice.site.id) &&
      (!choice.canteen || !scope.canteen_id || scope.canteen_id === choice.canteen.id),
  );
  return isCovered ? undefined : refusals[level];
}

/** Where a collector starts. */
export function choiceOfScope(scope?: CampusCollectorScope): DiningChoice {
  const { school_id, campus_id, canteen_id } = scope ?? {};
  if (!school_id) return { type: 'university' };
  const location = { id: school_id, name: scope?.school_name || '已授权学校' };
  const site = campus_id ? { id: campus_id, school_id, name: scope?.campus_name || '已授权校区' } : undefined;
  // Needs the site as well, since a canteen without its campus would leave a gap in the nested
  // levels.
  const canteen =
    site && canteen_id
      ? { id: canteen_id, school_id, campus_id, name: scope?.canteen_name || '已授权食堂' }
      : undefined;
  return { type: 'university', location, site, canteen };
}

type WholePlace = DiningChoice & Required<Pick<DiningChoice, 'location' | 'site' | 'canteen'>>;

/**
 * Narrows the type too: collectorBatch accepts just a choice with all three levels, and this check
 * is how a caller gets one.
 */
export const isWholePlace = (choice: DiningChoice): choice is WholePlace =>
  Boolean(choice.location && choice.site && choice.canteen);

/** The first thing that keeps dishes from being published. */
export function batchObstacle(dishes: CollectorDish[]) {
  if (!dishes.length) return '请先连续拍照或多选图片';
  const unnamed = dishes.findIndex(({ name, imageUrl }) => !name.trim() || !imageUrl);
  if (unnamed >= 0) return `请补全第 ${unnamed + 1} 道菜的名称`;
  // A blank price is allowed and later sent as unknown. The comparison with undefined matters,
  // because a price of 0 is a valid number.
  const unpriced = dishes.findIndex(({ price }) => price.trim() && numberIn(price) === undefined);
  return unpriced >= 0 ? `请检查第 ${unpriced + 1} 道菜的价格` : undefined;
}

interface BatchParts {
  key: string;
  choice: WholePlace;
  floor: string;
  window: string;
  note: string;
  dishes: CollectorDish[];
  now: Date;
}

/**
 * Blank text becomes undefined, which JSON leaves out, so an empty field isn't sent as an empty
 * string.
 */
const filled = (text: string) => text.trim() || undefined;

/**
 * Floor, window and note stay together in `texts`, which frees the name `floor` for the trimmed
 * value below.
 */
export function collectorBatch({ key, choice, dishes, now, ...texts }: BatchParts): CampusCollectorBatch {
  const { location, site, canteen } = choice;
  // An ISO string is in UTC, so the date cut from it for the batch name can differ from the local
  // one: 07:30 at +08:00 on 2 May gives 1 May.
  const captured_at = now.toISOString();
  const floor = filled(texts.floor);
  const window_name = filled(texts.window);
  // Floor and window go out as defaults of the batch and again on each entry. An entry's price
  // type follows from whether anything was typed: `12.5` is sent as fixed with a unit, a blank as
  // unknown without one.
  return {
    client_batch_key: key,
    batch_name: `${location.name}-${canteen.name}-${captured_at.slice(0, 10)}`,
    venue_type: 'university',
    school_id: location.id,
    campus_id: site.id,
    canteen_id: canteen.id,
    organization_name: location.name,
    area_name: site.name,
    canteen_name: canteen.name,
    default_floor: floor,
    default_window_name: window_name,
    default_window_layout: 'unknown',
    default_service_mode: 'unknown',
    captured_at,
    source_note: filled(texts.note),
    entries: dishes.map(({ name, price, portion, imageUrl = '' }) => ({
      entry_type: 'dish',
      name: name.trim(),
      image_paths: [imageUrl],
      floor,
      window_name,
      price_type: price.trim() ? 'fixed' : 'unknown',
      price: numberIn(price),
      price_unit: price.trim() ? '元/份' : undefined,
      portion_description: filled(portion),
    })),
  };
}
