/*
 * Pins how a route date falls back to today when it is malformed, impossible or in the future, and
 * how days, weights and changes are worded.
 */
import { formatSignedChange, formatTrendDay, formatTrendValue, normalizeTrendRouteDate } from './trendTexts';

test.each([
  [' 2026-05-03 ', '2026-05-03'],
  ['2026-02-30', '2026-05-21'],
  ['2026-05-22', '2026-05-21'],
  ['2026-5-3', '2026-05-21'],
  [undefined, '2026-05-21'],
])('%s opens %s', (given, day) => {
  expect(normalizeTrendRouteDate(given, '2026-05-21')).toBe(day);
});

test('days, weights and changes are written short', () => {
  expect(['2026-05-03T08:00', '', 'gestern'].map(formatTrendDay)).toEqual(['5/3', '--', 'gestern']);
  // The plus follows the sign before rounding, so 0.04 gives '+0.0'.
  expect([0.04, -0.04, 1.25, -1.25, 0, undefined].map(formatSignedChange)).toEqual([
    '+0.0',
    '0.0',
    '+1.3',
    '-1.2',
    '0.0',
    '--',
  ]);
  expect([62, 62.46, null].map(formatTrendValue)).toEqual(['62', '62.5', '--']);
});
