import type { ActivityLevel, HealthProfile } from '@velmora/client';
import { clamp, normalizeNumber } from '@velmora/domain';
import { ACTIVITY_FACTORS, AGE_WHILE_UNKNOWN, LEAST_BMR, restingEnergy } from '@velmora/domain/restingEnergy';

export interface MetabolicPhysiology {
  heightCm: number;
  weightKg: number;
  age: number;
  male: boolean;
  /** How much of a day's rest an ordinary day without training costs. */
  pal: number;
  /** kcal a day at rest. */
  bmrMifflin: number;
  /** kcal a day, without exercise. */
  tdeeKcal: number;
  /** The share of surplus energy that ends as fat. It falls as body fat rises. */
  pRatio: number;
  /** At rest, for a body of the same height, age and sex with a body-mass index of 22. */
  refBmrMifflin: number;
}

const within = (value: unknown, least: number, most: number) => {
  const number = normalizeNumber(value);
  return number >= least && number <= most;
};

/** Whether a day can be worked out for this body. */
export function isMetabolicProfileComplete(profile: HealthProfile | null | undefined) {
  return Boolean(
    profile?.gender?.trim() &&
    within(profile.height, 50, 250) &&
    within(profile.weight, 20, 300) &&
    within(profile.bmr, 500, 8000),
  );
}

export function parseMetabolicAge(birthday: string | null | undefined) {
  const [, year, month, day] = /^(\d{4})-(\d{2})-(\d{2})/.exec(birthday?.trim() ?? '')?.map(Number) ?? [];
  if (year === undefined || month === undefined || day === undefined) return AGE_WHILE_UNKNOWN;
  const born = new Date(year, month - 1, day);
  const today = new Date();
  const birthdayToCome =
    today.getMonth() < born.getMonth() ||
    (today.getMonth() === born.getMonth() && today.getDate() < born.getDate());
  return clamp(today.getFullYear() - born.getFullYear() - (birthdayToCome ? 1 : 0), 18, 90);
}

export const isMaleBody = (gender: string | null | undefined) =>
  !gender || ['male', 'm', '1', '男'].includes(gender.toLowerCase());

type Body = Pick<MetabolicPhysiology, 'weightKg' | 'heightCm' | 'age' | 'male'>;

const atRest = ({ weightKg, heightCm, age, male }: Body) =>
  restingEnergy({ gender: male ? 'male' : 'female', height: heightCm, weight: weightKg, age });

export const estimatedBmr = (body: Body) => Math.max(LEAST_BMR, atRest(body));

/** The first that fits counts: people who walk about also stand. */
const ACTIVITIES: [RegExp, ActivityLevel][] = [
  [/久坐|sedentary/, 'sedentary'],
  [/走动|light/, 'light'],
  [/站立|moderate/, 'moderate'],
  [/体力|active|very/, 'active'],
];

const positive = (value: unknown) => {
  const number = normalizeNumber(value);
  return number > 0 ? number : undefined;
};

export function resolveMetabolicPhysiology(profile: HealthProfile): MetabolicPhysiology {
  const heightCm = positive(profile.height) ?? 170;
  const weightKg = positive(profile.weight) ?? 65;
  const age = parseMetabolicAge(profile.birthday);
  const male = isMaleBody(profile.gender);
  const body = { heightCm, weightKg, age, male };

  const activity = (profile.activity_level || profile.daily_life_activity_level || '').toLowerCase();
  const pal = ACTIVITY_FACTORS[ACTIVITIES.find(([words]) => words.test(activity))?.[1] ?? 'light'];
  const bmrMifflin = positive(profile.bmr) ?? estimatedBmr(body);

  const metres = heightCm / 100;
  const bodyMassIndex = weightKg / metres ** 2;
  // Deurenberg's formula for adults.
  const fatPercent = clamp(1.2 * bodyMassIndex + 0.23 * age - (male ? 16.2 : 5.4), 8, 45);
  return {
    ...body,
    pal,
    bmrMifflin,
    tdeeKcal: positive(profile.tdee) ?? Math.max(bmrMifflin * pal, bmrMifflin * 1.2),
    pRatio: 2 / (3 * (fatPercent / 100 + 1)),
    refBmrMifflin: Math.max(600, atRest({ ...body, weightKg: 22 * metres * metres })),
  };
}
