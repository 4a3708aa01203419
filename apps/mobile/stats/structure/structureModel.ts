import type { MealType, StatsSummary } from '@velmora/client';
import { getMealTypeLabel, MEAL_TYPES, normalizeNumber, numberIn } from '@velmora/domain';
import { waterGoal } from '../../shared/body/bodyRecords';
import type { Summary } from '../statsModel';

export interface DayBar {
  date: string;
  value: number;
  /** Percent of the room; never so low that the day would vanish. */
  height: number;
}

const barsOf = (days: { date: string; value: number }[], reference: number, lowest: number): DayBar[] => {
  const top = Math.max(1, reference, ...days.map(({ value }) => value));
  return days.map((day) => ({ ...day, height: Math.max(lowest, (day.value / top) * 100) }));
};

export const chartedDays = (summary: Summary) => (summary?.range === 'month' ? 14 : 7);

/** A day is over when it exceeds the need; without one every day does. */
export function calorieBars(summary: Summary) {
  const need = normalizeNumber(summary?.tdee);
  const days = (summary?.daily_calories ?? [])
    .slice(-chartedDays(summary))
    .map(({ date, calories }) => ({ date, value: normalizeNumber(calories) }));
  return barsOf(days, need, 10).map((bar) => ({ ...bar, isOver: bar.value > need }));
}

type BodyMetrics = StatsSummary['body_metrics'] | null;

export const waterBars = (body: BodyMetrics) =>
  barsOf(
    (body?.water_daily ?? []).slice(-7).map(({ date, total }) => ({ date, value: normalizeNumber(total) })),
    waterGoal(body),
    8,
  );

const MACROS = [
  { key: 'protein', label: '蛋白质', kcal: 4 },
  { key: 'carbs', label: '碳水化合物', kcal: 4 },
  { key: 'fat', label: '脂肪', kcal: 9 },
] as const;

/** Grams with their share of the energy, worked out from the grams where no share is told. */
export function macroStats(summary: Summary) {
  const told = MACROS.map(({ key }) => normalizeNumber(summary?.macro_percent?.[key]));
  const grams = MACROS.map(({ key }) => normalizeNumber(summary?.[`total_${key}`]));
  const energies = MACROS.map(({ kcal }, index) => grams[index]! * kcal);
  const energy = Math.max(
    1,
    energies.reduce((sum, part) => sum + part, 0),
  );
  const percents = told.some((share) => share > 0) ? told : energies.map((part) => (part / energy) * 100);
  return MACROS.map(({ key, label }, index) => ({
    key,
    label,
    grams: Math.round(grams[index]!),
    percent: percents[index]!,
  }));
}

/** A snack has the colour of the main meal before it. */
const MEAL_COLORS: Record<MealType, 'brand' | 'protein' | 'fat'> = {
  breakfast: 'brand',
  morning_snack: 'brand',
  lunch: 'protein',
  afternoon_snack: 'protein',
  dinner: 'fat',
  evening_snack: 'fat',
};

/** Shares are of the whole period's energy. */
export function mealShares(summary: Summary) {
  const total = normalizeNumber(summary?.total_calories);
  const meals = summary?.by_meal ?? {};
  return MEAL_TYPES.map((type) => {
    const stored = type === 'afternoon_snack' ? (meals[type] ?? meals.snack) : meals[type];
    const calories = numberIn(stored) ?? 0;
    return {
      type,
      label: getMealTypeLabel(type),
      color: MEAL_COLORS[type],
      calories,
      percent: total > 0 ? (calories / total) * 100 : 0,
    };
  });
}
