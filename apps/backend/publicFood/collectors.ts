/*
 * Decides who may add canteen dishes in bulk, and adds them. A person applies for a school, campus
 * or canteen, `grantScopes` turns what is pending into approved, and `collectBatch` then checks
 * the canteen of each batch against the approved scopes. The dishes themselves are made by
 * `createDish`, as single ones are.
 */
import type {
  CampusCollectorApplication,
  CampusCollectorBatch,
  CampusCollectorEntry,
  CampusCollectorProfile,
  CampusCollectorScope,
} from '@velmora/client';
import type { PersonalContext } from '../server/context';
import { list, number, oneOf, optional, text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { collection } from '../server/store';
import { createDish } from './campusDishes';
import { placeOf } from './diningDirectory';
import { foodName, pictures, PRICE_TYPES, placeReaders, priceReaders } from './foodFields';

/** What somebody wants to collect dishes for; granted, it is what they may collect for. */
const scopes = collection<
  CampusCollectorScope & { status: 'pending' | 'approved'; note?: string; created_at: string }
>('collector_scopes');

/** By the key that the app gave them, so that a repeated request adds nothing. */
const batches = collection<{ dishes: number; created_at: string }>('collector_batches');

export function collectorProfile(context: PersonalContext): CampusCollectorProfile {
  const all = context.own(scopes).list();
  const active_scopes = all
    .filter(({ status }) => status === 'approved')
    .map(({ school_id, school_name, campus_id, campus_name, canteen_id, canteen_name }) => ({
      school_id,
      school_name,
      campus_id,
      campus_name,
      canteen_id,
      canteen_name,
    }));
  return {
    can_batch: active_scopes.length > 0,
    active_scopes,
    applications: all.map(({ status }) => ({ status })),
  };
}

/** Asked twice, it is still one application. */
export function applyForScope(context: PersonalContext, given: Unchecked<CampusCollectorApplication>) {
  const id = (value: unknown) => optional(value, (named) => text(named));
  const wanted = {
    school_id: id(given.school_id),
    campus_id: id(given.campus_id),
    canteen_id: id(given.canteen_id),
  };
  const place = placeOf(wanted);
  if (!place.school_id) throw refuse(400, '请先选择学校');
  // `placeOf` may fill in a campus that nobody named, for instance when a school has just one. It
  // is left out here then, so that applying for a school alone covers the whole school.
  const scope: CampusCollectorScope = {
    school_id: place.school_id,
    school_name: place.school_name,
    ...(wanted.campus_id && { campus_id: place.campus_id, campus_name: place.campus_name }),
    ...(wanted.canteen_id && { canteen_id: place.canteen_id, canteen_name: place.canteen_name }),
  };
  const pending = context.own(scopes).find({ status: 'pending' });
  // A pending application is overwritten under its own id. An approved one isn't looked for, so
  // applying again after approval adds a second scope and leaves the first in force.
  return context.own(scopes).put({
    id: pending?.id,
    ...scope,
    status: 'pending',
    note: optional(given.applicant_note, (note) => text(note, '申请说明最多 500 字', 500)),
    created_at: context.now.toISOString(),
  });
}

export function grantScopes(context: PersonalContext) {
  const waiting = context.own(scopes).list({ where: { status: 'pending' } });
  for (const scope of waiting) context.own(scopes).put({ ...scope, status: 'approved' });
  return collectorProfile(context);
}

const MOST_DISHES = 30;

export function collectBatch(context: PersonalContext, given: Unchecked<CampusCollectorBatch>) {
  const key = text(given.client_batch_key, undefined, 200);
  // The person's id is part of the key, so two people whose apps send the same key don't get in
  // each other's way.
  const id = `${context.user.id}:${key}`;
  const earlier = context.own(batches).get(id);
  // Comes before the other checks: a repeated key gets the first result back, whatever the request
  // holds this time.
  if (earlier) return earlier;

  const place = placeOf({
    school_id: text(given.school_id, '请选择学校、校区和食堂'),
    campus_id: text(given.campus_id, '请选择学校、校区和食堂'),
    canteen_id: text(given.canteen_id, '请选择学校、校区和食堂'),
  });
  // A level that the scope doesn't name isn't compared. A scope for 'yunxi' and 'yunxi-lake'
  // admits each canteen of that campus, while 'yunxi-north-1' fails on the campus.
  const mayCollect = (collectorProfile(context).active_scopes ?? []).some(
    (scope) =>
      scope.school_id === place.school_id &&
      (!scope.campus_id || scope.campus_id === place.campus_id) &&
      (!scope.canteen_id || scope.canteen_id === place.canteen_id),
  );
  // `canteen_id` is missing when the directory doesn't know the canteen, and then even a scope for
  // the whole school doesn't help.
  if (!place.canteen_id || !mayCollect) throw refuse(403, '该食堂不在你的授权范围内');

  // Reads all entries before the first dish is made, so an entry without a photo or with a wrong
  // price refuses the batch while nothing has been added.
  const dishes = list(given.entries, (entry) => readDish(Object(entry)), MOST_DISHES);
  if (!dishes.length) throw refuse(400, '请先添加菜品');
  const price_collected_at = priceReaders.price_collected_at(given.captured_at);
  for (const dish of dishes) {
    // `place` was looked up without floor or window and holds both keys as undefined. Spread last,
    // it would wipe them out, so they are taken aside and set after it. `createDish` then finds
    // the window by its name.
    const { floor, window_name, ...fields } = dish;
    createDish(context, {
      ...fields,
      ...(fields.price && { price_collected_at }),
      ...place,
      floor,
      window_name,
      availability_status: 'available',
    });
  }
  return context.own(batches).put({ id, dishes: dishes.length, created_at: context.now.toISOString() });
}

/**
 * Reads only what differs from dish to dish; the canteen belongs to the batch.
 */
function readDish(entry: Unchecked<CampusCollectorEntry>) {
  const image_paths = pictures(5)(entry.image_paths);
  if (!image_paths.length) throw refuse(400, '请为每道菜上传照片');
  return {
    food_name: foodName(entry.name),
    image_paths,
    image_path: image_paths[0],
    floor: placeReaders.floor(entry.floor),
    window_name: placeReaders.window_name(entry.window_name),
    price_type: oneOf(entry.price_type, PRICE_TYPES),
    price: optional(entry.price, (price) =>
      number(price, { least: 0, most: 100_000, refusal: '请填写正确价格' }),
    ),
    price_unit: priceReaders.price_unit(entry.price_unit),
    portion_description: priceReaders.portion_description(entry.portion_description),
  };
}
