/*
 * Takes proposals for what 100 g of a food hold, checks them and hands them over for review. A
 * proposal is stored as pending among the person's own entries first, and then submitted under the
 * id it got there; the review later writes its status and note into the same entry. The list of a
 * person's proposals reads from that collection, so it shows decisions without further work.
 */
import type { FoodNutritionValues } from '@velmora/client';
import { submitForReview } from '../reviews/reviews';
import { ownPicture } from '../server/addresses';
import type { PersonalContext } from '../server/context';
import { list, number, optional, text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { standardFoods } from './standardFoodReview';

/**
 * The most pictures that one proposal may carry as evidence.
 */
const MOST_PICTURES = 5;

/**
 * Expects unchecked input and reads each field before anything is stored. Returns the entry as it
 * was stored, still pending.
 */
export function contributeFood(context: PersonalContext, given: Unchecked<FoodNutritionValues>) {
  // One reader for energy, protein, carbohydrates and fat, with the same bounds of 0 to 1000 and
  // the same message. Zero is fine for the nutrients: a food may well have no fat.
  const amount = (value: unknown) =>
    number(value, { least: 0, most: 1000, refusal: '营养数值有误，请按每 100g 填写' });
  // A missing source becomes an empty text, so that the check below and the stored entry needn't
  // tell missing from empty.
  const source_text =
    optional(given.source_text, (words) => text(words, '来源说明最多 1000 个字', 1000)) ?? '';
  // Each address goes through ownPicture together with the context of the person, and what that
  // returns is stored, not the address as given.
  const evidence_image_paths = list(
    given.evidence_image_paths ?? [],
    (address) => ownPicture(context, address),
    MOST_PICTURES,
  );
  // Either kind of evidence is enough, but one is needed. This can only be asked after both were
  // read, since blanks and missing lists have been evened out by then.
  if (!source_text && !evidence_image_paths.length) throw refuse(400, '来源说明和证据图片至少填写一项');
  const kcal_per_100g = amount(given.kcal_per_100g);
  // The reader above lets 0 pass, which is right for fat but not for energy, so energy is checked
  // once more.
  if (!kcal_per_100g) throw refuse(400, '热量必须大于 0');
  // The remaining fields are read while the entry is being put together, before `put` runs. If one
  // of them is refused with an error, nothing has been stored.
  const contribution = context.own(standardFoods).put({
    canonical_name: text(given.canonical_name, '请填写食物名称，最多 100 个字', 200),
    kcal_per_100g,
    protein_per_100g: amount(given.protein_per_100g),
    carbs_per_100g: amount(given.carbs_per_100g),
    fat_per_100g: amount(given.fat_per_100g),
    source_text,
    evidence_image_paths,
    status: 'pending',
    created_at: context.now.toISOString(),
  });
  // Has to follow `put`: the id comes from there, and the review looks the entry up by it among
  // the person's own foods. The kind must be the one under which the review of foods is known.
  submitForReview(context, 'standard_food', contribution.id);
  // This is the entry from before any decision. Later changes by the review are seen by reading
  // the collection again.
  return contribution;
}

/** Newest first. */
export const contributionsOf = (context: PersonalContext) =>
  context.own(standardFoods).newest({ limit: 200 });
