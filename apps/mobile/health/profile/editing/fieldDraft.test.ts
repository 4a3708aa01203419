/*
 * Tests the way from a stored profile through a draft to what is sent, without any views. They
 * cover confirming untouched fields, a list entry not yet added, and input that is refused.
 */
import type { HealthProfile } from '@velmora/client';
import { changesOf, draftOf, type EditedField, type FieldDraft } from './fieldDraft';

/**
 * Holds values the editors don't offer, such as 'very_active' and 'strict_web_search'. The sleep
 * hour 0 contradicts the 23:30 in the text, to show that the hour's own field wins and that 0 is
 * not taken for missing.
 */
const profile: HealthProfile = {
  gender: 'other',
  birthday: '1990-06-05T00:00:00Z',
  height: 170.5,
  activity_level: 'very_active',
  execution_mode: 'strict_web_search',
  health_condition: {
    medical_history: ['diabetes', '哮喘'],
    allergies: ['none'],
    routine_type: '23:30 睡，07:00 起',
    routine_sleep_hour: 0,
  },
};

// Confirming an untouched draft may still change the stored form: the time is cut off the
// birthday, and an absent list is sent as 'none'.
test.each<[EditedField, object]>([
  ['gender', { gender: 'other' }],
  ['birthday', { birthday: '1990-06-05' }],
  ['height', { height: 170.5 }],
  ['daily_life_activity_level', { daily_life_activity_level: 'active', activity_level: 'active' }],
  ['execution_mode', { execution_mode: 'strict' }],
  ['medical_history', { medical_history: ['diabetes', '哮喘'] }],
  ['diet_preference', { diet_preference: ['none'] }],
  ['allergies', { allergies: ['none'] }],
  ['routine_type', { routine_type: '00:00 睡，07:00 起', routine_sleep_hour: 0, routine_wake_hour: 7 }],
  ['health_notes', { health_notes: '' }],
])('%s confirmed as it was', (field, changes) => {
  expect(changesOf(field, draftOf(field, profile))).toEqual({ changes });
});

test('an entry that is still being written is part of what is confirmed', () => {
  const draft = (typed: string, renamed?: string) => ({
    ...draftOf('medical_history', profile),
    choices: { ticked: ['diabetes', '哮喘'], own: ['哮喘'], typed, renamed },
  });
  // Three cases: a new name is appended, a rename keeps the place of the old entry, and a name
  // already listed is not doubled.
  const listAfter = (typed: string, renamed?: string) => changesOf('medical_history', draft(typed, renamed));
  expect(listAfter('胃炎')).toEqual({ changes: { medical_history: ['diabetes', '哮喘', '胃炎'] } });
  expect(listAfter('胃炎', '哮喘')).toEqual({ changes: { medical_history: ['diabetes', '胃炎'] } });
  expect(listAfter('哮喘')).toEqual({ changes: { medical_history: ['diabetes', '哮喘'] } });
});

// Values just outside the limits: 99.9 is under 100, 200.1 is over 200, 2023 has no 29 February,
// and hours end at 23.
test.each<[EditedField, Partial<FieldDraft>, string]>([
  ['height', { text: '99.9' }, '身高不正确'],
  ['weight', { text: '200.1' }, '体重不正确'],
  ['weight', { text: '' }, '体重不正确'],
  ['birthday', { birthday: ['2023', '2', '29'] }, '日期不正确'],
  ['routine_type', { hours: ['23', '24'] }, '作息时间不正确'],
])('%s refuses %o', (field, given, title) => {
  expect(changesOf(field, { ...draftOf(field, {}), ...given })).toEqual({
    refusal: { title, message: expect.any(String) },
  });
});
