/*
 * Checks how unfinished or wide-character typing is tidied into amounts, whole numbers, times and
 * days.
 */
import { dayText, decimalText, digitsText, timeText } from './typedText';

// Points after the first vanish, but their digits stay.
test.each([
  ['12a.5g', '12.5'],
  ['1,5', '1.5'],
  ['１。５', '1.5'],
  ['1，5', '1.5'],
  ['1.2.3', '1.23'],
  ['.5', '.5'],
  ['abc', ''],
])('typed as an amount, %s becomes %s', (typed, text) => expect(decimalText(typed)).toBe(text));

test('whole numbers may come in wide digits', () => expect(digitsText('３0 岁')).toBe('30'));

// No hour exceeds 23, so '64' gains a leading zero; with a colon, only a digit still awaiting its
// minutes does.
test.each([
  ['23', '23'],
  ['231', '23:1'],
  ['2310', '23:10'],
  ['64', '06:4'],
  ['645', '06:45'],
  ['7：', '07:'],
  ['07：45', '07:45'],
  ['07.45', '07:45'],
  ['7:45', '7:45'],
])('typed as a time, %s becomes %s', (typed, text) => expect(timeText(typed)).toBe(text));

// Without two-digit months and days, text keeps its form.
test.each([
  ['20270220', '2027-02-20'],
  ['2027－02－20', '2027-02-20'],
  ['2027/02/20', '2027-02-20'],
  ['2027-2-2', '2027-2-2'],
  ['2027022', '2027022'],
])('typed as a day, %s becomes %s', (typed, text) => expect(dayText(typed)).toBe(text));
