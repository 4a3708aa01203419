import type { MealType } from '@velmora/client';
import { inferDefaultMealTypeFromLocalTime } from '@velmora/domain';
import { localTime } from '../server/clock';

const USUAL_TIMES: Record<MealType, string> = {
  breakfast: '08:00',
  morning_snack: '10:30',
  lunch: '12:15',
  afternoon_snack: '15:30',
  dinner: '18:45',
  evening_snack: '21:30',
};

/**
 * When a meal was eaten, as far as can be told: now if it is written down at its time of the day,
 * else when people usually have it. Begins with the given day.
 */
export function mealTime(day: string, mealType: MealType, now: Date) {
  const [today = '', clock = ''] = localTime(now).split('T');
  const usual = USUAL_TIMES[mealType];
  const isNow = day === today && (mealAt(now) === mealType || usual > clock);
  return `${day}T${isNow ? clock : `${usual}:00`}+08:00`;
}

export function mealAt(time: Date) {
  // The rule reads the clock of the machine, which may stand elsewhere: told without a zone, the time
  // in China is the machine's own.
  return inferDefaultMealTypeFromLocalTime(new Date(localTime(time)));
}
