/*
 * Pins down the rules of the pet home model without rendering anything: which looks are offered,
 * which one is worn, how a look is described, and which names are refused. The candidates below
 * are shared by the tables, which vary the pet around them.
 */
import type { Pet, PetAppearanceCandidate } from '@velmora/client';
import { candidatesOf, hasPixelPicture, isWorn, nameFault, styleLine } from './petHomeModel';

/**
 * Fills in the id, so that a test names only the fields it is about.
 */
const candidate = (fields: Partial<PetAppearanceCandidate>): PetAppearanceCandidate => ({
  id: 'x',
  ...fields,
});
const mushroom = candidate({ id: 'bramo-01', builtin_avatar_id: 'bramo-01' });
const cat = candidate({ id: 'cat', builtin_avatar_id: '', pet_seed: 'a1' });
/**
 * A built-in avatar the app doesn't support; no row below may offer it.
 */
const fromLater = candidate({ id: 'later', builtin_avatar_id: 'later-09' });

// Either flag alone brings in the generated look. Without them only the supported built-in one is
// left.
test.each<[Pet, string[]]>([
  [{ needs_selection: true }, ['cat', 'bramo-01']],
  [{ free_profile_rematch_available: true }, ['cat', 'bramo-01']],
  [{}, ['bramo-01']],
])('%o is offered %o', (pet, ids) => {
  const { generated, builtIn } = candidatesOf({ ...pet, selection_candidates: [mushroom, cat, fromLater] });
  // Generated looks are put first, which is why cat precedes bramo-01 although the input has them
  // the other way round.
  expect([...generated, ...builtIn].map(({ id }) => id)).toEqual(ids);
});

// A built-in look needs both type and id to match. A generated one needs an equal seed and no
// built-in avatar on the pet; two missing seeds don't count as equal.
test.each<[string, PetAppearanceCandidate, Pet | undefined, boolean]>([
  ['the built-in one', mushroom, { avatar_type: 'builtin_person', builtin_avatar_id: 'bramo-01' }, true],
  [
    'a built-in one of another type',
    mushroom,
    { avatar_type: 'pixel', builtin_avatar_id: 'bramo-01' },
    false,
  ],
  ['the generated one', cat, { pet_seed: 'a1' }, true],
  ['a generated one under a built-in one', cat, { pet_seed: 'a1', builtin_avatar_id: 'bramo-01' }, false],
  ['one without a seed', candidate({}), {}, false],
  ['any without a pet', cat, undefined, false],
])('%s is worn or not', (_, look, pet, worn) => {
  expect(isWorn(look, pet)).toBe(worn);
});

test('a look tells its style, and how well it suits when that is known', () => {
  // A score of 0 is still a known score and has to be shown.
  expect(styleLine(candidate({ style: 'pretty', score: 0 }))).toBe('漂亮亲和 · 0');
  expect(styleLine(candidate({}))).toBe('候选外观');
});

test('only a picture from a photo can be made anew from one', () => {
  const pixel_avatar_url = 'https://pets/idle.png';
  expect(
    [{ pixel_avatar_url }, { pixel_avatar_url, avatar_type: 'generated' }, {}, undefined].map(
      hasPixelPicture,
    ),
  ).toEqual([true, false, false, false]);
});

// The second name has 13 characters, one over the limit of 12. Spaces around a name are not
// counted.
test.each([
  ['  ', '请输入宠物名字'],
  ['一二三四五六七八九十一二三', '宠物名字过长'],
  // Each of these counts once, though it takes two units.
  ['🌱'.repeat(12), undefined],
  [' 禾禾 ', undefined],
])('%j as a name', (name, title) => {
  expect(nameFault(name)?.[0]).toBe(title);
});
