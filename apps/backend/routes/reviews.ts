import { reviewKinds } from '../reviews/reviewKinds';
import { decideAll, review } from '../reviews/reviews';
import type { Family } from '../server/family';
import { flag, oneOf, optional, text } from '../server/readers';

/** Nobody asks for a review by itself: it follows from what is handed in. */
export const reviews: Family<{}> = {
  routes: {},
  dueTasks: [review],

  dev: {
    /** { approve, note?, kind? } decides all that waits, before it is approved by itself. */
    'POST /dev/reviews'({ body }, context) {
      const kinds = Object.keys(reviewKinds) as (keyof typeof reviewKinds)[];
      decideAll(
        context,
        flag(body.approve)
          ? { review_status: 'approved' }
          : { review_status: 'rejected', review_note: optional(body.note, (note) => text(note)) },
        optional(body.kind, (kind) => oneOf(kind, kinds)),
      );
    },
  },
};
