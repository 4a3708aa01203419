import type { ActivityLevel, HealthProfile } from '@velmora/client';
import { ACTIVITY_FACTORS, AGE_WHILE_UNKNOWN, LEAST_BMR, restingEnergy } from '@velmora/domain/restingEnergy';

interface Person extends Pick<HealthProfile, 'gender' | 'birthday' | 'height' | 'weight'> {
  activity?: ActivityLevel;
  /** For a child that is carried or nursed. */
  moreEnergy?: number;
}

/** What a body spends at rest and in a whole day; nothing while a figure is missing. */
export function energyNeeds(
  { gender, birthday, height, weight, activity, moreEnergy = 0 }: Person,
  today: string,
) {
  if (!gender || !height || !weight) return {};
  const age = birthday ? ageOn(today, birthday) : AGE_WHILE_UNKNOWN;
  const bmr = Math.max(LEAST_BMR, restingEnergy({ gender, height, weight, age }));
  // The app works out the first by itself while somebody types.
  return { bmr: Math.round(bmr), tdee: toTens(bmr * ACTIVITY_FACTORS[activity ?? 'light'] + moreEnergy) };
}

/** No formula knows more, and so every page names the same figure. */
const toTens = (energy: number) => Math.round(energy / 10) * 10;

export function ageOn(today: string, birthday: string) {
  const birthdayToCome = today.slice(5) < birthday.slice(5);
  return Number(today.slice(0, 4)) - Number(birthday.slice(0, 4)) - (birthdayToCome ? 1 : 0);
}
