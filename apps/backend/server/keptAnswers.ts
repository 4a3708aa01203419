import type { FastifyRequest } from 'fastify';
import type { Context } from './context';
import { collection } from './store';

const MINUTES = 10;

/** Each with the moment at which it was given, by which they are found and forgotten. */
const keptAnswers = collection<{ at: string; answer: unknown }>('kept_answers', { day: ({ at }) => at });

/**
 * Does what a request asks for, or gives the first answer again if this person has sent it before:
 * somebody whose answer was lost saves anew, and must not have two meals then. Together with all that
 * was written or not at all, so call it within the transaction. A refusal has written nothing and isn't
 * kept. Of two that come at the same time, the later one gets the answer of the other.
 */
export function answerOnce(context: Context, request: FastifyRequest, work: () => unknown) {
  const key = request.headers['idempotency-key'];
  if (request.method !== 'POST' || !key || !context.user) return work();
  const kept = context.as(context.user).own(keptAnswers);
  const id = [context.user.id, request.url, key].join(' ');
  const known = kept.get(id);
  if (known) return known.answer;

  const answer = work() ?? null;
  context
    .all(keptAnswers)
    .removeAll({ to: new Date(context.now.getTime() - MINUTES * 60_000).toISOString() });
  // Nobody who reads the store may sign in with what lies there.
  if (!Object.hasOwn(Object(answer), 'access_token')) kept.put({ id, at: context.now.toISOString(), answer });
  return answer;
}

/** What others were told lately may name somebody who leaves. */
export function forgetAnswersAbout({ id, nickname }: { id: string; nickname: string }, context: Context) {
  for (const mentioning of [id, nickname]) context.all(keptAnswers).removeAll({ mentioning });
}
