/*
 * Pins down how looks are scored, merged and filtered, using the real tables and hash, so a change
 * to either can move the expected numbers.
 */
import { archetypeMatch, labVariants, makePetLabVariant, noFilters, passes } from './labVariants';

const seed = 'a1';

// Place 10 gives 72 + 70 % 24 = 94, place 11 gives 72 + 77 % 24 = 77. NaN counts as a given score,
// and fails both bounds, hence risky.
test.each([
  // Without a score the place decides.
  [{}, 10, 94, 'pretty', []],
  [{}, 11, 77, 'quirky', []],
  [{ score: 67 }, 0, 67, 'risky', ['颜色或配饰需要收敛，避免太刺眼']],
  [{ score: NaN }, 0, NaN, 'risky', ['颜色或配饰需要收敛，避免太刺眼']],
])('%o at %i scores %d and is %s', (fields, index, score, displayStyle, riskReasons) => {
  expect(makePetLabVariant({ id: 'x', ...fields }, index)).toMatchObject({
    score,
    displayStyle,
    riskReasons,
  });
});

test('strengths are the reasons that are given, even none', () => {
  const strengths = (match_reasons?: string[]) =>
    makePetLabVariant({ id: 'x', pet_seed: seed, shape: 'bean', match_reasons }, 0).strengths;
  expect(strengths(['一', '二', '三'])).toEqual(['一', '二']);
  expect(strengths([])).toEqual([]);
  // Without a colour the text says 默认, although the variant's own colour is filled from the table.
  expect(strengths()).toEqual([
    expect.stringMatching(/^默认色/),
    expect.stringMatching(/^豆豆和.+感组合稳定$/),
  ]);
});

test('samples stand beside the own look and those on offer, without looking like one of them', () => {
  expect(labVariants(undefined)).toHaveLength(32);
  const own = {
    pet_seed: seed,
    name: '禾禾',
    color: 'mint',
    shape: 'round',
    pattern: 'pattern-1',
    accessory: 'bow',
  };
  const variants = labVariants({
    ...own,
    selection_candidates: [
      { id: 'twin', ...own },
      { id: 'other', ...own, color: 'berry' },
    ],
  });
  // The twin has the companion's name and features, so it is dropped; 'other' differs in colour.
  // That leaves 32 samples plus two.
  expect(variants.slice(0, 3).map(({ id }) => id)).toEqual(['current', 'other', 'sample-mint-round-0']);
  expect(variants).toHaveLength(34);
});

test('an archetype lets its own looks pass, and of the others those that match best', () => {
  const variants = labVariants(undefined);
  const filters = { ...noFilters, archetype: 'gentle_healer' };
  const passing = variants.filter((variant) => passes(variant, filters));
  const matches = passing.map((variant) => archetypeMatch(variant, filters.archetype));
  // Looks of the chosen archetype match with 8, others with 6 at most, so 7 can't occur.
  expect(new Set(matches)).toEqual(new Set([6, 8]));
  expect(matches.filter((match) => match === 8)).toHaveLength(
    variants.filter(({ archetype }) => archetype === 'gentle_healer').length,
  );
  // Quality and colour narrow what the archetype let through; they don't replace it.
  expect(
    passing.filter((variant) => passes(variant, { ...filters, quality: 'risky', color: 'mint' })),
  ).toEqual(passing.filter(({ displayStyle, color }) => displayStyle === 'risky' && color === 'mint'));
});
