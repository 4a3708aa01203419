import type { Supplement } from '@velmora/client';
import { todayKey } from '@velmora/domain';
import { apiClient } from '../apiClient';

/** Of requests that were never answered, by supplement and day. The intake may have been stored all the same. */
const unanswered = new Map<string, string>();

/** Records what one usually takes of it, for today. A tap repeated after a failure counts once. */
export async function recordSupplement(
  { id, default_servings }: Pick<Supplement, 'id' | 'default_servings'>,
  source: 'home_quick_log' | 'quick_log',
) {
  const today = `${id}:${todayKey()}`;
  const fresh = source === 'home_quick_log' ? `home:${id}:${Date.now()}` : `${today}:${Date.now()}`;
  const idempotency_key = unanswered.get(today) ?? fresh;
  unanswered.set(today, idempotency_key);
  const intake = await apiClient.recordSupplementIntake(id, {
    servings: default_servings,
    source,
    idempotency_key,
  });
  unanswered.delete(today);
  return intake;
}
