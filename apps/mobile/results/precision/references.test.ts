/*
 * Checks how typed sizes turn into numbers, and which objects of an earlier task survive being
 * read back.
 */
import { customReference, newReference, referencesOfTask } from './references';

test.each([
  [{ name: '筷子', length: '240' }, { length: 240 }],
  [{ name: '筷子', length: '0', width: '7.5' }, { width: 7.5 }],
  [{ name: '筷子' }, undefined],
  [{ name: ' ', length: '240' }, undefined],
])('%j tells the size %j', (typed, dimensions_mm) => {
  expect(customReference({ ...newReference, ...typed })?.dimensions_mm).toEqual(dimensions_mm);
});

test('objects of earlier rounds come back, without those that nobody could name', () => {
  const card = {
    reference_type: 'preset',
    reference_name: ' 银行卡 ',
    dimensions_mm: { length: '85.6', width: -1 },
  };
  // The cast gets entries past the types that lack a name, lack a type or are null; all three are
  // dropped.
  const reference_objects = [card, { reference_type: 'preset' }, { reference_name: '硬币' }, null] as never;
  const task = { id: 't1', task_type: 'food', status: 'done', payload: { reference_objects } } as const;
  // toEqual ignores keys that are undefined, so placement_note and applies_to_items needn't be
  // listed here.
  expect(referencesOfTask(task)).toEqual([
    { reference_type: 'preset', reference_name: '银行卡', dimensions_mm: { length: 85.6 } },
  ]);
});
