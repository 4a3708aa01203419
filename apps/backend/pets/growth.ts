import type { Pet, PetEvent } from '@velmora/client';
import { recordDays } from '../accounts/profile';
import { recordsOfDay } from '../records/foodRecords';
import type { PersonalContext } from '../server/context';
import { day } from '../server/readers';
import { refuse } from '../server/refusal';
import { collection } from '../server/store';

const REWARD = 20;

/** The days whose reward has been collected. */
export const rewards = collection<{ date: string }>('pet_rewards', { day: ({ date }) => date });

const neededAt = (level: number) => level * 50;

/** From level to level it grows more slowly. */
export function growthOf(context: PersonalContext) {
  let level = 1;
  let experience = context.own(rewards).count() * REWARD;
  while (experience >= neededAt(level)) {
    experience -= neededAt(level);
    level++;
  }
  return {
    level,
    level_exp: experience,
    next_level_exp: neededAt(level),
    level_progress: Math.round((experience / neededAt(level)) * 100),
    total_events: recordDays(context),
  } satisfies Pet;
}

/** There is one a day, named by its date. */
export function eventOf(context: PersonalContext, date: string): PetEvent {
  const is_claimed = context.own(rewards).count({ day: date }) > 0;
  const has_meal = date <= context.today() && recordsOfDay(context, date).length > 0;
  return { id: date, is_claimed, can_claim: has_meal && !is_claimed, exp_reward: REWARD };
}

/** Tells what it has added: whoever asks twice, perhaps because the first answer was lost, gets nothing more. */
export function collectReward(context: PersonalContext, eventId: string) {
  const event = eventOf(context, day(eventId));
  if (event.is_claimed) return 0;
  if (!event.can_claim) throw refuse(409, '先记录一餐，再来领取今天的经验');
  context.own(rewards).put({ date: event.id });
  return REWARD;
}
