/*
 * Holds tidy to single examples and then to the field names declared in the sources of the client
 * and the records. The second test reads those files as text and collects the names typed as
 * number or string, so a newly declared field can make it fail without any change here.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { MICRONUTRIENTS } from '@velmora/domain';
import { tidy } from './tidy';

// The parent decides too: '5.60' stays text within indicators, though value is otherwise the name
// of a figure.
test.each([
  [null, {}],
  [[null, { id: 7, title: null }], [{ id: '7' }]],
  [
    { target_id: 7, taskId: 8, itemId: 9 },
    { target_id: '7', taskId: '8', itemId: 9 },
  ],
  [
    { calories: ' 12.5 ', protein: '', fat: '约3', title: '12' },
    { calories: 12.5, fat: '约3', title: '12' },
  ],
  [
    { items: [{ ratio: null, nutrients: { fat: null, ironMg: '3' } }] },
    { items: [{ ratio: null, nutrients: { ironMg: 3 } }] },
  ],
  [{ record_time: 1778113800000 }, { record_time: '2026-05-07T08:30:00.000+08:00' }],
  [{ CreatedAt: 1778113800000 }, { CreatedAt: '2026-05-07T08:30:00.000+08:00' }],
  [{ indicators: [{ value: '5.60', flag: null }] }, { indicators: [{ value: '5.60' }] }],
])('%j reads as %j', (answer, read) => {
  expect(tidy(answer)).toEqual(read);
});

test('figures are known by their names, and nothing else is taken for one', () => {
  // Takes names such as stats.ts; a second dot doesn't match, which keeps stats.test.ts out.
  const sourcesIn = (folder: string) =>
    readdirSync(folder)
      .filter((file) => /^\w+\.ts$/.test(file))
      .map((file) => readFileSync(join(folder, file), 'utf8'));
  const families = sourcesIn(__dirname).filter((source) => source.includes('Routes {'));
  const sources = [...families, ...sourcesIn(join(__dirname, '../domain/records'))];
  // Finds fields on lines of their own, such as used_today?: number; but not those typed number |
  // null or written inside a one-line object.
  const declared = (type: string) =>
    new Set([...sources.join().matchAll(RegExp(`^ +(\\w+)\\??: ${type};`, 'gm'))].map(([, name]) => name!));
  const figures = declared('number');
  // A name that is a number in one type and a string in another counts as a figure, since tidy
  // sees the name and not the type.
  const texts = [...declared('string')].filter((name) => !figures.has(name));
  const all = (names: Iterable<string>, value: unknown) =>
    Object.fromEntries([...names].map((name) => [name, value]));

  // If the pattern found nothing, the comparisons below would pass on empty objects.
  expect(figures.size).toBeGreaterThan(100);
  expect(tidy(all(figures, '12'))).toEqual(all(figures, 12));
  expect(tidy(all(texts, '12'))).toEqual(all(texts, '12'));
  const nutrients = MICRONUTRIENTS.map(({ key }) => key);
  expect(tidy(all(nutrients, '12'))).toEqual(all(nutrients, 12));
});
