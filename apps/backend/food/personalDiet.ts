import type { Conditions } from '../body/conditions';
import { conditionsOf } from '../body/healthProfile';
import type { PersonalContext } from '../server/context';
import { avoidedFood, type AvoidedFood, isMeat, onlySounds } from './avoidedFoods';
import { foodsInText } from './foodsInText';
import type { FoodNutrients, NutrientKey } from './nutrients';

/** The food that a name means, and what goes into it. "素春卷" are spring rolls without their pork. */
const partsOf = (name: string) =>
  foodsInText(name)
    .flatMap(({ food, food: { ingredients = [] } }) => [
      ...ingredients.map((ingredient) => ingredient.food.name),
      food.name,
    ])
    .filter((part) => !/素|蔬菜/.test(name) || !isMeat(part));

/** Tells whether the person may eat something. A question may tell more of them. */
export const dietOf = (context: PersonalContext, asked?: string) => dietFor(conditionsOf(context, asked));

export function dietFor({ avoids, limits }: Pick<Conditions, 'avoids' | 'limits'>) {
  /** By its names alone. */
  const allowsName = (names: string[]) => !avoidedFood(avoids, names);

  const withinLimits = (meal: FoodNutrients) =>
    (Object.keys(limits) as NutrientKey[]).every((key) => meal[key] <= limits[key]!.most);

  /** Of their own meals people know what was in them, but not how much salt. */
  const allowsOwnMeal = (names: string[], meal: FoodNutrients) => withinLimits(meal) && allowsName(names);

  /** A stranger's dish also by what such a dish is cooked with. */
  function allowsDish(names: string[], meal: FoodNutrients) {
    if (!avoids.length) return withinLimits(meal);
    return allowsOwnMeal(names, meal) && !avoidedFood(avoids, names.flatMap(partsOf), { byNameAlone: true });
  }

  /**
   * For each thing that the person avoids the food that has it, by its name or as it is usually cooked. What may hide
   * it can be had where somebody sees to it that it doesn't.
   */
  const ruledOut = (names: string[], { mayHide = false } = {}) =>
    avoids.flatMap((avoided): AvoidedFood[] => {
      const plain = avoidedFood([avoided], names, { byNameAlone: mayHide });
      if (plain) return [plain];
      for (const name of names.filter((name) => !onlySounds([avoided], name).says)) {
        const part = avoidedFood([avoided], partsOf(name), { byNameAlone: true });
        if (part) return [{ ...part, name, has: part.name }];
      }
      return [];
    });

  const warnings = (names: string[]) =>
    ruledOut(names).map(({ because, name, has }) =>
      has ? `${because}，这餐的${name}常含${has}` : `${because}，这餐有${name}`,
    );

  return {
    allowsName,
    allowsOwnMeal,
    allowsDish,
    ruledOut,
    onlySounds: (text: string) => onlySounds(avoids, text),
    warnings,
    limits,
  };
}
