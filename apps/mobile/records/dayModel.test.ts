/*
 * Checks the naming of days and the order of meals.
 */
import { foodRecord } from '../shared/testing/examples';
import { dayLine, inOrder } from './dayModel';

test.each([
  ['2026-05-21', '5月21日 今天'],
  ['2026-05-20', '5月20日 昨天'],
  ['2026-05-17', '5月17日 周日'],
  ['2026-06-01', '6月1日 周一'],
  ['不详', '不详'],
])('on 21 May the day %s is called %s', (date, line) => {
  // Half past eleven at night, local time, shows that the day isn't shifted towards tomorrow.
  expect(dayLine(date, new Date('2026-05-21T23:30:00'))).toBe(line);
});

test('meals come in the order in which they were eaten, those without a time last', () => {
  const records = ['?', '2026-05-21T12:30', '2026-05-21T08:00', ''].map((record_time, index) =>
    foodRecord({ id: String(index), record_time }),
  );
  // The two unreadable times, 0 and 3, keep their given order.
  expect(inOrder(records).map(({ id }) => id)).toEqual(['2', '1', '0', '3']);
});
