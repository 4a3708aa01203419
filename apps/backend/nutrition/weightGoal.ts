import type { HealthProfile } from '@velmora/client';
import { conditionsFor } from '../body/conditions';
import { conditionsOf, healthProfile } from '../body/healthProfile';
import type { PersonalContext } from '../server/context';

type Goal = NonNullable<HealthProfile['diet_goal']>;

/** What the person wants of their weight, but nobody is helped to lose what their body needs. */
export function weightGoal(context: PersonalContext): Goal {
  const { diet_goal = 'none' } = healthProfile(context);
  return diet_goal === 'fat_loss' && !conditionsOf(context).mayLoseWeight ? 'maintain' : diet_goal;
}

/** Of a body whose needs aren't known. */
export const LEAST_ENERGY = 1200;

/** Nobody is proposed less a day: what the body burns lying still, or all that it needs. 0 while that is unknown. */
export function leastEnergy(context: PersonalContext) {
  const { bmr = 0, tdee = 0 } = healthProfile(context);
  return conditionsOf(context).mayLoseWeight ? bmr : tdee;
}

/** @deprecated Ask conditionsOf. */
export const mayLoseWeight = (profile: HealthProfile, today: string) =>
  conditionsFor(profile, { today }).mayLoseWeight;
