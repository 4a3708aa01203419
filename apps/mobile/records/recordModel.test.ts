/*
 * Checks how a record's raw fields become what is shown: times, tags, sources, nutrients and
 * totals. Many rows feed in empty, unreadable or unknown values, since these decide whether
 * something is left out, shown as it is or replaced by '--'.
 */
import type { FoodRecord, FoodRecordItem } from '@velmora/client';
import { foodRecord } from '../shared/testing/examples';
import { clockOf, contextTags, dayOf, momentOf, moreNutrients, recordTotals, sourceOf } from './recordModel';

// The day is cut from the start of the text, so both the 'T' and the space form give it.
test.each([
  ['2026-03-05T08:07:00+08:00', '3月5日 08:07', '2026-03-05'],
  ['2026-03-05 23:10', '3月5日 23:10', '2026-03-05'],
  ['不详', '--', undefined],
  ['', '--', undefined],
])('the time %j is shown as %s', (record_time, moment, day) => {
  expect([momentOf(foodRecord({ record_time })), dayOf(foodRecord({ record_time }))]).toEqual([moment, day]);
});

test('an unreadable time has no clock', () => {
  expect(clockOf(foodRecord({ record_time: '?' }))).toBeUndefined();
});

// 'none' and an empty value both lead to no tag.
test.each<[Partial<FoodRecord>, string[]]>([
  [{ diet_goal: 'fat_loss', activity_timing: 'daily', eating_mood: 'calm' }, ['减脂期', '日常', '平静']],
  [{ diet_goal: 'none', activity_timing: '' }, []],
  // A value of a newer backend is shown as it is, an unknown mood isn't.
  [{ diet_goal: '备赛期', eating_mood: 'angry' as never }, ['备赛期']],
])('%j is told as %j', (fields, labels) => {
  expect(contextTags(foodRecord(fields)).map(({ label }) => label)).toEqual(labels);
});

// The title entered by hand wins over `nutrition_source` and is trimmed before the portion is
// joined to it.
test.each([
  [{ nutrition_source: '标准食物库' }, '标准食物库'],
  [{ nutrition_source: 'x', manual_source_title: ' 米饭 ', manual_portion_label: '1 碗' }, '米饭 · 1 碗'],
  [{}, ''],
])('the source of %j reads %j', (item, text) => {
  expect(sourceOf(item)).toBe(text);
});

test('more nutrients are those eaten, under either spelling, zeros included', () => {
  // Half was eaten, so 3 becomes 1.5 and 2.4 becomes 1.2. The second key is in snake case, and
  // sugar isn't given at all.
  const nutrients = moreNutrients({ ratio: 50, nutrients: { fiber: 3, vitamin_b12_mcg: 2.4 } });
  expect(nutrients).toHaveLength(21);
  expect(nutrients[0]).toMatchObject({ label: '膳食纤维', amount: 1.5 });
  expect(nutrients[1]).toMatchObject({ label: '糖', amount: 0 });
  expect(nutrients[6]).toMatchObject({ label: '钙' });
  expect(nutrients.at(-1)).toMatchObject({ label: '维生素B12', amount: 1.2, unit: 'mcg' });
});

// Sugar is 1.5 from the whole food and 0.75 from the half, together 2.25. Fiber comes to 0 and is
// dropped, while the record's own totals stay in the list even when undefined.
test('fiber and sugar are totalled only where the foods have some', () => {
  const items: FoodRecordItem[] = [
    { nutrients: { sugar: 1.5 } },
    { ratio: 50, nutrients: { sugar: 1.5, fiber: 0 } },
  ];
  const totals = recordTotals(foodRecord({ items, total_calories: 512 }));
  expect(totals.map(({ label, value }) => [label, value])).toEqual([
    ['总热量', 512],
    ['总重量', undefined],
    ['蛋白质', undefined],
    ['碳水', undefined],
    ['脂肪', undefined],
    ['糖分', 2.25],
  ]);
});
