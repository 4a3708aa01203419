import { clockTime, todayKey } from '@velmora/domain';

/** A time as the backend writes it; one without a zone is the device's own. */
export function readTime(value?: string | null) {
  const time = new Date(
    String(value ?? '')
      .trim()
      .replace(' ', 'T') || NaN,
  );
  return Number.isNaN(time.getTime()) ? undefined : time;
}

/** '2026-05-07' as '5月7日' */
export function formatShortDate(dayKey: string) {
  const [, month, day] = dayKey.split('-');
  return month && day ? `${Number(month)}月${Number(day)}日` : dayKey;
}

/** '今天 08:05', otherwise '5月7日 08:05' */
export function formatDateTime(value: string | null | undefined, now: Date) {
  const time = readTime(value);
  if (!time) return (value ?? '').slice(0, 16).replace('T', ' ');
  const day = todayKey(time);
  return `${day === todayKey(now) ? '今天' : formatShortDate(day)} ${clockTime(time)}`;
}

/** '刚刚', '5分钟前' or '3小时前'; nothing for what is a day old, which each page dates in its own way. */
export function recentAge(time: Date, now: Date) {
  const minutes = Math.floor((now.getTime() - time.getTime()) / 60_000);
  if (minutes < 1) return '刚刚';
  if (minutes < 60) return `${minutes}分钟前`;
  return minutes < 24 * 60 ? `${Math.floor(minutes / 60)}小时前` : undefined;
}

/** 450 as '7小时30分' */
export function sleepDurationLabel(minutes: number) {
  const rest = minutes % 60;
  return `${Math.floor(minutes / 60)}小时${rest ? `${rest}分` : ''}`;
}
