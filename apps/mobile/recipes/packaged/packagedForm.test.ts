/*
 * Checks the way from typed text and recognised products to form values and a save request.
 * `typed` lays a row's fields over EMPTY_FORM, so each case names only what matters to it. The
 * conversion cases first expect no problems, because packagedFoodInput is meant for a form that
 * has none.
 */
import { EMPTY_FORM, fieldsOf, formProblems, isReady, packagedFoodInput } from './packagedForm';

const picture = ['https://pictures.example/a.png'];
const typed = (fields: Partial<typeof EMPTY_FORM>) => ({ ...EMPTY_FORM, productName: '玉米薄脆', ...fields });

test.each([
  ['30', '150', { nutritionBasisUnit: '30g', kcalPer100g: 500 }],
  ['3', '10', { nutritionBasisUnit: '3g', kcalPer100g: 333.33 }],
  ['', '10', { nutritionBasisUnit: '100g', kcalPer100g: 10 }],
  ['0.5', '1', { nutritionBasisUnit: '1g', kcalPer100g: 100 }],
  ['100', '', { kcalPer100g: 0 }],
])('on a basis of %j an energy of %j is saved per 100 g', (nutritionBasis, calories, saved) => {
  const form = typed({ nutritionBasis, calories, netWeightG: '250' });
  expect(formProblems(form)).toEqual({});
  // The serving weight was left empty and takes over the net weight of 250.
  expect(packagedFoodInput(form, picture)).toMatchObject({
    ...saved,
    servingWeightG: 250,
    ingestMethod: 'app_manual',
    conversionStatus: 'converted',
  });
});

test.each([
  [{ nutritionBasis: '0' }, { nutritionBasis: '营养口径必须大于 0' }],
  [{ netWeightG: '12g' }, { netWeightG: '请填写大于 0 的净含量' }],
  [
    { servingWeightG: '-1', ironMg: '.' },
    { servingWeightG: '请输入 0 或正数', ironMg: '请输入 0 或正数' },
  ],
  [{ fat: '0', nutritionBasis: ' ' }, {}],
])('%j is refused at its field', (fields, problems) => {
  expect(formProblems(typed({ netWeightG: '70', ...fields }))).toEqual(problems);
});

test('a form needs a name, a picture and a net weight', () => {
  const whole = typed({ netWeightG: '70' });
  expect(isReady(whole, picture)).toBe(true);
  expect(isReady(whole, [])).toBe(false);
  expect(isReady({ ...whole, productName: ' ' }, picture)).toBe(false);
  expect(isReady({ ...whole, netWeightG: '0' }, picture)).toBe(false);
});

// Any figure in `unit_nutrition_per_100g`, even a 0, makes that table the only source, so the 1
// kcal beside it is ignored. An empty table gives way to the product's own columns.
test.each([
  ['a whole packet', { unit_nutrition_per_100g: { calories: 509.004, fat: 0 }, kcal_per_100g: 1 }, '509', ''],
  ['a nutrition table', { unit_nutrition_per_100g: {}, kcal_per_100g: 66, fat_per_100g: 3.8 }, '66', '3.8'],
])('figures of %s replace the typed ones', (_, product, calories, fat) => {
  expect(fieldsOf(product)).toMatchObject({ calories, fat, protein: '', nutritionBasis: '100' });
});

test('what a recognition does not tell stays as it was typed', () => {
  expect(fieldsOf({ product_name: '椰子脆片', brand: ' ', net_weight_g: 0, net_content_value: 250 })).toEqual(
    {
      productName: '椰子脆片',
      netWeightG: '250',
    },
  );
});
