/*
 * Pins down the day arithmetic at its edges: midnight, leap days, the turn of the year and moments
 * that don't exist. Local dates are used only for todayKey; the rest is given as day keys, in UTC
 * or with an offset, so the results don't depend on the device's time zone.
 */
import { addDays, dayInChina, daysBetween, isCalendarDay, timeInChina, todayKey, weekOf } from './dayKeys';

test('today is the local day, also shortly after midnight', () => {
  // Months count from 0, so 4 is May. On a device in China this moment is still 6 May in UTC.
  expect(todayKey(new Date(2026, 4, 7, 0, 30))).toBe('2026-05-07');
  expect(todayKey(new Date(2026, 4, 7, 23, 59))).toBe('2026-05-07');
});

test.each([
  ['2026-03-01', -1, '2026-02-28'],
  ['2028-02-28', 1, '2028-02-29'],
  ['2025-12-31', 1, '2026-01-01'],
  ['2026-05-07', -59, '2026-03-09'],
])('%s plus %i days is %s', (day, days, expected) => {
  expect(addDays(day, days)).toBe(expected);
  // The same row backwards: daysBetween has to undo addDays, sign included.
  expect(daysBetween(day, expected)).toBe(days);
});

// For the Sunday getUTCDay gives 0, and (0 + 6) % 7 goes back six days to Monday.
test.each(['2026-03-02', '2026-03-05', '2026-03-08'])('%s lies in the week from Monday, 2 March', (day) => {
  const week = weekOf(day);
  expect([week.length, week[0], week[6]]).toEqual([7, '2026-03-02', '2026-03-08']);
});

test.each([
  ['2026-02-28', true],
  ['2028-02-29', true],
  ['2026-02-29', false],
  ['2026-13-01', false],
  ['2026-00-10', false],
  ['2026-5-7', false],
  ['2026-05-07T08:00', false],
  ['', false],
])('%s is a calendar day: %s', (text, expected) => {
  // '2026-02-29' has the right form, but addDays rolls it over to '2026-03-01', which no longer
  // equals the text.
  expect(isCalendarDay(text)).toBe(expected);
});

test.each([
  [Date.UTC(2025, 11, 31, 16), '2026-01-01T00:00:00.000+08:00'],
  ['2026-05-07T23:30:00-07:00', '2026-05-08T14:30:00.000+08:00'],
  ['soon', undefined],
  [1e17, undefined],
])('in China %s is %s', (moment, time) => {
  // 16:00 UTC on 31 December is midnight in China. 1e17 lies beyond the 8.64e15 milliseconds a
  // Date can hold, so it is no moment, just like 'soon'.
  expect(timeInChina(moment)).toBe(time);
  expect(dayInChina(moment)).toBe(time?.slice(0, 10) ?? '');
});
