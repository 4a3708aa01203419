import type { PrivateMessage } from '@velmora/client';
import { addDays, clockTime, todayKey } from '@velmora/domain';
import { formatShortDate, readTime } from '../../shared/dateTexts';

const PAUSE_MS = 10 * 60_000;
const RECALL_MS = 15 * 60_000;

/** The time above a message, where there was a pause before it or nothing at all. */
export function timeDivider(message: PrivateMessage, previous: PrivateMessage | undefined, now: Date) {
  const time = readTime(message.created_at);
  if (!time) return undefined;
  const before = readTime(previous?.created_at);
  if (previous && !(before && Math.abs(time.getTime() - before.getTime()) > PAUSE_MS)) return undefined;
  const day = todayKey(time);
  const today = todayKey(now);
  if (day === today) return clockTime(time);
  return `${day === addDays(today, -1) ? '昨天' : formatShortDate(day)} ${clockTime(time)}`;
}

/** A clock that runs behind makes a message seem to come from the future; it is a new one. */
export function canBeRecalled({ created_at }: PrivateMessage, now = new Date()) {
  const time = readTime(created_at);
  return time !== undefined && now.getTime() - time.getTime() <= RECALL_MS;
}
