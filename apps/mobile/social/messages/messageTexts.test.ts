/*
 * Checks when a time stands above a message and how long a message can be recalled, both against a
 * fixed noon in local time.
 */
import { canBeRecalled, timeDivider } from './messageTexts';

const now = new Date(2026, 0, 2, 12, 0);
/**
 * Months count from 1 here, so month 0 is December of the year before.
 */
const at = (...time: [month: number, day: number, hour: number, minute: number, ms?: number]) => ({
  created_at: new Date(2026, time[0] - 1, time[1], time[2], time[3], 0, time[4] ?? 0).toISOString(),
});

// A pause of exactly ten minutes gives no time; one millisecond more does.
test.each([
  ['09:05', at(1, 2, 9, 5), undefined],
  ['昨天 09:05', at(1, 1, 9, 5), undefined],
  ['12月31日 23:59', at(0, 31, 23, 59), undefined],
  [undefined, { created_at: '昨天' }, undefined],
  [undefined, at(1, 2, 9, 10), at(1, 2, 9, 0)],
  ['09:10', at(1, 2, 9, 10, 1), at(1, 2, 9, 0)],
  ['09:00', at(1, 2, 9, 0), at(1, 2, 9, 11)],
  [undefined, at(1, 2, 9, 10), { created_at: '' }],
])('%s stands above %j after %j', (label, message, previous) => {
  expect(timeDivider(message, previous, now)).toBe(label);
});

// Exactly fifteen minutes still counts, and so does a time three minutes ahead of the clock.
test.each([
  [true, at(1, 2, 11, 45)],
  [false, at(1, 2, 11, 44, 999)],
  [true, at(1, 2, 12, 3)],
  [false, { created_at: '刚才' }],
])('may be recalled: %s for %j', (may, message) => {
  expect(canBeRecalled(message, now)).toBe(may);
});
