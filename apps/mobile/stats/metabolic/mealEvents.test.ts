/*
 * Checks how meals and food records become timed events, and how times are placed on China's
 * clock.
 */
import type { FoodRecord, HomeMeal } from '@velmora/client';
import { metabolicNowMinuteForDay, metabolicRecordTimeToMinute } from './chinaClock';
import { buildMetabolicMealsFromDashboard, buildMetabolicMealsFromFoodRecords } from './mealEvents';

const DAY = '2026-05-20';
const at = (time: string) => `${DAY}T${time}:00+08:00`;

const lunch: HomeMeal = { type: 'lunch', time: '12:10', calorie: 400, carbs: 50, protein: 0, fat: 0 };
/**
 * The index becomes the id, since entries without one are ignored.
 */
const entries = (...times: [time: string | undefined, kcal: number][]) =>
  times.map(([record_time, total_calories], index) => ({ id: `${index}`, record_time, total_calories }));

// Each row changes a few fields of the lunch and lists the events expected. 12:10 is minute 12 *
// 60 + 10 = 730. With two records the shares are 300 / 400 and 100 / 400, so 50 g of carbs split
// into 37.5 and 12.5, and the earlier record comes first though it is given second. '12:10:00' has
// seconds, which the parser refuses, and without records no other time is left.
test.each<[string, Partial<HomeMeal>, [minute: number, kcal: number, carbs: number][]]>([
  ['its own time', {}, [[730, 400, 50]]],
  ['the time of its record', { meal_record_entries: entries([at('12:30'), 400]) }, [[750, 400, 50]]],
  [
    'its own time when the record lies on another day',
    { meal_record_entries: entries(['2026-05-19T12:30:00+08:00', 400]) },
    [[730, 400, 50]],
  ],
  [
    'the time of each of its records, with its share',
    { meal_record_entries: entries([at('13:00'), 100], [at('12:00'), 300]) },
    [
      [720, 300, 37.5],
      [780, 100, 12.5],
    ],
  ],
  [
    'its own time when its records hold no energy',
    { meal_record_entries: entries([at('13:00'), 0], [at('12:00'), 0]) },
    [[730, 400, 50]],
  ],
  ['no time at all', { time: '12:10:00' }, []],
  ['no energy', { calorie: 0 }, []],
])('a meal with %s', (_, fields, events) => {
  const built = buildMetabolicMealsFromDashboard({ meals: [{ ...lunch, ...fields }] }, DAY);
  expect(built.map(({ tMin, kcal, carbs }) => [tMin, kcal, carbs])).toEqual(events);
});

// 300 kcal without nutrients make 300 / 4 = 75 g of carbs. The nutrients 20, 10 and 10 hold 80 +
// 40 + 90 = 210 kcal: against 420 they are doubled, against 250 the gap of 40 is within the 80
// allowed. 16:00 UTC is already midnight of the next day in China.
test.each<[string, Partial<FoodRecord>, object[]]>([
  ['without nutrients counts as carbs', { total_calories: 300 }, [{ carbs: 75, protein: 0, fat: 0 }]],
  [
    'with the nutrients of another amount is scaled',
    { total_calories: 420, total_carbs: 20, total_protein: 10, total_fat: 10 },
    [{ carbs: 40, protein: 20, fat: 20 }],
  ],
  [
    'that nearly fits is left alone',
    { total_calories: 250, total_carbs: 20, total_protein: 10, total_fat: 10 },
    [{ carbs: 20, protein: 10, fat: 10 }],
  ],
  ['without anything is still one', {}, [{ kcal: 0 }]],
  ['of another day is left out', { record_time: '2026-05-20T16:00:00Z' }, []],
])('a record %s', (_, fields, events) => {
  const record: FoodRecord = { id: '1', meal_type: 'lunch', record_time: at('12:00'), ...fields };
  expect(buildMetabolicMealsFromFoodRecords([record], DAY)).toMatchObject(events);
});

// 16:10 UTC is 00:10 of the following day in China, hence minute 10.
test.each([
  ['2026-05-19T16:10:00Z', { ymd: DAY, minuteOfDay: 10 }],
  ['2026-05-20 23:59:59+08:00', { ymd: DAY, minuteOfDay: 1439 }],
  ['2026-05-20T00:00:00+08:00', { ymd: DAY, minuteOfDay: 0 }],
  ['昨天中午', undefined],
  [undefined, undefined],
])('%s lies on the clock of China', (time, place) => {
  expect(metabolicRecordTimeToMinute(time)).toEqual(place);
});

// A day still to come counts as over too: only a match with today's date gives the clock's minute.
test('today has come as far as the clock, any other day is over', () => {
  const now = new Date('2026-05-19T16:10:00Z');
  const minutes = [DAY, '2026-05-19', '2026-05-21'].map((day) => metabolicNowMinuteForDay(day, now));
  expect(minutes).toEqual([10, 1439, 1439]);
});
