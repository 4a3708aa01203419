/*
 * Words the kind, text and time of a found entry for its card.
 */
import { todayKey } from '@velmora/domain';
import { formatShortDate, readTime, recentAge } from '../../shared/dateTexts';
import type { FeedEntry } from '../feedEntry';

/**
 * A kind that isn't listed is called '动态' by hitKind.
 */
const kinds: Partial<Record<string, string>> = {
  food_record: '饮食记录',
  exercise_log: '运动记录',
  circle_post: '圈子帖子',
  campus_food: '校园餐',
};

export const hitKind = ({ target_type }: FeedEntry) => kinds[target_type] ?? '动态';

/**
 * The first field that isn't empty wins, the description before the title; the kind is the last
 * resort.
 */
export function hitText(entry: FeedEntry) {
  const { description, title, body, exercise_desc } = entry.record;
  return (description || title || body || exercise_desc || hitKind(entry)).trim();
}

const DAY_MS = 86_400_000;

/** '刚刚', '59分钟前', '昨天' or '5月7日', in the phone's own time. */
export function hitTime({ record }: FeedEntry, now: Date) {
  // An empty record_time gives way to created_at, and a time that can't be read leaves the line
  // without one.
  const time = readTime(record.record_time || record.created_at);
  if (!time) return '';
  const age = recentAge(time, now);
  if (age) return age;
  return now.getTime() - time.getTime() < 2 * DAY_MS ? '昨天' : formatShortDate(todayKey(time));
}
