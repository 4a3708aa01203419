import { addDays } from '@velmora/domain';
import { conditionsOf } from '../body/healthProfile';
import type { PersonalContext } from '../server/context';
import { countedDays, dailyIntake, streakDays } from './dailyIntake';
import { energyOfDay, LEAST_ENERGY } from './targets';

/** How long somebody has kept the diary, and on how many of the last seven days they kept to the target. */
export function achievement(context: PersonalContext) {
  const today = context.today();
  const week = countedDays(dailyIntake(context, addDays(today, -6), today), today);
  // Going hungry is no achievement.
  const conditions = conditionsOf(context);
  const least = (conditions.leastEnergy || LEAST_ENERGY) * 0.8;
  return {
    streak_days: streakDays(context),
    green_days: week.filter(
      ({ date, calories }) => calories >= least && calories <= energyOfDay(context, date, conditions),
    ).length,
  };
}
