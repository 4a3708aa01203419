import type { HealthProfile } from '@velmora/client';
import { healthProfile } from '../body/healthProfile';
import type { PersonalContext } from '../server/context';
import { avoidedFood, knownWords } from './avoidedFoods';
import { foodsInText } from './foodsInText';
import type { FoodNutrients } from './nutrients';

type Limits = Partial<FoodNutrients>;

/** The most that one meal may hold, for diets and illnesses that ask how much there is of something. */
const LIMITS = new Map<string, Limits>([
  ['keto', { carbs: 20 }],
  ['low_salt', { sodiumMg: 800 }],
  ['hypertension', { sodiumMg: 800 }],
  ['diabetes', { sugar: 20 }],
  ['hyperlipidemia', { saturatedFat: 8, cholesterolMg: 300 }],
]);

/** The food that a name means, and what goes into it. */
const partsOf = (name: string) =>
  foodsInText(name).flatMap(({ food, food: { ingredients = [] } }) => [
    ...ingredients.map((ingredient) => ingredient.food.name),
    food.name,
  ]);

interface RuledOut {
  /** What the health profile holds. */
  because: string;
  name: string;
  /** What it is usually cooked with, where its name doesn't say it. */
  has?: string;
}

const isUnderstood = (illness: string) => illness === 'gout' || LIMITS.has(illness);

/** What the person has told of their health that no rule here knows. Only a doctor can say yes then. */
export const notUnderstood = ({ health_condition = {} }: HealthProfile) =>
  [...(health_condition.medical_history ?? []), health_condition.health_notes ?? '']
    .map((told) => told.trim())
    .filter((told) => told && told !== 'none' && !knownWords(told).every(isUnderstood));

export const hasDiabetes = ({ health_condition = {} }: HealthProfile) =>
  [...(health_condition.medical_history ?? []), health_condition.health_notes ?? '']
    .flatMap(knownWords)
    .includes('diabetes');

/** Tells whether the person may eat something. */
export const dietOf = (context: PersonalContext) => dietFor(healthProfile(context));

export function dietFor({ health_condition = {} }: HealthProfile) {
  const { allergies = [], diet_preference = [], medical_history = [] } = health_condition;
  // Other illnesses ask nothing of a meal, and are no names of foods.
  const illnesses = medical_history.flatMap(knownWords).filter(isUnderstood);
  const avoided = [...allergies, ...diet_preference, ...illnesses].filter((word) => word !== 'none');
  const limits = avoided
    .flatMap((word) => LIMITS.get(word) ?? [])
    .reduce<Limits>((all, limit) => ({ ...all, ...limit }), {});

  /** By its names alone. */
  const allowsName = (names: string[]) => !avoidedFood(avoided, names);

  const withinLimits = (meal: FoodNutrients) =>
    (Object.keys(limits) as (keyof Limits)[]).every((key) => meal[key] <= limits[key]!);

  /** Of their own meals people know what was in them, but not how much salt. */
  const allowsOwnMeal = (names: string[], meal: FoodNutrients) => withinLimits(meal) && allowsName(names);

  /** A stranger's dish also by what such a dish is cooked with. */
  function allowsDish(names: string[], meal: FoodNutrients) {
    if (!avoided.length) return true;
    return allowsOwnMeal([...names, ...names.flatMap(partsOf)], meal);
  }

  /** For each thing that the person avoids the food that has it, by its name or as it is usually cooked. */
  const ruledOut = (names: string[]) =>
    avoided.flatMap((word): RuledOut[] => {
      const plain = avoidedFood([word], names);
      if (plain) return [plain];
      const dishes = names.map((name) => ({ name, hidden: avoidedFood([word], partsOf(name)) }));
      const dish = dishes.find(({ hidden }) => hidden);
      return dish ? [{ because: dish.hidden!.because, name: dish.name, has: dish.hidden!.name }] : [];
    });

  const warnings = (names: string[]) =>
    ruledOut(names).map(({ because, name, has }) =>
      has ? `${because}，这餐的${name}通常含${has}` : `${because}，这餐有${name}`,
    );
  return { allowsName, allowsOwnMeal, allowsDish, ruledOut, warnings, limits };
}
