/*
 * Turns what was eaten into events with a minute, energy and nutrients, sorted by time. There are
 * two ways in: the dashboard's meals, which may be split among their records, and plain food
 * records. Both place times through minuteOn, which accepts only those on the asked day, and drop
 * what has no minute.
 */
import type { FoodRecord, HomeDashboard, HomeMeal } from '@velmora/client';
import { normalizeNumber, toTenth } from '@velmora/domain';
import { energyOf } from '@velmora/domain/energy';
import { metabolicRecordTimeToMinute, parseMetabolicMealTime } from './chinaClock';

export interface MetabolicMealEvent {
  /** Minute of the day in China. */
  tMin: number;
  kcal: number;
  carbs: number;
  protein: number;
  fat: number;
}

type Amounts = Omit<MetabolicMealEvent, 'tMin'>;

/**
 * Negative amounts count as 0, so shares and scales can't turn negative.
 */
const amount = (value: unknown) => Math.max(0, normalizeNumber(value));
/**
 * Sorts in place, which is fine for the fresh arrays that flatMap returns.
 */
const inOrder = (events: MetabolicMealEvent[]) => events.sort((a, b) => a.tMin - b.tMin);

/** What was eaten when, as the home's day tells it. Most exact: each record of a meal at its own time. */
export function buildMetabolicMealsFromDashboard(
  dashboard: Partial<Pick<HomeDashboard, 'meals'>> | null | undefined,
  dayKey: string,
) {
  return inOrder((dashboard?.meals ?? []).flatMap((meal) => eventsOfMeal(meal, dayKey)));
}

/**
 * The meal's own totals lead; its records only give the times and the shares. With fewer than two
 * records nothing is split. A record of another day, or with an unreadable time, falls back to the
 * meal's own time.
 */
function eventsOfMeal(meal: HomeMeal, dayKey: string): MetabolicMealEvent[] {
  const whole = {
    kcal: amount(meal.calorie),
    carbs: amount(meal.carbs),
    protein: amount(meal.protein),
    fat: amount(meal.fat),
  };
  if (whole.kcal === 0) return [];

  const ownMinute = meal.time ? parseMetabolicMealTime(meal.time) : undefined;
  const minuteOf = (time: string | undefined) => minuteOn(dayKey, time) ?? ownMinute;
  const entries = (meal.meal_record_entries ?? []).filter((entry) => entry?.id?.trim());
  if (entries.length < 2) return eventAt(minuteOf(entries[0]?.record_time), whole);

  const energy = entries.reduce((sum, entry) => sum + amount(entry.total_calories), 0);
  // Without energy in the records there is no share to work out, and dividing would give NaN.
  if (energy === 0) return eventAt(ownMinute, whole);
  return entries.flatMap((entry) => {
    const share = amount(entry.total_calories) / energy;
    return share > 0 ? eventAt(minuteOf(entry.record_time), partOf(whole, share)) : [];
  });
}

function minuteOn(dayKey: string, time?: string) {
  const place = metabolicRecordTimeToMinute(time);
  return place?.ymd === dayKey ? place.minuteOfDay : undefined;
}

const eventAt = (tMin: number | undefined, amounts: Amounts) =>
  tMin === undefined ? [] : [{ tMin, ...amounts }];

/**
 * Each part is rounded by itself, so the sum can differ from the whole: 100 kcal in three equal
 * shares make 33 + 33 + 33 = 99.
 */
const partOf = (whole: Amounts, share: number): Amounts => ({
  kcal: Math.round(whole.kcal * share),
  carbs: toTenth(whole.carbs * share),
  protein: toTenth(whole.protein * share),
  fat: toTenth(whole.fat * share),
});

/** The same from the day's records. */
export function buildMetabolicMealsFromFoodRecords(records: FoodRecord[], dayKey: string) {
  // Records have no second time to fall back on, so one outside the day is left out.
  return inOrder(records.flatMap((record) => eventAt(minuteOn(dayKey, record.record_time), eaten(record))));
}

/** Far from the record's energy, the nutrients are those of another amount; without any, it was carbs. */
function eaten(record: FoodRecord): Amounts {
  const kcal = amount(record.total_calories);
  const carbs = amount(record.total_carbs);
  const protein = amount(record.total_protein);
  const fat = amount(record.total_fat);
  const told = energyOf(protein, carbs, fat);
  if (kcal > 0 && told < 10) return { kcal, carbs: kcal / 4, protein: 0, fat: 0 };
  // Scales only when the gap is over 80 kcal: 420 against 210 told gives 2. A record with 0 kcal
  // keeps its nutrients, which a scale of 0 would wipe out.
  const scale = kcal > 0 && told > 10 && Math.abs(told - kcal) > 80 ? kcal / told : 1;
  return { kcal, carbs: carbs * scale, protein: protein * scale, fat: fat * scale };
}
