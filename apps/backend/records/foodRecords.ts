import type {
  EatingMood,
  FoodRecord,
  FoodRecordChanges,
  FoodRecordItemPayload,
  FoodRecordSaveRequest,
  FoodRecordTotals,
  MealType,
} from '@velmora/client';
import { MEAL_TYPES, toMealType } from '@velmora/domain';
import { totalsOf } from '@velmora/domain/eatenFood';
import { analysisTasks, noteRecord } from '../analysis/storedTasks';
import type { PersonalContext } from '../server/context';
import { day, oneOf, optional, text, type Unchecked } from '../server/readers';
import { collection } from '../server/store';
import { forgetTarget } from '../social/forgetTarget';
import { mealAt, mealTime } from './mealTime';
import { readPictures } from './pictures';
import { readItems } from './recordItems';

interface StoredMeal extends Omit<FoodRecord, 'id' | keyof FoodRecordTotals>, FoodRecordTotals {
  meal_type: MealType;
  items: FoodRecordItemPayload[];
  entry_type: string;
  /** The analysis of which this meal is the record. There is one at most. */
  source_task_id?: string;
  created_at: string;
}

/** `record_time` begins with the day to which the meal counts. */
export const foodRecords = collection<StoredMeal>('food_records', {
  day: (record) => dayOf(record),
  missing: '这条饮食记录不存在或已被删除',
});

/**
 * Saves any kind of meal, from outside or from another family. An analysis that has its record
 * already gets no second one.
 */
export function saveFoodRecord(context: PersonalContext, request: Unchecked<FoodRecordSaveRequest>) {
  const source_task_id = optional(request.source_task_id, (id) => text(id));
  const known = source_task_id && context.own(foodRecords).find({ source_task_id });
  if (known) return { ...known, already_saved: true };
  const earlier = source_task_id ? recordOfEarlierLook(context, source_task_id) : undefined;

  const meal_type = readMealType(request.meal_type);
  const items = readItems(request.items);
  const date = optional(request.date, day) ?? context.today();
  const sameTime = earlier && earlier.meal_type === meal_type && dayOf(earlier) === date;
  const record = context.own(foodRecords).put({
    id: earlier?.id,
    meal_type,
    record_time: sameTime ? earlier.record_time : mealTime(date, meal_type, context.now),
    eating_mood: earlier?.eating_mood,
    ...(source_task_id && circumstances(context, source_task_id)),
    ...readNotes(request),
    ...readPictures(request.image_path, request.image_paths),
    items,
    ...totalsOf(items),
    entry_type: optional(request.entry_type, (type) => text(type)) ?? 'food_library',
    source_task_id,
    created_at: earlier?.created_at ?? context.now.toISOString(),
  });
  if (source_task_id) noteRecord(context, source_task_id, record.id);
  return record;
}

/** A meal that was analysed again is still one meal, and its record follows. */
function recordOfEarlierLook(context: PersonalContext, taskId: string) {
  const history_group_key = context.own(analysisTasks).get(taskId)?.history_group_key;
  const looks = history_group_key ? context.own(analysisTasks).list({ where: { history_group_key } }) : [];
  const records = looks.map(({ id }) => context.own(foodRecords).find({ source_task_id: id }));
  return records.find((record) => record !== undefined);
}

/** Frees the analysis that the meal came from, so that it can be recorded again. */
export function deleteFoodRecord(context: PersonalContext, id: string) {
  const { source_task_id } = context.own(foodRecords).take(id);
  if (source_task_id) noteRecord(context, source_task_id, undefined);
  forgetTarget(context, id);
}

/** What the person told when the meal was analysed; whoever saves it doesn't have to repeat it. */
function circumstances(context: PersonalContext, taskId: string) {
  const { diet_goal, activity_timing } = context.own(analysisTasks).get(taskId)?.payload ?? {};
  return { diet_goal, activity_timing };
}

/** Changes what is given; the totals follow the foods, whatever the request says of them. */
export function updateFoodRecord(
  context: PersonalContext,
  id: string,
  changes: Unchecked<FoodRecordChanges>,
) {
  const record = context.own(foodRecords).need(id);
  const newDay = optional(changes.date, day);
  const items = changes.items === undefined ? record.items : readItems(changes.items);
  const { image_path, image_paths, ...withoutPictures } = record;
  const pictures =
    changes.image_path === undefined && changes.image_paths === undefined
      ? { image_path, image_paths }
      : readPictures(changes.image_path, changes.image_paths);
  return context.own(foodRecords).put({
    ...withoutPictures,
    ...readNotes(changes),
    ...pictures,
    meal_type: changes.meal_type === undefined ? record.meal_type : readMealType(changes.meal_type),
    record_time: newDay ? newDay + record.record_time.slice(newDay.length) : record.record_time,
    items,
    ...totalsOf(items),
  });
}

/** In the order in which they were eaten. */
export function recordsOfDay(context: PersonalContext, date: string) {
  return context
    .own(foodRecords)
    .list({ day: date })
    .sort((a, b) => a.record_time.localeCompare(b.record_time));
}

export function dayOf(record: { record_time: string }) {
  return record.record_time.slice(0, 10);
}

/** The meal that somebody most likely wants to write down for a day. */
export function recommendedMealType(context: PersonalContext, date: string) {
  const recorded = new Set(recordsOfDay(context, date).map((record) => record.meal_type));
  if (date === context.today()) {
    const current = mealAt(context.now);
    // Whoever has recorded the lunch is having something after it.
    return recorded.has(current) ? (MEAL_TYPES[MEAL_TYPES.indexOf(current) + 1] ?? current) : current;
  }
  const mainMeals = ['breakfast', 'lunch', 'dinner'] as const;
  return mainMeals.find((meal) => !recorded.has(meal)) ?? 'afternoon_snack';
}

export function readMealType(value: unknown) {
  return toMealType(oneOf(value, [...MEAL_TYPES, 'snack']));
}

const NOTES = [
  'description',
  'insight',
  'diet_goal',
  'activity_timing',
  'pfc_ratio_comment',
  'absorption_notes',
  'context_advice',
] as const;

const MOODS: readonly EatingMood[] = ['happy', 'calm', 'stressed', 'tired', 'bored', 'treat'];

/** The texts that are given; an empty one empties. */
function readNotes(request: Unchecked<FoodRecordSaveRequest>) {
  const given = NOTES.filter((note) => request[note] !== undefined);
  const notes = given.map((note) => [note, optional(request[note], (value) => text(value)) ?? '']);
  const mood = optional(request.eating_mood, (value) => oneOf(value, MOODS));
  return {
    ...(Object.fromEntries(notes) as Partial<Pick<FoodRecord, (typeof NOTES)[number]>>),
    ...(mood && { eating_mood: mood }),
  };
}
