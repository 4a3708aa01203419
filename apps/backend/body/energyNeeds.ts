import type { ActivityLevel, HealthProfile } from '@velmora/client';

/** Of the day without training: what exercise burns is counted from its logs. */
const ACTIVITY_FACTORS: Record<ActivityLevel, number> = {
  sedentary: 1.2,
  light: 1.3,
  moderate: 1.4,
  active: 1.55,
  very_active: 1.55,
};

const GENDER_OFFSETS = { male: 5, female: -161, other: -78 };

const AGE_WHILE_UNKNOWN = 30;
const LEAST_BMR = 800;

interface Person extends Pick<HealthProfile, 'gender' | 'birthday' | 'height' | 'weight'> {
  activity?: ActivityLevel;
}

/** What a body spends at rest (Mifflin and St Jeor) and in a whole day; nothing while a figure is missing. */
export function energyNeeds({ gender, birthday, height, weight, activity }: Person, today: string) {
  if (!gender || !height || !weight) return {};
  const age = birthday ? ageOn(today, birthday) : AGE_WHILE_UNKNOWN;
  const bmr = Math.max(LEAST_BMR, Math.round(10 * weight + 6.25 * height - 5 * age + GENDER_OFFSETS[gender]));
  return { bmr, tdee: Math.round(bmr * ACTIVITY_FACTORS[activity ?? 'light']) };
}

function ageOn(today: string, birthday: string) {
  const birthdayToCome = today.slice(5) < birthday.slice(5);
  return Number(today.slice(0, 4)) - Number(birthday.slice(0, 4)) - (birthdayToCome ? 1 : 0);
}
