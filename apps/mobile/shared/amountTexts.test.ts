/*
 * Checks the rounding of both texts, including the edges of their ranges.
 */
import { amountText, fineAmountText } from './amountTexts';

test('amounts are written to a tenth, fine ones as exactly as they are small', () => {
  expect([undefined, -3, 12.25, 12].map(amountText)).toEqual(['0', '0', '12.3', '12']);
  // 9.96 is below 10, so it is rounded to a tenth and still comes out as '10'.
  expect([9.96, 1.25, 0.126, 0.004, 123.5].map(fineAmountText)).toEqual(['10', '1.3', '0.13', '0', '124']);
});
