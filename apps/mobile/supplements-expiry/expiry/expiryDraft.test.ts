/*
 * Checks how drafts are filled from stored and recognised foods, what keeps them from being saved,
 * and how they merge. Dates that depend on today are computed with the same helpers as in the
 * code, so the tests hold on any day.
 */
import { addDays, todayKey } from '@velmora/domain';
import { foodExpiryItem } from '../../shared/testing/examples';
import {
  createEmptyExpiryDraft,
  CUSTOM,
  expiryDraftErrors,
  expiryDraftFromItem,
  expiryDraftFromRecognition,
  expiryItemInput,
  withoutMissing,
  withRecognisedFoods,
  type ExpiryDraft,
} from './expiryDraft';

const draft = (fields: Partial<ExpiryDraft> = {}): ExpiryDraft => ({
  ...createEmptyExpiryDraft(),
  ...fields,
});

// The first two rows differ only in the attempt to save: an untouched card stays quiet until then.
// Of the dates, 2026-9-5 lacks its zeros and 2026 has no 29 February, while 2028 does.
test.each<[Partial<ExpiryDraft>, boolean, string[]]>([
  [{}, false, []],
  [{}, true, ['foodName']],
  [{ quantityNote: '2 盒' }, false, ['foodName']],
  [{ sourceType: 'ai' }, false, ['foodName']],
  [{ foodName: '牛奶' }, true, []],
  [{ foodName: '牛奶', category: CUSTOM }, false, ['category']],
  [{ foodName: '牛奶', expireDate: '2026-9-5' }, false, ['expireDate']],
  [{ foodName: '牛奶', expireDate: '2026-02-29' }, false, ['expireDate']],
  [{ foodName: '牛奶', expireDate: '2028-02-29' }, false, []],
])('%o, tried to save: %s, lacks %j', (fields, attempted, errors) => {
  expect(Object.keys(expiryDraftErrors(draft(fields), attempted))).toEqual(errors);
});

test('a category of one’s own is shown and sent as such', () => {
  const own = expiryDraftFromItem(foodExpiryItem({ category: '宠物粮' }));
  expect(own).toMatchObject({ category: '宠物粮', customCategory: '宠物粮' });
  expect(expiryItemInput(own).category).toBe('宠物粮');
  // Without a category the listed fallback is used, which leaves the own one empty. A stored food
  // without a date gets today, not the three days of a new card.
  const none = expiryDraftFromItem(foodExpiryItem({ category: '', expire_date: undefined }));
  expect(none).toMatchObject({ category: '其他', customCategory: '', expireDate: todayKey() });
});

// A stated date wins over the suggested days. Zero days must count as today instead of falling
// back to the usual three.
test.each([
  [{ expire_date: '2026-09-05T00:00:00Z', suggested_days: 3 }, '2026-09-05'],
  [{ suggested_days: 0 }, todayKey()],
  [{}, addDays(todayKey(), 3)],
])('a food recognised with %o expires on %s', (found, expireDate) => {
  expect(expiryDraftFromRecognition(found)).toMatchObject({ expireDate, sourceType: 'ai' });
});

test('recognised foods take the place of a lone empty card only', () => {
  const found = [draft({ sourceType: 'ai' })];
  const named = draft({ foodName: '牛奶' });
  expect(withRecognisedFoods([draft()], found)).toEqual(found);
  expect(withRecognisedFoods([named], found)).toEqual([named, ...found]);
  // Two empty cards stay, because just a single one makes way.
  const two = [draft(), draft()];
  expect(withRecognisedFoods(two, found)).toEqual([...two, ...found]);
});

test('a changed field is no longer missing, however its key is written', () => {
  expect(withoutMissing([' Expire_Date ', 'note'], 'expire_date')).toEqual(['note']);
});
