/*
 * Checks both directions between a health profile and the dining preference: what is read from
 * stored answers, and what is written back for a student, for a cleared campus and for somebody
 * who is no student.
 */
import type { HealthCondition } from '@velmora/client';
import { preferenceChanges, preferenceOf } from './diningPreference';

/**
 * The cast lets cases hold malformed values, such as the string `true`, which the reader has to
 * ignore.
 */
const named = (condition: object) => preferenceOf({ health_condition: condition as HealthCondition });

test('what was never answered is no answer', () => {
  expect(preferenceOf(null).isStudent).toBeUndefined();
  expect(named({ is_student: 'true' }).isStudent).toBeUndefined();
  expect(named({ campus_dining_preference: { campus_id: 'c' } })).toEqual({});
});

test('a stored preference goes back as it came, and leaves with its student', () => {
  const stored = named({ is_student: true, campus_dining_preference: { school_id: 's', campus_id: 'c' } });
  expect(stored).toMatchObject({ school: { name: '已选学校' }, campus: { name: '已选校区' } });
  // The names shown in place of missing ones are not written back; just the ids are.
  expect(preferenceChanges(stored).campus_dining_preference).toEqual({ school_id: 's', campus_id: 'c' });
  expect(preferenceChanges({ ...stored, campus: undefined }).campus_dining_preference).toEqual({
    school_id: 's',
    campus_id: '',
  });
  expect(preferenceChanges({ ...stored, isStudent: false })).toEqual({
    is_student: false,
    campus_dining_preference: { school_id: '' },
  });
});
