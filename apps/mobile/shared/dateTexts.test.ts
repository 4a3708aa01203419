/*
 * Checks the texts for days, moments and ages against a clock held at 12:30 on 7 May 2026, local
 * time.
 */
import { formatDateTime, formatShortDate, readTime, recentAge } from './dateTexts';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 7, 12, 30) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['2026-05-07', '5月7日'],
  ['2026-12-31', '12月31日'],
  ['2026-05', '2026-05'],
])('the day %s reads %s', (day, text) => expect(formatShortDate(day)).toBe(text));

// A time that can't be read, such as month 99, is shown as its first 16 characters with a space
// for the T.
test.each([
  ['2026-05-07T08:05:00', '今天 08:05'],
  ['2026-05-07 08:05:00', '今天 08:05'],
  ['2025-12-31T23:59:00', '12月31日 23:59'],
  [new Date(2026, 4, 6, 23, 59).toISOString(), '5月6日 23:59'],
  ['2026-99-99T10:11:12.000', '2026-99-99 10:11'],
  [null, ''],
])('the moment %s reads %s', (value, text) => expect(formatDateTime(value, new Date())).toBe(text));

// Ages round down: 59.9 minutes read as 59, and 1439 as 23 hours. A time still ahead counts as
// just now.
test.each([
  [-5, '刚刚'],
  [0.9, '刚刚'],
  [1, '1分钟前'],
  [59.9, '59分钟前'],
  [60, '1小时前'],
  [24 * 60 - 1, '23小时前'],
  [24 * 60, undefined],
])('%s minutes ago is %s', (minutes, text) =>
  expect(recentAge(new Date(Date.now() - minutes * 60_000), new Date())).toBe(text),
);

test.each([null, undefined, '', '  ', 'soon'])('%p is no time', (value) =>
  expect(readTime(value)).toBeUndefined(),
);
