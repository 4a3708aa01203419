import { accounts } from '../accounts/accounts';
import type { Context, PersonalContext } from '../server/context';
import { dueTask } from '../server/dueTasks';
import { collection, type Stored } from '../server/store';
import { reviewKinds, type Verdict } from './reviewKinds';

interface ReviewFields {
  kind: keyof typeof reviewKinds;
  subject_id: string;
  created_at: string;
}

/** What waits to be looked at. Belongs to whoever handed it in, and is gone once it is decided. */
export const reviews = collection<ReviewFields>('reviews');

const REVIEW_MS = 15_000;

/** Handed in again, a thing waits once, for its latest state. */
export function submitForReview(context: PersonalContext, kind: ReviewFields['kind'], subject_id: string) {
  const created_at = context.now.toISOString();
  const { id } = context.own(reviews).put({ id: `${kind}:${subject_id}`, kind, subject_id, created_at });
  context.later(review, REVIEW_MS, { id, created_at });
}

/** Approves whatever nobody has decided otherwise and nothing speaks against. */
export const review = dueTask<{ id: string; created_at: string }>('review', ({ id, created_at }, context) => {
  const waiting = context.own(reviews).find({ id, created_at });
  if (!waiting) return;
  const note = reviewKinds[waiting.kind].objection(context, waiting.subject_id);
  decide(
    context,
    waiting,
    note ? { review_status: 'rejected', review_note: note } : { review_status: 'approved' },
  );
});

/** Decides everything that waits, or what waits of one kind. */
export function decideAll(context: Context, verdict: Verdict, kind?: ReviewFields['kind']) {
  for (const waiting of context.all(reviews).list({ where: kind && { kind } })) {
    decide(context.as(context.all(accounts).need(waiting.user_id)), waiting, verdict);
  }
}

function decide(context: PersonalContext, { id, kind, subject_id }: Stored<ReviewFields>, verdict: Verdict) {
  context.own(reviews).remove(id);
  reviewKinds[kind].decide(context, subject_id, verdict);
}
