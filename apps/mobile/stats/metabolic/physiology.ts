import type { HealthProfile } from '@velmora/client';
import { clamp, normalizeNumber } from '@velmora/domain';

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

const AGE_WHILE_UNKNOWN = 30;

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

/** What a body spends at rest in a day (Mifflin and St Jeor), before any floor. */
function restingEnergy(body: Pick<MetabolicPhysiology, 'weightKg' | 'heightCm' | 'age' | 'male'>) {
  return 10 * body.weightKg + 6.25 * body.heightCm - 5 * body.age + (body.male ? 5 : -161);
}

export const estimatedBmr = (body: Parameters<typeof restingEnergy>[0]) => Math.max(800, restingEnergy(body));

/** The first that fits counts: people who walk about also stand. */
const ACTIVITY_FACTORS: [RegExp, number][] = [
  [/久坐|sedentary/, 1.2],
  [/走动|light/, 1.3],
  [/站立|moderate/, 1.4],
  [/体力|active|very/, 1.55],
];
const USUAL_FACTOR = 1.3;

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
  const pal = ACTIVITY_FACTORS.find(([words]) => words.test(activity))?.[1] ?? USUAL_FACTOR;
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
    refBmrMifflin: Math.max(600, restingEnergy({ ...body, weightKg: 22 * metres * metres })),
  };
}
