/*
 * Turns a supplement's serving count and schedule into short Chinese texts.
 */
import type { Supplement } from '@velmora/client';

/** Of how much one takes: '1粒', '2 × 1粒'. */
export function servingText(count: unknown, label = '') {
  // A missing count becomes NaN, which fails `> 0`, so it shows the bare name just as 0 and -1 do.
  const servings = Number(count);
  const name = label.trim() || '1份';
  return !(servings > 0) || servings === Infinity || servings === 1
    ? name
    : `${Number(servings.toFixed(3))} × ${name}`;
}

type Plan = Pick<Supplement, 'schedule_enabled' | 'schedule_time'>;

export function scheduleText({ schedule_enabled, schedule_time }: Plan) {
  if (!schedule_enabled) return '按需记录';
  return schedule_time ? `计划 ${schedule_time}` : '今日计划';
}
