import type { DayIntake } from '@velmora/client';
import { clamp, MICRONUTRIENTS, normalizeNumber, toTenth, type MicronutrientKey } from '@velmora/domain';

export type MicronutrientAmount = ReturnType<typeof micronutrientAmounts>[number];

const positive = (value: unknown) => Math.max(0, normalizeNumber(value));

/** What the day holds of each nutrient that isn't hidden: from food, and from supplements. */
export function micronutrientAmounts(micros: DayIntake['micros'] = {}, hidden: MicronutrientKey[] = []) {
  return MICRONUTRIENTS.filter(({ key }) => !hidden.includes(key)).map(({ key, label, unit }) => {
    const value = micros[key];
    const amounts = typeof value === 'object' && value ? value : { current: value };
    const current = positive(amounts.current);
    const supplement = positive(amounts.supplement_current);
    const food = positive(amounts.food_current) || Math.max(0, current - supplement);
    const progress = clamp(positive(amounts.progress), 0, 100);
    const target = positive(amounts.target);
    return { key, label, unit, current, food, supplement, target, progress };
  });
}

/** No decimals from 100 on, and never one that says nothing. */
export const nutrientAmount = (amount: number) =>
  String(amount >= 100 ? Math.round(amount) : toTenth(amount));

/** How much of a bar each source fills, in percent. */
export function sourceShares({ food, supplement }: MicronutrientAmount, whole: number, progress = 100) {
  const share = (amount: number) => (whole > 0 ? clamp((amount / whole) * progress, 0, 100) : 0);
  return { food: share(food), supplement: share(supplement) };
}

export function targetNote({ current, target, unit }: MicronutrientAmount) {
  const over = current > target ? `，合计高出 ${nutrientAmount(current - target)}${unit}` : '';
  return `当前参考目标 ${nutrientAmount(target)}${unit}${over}`;
}
