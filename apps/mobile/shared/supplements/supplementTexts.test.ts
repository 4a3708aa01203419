/*
 * Checks the wording for servings and schedules, including the counts that fall back to the bare
 * label.
 */
import { scheduleText, servingText } from './supplementTexts';

// Labels are trimmed, an empty one becomes '1份', and 0.3333333 is rounded to 0.333.
test.each([
  [1, '1粒', '1粒'],
  [2, ' 1粒 ', '2 × 1粒'],
  [2.5, '', '2.5 × 1份'],
  [0.3333333, '1勺', '0.333 × 1勺'],
  [0, '1粒', '1粒'],
  [-1, '1粒', '1粒'],
  [undefined, undefined, '1份'],
])('%p of "%s" reads "%s"', (count, label, text) => {
  expect(servingText(count, label)).toBe(text);
});

test.each([
  [{ schedule_enabled: true, schedule_time: '08:00' }, '计划 08:00'],
  [{ schedule_enabled: true }, '今日计划'],
  [{ schedule_enabled: false, schedule_time: '08:00' }, '按需记录'],
])('%o reads "%s"', (plan, text) => {
  expect(scheduleText(plan)).toBe(text);
});
