/*
 * Checks that the hash stays within 32 bits and that seeded looks respect recorded features.
 */
import { derivePetAppearance, stableHash } from './petLooks';

test.each([
  ['', 0],
  ['ab', 97 * 31 + 98],
  // Beyond 32 bits it begins anew.
  ['guest:animal', 3_668_838_878],
])('%j hashes to %i', (text, hash) => {
  expect(stableHash(text)).toBe(hash);
});

test('a look keeps what its record says and takes the rest from its seed', () => {
  const seeded = derivePetAppearance({ pet_seed: 'a1', name: '禾禾' });
  // The name serves as seed when `pet_seed` is missing, and an empty accessory counts as left
  // open.
  expect(derivePetAppearance({ name: 'a1', color: 'grape', accessory: '' })).toEqual({
    ...seeded,
    color: 'grape',
  });
  expect(derivePetAppearance().seed).toBe('guest');
});
