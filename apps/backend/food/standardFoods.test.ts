/*
 * Follows proposals for the food table through the test backend: one is refused with a note, a
 * later one is approved, and one without any source is turned away at once. The steps build on
 * each other, as the list at the end still holds what was proposed before.
 */
import { TestBackend } from '../testing/testBackend';

/**
 * A complete proposal without pictures, so its source text is the only evidence. The other
 * proposals are copies with one field changed.
 */
const yam = {
  canonical_name: '蒸山药',
  kcal_per_100g: 57,
  protein_per_100g: 1.9,
  carbs_per_100g: 12.4,
  fat_per_100g: 0.2,
  source_text: '中国食物成分表',
};

test('a proposal waits for its review and tells why it was refused', async () => {
  const backend = new TestBackend();
  const me = await backend.person();
  expect(await me.createFoodNutritionContribution(yam)).toMatchObject({ status: 'pending' });
  // Decided before the second proposal exists, so the refusal and its note can only hit the first.
  await backend.dev('POST /dev/reviews', { approve: false, note: '请补充照片', kind: 'standard_food' });
  await me.createFoodNutritionContribution({ ...yam, canonical_name: '蒸芋头' });
  // Newest first. As the lists are compared as a whole, it also shows that there are exactly two
  // entries and that the refused one stays visible.
  expect(await me.listMyFoodNutritionContributions()).toMatchObject([
    { canonical_name: '蒸芋头', status: 'pending' },
    { canonical_name: '蒸山药', status: 'rejected', review_note: '请补充照片' },
  ]);
  // Nobody has decided on the second proposal by hand; it is approved after this.
  await backend.pass(20);
  expect((await me.listMyFoodNutritionContributions())[0]).toMatchObject({ status: 'approved' });
  // A blank counts as no source, and there are no pictures either. Only a part of the message is
  // compared.
  await expect(me.createFoodNutritionContribution({ ...yam, source_text: ' ' })).rejects.toThrow(
    '至少填写一项',
  );
  // Comes last, so it isn't reached when an expectation above fails.
  await backend.remove();
});
