/*
 * Pins down the three steps of correcting a log: turning it into editable text, finding the faults
 * in that text, and building what is sent.
 */
import { changeErrors, changeInput, changesOf } from './exerciseChanges';

/**
 * Valid as it stands, since 2028 is a leap year. A case below changes at most one field, so a
 * reported fault comes from that field.
 */
const run = { description: '慢跑', date: '2028-02-29', calories: '100' };

test('a log opens with what it shows, on the day it counts to', () => {
  const log = { id: 'e1', exercise_type: ' 跑步 ', calories_burned: 123.6, recorded_on: '2026-05-07T00:00' };
  // The log's own day wins over the listed one and loses its time, and 123.6 is rounded to 124.
  expect(changesOf(log, '2026-05-08')).toEqual({ description: '跑步', date: '2026-05-07', calories: '124' });
  expect(changesOf({ id: 'e1' }, '2026-05-08')).toEqual({
    description: '',
    date: '2026-05-08',
    calories: '0',
  });
});

test.each([
  [{}, false, []],
  [{ description: ' ' }, false, ['description']],
  [{ description: '' }, true, []],
  [{ date: '2026-02-29' }, false, ['date']],
  [{ date: '2026/03/01' }, false, ['date']],
  [{ calories: '5000' }, false, []],
  [{ calories: '5000.1' }, false, ['calories']],
  [{ calories: '' }, false, ['calories']],
  [{ calories: '.' }, false, ['calories']],
])('with %j, picture %s, wrong is %j', (fields, hasPicture, wrong) => {
  // changeErrors has a key for every field, with undefined where nothing is wrong, hence the
  // filter.
  const errors = Object.entries(changeErrors({ ...run, ...fields }, hasPicture));
  expect(errors.filter(([, error]) => error).map(([field]) => field)).toEqual(wrong);
});

test('energy is sent with one decimal, and no picture as such', () => {
  expect(changeInput({ ...run, calories: '12.25' })).toMatchObject({ caloriesBurned: 12.3, imageUrl: '' });
});
