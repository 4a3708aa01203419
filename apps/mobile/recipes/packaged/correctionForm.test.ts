/*
 * Checks the way of a library item into the correction form and back into a proposal, and the
 * messages for a form that can't be sent. Units and basis must cancel out on the round trip.
 */
import type { PackagedFoodItem } from '@velmora/client';
import { correctionInput, correctionProblems, formFromItem } from './correctionForm';

/**
 * Has calcium and B12, for which the form has no field, and lacks fat and a serving weight.
 */
const stored: PackagedFoodItem = {
  id: 'crisps',
  product_name: '薯片',
  net_weight_g: 70,
  kcal_per_100g: 500,
  protein_per_100g: 10,
  calcium_mg_per_100g: 20,
  vitamin_b12_mcg_per_100g: 1.5,
};
const plain = { reasonType: 'nutrition_wrong', comment: '' } as const;
/**
 * Fills the form from the item, applies the user's changes and builds the proposal.
 */
const proposed = (item: PackagedFoodItem, changes: Partial<ReturnType<typeof formFromItem>> = {}) =>
  correctionInput(item, { ...formFromItem(item), ...changes }, plain, ['a.png']);

// At 35g, 500 kcal shows as 500 * 35 / 100 = 175. ' KJ ' counts as kj and gives 2092, 'kJ/100g'
// doesn't, and a basis of 0 becomes 100.
test.each([
  ['35g', undefined, { nutritionBasis: '35', energyUnit: 'kcal', calories: '175', protein: '3.5' }],
  ['2.5g', undefined, { nutritionBasis: '2.5', calories: '12.5' }],
  ['per_100g', ' KJ ', { nutritionBasis: '100', energyUnit: 'kj', calories: '2092', fat: '' }],
  ['0g', 'kJ/100g', { nutritionBasis: '100', energyUnit: 'kcal', calories: '500' }],
])('a label for %s with energy in %s goes through the form unharmed', (basis, unit, shown) => {
  const item = { ...stored, nutrition_basis_unit: basis, energy_unit_raw: unit };
  expect(formFromItem(item)).toMatchObject(shown);
  const input = proposed(item);
  expect(input.kcalPer100g).toBeCloseTo(500);
  expect(input.proteinPer100g).toBeCloseTo(10);
});

// 418.4 kJ are 100 kcal, while the same figure left in kcal stays 418.4.
test('figures are for the unit that is chosen, and those without a field are kept', () => {
  expect(proposed(stored, { calories: '418.4', energyUnit: 'kj' }).kcalPer100g).toBeCloseTo(100);
  expect(proposed(stored, { calories: '418.4' })).toMatchObject({
    kcalPer100g: 418.4,
    calciumMgPer100g: 20,
    vitaminB12McgPer100g: 1.5,
    servingWeightG: 70,
    nutritionBasisUnit: '100g',
  });
});

test('all that is wrong is told at once', () => {
  const form = { ...formFromItem(stored), productName: ' ', netWeightG: '', calories: '-5' };
  expect(correctionProblems(form, { reasonType: 'other', comment: ' ' }, [])).toEqual({
    productName: '请填写商品名称',
    netWeightG: '请填写大于 0 的净含量',
    calories: '请输入 0 或正数',
    evidence: '请至少保留或补充 1 张证据图',
    comment: '选择“其他问题”时请补充说明',
  });
  expect(correctionProblems(formFromItem(stored), plain, ['a.png'])).toEqual({});
});
