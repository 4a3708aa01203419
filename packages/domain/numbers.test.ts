import { decimalText, toTenth } from './numbers';

test.each([
  [12, 12],
  [12.25, 12.3],
  [12.04, 12],
  [0.05, 0.1],
  [1.005, 1],
])('%d is %d to one decimal', (value, rounded) => expect(toTenth(value)).toBe(rounded));

test.each([
  ['12a.5g', '12.5'],
  ['1,5', '1.5'],
  ['1.2.3', '1.23'],
  ['.5', '.5'],
  ['abc', ''],
])('typed as an amount, %s becomes %s', (typed, text) => expect(decimalText(typed)).toBe(text));
