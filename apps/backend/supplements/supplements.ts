import type {
  Supplement,
  SupplementComponent,
  SupplementIntake,
  SupplementIntakeInput,
  SupplementSummary,
} from '@velmora/client';
import { MICRONUTRIENTS, type MicronutrientKey } from '@velmora/domain';
import type { PersonalContext } from '../server/context';
import { number, optional, text, type Unchecked } from '../server/readers';
import { collection, type Stored } from '../server/store';

type StoredSupplement = Omit<Supplement, 'id'> & { name: string; status: string };

interface StoredIntake extends Required<Omit<SupplementIntake, 'id'>> {
  date: string;
  /** As the label said at the time: a later change of the supplement leaves old days alone. */
  components: SupplementComponent[];
  idempotency_key?: string;
}

export const supplements = collection<StoredSupplement>('supplements', { missing: '补剂不存在或已被删除' });
export const intakes = collection<StoredIntake>('supplement_intakes', { day: (intake) => intake.date });

export function recordIntake(
  context: PersonalContext,
  supplementId: string,
  given: Unchecked<SupplementIntakeInput>,
) {
  const supplement = context.own(supplements).need(supplementId);
  const idempotency_key = optional(given.idempotency_key, (key) => text(key));
  const known = idempotency_key && context.own(intakes).find({ idempotency_key });
  if (known) return known;
  const servings = optional(given.servings, (value) => number(value, { most: 100 })) ?? 0;
  return context.own(intakes).put({
    supplement_id: supplement.id,
    supplement_name: supplement.name,
    servings: servings > 0 ? servings : 1,
    serving_label: supplement.serving_label || '1份',
    taken_at: context.now.toISOString(),
    date: context.today(),
    components: supplement.components ?? [],
    idempotency_key,
  });
}

export function supplementDay(context: PersonalContext, date: string) {
  const taken = context.own(intakes).list({ day: date });
  const cabinet = context.own(supplements).list({ where: { status: 'active' } });
  return { summary: summaryOf(cabinet, taken), micros: microsOf(taken) };
}

function summaryOf(cabinet: Stored<StoredSupplement>[], taken: StoredIntake[]): SupplementSummary {
  const planned = cabinet
    .filter((supplement) => supplement.schedule_enabled)
    .sort((a, b) => (a.schedule_time ?? '').localeCompare(b.schedule_time ?? ''));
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
      const key = `${component.code ?? component.name} ${component.unit}`;
      const amount = (sums.get(key)?.amount ?? 0) + (component.amount ?? 0) * servings;
      sums.set(key, { ...component, amount });
    }
  }
  return [...sums.values()];
}

const MICROGRAMS: Record<string, number> = { g: 1_000_000, mg: 1000, mcg: 1, μg: 1, µg: 1, ug: 1 };

/** What the day's supplements held of the micronutrients that have a target. */
export function microsOf(taken: StoredIntake[]) {
  const micros: Partial<Record<MicronutrientKey, number>> = {};
  for (const { components, servings } of taken) {
    for (const { nutrient_key, amount = 0, unit = 'mg' } of components) {
      const nutrient = MICRONUTRIENTS.find(({ key }) => key === nutrient_key);
      const factor = nutrient && (MICROGRAMS[unit] ?? 0) / MICROGRAMS[nutrient.unit]!;
      if (factor) micros[nutrient.key] = (micros[nutrient.key] ?? 0) + amount * servings * factor;
    }
  }
  return micros;
}
