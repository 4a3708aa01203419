/*
 * Checks which day and meal `mealMeant` settles on when a page opened at noon is still there at
 * noon, in the evening or the next morning.
 */
import { mealMeant } from './mealMeant';

const noon = { today: '2026-05-14', usual: 'lunch' } as const;
const evening = { today: '2026-05-14', usual: 'dinner' } as const;
const nextDay = { today: '2026-05-15', usual: 'breakfast' } as const;
const yesterday = '2026-05-13';

// Lunch asked for at noon equals the usual meal of the opening, so by evening it gives way to
// dinner; an afternoon snack differs and holds until the day changes.
test.each([
  ['nothing', {}, evening, '2026-05-14 dinner'],
  ['nothing', {}, nextDay, '2026-05-15 breakfast'],
  ["the hour's meal", { mealType: 'lunch' }, noon, '2026-05-14 lunch'],
  ["the hour's meal", { mealType: 'lunch' }, evening, '2026-05-14 dinner'],
  ['another meal', { mealType: 'afternoon_snack' }, evening, '2026-05-14 afternoon_snack'],
  ['another meal', { mealType: 'afternoon_snack' }, nextDay, '2026-05-15 breakfast'],
  ['a day', { date: ` ${yesterday} ` }, evening, `${yesterday} dinner`],
  ['a meal of a day', { date: yesterday, mealType: 'lunch' }, nextDay, `${yesterday} lunch`],
  ['no real day', { date: '2026-02-30' }, nextDay, '2026-05-15 breakfast'],
] as const)('opened at noon for %s, %j, at %j a page means %s', (_what, asked, now, expected) => {
  const { date, mealType } = mealMeant(asked, noon, now);
  expect(`${date} ${mealType}`).toBe(expected);
});
