/*
 * Runs the loading and storing of home days against an in-memory store, with the backend and the
 * signed-in person mocked. The tests mostly load days and then read back date and calories through
 * stored, which sees only the days of whoever signIn named last. Several of them hold an answer
 * back by hand, to put a change of person or a newer request between asking and storing.
 */
import { apiClient } from '../apiClient';
import { keyValueStore } from '../device/keyValueStore';
import { getStoredUserId } from '../device/tokenStorage';
import { emitHomeIntakeDataChangedEvent } from './homeEvents';
import {
  getStoredHomeDashboardSnapshots,
  HOME_DASHBOARD_LOCAL_CACHE_KEY,
  loadHomeDay,
  mergeExerciseKcal,
} from './homeSnapshots';

// Jest lifts this call above the imports, so the factory has to require the store itself.
jest.mock('../device/keyValueStore', () => ({
  keyValueStore: require('../testing/memoryStore').memoryStore,
}));
jest.mock('../device/tokenStorage', () => ({ getStoredUserId: jest.fn() }));
jest.mock('../apiClient', () => ({ apiClient: { getHomeDashboard: jest.fn(), getExerciseLogs: jest.fn() } }));

const dashboard = jest.mocked(apiClient.getHomeDashboard);
const exercise = jest.mocked(apiClient.getExerciseLogs);
const signIn = (userId: string | null) => jest.mocked(getStoredUserId).mockResolvedValue(userId);

const day = (current: number) => ({
  intakeData: { current, target: 1850, progress: 0, macros: {} as never },
  meals: [
    {
      type: 'lunch' as const,
      calorie: current,
      meal_record_entries: [{ id: 'r1', full_record: { id: 'r1' } as never }],
    },
  ],
});
const stored = async () =>
  (await getStoredHomeDashboardSnapshots()).map(({ date, intakeData }) => [date, intakeData.current]);

beforeEach(async () => {
  await keyValueStore.remove(HOME_DASHBOARD_LOCAL_CACHE_KEY);
  signIn('ming');
  dashboard.mockImplementation(async () => day(1240));
  exercise.mockResolvedValue({ total_calories: 186 });
});

test('days loaded side by side are all kept, each once, without the full records of their meals', async () => {
  const days = Array.from({ length: 7 }, (_, index) => `2026-05-1${index}`);
  // Eight calls for seven days: the second call for the first day joins the request under way. The
  // writes queue up, since each reads the whole list before writing it, and side by side they
  // would lose each other's days.
  await Promise.all([...days, days[0]!].map((date) => loadHomeDay(date)));

  const kept = await getStoredHomeDashboardSnapshots();
  expect(kept.map(({ date }) => date).sort()).toEqual(days);
  expect(kept[0]).toMatchObject({ exerciseBurnedKcal: 186, expirySummary: { active_count: 0 } });
  expect(kept[0]!.meals[0]!.meal_record_entries).toEqual([{ id: 'r1' }]);
});

test('the fifteenth day pushes out the one that was stored longest ago', async () => {
  jest.useFakeTimers();
  for (let index = 0; index < 15; index += 1) {
    // Gives each load its own updatedAt. The dates run backwards from 30 to 16 April, so the one
    // dropped is the latest date but the earliest load.
    jest.advanceTimersByTime(1000);
    await loadHomeDay(`2026-04-${30 - index}`);
  }
  jest.useRealTimers();
  const dates = (await stored()).map(([date]) => date);
  expect(dates).toHaveLength(14);
  expect(dates).not.toContain('2026-04-30');
  expect(dates[0]).toBe('2026-04-16');
});

test('a day belongs to who was signed in when its loading began', async () => {
  await loadHomeDay('2026-05-20');
  // Replaced by the promise's resolver below, so the test decides when the backend answers.
  let answer = (_day: ReturnType<typeof day>) => {};
  dashboard.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const late = loadHomeDay('2026-05-21');
  // Lets the load get past reading the user id and ask as 'ming' before the person changes.
  await new Promise((resolve) => setTimeout(resolve));

  signIn('hua');
  expect(await stored()).toEqual([]);
  await loadHomeDay('2026-05-19');
  answer(day(700));
  // The write compares the snapshot's person with the one signed in now, and leaves the list of
  // 'hua' alone.
  await late;
  expect(await stored()).toEqual([['2026-05-19', 1240]]);

  signIn(null);
  expect(await stored()).toEqual([]);
});

test('an answer that was overtaken does not replace the newer one', async () => {
  let answer = (_day: ReturnType<typeof day>) => {};
  dashboard.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const slow = loadHomeDay('2026-05-21');
  // Makes the second request's updatedAt the later one. With equal times the slow answer would
  // count as a change and put 300 over 1240.
  await new Promise((resolve) => setTimeout(resolve, 5));
  // Forgets the request under way. Without this the next load would join the slow one, which is
  // answered only after it, and the test would hang.
  emitHomeIntakeDataChangedEvent();
  await loadHomeDay('2026-05-21');
  answer(day(300));
  await slow;
  expect(await stored()).toEqual([['2026-05-21', 1240]]);
});

test('a day kept while the clock was fast is old at once, and gives way to the next answer', async () => {
  // Stamps the day three days ahead. Read by the real clock that lies in the future and becomes 0;
  // kept as it was, it would turn away the 1800 below as older.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3 * 24 * 60 * 60 * 1000);
  await loadHomeDay('2026-05-21');
  clock.mockRestore();
  expect(await getStoredHomeDashboardSnapshots()).toMatchObject([{ updatedAt: 0 }]);
  dashboard.mockImplementation(async () => day(1800));
  await loadHomeDay('2026-05-21');
  expect(await stored()).toEqual([['2026-05-21', 1800]]);
});

// In turn: no list, a list whose entries lack meals or aren't objects, and text that can't be
// parsed.
test.each([['{"date":"2026-05-21"}'], ['[{"date":"2026-05-21","userId":"ming"}, null, 3]'], ['not JSON']])(
  'what is stored as %s counts as nothing',
  async (text) => {
    await keyValueStore.set(HOME_DASHBOARD_LOCAL_CACHE_KEY, text);
    expect(await stored()).toEqual([]);
  },
);

test('an empty answer is a failure and stores nothing', async () => {
  dashboard.mockResolvedValueOnce(null as never);
  await expect(loadHomeDay('2026-05-21')).rejects.toThrow('empty');
  expect(await stored()).toEqual([]);
});

// The larger number wins, and text counts by its leading number, so ' 250 kcal' is 250. With no
// finite number on either side the result is undefined, not 0.
test.each([
  [250, 300, 300],
  [250, 100, 250],
  [250, undefined, 250],
  [' 250 kcal', 'none', 250],
  [undefined, '300', 300],
  [NaN, null, undefined],
])('exercise of %p in the day and %p in the logs counts as %p', (inDay, inLogs, result) => {
  expect(mergeExerciseKcal(inDay, inLogs)).toBe(result);
});
