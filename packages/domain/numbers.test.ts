/*
 * Checks rounding to one decimal, with halves such as 0.05 going up.
 */
import { toTenth } from './numbers';

test.each([
  [12, 12],
  [12.25, 12.3],
  [12.04, 12],
  [0.05, 0.1],
  [1.005, 1],
])('%d is %d to one decimal', (value, rounded) => expect(toTenth(value)).toBe(rounded));
