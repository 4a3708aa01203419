/*
 * Checks the limits of a typed food, its scaling to a portion and the splitting of picture
 * addresses.
 */
import {
  EMPTY_DRAFT,
  libraryFoodInput,
  splitImageUrls,
  validateCustomFoodDraft,
  type FoodDraft,
} from './libraryFood';

const valid = { ...EMPTY_DRAFT, name: '卤牛肉', calories: '123' };

// The upper limits themselves pass, as 5000 g and 2000 kcal show. Where protein and fat are both
// too high only protein is named, since the check stops at the first.
test.each<[Partial<FoodDraft>, string | undefined]>([
  [{ portion: '', protein: 'abc' }, undefined],
  [{ portion: '5000', calories: '2000', sodium: '100000' }, undefined],
  [{ name: ' ' }, '请输入食物名称。'],
  [{ portion: '-5' }, '默认份量需要在 1-5000g 之间。'],
  [{ portion: '6000' }, '默认份量需要在 1-5000g 之间。'],
  [{ calories: '' }, '每 100g 热量需要在 1-2000 kcal 之间。'],
  [{ calories: '2000.1' }, '每 100g 热量需要在 1-2000 kcal 之间。'],
  [{ protein: '301', fat: '301' }, '蛋白质数值超出合理范围。'],
  [{ sodium: '100001' }, '钠数值超出合理范围。'],
])('%j: %s', (fields, message) => {
  // The draft is converted first, so an empty portion has already become 100 when it is checked.
  const { title, defaultWeightGrams, nutrientsPer100g } = libraryFoodInput({ ...valid, ...fields });
  expect(validateCustomFoodDraft(title, defaultWeightGrams, nutrientsPer100g)).toBe(message);
});

test('figures for 100 g become those of the portion', () => {
  // 123 × 150 / 100 = 184.5, and 4.56 × 1.5 = 6.84 is rounded to 6.8.
  expect(libraryFoodInput({ ...valid, portion: '150', protein: '4.56' })).toMatchObject({
    totalCalories: 184.5,
    totalProtein: 6.8,
    portionLabel: '150g',
  });
  expect(libraryFoodInput({ ...valid, portion: '0', portionNote: ' 一碗 ' })).toMatchObject({
    defaultWeightGrams: 100,
    portionLabel: '一碗',
  });
});

test('pictures may be given in lines or apart by commas, four at most', () => {
  expect(splitImageUrls('a，b,,c\r\nd\ne')).toEqual(['a', 'b', 'c', 'd']);
});
