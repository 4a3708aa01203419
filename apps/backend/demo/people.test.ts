/*
 * Adds up each person's day twice, with the lightest and the richest choice for every meal, and
 * checks both sums. An unknown food id fails too, as readMeal throws.
 */
import { nutrientsOf } from '../food/foodTable';
import { readMeal } from './menu';
import { type DemoPerson, people } from './people';

test.each(Object.entries<DemoPerson>(people))(
  '%s eats what the food table knows, and enough',
  (_, { eats }) => {
    const energyOf = (dishes: string) =>
      readMeal(dishes)().reduce((sum, { food, grams }) => sum + nutrientsOf(food, grams).calories, 0);
    // The skipped first element is the time of the meal.
    const day = Object.values(eats).map(([, ...choices]) => choices.map(energyOf));
    const sum = (pick: (...energies: number[]) => number) =>
      day.reduce((total, energies) => total + pick(...energies), 0);
    expect(sum(Math.min)).toBeGreaterThan(900);
    expect(sum(Math.max)).toBeLessThan(3900);
  },
);
