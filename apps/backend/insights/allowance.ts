import { addDays } from '@velmora/domain';
import type { PersonalContext } from '../server/context';
import { refuse } from '../server/refusal';
import { collection } from '../server/store';

type Kind = 'reading' | 'focus_card';

const DAILY_LIMIT = 3;

/** What was written for a person, one for each time. */
const writings = collection<{ kind: Kind; date: string }>('writings', { day: ({ date }) => date });

export function allowance(context: PersonalContext, kind: Kind) {
  const used_today = context.own(writings).count({ day: context.today(), where: { kind } });
  return {
    daily_limit: DAILY_LIMIT,
    used_today,
    remaining_today: Math.max(0, DAILY_LIMIT - used_today),
  };
}

/** If the writing fails after this, its refusal takes the count back too. */
export function spend(context: PersonalContext, kind: Kind, refusal: string) {
  if (!allowance(context, kind).remaining_today) throw refuse(429, refusal);
  context.own(writings).removeAll({ to: addDays(context.today(), -1) });
  context.own(writings).put({ kind, date: context.today() });
  return allowance(context, kind);
}
