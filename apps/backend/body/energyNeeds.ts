import type { ActivityLevel, HealthProfile } from '@velmora/client';

const ACTIVITY_FACTORS: Record<ActivityLevel, number> = {
  sedentary: 1.2,
  light: 1.375,
  moderate: 1.55,
  active: 1.725,
  very_active: 1.9,
};

const GENDER_OFFSETS = { male: 5, female: -161, other: -78 };

interface Person extends Pick<HealthProfile, 'gender' | 'birthday' | 'height' | 'weight'> {
  activity?: ActivityLevel;
}

/** What a body spends at rest (Mifflin and St Jeor) and in a whole day; nothing while a figure is missing. */
export function energyNeeds({ gender, birthday, height, weight, activity }: Person, today: string) {
  if (!gender || !birthday || !height || !weight) return {};
  const birthdayToCome = today.slice(5) < birthday.slice(5);
  const age = Number(today.slice(0, 4)) - Number(birthday.slice(0, 4)) - (birthdayToCome ? 1 : 0);
  const bmr = Math.round(10 * weight + 6.25 * height - 5 * age + GENDER_OFFSETS[gender]);
  return { bmr, tdee: Math.round(bmr * ACTIVITY_FACTORS[activity ?? 'light']) };
}
