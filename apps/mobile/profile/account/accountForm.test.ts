/*
 * Checks how typed account fields become errors, a dirty flag and a save request, and how phone
 * numbers are masked for display. The form cases lay a few typed fields over the untouched form,
 * so a row names just what the person did. Error keys are compared as an ordered list, which ties
 * the expectations to the order in which accountForm spreads its errors.
 */
import type { UserProfile } from '@velmora/client';
import { accountForm, maskPhone, untouched, type AccountFields } from './accountForm';

const bound: UserProfile = { id: 'me', telephone: '13800000001', has_password: true };
/**
 * The blanks around next are cut before the two entries are compared, so both count as the same 14
 * characters.
 */
const newPassword = { next: ' battery staple ', again: 'battery staple' };

test.each([
  ['+86 138-0000-0001', '138****0001'],
  ['8613800000001', '138****0001'],
  // A number of eleven digits may begin like the country.
  ['86138000000', ''],
  ['12345678901', ''],
  [undefined, ''],
])('%s is shown as "%s"', (phone, shown) => {
  expect(maskPhone(phone)).toBe(shown);
});

test.each<[string, UserProfile, Partial<AccountFields>, string[], boolean]>([
  ['nothing typed', bound, {}, ['current', 'next', 'again'], false],
  [
    'the bound phone in another way of writing',
    bound,
    { phone: '138 0000 0001' },
    ['current', 'next', 'again'],
    false,
  ],
  ['a new password', bound, { ...newPassword, current: 'correct horse' }, [], true],
  ['a new password without the old one', bound, newPassword, ['current'], true],
  [
    'another phone without its code',
    bound,
    { ...newPassword, current: 'x', phone: '13900000002' },
    ['code'],
    true,
  ],
  [
    'another phone with its code',
    bound,
    { ...newPassword, current: 'x', phone: '13900000002', code: '123456' },
    [],
    true,
  ],
  ['a first password', { id: 'me', telephone: '13800000001' }, newPassword, [], true],
  ['blanks only', bound, { next: ' ' }, ['current', 'next', 'again'], true],
  ['no phone at all', { id: 'me' }, newPassword, ['phone'], true],
])('%s', (_, profile, fields, missing, dirty) => {
  // In the row with blanks only, next trims to nothing and fails both password rules, yet the raw
  // blank still makes the form dirty.
  const form = accountForm(profile, { ...untouched, ...fields });
  expect(Object.keys(form.errors)).toEqual(missing);
  expect(form.dirty).toBe(dirty);
  expect(form.complete).toBe(dirty && missing.length === 0);
});

test('a save sends the plain phone, trimmed passwords, and a code only for another phone', () => {
  // The phone is untouched, so the typed code must be left out of the request.
  const fields = { ...untouched, ...newPassword, current: ' correct horse ', code: '123456' };
  expect(accountForm(bound, fields).request).toEqual({
    phone: '13800000001',
    password: 'battery staple',
    currentPassword: 'correct horse',
    verificationCode: undefined,
  });
});
