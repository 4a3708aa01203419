/*
 * Pins how a pasted phone number is cut to its digits, and how long the wait for the next code is.
 */
import { onlyDigits, resendSeconds } from './smsCode';

test('a phone field keeps the digits of what is pasted', () => {
  expect(onlyDigits('138-0000 00011', 11)).toBe('13800000001');
});

// A cooldown of 0 isn't nullish, so it hides the 45 beside it and the default of 30 applies.
test.each([
  [{ cooldown_seconds: 12.2 }, 13],
  [{ retry_after_seconds: 45 }, 45],
  [{ cooldown_seconds: 0, retry_after_seconds: 45 }, 30],
  [null, 30],
])('%o lets the next code be sent after %i s', (answer, seconds) => {
  expect(resendSeconds(answer)).toBe(seconds);
});
