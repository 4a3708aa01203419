/*
 * Works out the supplement plan and the nutrient totals of one day. Both the summary and the
 * dashboard read the day's intakes and the active cabinet and pass them to summaryOf. The plan
 * follows the cabinet as it stands now, while amounts come from the components kept in each
 * intake, multiplied by its servings. Nothing is written here.
 */
import type { SupplementComponent, SupplementDashboard, SupplementSummary } from '@velmora/client';
import { MICRONUTRIENTS, type MicronutrientKey } from '@velmora/domain';
import type { PersonalContext } from '../server/context';
import type { Stored } from '../server/store';
import { intakes, type StoredIntake } from './intakes';
import { cabinetOf, type StoredSupplement } from './supplements';

export function supplementDay(context: PersonalContext, date: string) {
  const taken = context.own(intakes).list({ day: date });
  return { summary: summaryOf(cabinetOf(context), taken, date), micros: microsOf(taken) };
}

export function supplementDashboard(context: PersonalContext, date: string): SupplementDashboard {
  const taken = context.own(intakes).list({ day: date });
  const cabinet = cabinetOf(context);
  const { planned_count, completed_count } = summaryOf(cabinet, taken, date);
  // Turned round like the cabinet, so that the latest intake stands in front.
  return { planned_count, completed_count, supplements: cabinet, intakes: taken.reverse() };
}

function summaryOf(
  cabinet: Stored<StoredSupplement>[],
  taken: StoredIntake[],
  date: string,
): SupplementSummary {
  // Dates compare as text, so "2026-05-20" is not yet in the plan of "2026-05-19". A supplement
  // without added_on counts as "" and is in the plan of every day. Those without a time sort
  // first. The filter makes a new array, so sorting leaves the cabinet's order alone.
  const planned = cabinet
    .filter(({ schedule_enabled, added_on = '' }) => schedule_enabled && added_on <= date)
    .sort((a, b) => (a.schedule_time ?? '').localeCompare(b.schedule_time ?? ''));
  // One intake settles a supplement for the day, whatever its servings; a second adds nothing to
  // completed_count, nor does one of an unplanned supplement.
  const pending = planned.filter(({ id }) => !taken.some((intake) => intake.supplement_id === id));
  const [next] = pending;
  return {
    planned_count: planned.length,
    completed_count: planned.length - pending.length,
    pending_supplement: next && {
      id: next.id,
      name: next.name,
      default_servings: next.default_servings,
      serving_label: next.serving_label,
      schedule_enabled: next.schedule_enabled,
      schedule_time: next.schedule_time,
    },
    duplicate_components: duplicates(cabinet),
    additional_nutrients: added(
      taken,
      ({ category, nutrient_key }) => category === 'nutrient' && !nutrient_key,
    ),
    functional_components: added(taken, ({ category }) => category !== 'nutrient'),
  };
}

/**
 * Names found in more than one supplement of the cabinet, taken or not. Each supplement first
 * reduces its names to a set, so one that lists zinc twice is no duplicate by itself. With [C,
 * zinc] and [C], the names are C, zinc, C; the last stands at 2 but is first found at 0, so C is
 * returned, once.
 */
function duplicates(cabinet: StoredSupplement[]) {
  const names = cabinet.flatMap(({ components = [] }) => [
    ...new Set(components.flatMap(({ name }) => name ?? [])),
  ]);
  return [...new Set(names.filter((name, index) => names.indexOf(name) !== index))];
}

/** One entry for each component that was taken, with its amount of the day. */
function added(taken: StoredIntake[], wanted: (component: SupplementComponent) => boolean) {
  const sums = new Map<string, SupplementComponent>();
  for (const { components, servings } of taken) {
    for (const component of components.filter(wanted)) {
      // The unit is part of the key, as amounts in g and mg can't be added up: they stay two
      // entries. Two servings of 2.5 g and one of 2.5 g in the same unit give 7.5 g.
      const key = `${component.code ?? component.name} ${component.unit}`;
      const amount = (sums.get(key)?.amount ?? 0) + (component.amount ?? 0) * servings;
      sums.set(key, { ...component, amount });
    }
  }
  return [...sums.values()];
}

/**
 * Keys are in lower case, since microgramsIn lowers the unit before it looks here.
 */
const MICROGRAMS = new Map([
  ['g', 1_000_000],
  ['mg', 1000],
  ...['mcg', 'μg', 'µg', 'ug', '微克'].map((unit) => [unit, 1] as const),
  ['毫克', 1000],
  ['克', 1_000_000],
]);

/** Labels of these vitamins often count in international units, each of which weighs something else. */
const MICROGRAMS_PER_IU = new Map([
  ['vitaminARaeMcg', 0.3],
  ['vitaminDMcg', 0.025],
  ['vitaminEMg', 670],
]);

/**
 * The weight of one unit in micrograms, or 0 if the unit isn't known. The nutrient matters only
 * for international units.
 */
function microgramsIn(unit: string, nutrient: string) {
  const written = unit.trim().toLowerCase();
  const international = written === 'iu' || written === '国际单位';
  return (international ? MICROGRAMS_PER_IU.get(nutrient) : MICROGRAMS.get(written)) ?? 0;
}

/** What the day's supplements held of the micronutrients that have a target. */
export function microsOf(taken: StoredIntake[]) {
  const micros: Partial<Record<MicronutrientKey, number>> = {};
  for (const { components, servings } of taken) {
    for (const { nutrient_key, amount = 0, unit = 'mg' } of components) {
      const nutrient = MICRONUTRIENTS.find(({ key }) => key === nutrient_key);
      // Converts from the label's unit to the nutrient's own. For vitamin C in mg, "克" gives
      // 1,000,000 / 1000 = 1000, so 0.1 克 counts as 100 mg.
      const factor = nutrient && microgramsIn(unit, nutrient.key) / microgramsIn(nutrient.unit, nutrient.key);
      // An unfollowed nutrient or an unknown unit gives no factor or 0 and is skipped, so it
      // leaves no entry in the result.
      if (factor) micros[nutrient.key] = (micros[nutrient.key] ?? 0) + amount * servings * factor;
    }
  }
  return micros;
}
