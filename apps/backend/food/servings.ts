import type { Food } from './foodTable';

/** What a person counts when eating a food: pieces, glasses, bowls, or plain grams. */
export interface ServingUnit {
  display_unit: 'g' | 'ml' | 'piece' | 'serving';
  display_unit_label: string;
}

export const GRAMS: ServingUnit = { display_unit: 'g', display_unit_label: 'g' };
export const MILLILITRES: ServingUnit = { display_unit: 'ml', display_unit_label: 'ml' };
export const SERVINGS: ServingUnit = { display_unit: 'serving', display_unit_label: '份' };

export function unitOf({ course, portion }: Food): ServingUnit {
  if (course === 'drink') return MILLILITRES;
  const [count, measure = ''] = portion.label.split(' ');
  // Nobody eats these as they are; they are weighed for cooking.
  if (!course) return GRAMS;
  // Fifteen dumplings are one portion: half a portion says more than seven and a half of them.
  if (count !== '1' || measure === '份') return SERVINGS;
  if (measure !== '碗') return { display_unit: 'piece', display_unit_label: measure };
  // Bowls of rice differ too much to be counted.
  return course === 'staple' ? GRAMS : { display_unit: 'serving', display_unit_label: measure };
}

/** Amounts that are one tap away. What comes in grams gets its shares from the app. */
export function presetsOf({ display_unit, display_unit_label }: ServingUnit, grams: number) {
  if (display_unit === 'g') return undefined;
  return [0.5, 1, 2].map((count) => ({
    label: `${display_unit === 'ml' ? grams * count : count}${display_unit_label}`,
    grams: grams * count,
  }));
}
