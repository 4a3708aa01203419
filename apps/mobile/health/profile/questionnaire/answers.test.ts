/*
 * Checks how stored profiles turn into shown answers and back into changes to save. One sample
 * profile serves most cases: `shownAnswers` is compared with what the user should see, `changesOf`
 * with the bare differences, and `wholeProfile` with the full set sent at the end.
 */
import type { HealthProfile } from '@velmora/client';
import { changesOf, shownAnswers, wholeProfile } from './answers';

/**
 * Birthdays are built from the current year, so the ages expected below hold in whatever year the
 * tests run.
 */
const year = new Date().getFullYear();

const profile: HealthProfile = {
  gender: 'female',
  birthday: `${year - 36}-06-15`,
  height: 165,
  weight: 58.6,
  diet_goal: 'maintain',
  activity_level: 'light',
  execution_mode: 'strict',
  health_condition: {
    medical_history: ['hypertension', '哮喘'],
    allergies: ['peanut'],
    routine_type: '22:00 睡，06:00 起',
    health_notes: '膝盖做过手术',
  },
};

// Proposals are only for show: with nothing given there is nothing to save, and a given "60" is
// saved as a number even though it equals the proposal.
test('without a profile there are proposals, and none of them is an answer', () => {
  const shown = { age: '25', height: '170', weight: '60', sleep: '23', wake: '7' };
  expect(shownAnswers({}, {})).toEqual(shown);
  expect(changesOf({}, {})).toEqual({});
  expect(changesOf({ weight: '60' }, {})).toEqual({ weight: 60 });
});

test('a profile is shown as it was filled in', () => {
  expect(shownAnswers({}, profile)).toMatchObject({
    age: '36',
    weight: '58.6',
    activity: 'light',
    sleep: '22',
    wake: '6',
    medical: { ticked: ['hypertension', '哮喘'], own: ['哮喘'] },
    notes: '膝盖做过手术',
  });
  // Hour 0 must not pass for a missing value: the stored 0 wins over the 23 in the text, while the
  // waking hour, which has no field here, is read from the text.
  const midnight = { health_condition: { routine_sleep_hour: 0, routine_type: '23:00-07:00' } };
  expect(shownAnswers({}, midnight)).toMatchObject({ sleep: '0', wake: '7' });
});

// Each row is a name, the given answers and the changes expected against the sample profile. An
// impossible height is dropped, an emptied allergy list is saved as "none", and an emptied note as
// ''.
test.each([
  ['every step passed as it was', shownAnswers({}, profile), {}],
  ['another height', { height: '166' }, { height: 166 }],
  ['a height that nobody has', { height: '99' }, {}],
  ['another age', { age: '35' }, { birthday: `${year - 35}-01-01` }],
  ['a later morning', { wake: '8' }, { routine_type: '22:00-08:00', routine_wake_hour: 8 }],
  [
    'an allergy that was typed but not added',
    { allergies: { ticked: ['peanut'], own: [], typed: ' 猕猴桃 ' } },
    { allergies: ['peanut', '猕猴桃'] },
  ],
  ['the last allergy taken back', { allergies: { ticked: [], own: [] } }, { allergies: ['none'] }],
  ['an emptied note', { notes: ' ' }, { health_notes: '' }],
  [
    'another activity',
    { activity: 'active' },
    { activity_level: 'active', daily_life_activity_level: 'active' },
  ],
])('%s', (_, given, changes) => {
  expect(changesOf(given, profile)).toEqual(changes);
});

// An age of 36 matches the stored birthday, which therefore keeps its day and month; only a
// different age replaces it with the first of January.
test('the last save tells all that is settled, as it is stored', () => {
  expect(wholeProfile({ height: '166', age: '36' }, profile)).toMatchObject({
    gender: 'female',
    birthday: `${year - 36}-06-15`,
    height: 166,
    weight: 58.6,
    diet_goal: 'maintain',
    execution_mode: 'strict',
    medical_history: ['hypertension', '哮喘'],
    routine_type: '22:00 睡，06:00 起',
    routine_sleep_hour: 22,
  });
  expect(wholeProfile({ age: '35' }, profile).birthday).toBe(`${year - 35}-01-01`);
});
