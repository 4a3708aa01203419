import type { Conditions } from '../body/conditions';
import { conditionsOf } from '../body/healthProfile';
import type { PersonalContext } from '../server/context';
import { avoidedFood, isMeat } from './avoidedFoods';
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

interface RuledOut {
  /** What the health profile holds. */
  because: string;
  name: string;
  /** What it is usually cooked with, where its name doesn't say it. */
  has?: string;
}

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
    return allowsOwnMeal([...names, ...names.flatMap(partsOf)], meal);
  }

  /** For each thing that the person avoids the food that has it, by its name or as it is usually cooked. */
  const ruledOut = (names: string[]) =>
    avoids.flatMap((avoided): RuledOut[] => {
      const plain = avoidedFood([avoided], names);
      if (plain) return [plain];
      const dishes = names.map((name) => ({ name, hidden: avoidedFood([avoided], partsOf(name)) }));
      const dish = dishes.find(({ hidden }) => hidden);
      return dish ? [{ because: dish.hidden!.because, name: dish.name, has: dish.hidden!.name }] : [];
    });

  const warnings = (names: string[]) =>
    ruledOut(names).map(({ because, name, has }) =>
      has ? `${because}，这餐的${name}通常含${has}` : `${because}，这餐有${name}`,
    );
  return { allowsName, allowsOwnMeal, allowsDish, ruledOut, warnings, limits };
}
