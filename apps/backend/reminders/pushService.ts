/*
 * Keeps one switch for push under a fixed id; until somebody sets it, push counts as available.
 */
import type { Context } from '../server/context';
import { collection } from '../server/store';

/** Of nobody: one for the whole service. */
const pushService = collection<{ available: boolean }>('push_service');

export const isPushAvailable = (context: Context) =>
  context.all(pushService).get('service')?.available ?? true;

export function switchPush(context: Context, available: boolean) {
  context.all(pushService).put({ id: 'service', available });
}
