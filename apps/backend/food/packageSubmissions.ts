/*
 * Takes what people send about packaged food and puts it up for review, either as a product or as
 * a correction to one. Both paths read the label with readLabel, store a record among the sender's
 * own and then call submitForReview with its id.
 */
import type { PackagedFoodPayload, PackagedFoodRoutes } from '@velmora/client';
import { submitForReview } from '../reviews/reviews';
import type { PersonalContext } from '../server/context';
import { oneOf, optional, text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { needProduct, packagedProducts, sameProduct } from './packagedProducts';
import { readLabel, type PackageLabel } from './packageLabels';
import { packagedCorrections } from './packageReviews';

/** A product is in the library once: whoever sends it again gets the one that is there, or changes their own. */
export function saveProduct(context: PersonalContext, given: Unchecked<PackagedFoodPayload>) {
  const label = readLabel(context, given);
  const same = sameProduct(context, label);
  // A match outside the sender's own records is returned untouched. Their own match is written
  // again under same.id, which sets it back to 'pending'.
  if (same && !context.own(packagedProducts).get(same.id)) return { item: same, already_saved: true };
  return { item: addProduct(context, label, same?.id) };
}

export function addProduct(context: PersonalContext, label: PackageLabel, id?: string, is_only_read?: true) {
  // Storing comes first because the review needs the id that put returns.
  const { user_id, ...product } = context
    .own(packagedProducts)
    .put({ ...label, id, review_status: 'pending', is_only_read });
  submitForReview(context, 'packaged_food', product.id);
  return product;
}

type Correction = PackagedFoodRoutes['POST /api/packaged-food/corrections']['body'];

const REASONS = [
  'nutrition_wrong',
  'name_wrong',
  'spec_wrong',
  'barcode_wrong',
  'duplicate',
  'other',
] as const;

/** A correction is a whole label: words that it leaves out aren't on the packet. */
const NO_WORDS = {
  brand: '',
  barcode: '',
  spec_text: '',
  flavor_text: '',
  package_category: '',
  ingredients_text: '',
};

export function proposeCorrection(context: PersonalContext, given: Unchecked<Correction>) {
  const product = needProduct(context, text(given.packaged_food_id));
  const reason_type = oneOf(given.reason_type, REASONS);
  const comment = optional(given.comment, (value) => text(value, '问题说明最多 300 个字', 300));
  if (reason_type === 'other' && !comment) throw refuse(400, '选择“其他问题”时请补充说明');
  // NO_WORDS goes first so that the words readLabel finds replace its blanks. correctProduct later
  // spreads this label over the product, where '' wipes the old words but a missing key would keep
  // them.
  const label = { ...NO_WORDS, ...readLabel(context, given, product.source_image_urls) };
  const { id } = context
    .own(packagedCorrections)
    .put({ packaged_food_id: product.id, reason_type, comment, label });
  submitForReview(context, 'packaged_correction', id);
  return { message: '后台审核通过后才会更新正式包装食品库。' };
}
