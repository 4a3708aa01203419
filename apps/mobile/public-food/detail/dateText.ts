import { clockTime, todayKey } from '@velmora/domain';

/** '2026-05-20', or '2026-05-20 12:36'. A day alone stays the same day wherever one is. */
export function dateText(value?: string | null, withTime = false) {
  const text = String(value ?? '').trim();
  if (!text || text === 'null' || text === '<nil>') return '--';
  if (/^\d{4}-\d\d-\d\d$/.test(text) && !withTime) return text;
  const time = new Date(text);
  if (Number.isNaN(time.getTime())) return text;
  return withTime ? `${todayKey(time)} ${clockTime(time)}` : todayKey(time);
}
