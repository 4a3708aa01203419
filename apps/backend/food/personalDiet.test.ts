/*
 * Checks which dishes a diet allows, one health condition at a time. A condition becomes avoided
 * foods and limits through conditionsFor, and dietFor then judges the dish by name, usual
 * ingredients and nutrients.
 */
import type { HealthCondition } from '@velmora/client';
import { conditionsFor } from '../body/conditions';
import { findFood, nutrientsOf } from './foodTable';
import { dietFor } from './personalDiet';

const allowed = (condition: HealthCondition, id: string) => {
  const dish = findFood(id)!;
  // The date is fixed so that the outcome doesn't depend on the day of the run.
  return dietFor(conditionsFor({ health_condition: condition }, { today: '2026-05-20' })).allowsDish(
    [dish.name],
    nutrientsOf(dish),
  );
};

// Rows that expect true guard against ruling out too much: gout forbids the fried rice but not the
// congee.
test.each<[HealthCondition, string, boolean]>([
  [{ allergies: ['peanut'] }, 'dandan-noodles', false],
  [{ medical_history: ['gout'] }, 'yangzhou-fried-rice', false],
  [{ medical_history: ['gout'] }, 'rice-congee', true],
  [{ medical_history: ['hypertension'] }, 'beef-noodle-soup', false],
  [{ medical_history: ['血压偏高'] }, 'beef-noodle-soup', false],
  [{ medical_history: ['diabetes'] }, 'milk-tea', false],
  [{ medical_history: ['diabetes'] }, 'rice-congee', true],
  // An illness that asks nothing of a meal is no food's name either.
  [{ medical_history: ['花生米大小的结石'] }, 'dandan-noodles', true],
  [{ diet_preference: ['vegetarian'] }, 'spring-rolls', false],
  [{ health_notes: '怀孕' }, 'sushi', false],
  [{ health_notes: '怀孕' }, 'poke-bowl', false],
  [{ health_notes: '怀孕' }, 'grilled-oysters', true],
])('whoever has %o may eat %s: %s', (condition, id, may) => {
  expect(allowed(condition, id)).toBe(may);
});
