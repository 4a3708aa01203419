import { healthProfile } from '../body/healthProfile';
import type { PersonalContext } from '../server/context';
import { avoidedFood } from './avoidedFoods';
import { foodsInText } from './foodsInText';
import type { FoodNutrients } from './nutrients';

/** Diets that ask how much of something a meal holds. */
const LIMITS = new Map<string, (meal: FoodNutrients) => boolean>([
  ['keto', ({ carbs }) => carbs <= 20],
  ['low_salt', ({ sodiumMg }) => sodiumMg <= 800],
]);

/** Tells whether the person may eat something. */
export function dietOf(context: PersonalContext) {
  const { allergies = [], diet_preference = [] } = healthProfile(context).health_condition ?? {};
  const avoided = [...allergies, ...diet_preference].filter((word) => word !== 'none');
  const limits = diet_preference.flatMap((diet) => LIMITS.get(diet) ?? []);

  /** By its names alone: of their own meals people know what was in them. */
  const allowsName = (names: string[]) => !avoidedFood(avoided, names);

  /** A stranger's dish also by its figures and by what such a dish is cooked with. */
  function allowsDish(names: string[], meal: FoodNutrients) {
    if (!avoided.length) return true;
    const foods = names.flatMap((name) => foodsInText(name).map(({ food }) => food));
    const parts = foods.flatMap(({ name, ingredients = [] }) => [name, ...ingredients]);
    return limits.every((allows) => allows(meal)) && allowsName([...names, ...parts]);
  }
  return { allowsName, allowsDish };
}
