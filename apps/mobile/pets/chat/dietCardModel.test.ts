/*
 * Pins down the wording on a dish's card: its price, the basis of its figures, the source of the
 * list, its place and whether it can be opened. Most tests are tables of partial options, which
 * show what is left out when a field is missing, blank or zero.
 */
import { evidenceOf, placeOf, priceOf, sourceIdOf, sourceLine } from './dietCardModel';

// 9.96 is rounded to one decimal and keeps it, hence ¥10.0, while a whole 12 stays ¥12. A price of
// 0 counts as unknown.
test.each([
  [{ price: 12, price_unit: '元/份' }, '¥12/份'],
  [{ price: 9.5 }, '¥9.5'],
  [{ price: 9.96, price_unit: '元' }, '¥10.0'],
  [{ price: 0, price_unit: '份' }, undefined],
  [{}, undefined],
])('%o costs %s', (option, told) => {
  const price = priceOf(option);
  expect(price && price.amount + price.unit).toBe(told);
});

test.each([
  [
    { items: [{ amount: ' 1份约420g ' }], weight_method: 'visual_estimate', weight_confidence: 0.83 },
    '库内估算 · 份量 1份约420g · 视觉估重 · 置信度 83%',
  ],
  [{ weight_method: 'scale', weight_confidence: 0 }, '库内估算'],
  [{ nutrition_basis: 'nutrition_label' }, '包装营养标签记录'],
  [{ nutrition_basis: 'record' }, '校园库营养记录'],
])('the figures of %o rest on "%s"', (option, told) => {
  // The estimate is the default, and a row with its own nutrition_basis overrides it because it is
  // spread last.
  expect(evidenceOf({ nutrition_basis: 'library_estimate', ...option })).toBe(told);
});

test.each([
  [{ ai_used: true }, '真实校园食物库 · Agent 核对 0 道'],
  [{ recommendations: [{}, { is_campus_food: true }] }, '真实校园食物库 · 规则兜底'],
  [{ recommendations: [{}] }, '本校暂无匹配菜品'],
])('%o comes from "%s"', (result, told) => {
  expect(sourceLine(result)).toBe(told);
});

test('a place leaves out what is not known; only dishes of the public library can be opened', () => {
  expect(placeOf({ campus_name: '北区', canteen_name: ' ', floor: '2楼' })).toBe('北区 · 2楼');
  expect(sourceIdOf({ source: 'public_food_library', source_id: ' 7 ' })).toBe('7');
  expect(sourceIdOf({ source: 'public_food_library', source_id: ' ' })).toBeUndefined();
  expect(sourceIdOf({ source: 'elsewhere', source_id: '7' })).toBeUndefined();
});
