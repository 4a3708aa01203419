import type { BodyMetricsSummary, WeightEntry } from '@velmora/client';
import { normalizeNumber } from '@velmora/domain';
import { waterDayOn, waterGoal } from '../../shared/body/bodyRecords';

/** The newest weight up to a day, and how it differs from the newest of the days before. */
export function weightOn(date: string, body?: BodyMetricsSummary) {
  const entries = (body?.weight_entries ?? [])
    .filter((entry) => Number.isFinite(entry.value))
    .sort((a, b) => a.date.localeCompare(b.date));
  const latest: WeightEntry | undefined = entries.filter((entry) => entry.date <= date).at(-1);
  const before = entries.filter((entry) => entry.date < date).at(-1);
  return { latest, change: latest && before && latest.value - before.value };
}

export function waterOn(date: string, body?: BodyMetricsSummary) {
  const day = waterDayOn(date, body);
  const total = normalizeNumber(day?.total);
  const goal = waterGoal(body);
  return { total, goal, progress: Math.max(0, Math.round((total / goal) * 1000) / 10) };
}

/** Always one decimal, and a plus for a gain. */
export const signedKilos = (change: number) => `${change > 0 ? '+' : ''}${fixedKilos(change)}`;

/** Half a tenth counts as a whole one; `toFixed` alone would go by the binary rest. */
export const fixedKilos = (value: number) => {
  const tenths = Math.sign(value) * Math.round(Math.abs(value) * 10 + Number.EPSILON);
  return (tenths / 10 || 0).toFixed(1);
};
