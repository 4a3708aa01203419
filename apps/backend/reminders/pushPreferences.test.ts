/*
 * Tries reminder times against the quiet hours, at their edges and across midnight.
 */
import { me } from '../testing/eachTest';

async function save(changes: object) {
  // Sends all settings back with the changes on top, so each case differs from the current ones
  // only in what it names.
  const { preferences } = await me.getReminderSettings();
  return me.saveReminderSettings({ ...preferences, ...changes });
}

test.each([
  ['in the evening', { dinner_time: '22:30' }, '晚餐提醒时间 22:30 在免打扰时段（22:30–07:00）内'],
  ['past midnight', { breakfast_time: '06:59' }, '早餐提醒时间 06:59'],
  ['within one day', { quiet_start: '12:00', quiet_end: '13:00' }, '午餐提醒时间 12:00'],
])('a reminder in the quiet hours is refused: %s', async (_, changes, refusal) => {
  await expect(save(changes)).rejects.toThrow(refusal);
});

// Lunch stays at 12:00 in the second case, yet a span from 12:00 to 12:00 contains no moment.
test.each([
  ['when they end', { breakfast_time: '07:00' }],
  ['when they have no length', { quiet_start: '12:00', quiet_end: '12:00' }],
])('it may come %s', async (_, changes) => {
  expect((await save(changes)).preferences).toMatchObject(changes);
});
