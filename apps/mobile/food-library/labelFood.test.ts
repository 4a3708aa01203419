/*
 * Checks how a copied label becomes figures for 100 g and for the weight eaten, and which fields
 * hold it back.
 */
import { EMPTY_LABEL, labelFoodInput, labelProblems, type LabelFood } from './labelFood';

const label = (fields: Partial<LabelFood>): LabelFood => ({ ...EMPTY_LABEL, name: ' 卤牛肉 ', ...fields });

// 520 kJ are about 124.3 kcal for 60 g, which makes 207.1 for 100 g and 93.2 for the 45 g eaten.
// Sodium goes the same way: 300 × 100 / 60 = 500.
test('kilojoules of any basis become figures for 100 g and for what is eaten', () => {
  const input = labelFoodInput(
    label({ energy: '520', basis: '60', weight: '45', protein: '12.3', extras: { sodium_mg: '300' } }),
  );
  expect(input).toMatchObject({
    title: '卤牛肉',
    defaultWeightGrams: 45,
    totalCalories: 93.2,
    totalProtein: 9.2,
    nutrientsPer100g: { calories: 207.1, protein: 20.5, fat: 0, sodium_mg: 500, vitaminB12Mcg: 0 },
    portionLabel: '45g',
    recommendReason: '标示 520 kJ ≈ 124.3 kcal / 每60g',
  });
});

test('kilocalories are taken as they are', () => {
  expect(labelFoodInput(label({ energy: '200', energyUnit: 'kcal', weight: '250' }))).toMatchObject({
    totalCalories: 500,
    recommendReason: '标示 200 kcal / 每100g',
  });
});

// The problems are compared as a list, so the order in which the fields are checked matters.
test.each<[Partial<LabelFood>, string[]]>([
  [{ energy: '100' }, []],
  [{ name: '  ', energy: '' }, ['name', 'energy']],
  [{ weight: '0', basis: '-1', energy: '一百' }, ['weight', 'basis', 'energy']],
])('%j lacks %j', (fields, problems) => {
  expect(Object.keys(labelProblems(label(fields)))).toEqual(problems);
});
