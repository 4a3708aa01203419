import type { ActivityLevel } from './records/healthProfile';

/** How much of a day's rest a whole day costs, training left out: what that burns is counted from its logs. */
export const ACTIVITY_FACTORS: Record<ActivityLevel, number> = {
  sedentary: 1.2,
  light: 1.3,
  moderate: 1.4,
  active: 1.55,
  very_active: 1.55,
};

export const AGE_WHILE_UNKNOWN = 30;
export const LEAST_BMR = 800;

const GENDER_OFFSETS = { male: 5, female: -161, other: -78 };

interface Body {
  gender: keyof typeof GENDER_OFFSETS;
  /** cm */
  height: number;
  /** kg */
  weight: number;
  age: number;
}

/** What a body spends at rest in a day, in kcal (Mifflin and St Jeor), before any floor. */
export const restingEnergy = ({ gender, height, weight, age }: Body) =>
  10 * weight + 6.25 * height - 5 * age + GENDER_OFFSETS[gender];
