/*
 * Checks the limits of the precise fields and what each mode passes on.
 */
import { emptyForm, exerciseInput, precisionErrors, type ExerciseForm } from './exerciseForm';

/**
 * The duration is filled in because emptyForm leaves it blank, which is a fault in itself. The
 * case's fields come last, so { duration: '' } can still bring that fault back.
 */
const wrong = (fields: Partial<ExerciseForm>) =>
  Object.entries(precisionErrors({ ...emptyForm, duration: '50', ...fields })).flatMap(([field, error]) =>
    error ? field : [],
  );

// The cases stand just outside and exactly on the limits, such as 481 and 480 minutes.
test.each<[Partial<ExerciseForm>, string[]]>([
  [{}, []],
  [{ duration: '' }, ['duration']],
  [{ duration: '481', heartRate: '29', distance: '0' }, ['duration', 'heartRate', 'distance']],
  [{ duration: '0', heartRate: '251', distance: '1000.5' }, ['duration', 'heartRate', 'distance']],
  [{ duration: '480', heartRate: '250', distance: '1000' }, []],
  [{ duration: '1', heartRate: '30', distance: '0.1' }, []],
])('%o is wrong in %j', (fields, expected) => {
  expect(wrong(fields)).toEqual(expected);
});

test('what was typed for a precise estimate counts only there', () => {
  const form: ExerciseForm = { ...emptyForm, description: ' 跑步 ', duration: '50', distance: '8.5' };
  // toEqual ignores undefined properties, so the imageUrl that was not given need not be listed.
  expect(exerciseInput(form, '2026-05-21')).toEqual({
    exerciseDesc: '跑步',
    date: '2026-05-21',
    estimationMode: 'standard',
  });
  expect(exerciseInput({ ...form, mode: 'precision' }, '2026-05-21')).toMatchObject({
    totalDurationMin: 50,
    intensity: 'moderate',
    averageHeartRate: undefined,
    distanceKm: 8.5,
  });
});
