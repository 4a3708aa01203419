/*
 * Keeps each drink as an entry of its own and adds up the days only when they are read, so no
 * stored total can fall behind. The daily goal comes from the health conditions, else from the
 * latest weight, else from a fixed amount.
 */
import type { WaterDay, WaterLog } from '@velmora/client';
import { clamp } from '@velmora/domain';
import type { PersonalContext } from '../server/context';
import { day, number, optional } from '../server/readers';
import { collection } from '../server/store';
import { conditionsOf } from './healthProfile';
import { latestWeight } from './weights';

type StoredDrink = Required<Omit<WaterLog, 'id'>>;

export const drinks = collection<StoredDrink>('drinks', {
  day: (drink) => drink.date,
  missing: '这条喝水记录不存在或已被删除',
});

export function logDrink(context: PersonalContext, given: { amount_ml?: unknown; date?: unknown }) {
  const bounds = { least: 1, most: 5000, refusal: '请输入 1-5000ml' };
  return context.own(drinks).put({
    amount_ml: Math.round(number(given.amount_ml, bounds)),
    date: optional(given.date, day) ?? context.today(),
    recorded_at: context.now.toISOString(),
  });
}

/** The days with water, oldest first. */
export function waterDays(context: PersonalContext, from: string): Required<Omit<WaterDay, 'logs'>>[] {
  const all = context.own(drinks).list({ from });
  // A `Set` keeps the order of insertion, so the days follow the order of the list; days without a
  // drink don't appear.
  return [...new Set(all.map((drink) => drink.date))].map((date) => {
    const ofDay = all.filter((drink) => drink.date === date);
    return {
      date,
      total: ofDay.reduce((sum, drink) => sum + drink.amount_ml, 0),
      log_items: ofDay,
    };
  });
}

/** About 35 ml for each kilogram, in steps that people can remember; for some kidneys and hearts that is too much. */
export function waterGoal(context: PersonalContext) {
  const { waterMl } = conditionsOf(context).needs;
  // This goal is neither rounded nor clamped.
  if (waterMl) return waterMl;
  const weight = latestWeight(context)?.value;
  // 70 kg give 2450 ml, which rounds to 2500.
  return weight ? clamp(Math.round((weight * 35) / 500) * 500, 1500, 3000) : 2000;
}
