/*
 * Pins down the date arithmetic and the marks of the strip where they go wrong most easily: at the
 * end of a month, over the new year, in a leap February and just after midnight. Today and now are
 * passed in as arguments, so no clock has to be faked.
 */
import { energyOf } from '../calories/intakeModel';
import { addMonths, dateStrip, isAllowedHomeRecordDate, monthTitle, monthWeeks } from './dateModel';

test('the strip runs over the end of a month and marks what is known of each day', () => {
  // 1850 and 1851 stand on both sides of the limit: only more than the target is over. 28 February
  // is left out, which in a known week means nothing recorded, not unknown.
  const week = {
    tdee: 1850,
    daily_calories: [
      { date: '2026-02-26', calories: 1850 },
      { date: '2026-02-27', calories: 1851 },
      { date: '2026-03-01', calories: 300 },
    ],
  };
  // Contradicts the week on purpose: its 300 of 1850 would not be over, 2100 of 2000 is.
  const shown = energyOf({ current: 2100, target: 2000 });
  const cells = dateStrip('2026-03-01', '2026-03-01', shown, week);

  expect(cells.map(({ date }) => date.slice(5))).toEqual([
    '02-26',
    '02-27',
    '02-28',
    '03-01',
    '03-02',
    '03-03',
    '03-04',
  ]);
  expect(cells[0]).toEqual({ date: '2026-02-26', weekday: '四', day: 26, recorded: true, over: false });
  expect(cells[1]).toMatchObject({ recorded: true, over: true });
  expect(cells[2]).toMatchObject({ recorded: false, over: false });
  // The day that is looked at goes by its own figures.
  expect(cells[3]).toMatchObject({ recorded: true, over: true });
});

test('without a target a day is recorded, never over', () => {
  // Today has index 3, so 2 March is found at index 4.
  const week = { tdee: 0, daily_calories: [{ date: '2026-03-02', calories: 5000 }] };
  expect(dateStrip('2026-03-01', '2026-03-01', undefined, week)[4]).toMatchObject({
    recorded: true,
    over: false,
  });
});

test.each([
  ['2026-03-01', true],
  ['2026-02-28', true],
  ['2026-02-27', true],
  ['2026-02-26', false],
  ['2026-03-02', false],
])('at half past midnight on 1 March, %s can be recorded: %p', (date, allowed) => {
  // The Date constructor counts months from 0 and uses local time, so 2 is March.
  expect(isAllowedHomeRecordDate(date, new Date(2026, 2, 1, 0, 30))).toBe(allowed);
});

test.each([
  ['2026-02', 6, 28],
  ['2026-06', 0, 30],
  ['2026-05', 4, 31],
  ['2024-02', 3, 29],
])('%s begins after %d empty cells and has %d days', (month, empty, days) => {
  // Flattened, the index of the first day equals the number of empty cells before it.
  const cells = monthWeeks(month).flat();
  expect(cells.indexOf(`${month}-01`)).toBe(empty);
  expect(cells).toHaveLength(empty + days);
});

test('months turn over the year', () => {
  expect([addMonths('2026-01', -1), addMonths('2026-12', 1)]).toEqual(['2025-12', '2027-01']);
  expect(monthTitle('2026-01')).toBe('2026年1月');
});
