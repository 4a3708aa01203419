/*
 * Checks the food editor's path from an item to texts, through typing, and back to an item in the
 * list. The shared rice weighs 200 g and is eaten by half, which separates the whole portion that
 * the editor shows from the share that totals count. It also has a nutrient the editor hides and
 * an open package size.
 */
import { complaintAbout, draftOf, newFood, rescaled, typed, withDraft, type DraftField } from './foodDraft';
import { itemsOfTask, nutrientsOf, totalsOf, waitsForSize } from './resultModel';

const items = itemsOfTask({
  id: 't1',
  task_type: 'food',
  status: 'done',
  result: {
    items: [
      {
        name: '米饭',
        estimatedWeightGrams: 200,
        ratio: 50,
        nutrients: { calories: 232, protein: 5.2, carbs: 51.8, fat: 0.6, thiaminMg: 0.07, waterMl: 140 },
        package_match_status: 'multiple_candidates',
        packaged_candidates: [{}],
      },
    ],
  },
});
const [rice] = items as [(typeof items)[0]];
const draft = draftOf(rice);

test.each<[DraftField, string, string]>([
  ['weight', '12,5g', '12.5'],
  ['weight', '1.2.3', '1.23'],
  ['fat', '-3', '3'],
  ['waterMl', '很多', ''],
  ['name', ' 糙米饭 ', ' 糙米饭 '],
])('typed into %s, "%s" becomes "%s"', (field, text, expected) => {
  expect(typed(draft, field, text)[field]).toBe(expected);
});

test('energy follows the three macronutrients until it is typed itself', () => {
  // 10 × 4 + 20 × 4 + 5 × 9 = 165. A lone "." is not a number, so the last energy stays until the
  // protein can be read again.
  const filled = typed(typed(typed(newFood, 'protein', '10'), 'carbs', '20'), 'fat', '5');
  expect(filled.calories).toBe('165');
  expect(typed(filled, 'protein', '.').calories).toBe('165');
  expect(typed(filled, 'calories', '200').calories).toBe('200');
});

// Calories left empty read as 0, which a new food may not have. The last draft has an id, and a
// corrected food may have 0.
test.each([
  [{ ...newFood, name: ' ' }, '食物名称不能为空'],
  [{ ...newFood, name: '豆浆', weight: '' }, '估算重量必须大于 0'],
  [{ ...newFood, name: '豆浆', fat: '.' }, '营养数值不能小于 0'],
  [{ ...newFood, name: '豆浆', calories: '' }, '新增食物的整份热量必须大于 0'],
  [{ ...newFood, name: '豆浆', calories: '54' }, undefined],
  [{ ...draft, calories: '0' }, undefined],
])('%j: %s', (given, complaint) => {
  expect(complaintAbout(given)).toBe(complaint);
});

test('a corrected food keeps its share and its place; what the editor hides follows the weight', () => {
  // Twice the weight doubles the hidden thiamin from 0.07 to 0.14. Water can't exceed the weight,
  // so 999 becomes 400. Typed values are for the whole portion, so at a ratio of 50 the 444 kcal
  // count as 222.
  const [corrected] = withDraft(items, {
    ...draft,
    name: ' 糙米饭 ',
    weight: '400',
    calories: '444',
    waterMl: '999',
  });
  expect(corrected).toMatchObject({ id: rice.id, name: '糙米饭', weight: 400, ratio: 50 });
  expect(corrected!.baseNutrients).toMatchObject({
    calories: 444,
    waterMl: 400,
    water_ml: 400,
    thiaminMg: 0.14,
  });
  expect(totalsOf([corrected!])).toMatchObject({ total_calories: 222, total_weight_grams: 200 });
});

test('saving many times wears nothing down', () => {
  let saved = items;
  // The last weight is the first one again, so the factors cancel out. Rounding to tenths at 30 g
  // would already have turned 0.0105 into 0.
  for (const weight of ['30', '7', '90', '200']) saved = withDraft(saved, { ...draftOf(saved[0]!), weight });
  expect(saved[0]!.baseNutrients.thiaminMg).toBeCloseTo(0.07);
});

test('only another weight settles an open package size', () => {
  expect(waitsForSize(withDraft(items, { ...draft, name: '盒装米饭' })[0]!)).toBe(true);
  expect(waitsForSize(withDraft(items, { ...draft, weight: '180' })[0]!)).toBe(false);
});

test('after another weight was typed the nutrients can follow, unless they were typed too', () => {
  expect(rescaled(draft, rice)).toBeUndefined();
  const heavier = typed(draft, 'weight', '400');
  expect(rescaled(heavier, rice)).toMatchObject({
    weight: '400',
    calories: '464',
    protein: '10.4',
    waterMl: '280',
  });
  // Fat no longer matches the text for the old weight, so rescaling would overwrite something
  // typed on purpose.
  expect(rescaled(typed(heavier, 'fat', '9'), rice)).toBeUndefined();
});

test('a food that was missed joins at the end, eaten whole', () => {
  const [, added] = withDraft(items, { ...newFood, name: '豆浆', weight: '250', calories: '135' });
  expect(added).toMatchObject({ name: '豆浆', weight: 250, ratio: 100 });
  // 135 kcal in 250 g make 54 in 100 g.
  expect(nutrientsOf(added!, 100)).toMatchObject({ calories: 54, fiber: 0 });
});
