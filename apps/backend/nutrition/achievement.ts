import { addDays } from '@velmora/domain';
import type { PersonalContext } from '../server/context';
import { dailyIntake, streakDays } from './dailyIntake';
import { targetsOn } from './targets';

/** How long somebody has kept the diary, and on how many of the last seven days they kept to the target. */
export function achievement(context: PersonalContext) {
  const today = context.today();
  const week = dailyIntake(context, addDays(today, -6), today);
  return {
    streak_days: streakDays(context),
    green_days: week.filter(({ date, calories }) => calories <= targetsOn(context, date).calories).length,
  };
}
