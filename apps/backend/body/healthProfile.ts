/*
 * Reads, checks and stores what a person tells about their body and habits, and derives the
 * profile that others see. A change runs through the readers, is merged into the stored profile
 * and comes back through healthProfile, which adds the latest weight, the energy needs and the
 * state of the questionnaire. Weights live in their own collection, so they take a separate path
 * in both directions. The last report joins in conditionsOf and profileWithReport, not in
 * healthProfile itself.
 */
import type {
  ActivityLevel,
  CampusDiningPreference,
  HealthCondition,
  HealthProfile,
  HealthProfileChanges,
} from '@velmora/client';
import { clamp } from '@velmora/domain';
import { EXECUTION_MODES } from '../analysis/submission';
import { placeOf } from '../publicFood/diningDirectory';
import type { PersonalContext } from '../server/context';
import { day, flag, list, number, oneOf, optional, text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { collection } from '../server/store';
import { conditionsFor } from './conditions';
import { energyNeeds } from './energyNeeds';
import { lastReport, latestReport } from './healthReports';
import { latestWeight, weights } from './weights';

/** One for each person, under their id; the weight stands with the other weights. */
const healthProfiles = collection<Omit<HealthProfileChanges, 'weight'>>('health_profiles');

const ACTIVITY_LEVELS: ActivityLevel[] = ['sedentary', 'light', 'moderate', 'active', 'very_active'];

const words = (value: unknown) => list(value, (word) => text(word, '每项请控制在 40 字以内', 40), 50);
/**
 * Rounds first and then clamps, so 23.6 becomes 24 and then 23, and -2 becomes 0. An hour out of
 * range is moved, not refused.
 */
const hour = (value: unknown) => clamp(Math.round(number(value)), 0, 23);

/**
 * One reader for each field that can be changed; the type makes a new field of
 * HealthProfileChanges fail to compile until it has one. The keys also decide what
 * changeHealthProfile takes over, so anything without a reader here is ignored. Weight has its own
 * way through noteWeight.
 */
const readers: {
  [Field in Exclude<keyof HealthProfileChanges, 'weight' | 'report_extract' | 'report_image_url'>]-?: (
    value: unknown,
    context: PersonalContext,
  ) => HealthProfileChanges[Field];
} = {
  gender: (value) => oneOf(value, ['male', 'female', 'other']),
  birthday(value, context) {
    const birthday = day(value, '出生日期有误，请重新选择');
    // The days are compared as text, which works because year, month and day stand in this order
    // with fixed lengths. Today itself is still allowed.
    if (birthday < '1900-01-01' || birthday > context.today()) throw refuse(400, '出生日期有误，请重新选择');
    return birthday;
  },
  height: (value) => number(value, { least: 50, most: 250, refusal: '请输入 50-250cm 的身高' }),
  activity_level: (value) => oneOf(value, ACTIVITY_LEVELS),
  daily_life_activity_level: (value) => oneOf(value, ACTIVITY_LEVELS),
  diet_goal: (value) => oneOf(value, ['fat_loss', 'muscle_gain', 'maintain', 'none']),
  execution_mode: (value) => oneOf(value, EXECUTION_MODES),
  medical_history: words,
  diet_preference: words,
  allergies: words,
  routine_type: (value) => text(value),
  routine_sleep_hour: hour,
  routine_wake_hour: hour,
  health_notes: (value) => text(value, '补充说明最多 500 字', 500),
  is_student: flag,
  campus_dining_preference: readCampus,
  onboarding_status: (value) => oneOf(value, ['pending', 'completed']),
  onboarding_completed: flag,
  onboarding_draft_step: (value) => number(value, { least: 1, most: 12 }),
};

/** Only ids are sent; what they are called follows from them. Without a school there is no preference. */
function readCampus(value: unknown): CampusDiningPreference {
  // Object() turns null and undefined into an empty object, so reading the fields below can't
  // throw.
  const given = Object(value) as Record<keyof CampusDiningPreference, unknown>;
  const id = (field: 'school_id' | 'campus_id') => optional(given[field], (entry) => text(entry));
  const school_id = id('school_id');
  if (!school_id) return {};
  const place = placeOf({ school_id, campus_id: id('campus_id') });
  if (!place.school_id) throw refuse(400, '没有找到这所学校，请重新选择');
  const { school_name, campus_id, campus_name } = place;
  // A campus is stored when one was asked for, not merely because placeOf answers with one.
  return { school_id, school_name, ...(given.campus_id ? { campus_id, campus_name } : {}) };
}

export function healthProfile(context: PersonalContext): HealthProfile {
  // id and user_id are taken off here because the rest of the stored fields is handed on. Somebody
  // without a stored profile starts from an empty one.
  const { id, user_id, ...stored }: HealthProfileChanges & { id?: string; user_id?: string } =
    context.own(healthProfiles).get(context.user.id) ?? {};
  const weight = latestWeight(context)?.value;
  // Whatever isn't named in this list ends up in health_condition. A new stored field that belongs
  // at the top level has to be named here as well as in the answer.
  const {
    gender,
    birthday,
    height,
    activity_level,
    diet_goal,
    execution_mode,
    onboarding_status,
    onboarding_draft_step,
    onboarding_completed,
    ...condition
  } = stored;
  // The daily life level wins where both are stored, and the answer carries it under both names.
  const activity = condition.daily_life_activity_level ?? activity_level;
  const completed = onboarding_status === 'completed' || onboarding_completed === true;
  // Asks conditionsFor directly and without a report. conditionsOf calls healthProfile, so using
  // it here would never end.
  const { moreEnergy } = conditionsFor({ health_condition: condition }, { today: context.today() });
  return {
    gender,
    birthday,
    height,
    weight,
    activity_level: activity,
    daily_life_activity_level: activity,
    diet_goal,
    execution_mode,
    ...energyNeeds({ gender, birthday, height, weight, activity, moreEnergy }, context.today()),
    onboarding_status,
    onboarding_completed: completed,
    onboarding_draft_step: completed ? undefined : onboarding_draft_step,
    health_condition: condition satisfies HealthCondition,
  };
}

/**
 * What is with the person, by the profile and the last report. Whatever is said or proposed to them asks
 * this alone. A question may tell of more.
 */
export const conditionsOf = (context: PersonalContext, asked?: string) =>
  conditionsFor(healthProfile(context), { today: context.today(), report: lastReport(context), asked });

/** As its owner sees it. */
export function profileWithReport(context: PersonalContext): HealthProfile {
  const profile = healthProfile(context);
  return {
    ...profile,
    health_condition: { ...profile.health_condition, report_extract: latestReport(context) },
  };
}

export function changeHealthProfile(context: PersonalContext, changes: Unchecked<HealthProfileChanges>) {
  // A field that is undefined stays as stored, while null counts as sent and goes on to optional.
  const fields = (Object.keys(readers) as (keyof typeof readers)[]).filter(
    (field) => changes[field] !== undefined,
  );
  // Reads all fields before anything is written: a birthday that is refused leaves the weight
  // unwritten too.
  const read = fields.map((field) => [
    field,
    optional(changes[field], (value) => readers[field](value, context)),
  ]);
  // Has to come before isComplete below, which asks for the latest weight. Otherwise a last save
  // that brings the weight would not complete the questionnaire.
  optional(changes.weight, (weight) => noteWeight(context, weight));
  const profile: HealthProfileChanges = {
    ...context.own(healthProfiles).get(context.user.id),
    ...Object.fromEntries(read),
  };
  // The questionnaire's last save says nothing of its state: the answers tell.
  const answered = changes.onboarding_status === undefined && isComplete(profile, latestWeight(context));
  // The id comes last so that nothing in the merged profile can replace it. When answered is
  // false, the spread adds nothing and the state stays as it was.
  context.own(healthProfiles).put({
    ...profile,
    ...(answered && { onboarding_status: 'completed' }),
    id: context.user.id,
  });
  return healthProfile(context);
}

/** A weight in the profile is today's. Corrected there, it is still one weight. */
function noteWeight(context: PersonalContext, given: unknown) {
  const value = number(given, { least: 20, most: 300, refusal: '请输入 20-300kg 的体重' });
  // A form that sends the same weight again on a later day adds no entry for that day.
  if (value === latestWeight(context)?.value) return;
  const date = context.today();
  const client_id = `profile-${date}`;
  // The client_id is the same for the whole day. Entering 70 and then 71 finds the first entry and
  // overwrites it, while an entry from the day before has another client_id and stays.
  const known = context.own(weights).find({ client_id });
  const recorded_at = context.now.toISOString();
  context.own(weights).put({ ...known, value, date, recorded_at, client_id });
}

function isComplete(profile: HealthProfileChanges, weight: object | undefined) {
  const { gender, birthday, height, diet_goal, activity_level, daily_life_activity_level } = profile;
  // Either of the two activity fields will do, since healthProfile reads both.
  const activity = activity_level ?? daily_life_activity_level;
  // A diet goal of 'none' is an answer too; only undefined leaves the questionnaire open.
  return [gender, birthday, height, weight, diet_goal, activity].every((answer) => answer !== undefined);
}
