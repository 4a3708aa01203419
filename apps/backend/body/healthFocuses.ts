/*
 * Keeps the health directions a person has worded, up to a fixed number, and answers each change
 * with the whole list as it then stands. The cards stored with a focus stay out of these answers.
 */
import type { HealthFocus, StatsRange } from '@velmora/client';
import type { Card } from '../insights/riskCard';
import type { PersonalContext } from '../server/context';
import { text } from '../server/readers';
import { refuse } from '../server/refusal';
import { collection } from '../server/store';

export const MOST_FOCUSES = 5;

export interface StoredFocus extends Omit<HealthFocus, 'id'> {
  /** As last written, with the day and the records on which they rest. */
  cards?: Partial<Record<StatsRange, { card: Card; date: string; marks: string[] }>>;
}

/** Health directions that people have put into their own words. */
export const healthFocuses = collection<StoredFocus>('health_focuses', {
  missing: '这个关注方向不存在或已被删除',
});

function focusesOf(context: PersonalContext) {
  // Picks id and label by name, so that cards and other stored fields don't get into the answer.
  return context
    .own(healthFocuses)
    .list()
    .map(({ id, label }) => ({ id, label }));
}

export function addFocus(context: PersonalContext, given: unknown) {
  const label = text(given, '关注方向请控制在 12 字以内', 12);
  const known = context.own(healthFocuses).find({ label });
  // Comes before the limit: with five focuses stored, adding one of them again still answers with
  // its id instead of a refusal.
  if (known) return { focuses: focusesOf(context), focus_id: known.id, already_exists: true };
  if (focusesOf(context).length >= MOST_FOCUSES) throw refuse(400, `最多添加 ${MOST_FOCUSES} 个关注方向`);
  // Put without cards, which are optional for this reason.
  const { id } = context.own(healthFocuses).put({ label });
  return { focuses: focusesOf(context), focus_id: id, already_exists: false };
}

export function removeFocus(context: PersonalContext, id: string) {
  context.own(healthFocuses).take(id);
  return { focuses: focusesOf(context) };
}
