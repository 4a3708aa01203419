import { correctionReview, productReview } from '../food/packageReviews';
import { standardFoodReview } from '../food/standardFoodReview';
import { foodReview } from '../publicFood/foodReview';
import type { PersonalContext } from '../server/context';

export interface Verdict {
  review_status: 'approved' | 'rejected';
  /** Why it was refused, for whoever handed it in. */
  review_note?: string;
}

/** Something that others see only after it was looked at. */
export interface ReviewKind {
  /** What speaks against it, in words for whoever handed it in. */
  objection(context: PersonalContext, id: string): string | undefined;
  /** The thing may be deleted by then. */
  decide(context: PersonalContext, id: string, verdict: Verdict): void;
}

/** A family that has something else looked at adds its kind here. */
export const reviewKinds = {
  public_food: foodReview,
  packaged_food: productReview,
  packaged_correction: correctionReview,
  standard_food: standardFoodReview,
} satisfies Record<string, ReviewKind>;
