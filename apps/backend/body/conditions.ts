import type { HealthProfile, HealthReportExtract } from '@velmora/client';
import { saysNothing } from '@velmora/domain/saysNothing';
import type { FoodNutrients, NutrientKey } from '../food/nutrients';
import type { HealthMatter, MatterRule } from './healthMatters';
import { ownClauses, readHealth, type Telling } from './toldHealth';

export interface Avoided {
  /** A group of foods, or a food in the person's own words. */
  food: string;
  /** Why, where the group doesn't say it: "有痛风". */
  because?: string;
}

interface Limit {
  /** What one meal may hold. */
  most: number;
  because: string;
}

/** What is with a person, as far as it bears on eating. */
export interface Conditions {
  has: ReadonlySet<HealthMatter>;
  /** The gravest first. */
  avoids: Avoided[];
  limits: Partial<Record<NutrientKey, Limit>>;
  /** What a day should hold, where it isn't the usual. */
  needs: Partial<FoodNutrients>;
  /** In kcal a day, beyond what a body of this size spends. */
  moreEnergy: number;
  mayLoseWeight: boolean;
  isThin: boolean;
  /** Nothing for grown-ups. */
  growing?: Growing;
  /** What they want of their weight, but nobody is helped to lose what their body needs. */
  weightGoal: Goal;
  /** In kcal a day, what the body burns lying still, or all that it needs. 0 while that is unknown. */
  leastEnergy: number;
  /** Illnesses, medicines and notes of which only a doctor knows what they ask for: no advice to eat more or less of anything, and no yes. */
  unknown: string[];
  /** What they note of themselves, piece by piece and in their words. */
  notes: string[];
}

/** Small ones are fed by their parents, who ask for them; from about ten on people ask for themselves. */
export type Growing = 'child' | 'teen';

type Goal = NonNullable<HealthProfile['diet_goal']>;

export const LEAST_BODY_MASS_INDEX = 18.5;

/** By age the body mass index below which somebody who is growing is thin. */
export const LEAST_WHILE_GROWING: [age: number, least: number][] = [
  [16, 17.2],
  [13, 15.6],
  [10, 14.2],
  [2, 13.5],
];
const GROWN_UP = 18;
const TEEN = 10;

interface Known {
  today: string;
  report?: HealthReportExtract;
  /** "痛风能吃猪肝吗" asks for somebody who has it, whatever the profile says. */
  asked?: string;
}

export function conditionsFor(profile: HealthProfile, { today, report, asked = '' }: Known): Conditions {
  const { medical_history, health_notes, allergies, diet_preference } = profile.health_condition ?? {};
  const entries = (list: string[] = []) => list.filter((entry) => !saysNothing(entry));
  const read = (texts: string[], telling: Telling) => texts.map((text) => readHealth(text, telling));
  const told = [
    ...read(entries(medical_history), 'illness'),
    ...read([health_notes ?? '', ...entries(diet_preference)], 'note'),
  ];
  const measured = read(report?.conclusions ?? [], 'note');
  const question = readHealth(asked, 'question');
  const all = [...told, ...measured, question];
  const matters = all.flatMap((read) => read.matters);
  const growing = growingAt(profile, today);
  const isLight = isThin(profile, today);
  const mayLoseWeight = !matters.some(({ keepsWeight }) => keepsWeight) && !isLight && !growing;
  const { diet_goal = 'none', bmr = 0, tdee = 0 } = profile;
  return {
    has: new Set(matters.map(({ matter }) => matter)),
    avoids: withoutRepeats([
      ...[...entries(allergies), ...all.flatMap((read) => read.allergies)].map((food) => ({ food })),
      ...matters.flatMap(({ avoids = [], because }) => avoids.map((food) => ({ food, because }))),
      ...(growing ? [{ food: 'drinks', because: '还没成年' }] : []),
      ...all.flatMap((read) => read.dislikes).map((food) => ({ food })),
    ]),
    limits: strictest(matters),
    needs: needsOf(matters),
    moreEnergy: Math.max(0, ...matters.map(({ moreEnergy = 0 }) => moreEnergy)),
    mayLoseWeight,
    isThin: isLight,
    growing,
    weightGoal: diet_goal === 'fat_loss' && !mayLoseWeight ? 'maintain' : diet_goal,
    leastEnergy: mayLoseWeight ? Math.ceil(bmr / 10) * 10 : tdee,
    notes: ownClauses(health_notes ?? ''),
    unknown: [
      ...told.flatMap(({ unknown }) => unknown),
      // A laboratory flags much that means little.
      ...measured.flatMap((read) =>
        read.matters.flatMap(({ askDoctor, because }) => (askDoctor ? because : [])),
      ),
    ],
  };
}

/** Who has stones ought to drink, but not on dialysis. */
const LESS_IS_SAFER: NutrientKey[] = ['waterMl', 'potassiumMg'];

function needsOf(rules: MatterRule[]) {
  const all: Conditions['needs'] = {};
  for (const { needs = {} } of rules) {
    for (const [nutrient, amount] of Object.entries(needs) as [NutrientKey, number][]) {
      const safer = LESS_IS_SAFER.includes(nutrient) ? Math.min : Math.max;
      all[nutrient] = safer(amount, all[nutrient] ?? amount);
    }
  }
  return all;
}

/** Many illnesses forbid drinking; one reason is enough. */
const withoutRepeats = (avoids: Avoided[]) =>
  avoids.filter(({ food }, index) => avoids.findIndex((other) => other.food === food) === index);

function strictest(rules: MatterRule[]) {
  const limits: Conditions['limits'] = {};
  for (const { limits: own = {}, because } of rules) {
    for (const [nutrient, most] of Object.entries(own) as [NutrientKey, number][]) {
      if (most < (limits[nutrient]?.most ?? Infinity)) limits[nutrient] = { most, because };
    }
  }
  return limits;
}

const isYoungerThan = (years: number, { birthday = '' }: HealthProfile, today: string) =>
  birthday > `${Number(today.slice(0, 4)) - years}${today.slice(4)}`;

/** Below it somebody is thin. */
export function leastBodyMassIndex(profile: HealthProfile, today: string) {
  if (!isYoungerThan(GROWN_UP, profile, today)) return LEAST_BODY_MASS_INDEX;
  const [, least] = LEAST_WHILE_GROWING.find(([age]) => !isYoungerThan(age, profile, today)) ?? [];
  return least ?? LEAST_BODY_MASS_INDEX;
}

const isThin = (profile: HealthProfile, today: string) =>
  profile.height !== undefined &&
  profile.weight !== undefined &&
  profile.weight / (profile.height / 100) ** 2 < leastBodyMassIndex(profile, today);

function growingAt(profile: HealthProfile, today: string): Growing | undefined {
  if (isYoungerThan(TEEN, profile, today)) return 'child';
  return isYoungerThan(GROWN_UP, profile, today) ? 'teen' : undefined;
}
