import type { HealthProfile } from '@velmora/client';

type Goal = NonNullable<HealthProfile['diet_goal']>;

const LEAST_BODY_MASS_INDEX = 18.5;
const GROWN_UP = 18;
const NOT_NOW = /(?<!备)孕(?!前)|哺乳|母乳|喂奶|月子|进食障碍|厌食|贪食|暴食/;

/** What the person wants of their weight, but nobody is helped to lose what their body needs. */
export function weightGoal(profile: HealthProfile, today: string): Goal {
  const { diet_goal = 'none' } = profile;
  return diet_goal === 'fat_loss' && !mayLoseWeight(profile, today) ? 'maintain' : diet_goal;
}

export function mayLoseWeight(
  { height, weight, birthday, health_condition = {} }: HealthProfile,
  today: string,
) {
  const isThin = height && weight && weight / (height / 100) ** 2 < LEAST_BODY_MASS_INDEX;
  const bornBefore = `${Number(today.slice(0, 4)) - GROWN_UP}${today.slice(4)}`;
  const isGrowing = birthday && birthday > bornBefore;
  const told = [...(health_condition.medical_history ?? []), health_condition.health_notes ?? ''];
  return !isThin && !isGrowing && !NOT_NOW.test(told.join());
}

/** Nobody is proposed less a day: what the body burns lying still, or all that it needs. 0 while that is unknown. */
export const leastEnergy = (profile: HealthProfile, today: string) =>
  (mayLoseWeight(profile, today) ? profile.bmr : profile.tdee) ?? 0;
