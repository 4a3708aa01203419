import { createHash } from 'node:crypto';
import type { MealType } from '@velmora/client';
import { foodsForMeal, type Course, type Food } from './foodTable';
import { allPackagedFoods, type PackagedFood } from './packagedFoods';

interface PlausibleMeal {
  foods: { food: Food; grams: number }[];
  /** Sometimes a package lies on the table too. */
  packaged?: PackagedFood;
}

/** What people put together; a course with several names takes either. */
const patterns: Record<'breakfast' | 'main' | 'snack', Course[][][]> = {
  breakfast: [
    [['bite'], ['drink'], ['egg']],
    [['bite'], ['drink']],
    [['porridge'], ['bite', 'staple'], ['egg']],
    [['porridge'], ['egg']],
    [['bowl']],
    [['bowl'], ['egg']],
  ],
  main: [
    [['staple'], ['main'], ['side']],
    [['staple'], ['main'], ['side']],
    [['staple'], ['main'], ['side'], ['soup']],
    [['bowl']],
    [['bowl'], ['side']],
  ],
  snack: [[['fruit']], [['fruit'], ['drink']], [['treat']], [['treat'], ['drink']], [['fruit'], ['treat']]],
};

const patternsFor = (mealType: MealType) =>
  mealType === 'breakfast'
    ? patterns.breakfast
    : mealType === 'lunch' || mealType === 'dinner'
      ? patterns.main
      : patterns.snack;

/** People open a drink with any meal, but no second meal. */
const isBeside = ({ course, meals }: Food, mealType: MealType) =>
  course === 'drink' || (meals.includes(mealType) && course !== 'bowl' && course !== 'porridge');

/**
 * A meal that a picture could show. Nobody looks at the picture: its bytes choose, so that the same one
 * always gives the same meal.
 */
export function plausibleMeal(picture: Uint8Array | string, mealType: MealType): PlausibleMeal {
  const bytes = createHash('sha256').update(picture).digest();
  let at = 0;
  const share = () => bytes.readUInt16BE((at++ * 2) % bytes.length) / 0x1_0000;
  const pick = <Item>(items: Item[]) => items[Math.floor(share() * items.length)]!;

  const foods: PlausibleMeal['foods'] = [];
  for (const courses of pick(patternsFor(mealType))) {
    const suitable = foodsForMeal(mealType).filter(
      (food) => courses.includes(food.course!) && !foods.some((chosen) => chosen.food === food),
    );
    // With dishes most people eat rice.
    const rice = suitable.find(({ id }) => id === 'cooked-rice');
    const food = rice && share() < 0.7 ? rice : pick(suitable);
    const grams = Math.max(5, Math.round((food.portion.grams * (0.8 + share() * 0.4)) / 5) * 5);
    foods.push({ food, grams });
  }
  const packages = allPackagedFoods().filter(({ kin }) => isBeside(kin, mealType));
  const packaged = share() < 0.2 ? pick(packages) : undefined;
  return { foods, packaged };
}
