/*
 * Runs the preference functions against an in-memory store, and reads or writes some raw keys too,
 * so key names and stored formats are pinned along with the behaviour.
 */
import { keyValueStore } from '../shared/device/keyValueStore';
import {
  dismissHomeBackfillDate,
  getDismissedHomeBackfillDates,
  hasSeenHomePetMealPrompt,
  isHealthProfileReminderSnoozed,
  isHomeRecordGuideCompleted,
  markHomePetMealPromptSeen,
  snoozeHealthProfileReminder,
} from './homePreferences';

jest.mock('../shared/device/keyValueStore', () => ({
  keyValueStore: require('../shared/testing/memoryStore').memoryStore,
}));

test('of the dismissed days the last ninety are kept, each where it first stood', async () => {
  // Cutting the first digit off 100 + index pads it: 5 gives '05'. Months run from 00 to 90, which
  // works because only the shape of a date is checked.
  const days = Array.from({ length: 91 }, (_, index) => `2026-${String(100 + index).slice(1)}-01`);
  // The sixth day is dismissed twice but keeps its place, so only the very first falls out.
  for (const day of [...days, days[5]!]) await dismissHomeBackfillDate('ming li', day);
  expect(await getDismissedHomeBackfillDates('ming li')).toEqual(days.slice(1));
  expect(await keyValueStore.get('home_backfill_hint_dismissed_dates_v1:ming%20li')).toContain(days[90]);
  expect(await dismissHomeBackfillDate(' ', days[0]!)).toEqual([]);
});

test('the health reminder stays away for a week, or at least a day', async () => {
  const day = 86_400_000;
  const now = Date.now();
  await snoozeHealthProfileReminder('ming');
  expect(await isHealthProfileReminderSnoozed('ming', now + 7 * day - 1000)).toBe(true);
  // The snooze reads the clock a little after now was taken; the extra minute covers that gap.
  expect(await isHealthProfileReminderSnoozed('ming', now + 7 * day + 60_000)).toBe(false);
  // 0.2 rounds to 0 and is raised to one day.
  await snoozeHealthProfileReminder('ming', 0.2);
  expect(await isHealthProfileReminderSnoozed('ming', now + day - 1000)).toBe(true);
  // 'soon' becomes NaN, which is not later than any time.
  await keyValueStore.set('healthProfileReminderSnoozedUntil:ming', 'soon');
  expect(await isHealthProfileReminderSnoozed('ming')).toBe(false);
});

test('a meal is asked about once for a person, day and meal, as long as it is among the last thirty', async () => {
  // An array is no proper record of prompts; marking must still work on top of it.
  await keyValueStore.set('home_pet_meal_prompt_seen_v1', '[true]');
  for (let day = 1; day <= 31; day += 1) await markHomePetMealPromptSeen('ming', `2026-05-${day}`, 'dinner');
  expect(await hasSeenHomePetMealPrompt('ming', '2026-05-31', 'dinner')).toBe(true);
  expect(await hasSeenHomePetMealPrompt('ming', '2026-05-31', 'lunch')).toBe(false);
  expect(await hasSeenHomePetMealPrompt('hua', '2026-05-31', 'dinner')).toBe(false);
  expect(await hasSeenHomePetMealPrompt('ming', '2026-05-1', 'dinner')).toBe(false);
});

test('a guest is neither guided, reminded nor asked', async () => {
  expect(await isHomeRecordGuideCompleted('')).toBe(true);
  expect(await isHealthProfileReminderSnoozed('')).toBe(false);
  expect(await hasSeenHomePetMealPrompt('', '2026-05-21', 'dinner')).toBe(true);
});
