/*
 * Pins how the nutrition fields drive each other and how an edited draft becomes the figures that
 * are sent. The tests share one draft and one recipe with equal totals, so expected numbers can be
 * worked out by hand from these. Typed text goes through updateNutritionDraft, and
 * nutritionChanges turns a complete draft into totals and scaled foods.
 */
import type { Recipe } from '@velmora/client';
import {
  draftMicronutrients,
  draftOf,
  nutritionChanges,
  parseDraftNumber,
  tidied,
  updateNutritionDraft,
  type NutritionDraft,
  type NutritionField,
} from './nutritionDraft';

/**
 * The four agree: 25 × 4 + 30 × 4 + 10 × 9 = 310.
 */
const draft: NutritionDraft = { calories: '310', protein: '25', carbs: '30', fat: '10' };

const recipe: Recipe = {
  id: 'p1',
  total_calories: 310,
  total_protein: 25,
  total_carbs: 30,
  total_fat: 10,
  items: [
    {
      name: '鸡胸肉',
      weight: 100,
      nutrients: { calories: 310, protein: 25, carbs: 30, fat: 10, sodiumMg: 50 },
    },
  ],
};

// Energy 580 gives a factor of 580 / 310 ≈ 1.871, so protein 25 becomes 46.8. In the last row the
// macros come to 0, which leaves no proportion to follow, so they stay as typed.
test.each<[string, Partial<NutritionDraft>, NutritionField, string, Partial<NutritionDraft>]>([
  ['macros follow energy', {}, 'calories', '580', { protein: '46.8', carbs: '56.1', fat: '18.7' }],
  ['energy follows macros', {}, 'protein', '20', { calories: '290' }],
  ['but not while one is blank', {}, 'protein', '', { calories: '310' }],
  ['a blank one counts as 0', { protein: '', fat: '0' }, 'calories', '240', { protein: '0', carbs: '60' }],
  ['nothing can follow', { protein: '0', carbs: '', fat: '0' }, 'calories', '240', { carbs: '', fat: '0' }],
])('%s', (_what, before, field, text, after) => {
  expect(updateNutritionDraft({ ...draft, ...before }, field, text)).toMatchObject({
    [field]: text,
    ...after,
  });
});

test('each digit starts from what stood there when the field was entered', () => {
  const type = (texts: string[]) =>
    texts.reduce((now, text) => updateNutritionDraft(now, 'calories', text, draft), draft);
  const doubled = { calories: '620', protein: '50', carbs: '60', fat: '20' };
  expect(type(['6', '62', '620'])).toEqual(doubled);
  // The 0 turns the macros to 0, yet 620 still doubles them, as the factor is taken from the
  // entered draft and not from the step before.
  expect(type(['0', '', '620'])).toEqual(doubled);
  expect(tidied(type(['12.']), 'calories').calories).toBe('12');
});

test('what is no amount is neither read nor sent', () => {
  expect(['', ' ', '-1', 'abc', '0', ' 7 ', '1.5'].map(parseDraftNumber)).toEqual([
    ...Array(4).fill(undefined),
    0,
    7,
    1.5,
  ]);
  expect(nutritionChanges(recipe, { ...draft, fat: '' })).toBeUndefined();
  expect(draftMicronutrients(recipe, { ...draft, calories: '' })).toMatchObject([{ value: 50 }]);
});

test('the foods follow the totals, each nutrient its own', () => {
  // Energy grows by 465 / 310 = 1.5 and takes sodium from 50 to 75 with it, while protein has its
  // own ratio of 50 / 25 = 2.
  const changes = nutritionChanges(recipe, { calories: '465', protein: '50', carbs: '30', fat: '10' });
  expect(changes).toMatchObject({ totalCalories: 465, totalProtein: 50 });
  expect(changes?.items).toEqual([
    {
      name: '鸡胸肉',
      weight: 100,
      nutrients: { calories: 465, protein: 50, carbs: 30, fat: 10, sodiumMg: 75, sodium_mg: 75 },
    },
  ]);
});

test('totals that were 0 leave the foods alone, and foods that did not come are not sent', () => {
  const empty = { ...recipe, total_calories: 0, total_protein: 0, total_carbs: undefined, total_fat: 0 };
  // Each ratio is 1 here, so the amounts stay; toMatchObject allows for the sodium_mg that scaling
  // adds.
  expect(nutritionChanges(empty, draft)?.items).toMatchObject(recipe.items!);
  expect(nutritionChanges({ ...empty, items: undefined }, draft)?.items).toBeUndefined();
  expect(draftOf({ ...recipe, total_protein: 20.04, total_fat: 10.06 })).toMatchObject({
    protein: '20',
    fat: '10.1',
  });
});
