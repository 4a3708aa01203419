import { addDays } from '@velmora/domain';
import type { PersonalContext } from '../server/context';
import { countedDays, dailyIntake, streakDays } from './dailyIntake';
import { energyOfDay } from './targets';
import { LEAST_ENERGY, leastEnergy } from './weightGoal';

/** How long somebody has kept the diary, and on how many of the last seven days they kept to the target. */
export function achievement(context: PersonalContext) {
  const today = context.today();
  const week = countedDays(dailyIntake(context, addDays(today, -6), today), today);
  // Going hungry is no achievement.
  const least = (leastEnergy(context) || LEAST_ENERGY) * 0.8;
  return {
    streak_days: streakDays(context),
    green_days: week.filter(
      ({ date, calories }) => calories >= least && calories <= energyOfDay(context, date),
    ).length,
  };
}
