/*
 * Lets people share canteen dishes and lets anybody who sees one correct it or add photos. A new
 * dish is stored first and analysed afterwards, and both ways of changing it go through
 * `addVersion`, which compares old and new, raises the version and notes a revision. `correctDish`
 * starts the analysis again only where the old figures no longer serve. Changes are written
 * through `context.all`, since the dish may belong to somebody else.
 */
import { createHash, randomUUID } from 'node:crypto';
import type { CampusFoodCorrection, CampusFoodRevision, PublicFoodPayload } from '@velmora/client';
import { pictureContent } from '../analysis/pictureContent';
import { startTask } from '../analysis/taskStages';
import type { PersonalContext } from '../server/context';
import { number, oneOf, optional, readFields, text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { Viewer } from '../social/viewer';
import { placeOf } from './diningDirectory';
import { dishSubmission } from './dishAnalysis';
import { description, foodName, pictures, placeReaders, priceReaders, readFoodFields } from './foodFields';
import { objectionTo } from './foodReview';
import { isCampusDish, needFood, type PublicFood, publicFoods, type StoredFood } from './publicFoods';

const MOST_PICTURES = 5;

/** Is seen at once, and gets its figures some seconds later. */
export function addCampusDish(context: PersonalContext, given: Unchecked<PublicFoodPayload>) {
  const fields = readFoodFields(given, MOST_PICTURES);
  if (!fields.image_paths?.length) throw refuse(400, '请上传校园菜品图片');
  if (!fields.school_name) throw refuse(400, '请选择学校');
  if (!fields.canteen_name) throw refuse(400, '请填写食堂名称');
  return createDish(context, {
    ...fields,
    food_name: foodName(given.food_name),
    availability_status: 'available',
  });
}

export function createDish(
  context: PersonalContext,
  fields: Partial<PublicFood> & Pick<PublicFood, 'food_name'>,
) {
  // Has to come before `put`, because the record is stored as approved.
  refuseForbidden(fields);
  const created_at = context.now.toISOString();
  // Order matters in this object: `placeOf` overrides the place as typed with what the directory
  // knows, and the fixed values after it can't be overridden by a caller's `fields`.
  const dish = context.own(publicFoods).put({
    ...fields,
    ...placeOf(fields),
    type: 'campus',
    review_status: 'approved',
    content_version: 1,
    revisions: [revision(context, { result_version: 1, action_type: 'create' })],
    last_verified_at: created_at,
    created_at,
  });
  return analyse(context, dish);
}

/** Everybody sees such a dish at once, so nobody looks it over first. */
function refuseForbidden(dish: Partial<PublicFood>) {
  const objection = objectionTo(dish);
  if (objection) throw refuse(400, objection);
}

/** Its result replaces what was known of the dish's figures. */
function analyse(context: PersonalContext, dish: StoredFood) {
  const { status } = startTask(context, dishSubmission(context, dish));
  // Writes back the whole dish it was given, so callers must pass the record as last stored, or
  // newer changes would be lost.
  return context.all(publicFoods).put({ ...dish, analysis_status: status });
}

const readAvailability = (value: unknown) =>
  optional(value, (given) =>
    oneOf(given, ['available', 'temporarily_unavailable', 'discontinued', 'unknown'] as const),
  );

/** Anybody may change a dish that they see, its sharer's or not. */
function needDish(context: PersonalContext, id: string) {
  const dish = needFood(context, new Viewer(context), id);
  if (!isCampusDish(dish)) throw refuse(400, '这不是校园菜品');
  return dish;
}

export function revisionsOf(context: PersonalContext, id: string) {
  return needDish(context, id).revisions ?? [];
}

const anId = (value: unknown) => optional(value, (given) => text(given));

const patchReaders = {
  name: foodName,
  description,
  image_paths: pictures(MOST_PICTURES),
  school_id: anId,
  campus_id: anId,
  canteen_id: anId,
  availability_status: readAvailability,
  ...placeReaders,
  ...priceReaders,
};

/** Refuses whoever corrects something else than what stands there now. */
export function correctDish(context: PersonalContext, id: string, given: Unchecked<CampusFoodCorrection>) {
  const dish = needDish(context, id);
  // Somebody who began at version 3 while another person's change made it 4 is refused, instead of
  // overwriting that change unseen.
  if (number(given.base_version) !== dish.content_version) {
    throw refuse(409, '这道菜刚刚被其他人更新过，请刷新后再修改');
  }
  const { name, school_id, campus_id, canteen_id, ...patch } = readFields(Object(given.patch), patchReaders);
  if (patch.image_paths?.length === 0) throw refuse(400, '请上传校园菜品图片');
  // `placeOf` looks for an id first and for a name second, so the dish's old names matter only
  // where an id is missing or finds nothing. `window_id` isn't passed on, as it is derived from
  // the window's name.
  const place = {
    school_id: school_id ?? dish.school_id,
    school_name: dish.school_name,
    campus_id: campus_id ?? dish.campus_id,
    campus_name: dish.campus_name,
    canteen_id: canteen_id ?? dish.canteen_id,
    canteen_name: dish.canteen_name,
    floor: 'floor' in patch ? patch.floor : dish.floor,
    window_name: 'window_name' in patch ? patch.window_name : dish.window_name,
  };
  // The resolved place comes after `patch`, so that the directory's spelling of floor and window
  // wins over the typed one. `image_path` follows the first picture.
  const corrected = {
    ...dish,
    ...patch,
    ...placeOf(place),
    food_name: name ?? dish.food_name,
    image_path: (patch.image_paths ?? dish.image_paths)?.[0],
  };
  const reason = optional(given.reason, (value) => text(value, '修改原因最多 200 字', 200));
  // The reason goes along as `user_notes` for this check only; `corrected` keeps the notes the
  // dish had.
  refuseForbidden({ ...corrected, user_notes: reason });
  // If nothing differs, this returns `dish` itself. A dish whose analysis failed is then still
  // analysed again below, so sending it back unchanged works as a retry.
  const renewed = addVersion(context, dish, corrected, reason);
  // Under another name, or after a failure, its figures have to be found anew.
  const isOther =
    renewed.food_name !== dish.food_name || ['failed', 'timed_out'].includes(dish.analysis_status ?? '');
  return isOther ? analyse(context, renewed) : renewed;
}

/** Tells whether any of them were taken in. */
export function contributePictures(context: PersonalContext, id: string, given: unknown) {
  const dish = needDish(context, id);
  const known = dish.image_paths ?? [];
  // A photo that is uploaded again has another address.
  const contents = known.map((address) => digest(context, address));
  const added = pictures(MOST_PICTURES)(given).filter((address) => {
    const content = digest(context, address);
    // `push` returns the new length, which is never 0, so a new photo passes the filter and is
    // remembered in the same step. The same photo twice in one request is therefore taken once.
    return !contents.includes(content) && contents.push(content);
  });
  // With 4 known and 3 new photos only the first new one fits; with 5 known none does, and the
  // length stays the same.
  const image_paths = [...known, ...added].slice(0, MOST_PICTURES);
  if (image_paths.length === known.length) return false;
  // Only pictures change here, so the figures stay and no analysis is started.
  addVersion(context, dish, { ...dish, image_paths, image_path: image_paths[0] }, '补充真实照片');
  return true;
}

const digest = (context: PersonalContext, address: string) =>
  createHash('sha256').update(pictureContent(context, address)).digest('hex');

/**
 * Maps the names that a revision reports to the dish's own fields, so `food_name` is told as
 * 'name', as in a patch. A field that isn't listed neither shows up in a revision nor brings a new
 * version when it alone changes.
 */
const COMPARED = {
  name: 'food_name',
  image_paths: 'image_paths',
  school_id: 'school_id',
  campus_id: 'campus_id',
  canteen_id: 'canteen_id',
  window_id: 'window_id',
  floor: 'floor',
  window_name: 'window_name',
  price: 'price',
  price_min: 'price_min',
  price_max: 'price_max',
  price_type: 'price_type',
  price_unit: 'price_unit',
  price_collected_at: 'price_collected_at',
  portion_description: 'portion_description',
  availability_status: 'availability_status',
  description: 'description',
} satisfies Record<string, keyof PublicFood>;

/** Nothing changes for whoever sends back what stood there. */
function addVersion(context: PersonalContext, before: StoredFood, after: StoredFood, reason?: string) {
  // Comparing as JSON makes arrays with the same entries equal, though another order of pictures
  // counts as a change.
  const changed_fields = Object.entries(COMPARED)
    .filter(([, field]) => JSON.stringify(before[field]) !== JSON.stringify(after[field]))
    .map(([name]) => name);
  if (!changed_fields.length) return before;
  // A price going from 12 to 15 at version 3 gives version 4 with ['price'] as its changed fields.
  // A dish without a version counts as 1.
  const result_version = (before.content_version ?? 1) + 1;
  const now = context.now.toISOString();
  // The newest revision stands first, and the earlier ones are kept behind it.
  return context.all(publicFoods).put({
    ...after,
    content_version: result_version,
    revisions: [
      revision(context, { result_version, action_type: 'update', changed_fields, reason }),
      ...(before.revisions ?? []),
    ],
    last_verified_at: now,
    updated_at: now,
  });
}

const revision = (context: PersonalContext, fields: Partial<CampusFoodRevision>): CampusFoodRevision => ({
  id: randomUUID(),
  actor_type: 'user',
  ...fields,
  created_at: context.now.toISOString(),
});
