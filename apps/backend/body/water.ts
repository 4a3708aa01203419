import type { WaterDay, WaterLog } from '@velmora/client';
import type { PersonalContext } from '../server/context';
import { day, number, optional } from '../server/readers';
import { collection } from '../server/store';
import { latestWeight } from './weights';

type StoredDrink = Required<Omit<WaterLog, 'id'>>;

export const drinks = collection<StoredDrink>('drinks', (drink) => drink.date);

export function logDrink(context: PersonalContext, given: { amount_ml?: unknown; date?: unknown }) {
  const bounds = { least: 1, most: 5000, refusal: '请输入 1-5000ml' };
  return context.own(drinks).put({
    amount_ml: Math.round(number(given.amount_ml, bounds)),
    date: optional(given.date, day) ?? context.today(),
    recorded_at: context.now.toISOString(),
  });
}

export function clearDrinks(context: PersonalContext, date: string) {
  for (const { id } of context.own(drinks).list({ day: date })) context.own(drinks).remove(id);
}

/** The days with water, oldest first. */
export function waterDays(context: PersonalContext, from: string): Required<Omit<WaterDay, 'logs'>>[] {
  const all = context.own(drinks).list({ from });
  return [...new Set(all.map((drink) => drink.date))].map((date) => {
    const ofDay = all.filter((drink) => drink.date === date);
    return {
      date,
      total: ofDay.reduce((sum, drink) => sum + drink.amount_ml, 0),
      log_items: ofDay.map(({ id, amount_ml, recorded_at }) => ({ id, amount_ml, recorded_at })),
    };
  });
}

/** 30 ml for each kilogram, in steps of 100. */
export function waterGoal(context: PersonalContext) {
  const weight = latestWeight(context)?.value;
  return weight ? Math.min(3000, Math.max(1500, Math.round((weight * 30) / 100) * 100)) : 2000;
}
