import { addDays } from '@velmora/domain';
import { dayOf, foodRecords } from '../records/foodRecords';
import type { PersonalContext } from '../server/context';
import { energyEaten, sum, type Meal } from './meals';

export interface DayTotals {
  date: string;
  records: Meal[];
  calories: number;
  protein: number;
  carbs: number;
  fat: number;
}

/** The days that have records, oldest first. */
export const dailyIntake = (context: PersonalContext, from: string, to: string) =>
  intakeByDay(context.own(foodRecords).list({ from, to }));

export const intakeByDay = (records: Meal[]): DayTotals[] =>
  [...new Set(records.map(dayOf))].map((date) => {
    const ofDay = records.filter((record) => dayOf(record) === date);
    return {
      date,
      records: ofDay,
      calories: energyEaten(ofDay),
      protein: sum(ofDay, 'total_protein'),
      carbs: sum(ofDay, 'total_carbs'),
      fat: sum(ofDay, 'total_fat'),
    };
  });

/** Those that averages are made of: today isn't over, so it counts only while there is no other day. */
export function countedDays<Day extends { date: string }>(days: Day[], today: string) {
  const past = days.filter(({ date }) => date !== today);
  return past.length ? past : days;
}

/** Days in a row with a record, up to today; today may still be empty. */
export function streakDays(context: PersonalContext) {
  const recorded = new Set(context.own(foodRecords).days());
  const today = context.today();
  let day = recorded.has(today) ? today : addDays(today, -1);
  let streak = 0;
  for (; recorded.has(day); day = addDays(day, -1)) streak++;
  return streak;
}
