/*
 * Judges two kinds of submission, new products and corrections to a label, through the same pair
 * of hooks: one returns an objection, the other writes the verdict. Both rely on objectionTo,
 * which looks for forbidden words first and only then lets faultOf judge the label. A verdict on a
 * product is merged into that product, while a correction keeps its own record and hands its label
 * to correctProduct once approved.
 */
import type { PackagedFoodCorrectionReason } from '@velmora/client';
import type { ReviewKind, Verdict } from '../reviews/reviewKinds';
import { collection } from '../server/store';
import { isForbidden } from '../social/forbiddenWords';
import { correctProduct, packagedProducts } from './packagedProducts';
import { faultOf, type PackageLabel } from './packageLabels';

interface Correction extends Partial<Verdict> {
  packaged_food_id: string;
  reason_type: PackagedFoodCorrectionReason;
  comment?: string;
  label: PackageLabel;
}

/** What people say a product's label should read. Changes nothing until it is approved. */
export const packagedCorrections = collection<Correction>('packaged_corrections');

function objectionTo(label: PackageLabel) {
  const { brand, product_name, display_name, flavor_text, ingredients_text } = label;
  const written = [brand, product_name, display_name, flavor_text, ingredients_text];
  return written.some((words) => words && isForbidden(words))
    ? '内容包含不适合公开的词语，请修改后重新提交。'
    : faultOf(label);
}

export const productReview: ReviewKind = {
  objection(context, id) {
    const product = context.own(packagedProducts).get(id);
    return product && objectionTo(product);
  },
  decide(context, id, verdict) {
    const product = context.own(packagedProducts).get(id);
    // Clearing review_note before the verdict is spread keeps an earlier note from outliving a
    // verdict that brings none.
    if (product) context.own(packagedProducts).put({ ...product, review_note: undefined, ...verdict });
  },
};

export const correctionReview: ReviewKind = {
  objection(context, id) {
    const correction = context.own(packagedCorrections).get(id);
    return correction && objectionTo(correction.label);
  },
  decide(context, id, verdict) {
    const correction = context.own(packagedCorrections).get(id);
    if (!correction) return;
    // The verdict is stored for a rejection too, so the record shows how it ended.
    context.own(packagedCorrections).put({ ...correction, ...verdict });
    if (verdict.review_status === 'approved') {
      correctProduct(context, correction.packaged_food_id, correction.label);
    }
  },
};
