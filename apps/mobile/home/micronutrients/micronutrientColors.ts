/*
 * Gives nutrients and intake sources their fixed hex colours.
 */
import type { MicronutrientKey } from '@velmora/domain';

/**
 * Typed as a full Record, so a nutrient key added to the domain type fails to compile until it has
 * a colour here.
 */
export const micronutrientColors: Record<MicronutrientKey, string> = {
  fiber: '#5dbb8a',
  sugar: '#e88cb8',
  saturatedFat: '#d4a373',
  cholesterolMg: '#bc8f8f',
  sodiumMg: '#ef8b73',
  potassiumMg: '#57a99a',
  calciumMg: '#6aa7d8',
  ironMg: '#d88d5a',
  magnesiumMg: '#7eb8da',
  zincMg: '#a8a4ce',
  vitaminARaeMcg: '#e0a14a',
  vitaminCMg: '#71c16f',
  vitaminDMcg: '#8a7be0',
  vitaminEMg: '#c0a46e',
  vitaminKMcg: '#8fbc8f',
  thiaminMg: '#d4a5a5',
  riboflavinMg: '#9fb4cc',
  niacinMg: '#b8a9c9',
  vitaminB6Mg: '#a3c4a3',
  folateMcg: '#d8b4a0',
  vitaminB12Mcg: '#9ecae1',
};

/**
 * Keyed like the food and supplement shares from sourceShares.
 */
export const sourceColors = { food: '#61ae8d', supplement: '#5d8fcb' };
