/*
 * Turns an entry into the short Chinese texts of its card: title, kind, corner tag and time. The
 * first three choose by `target_type` and fall back from the most specific field of the record to
 * a fixed phrase. Times are parsed to an instant first and then written out in China's time, as an
 * age, a clock of today or a date.
 */
import { MEAL_TYPE_LABELS, timeInChina } from '@velmora/domain';
import { recentAge } from '../shared/dateTexts';
import type { FeedEntry } from './feedEntry';

type Described = Pick<FeedEntry, 'target_type' | 'record'>;

export function feedTitle({ target_type, record }: Described) {
  // Trimming comes after the choice, so a title of blanks still wins over the body and ends as an
  // empty string.
  return String(titleIn(target_type, record)).trim();
}

function titleIn(type: FeedEntry['target_type'], record: FeedEntry['record']) {
  if (type === 'exercise_log')
    return record.exercise_desc || record.description || record.exercise_type || '运动打卡';
  if (type === 'circle_post') return record.title || record.body || '分享了一条动态';
  return record.title || record.description || record.items?.[0]?.name || '分享了一条饮食动态';
}

/** What was shared: "午餐", "运动打卡" … */
export function feedKind({ target_type, record: { meal_type } }: Described) {
  if (target_type === 'circle_post') return '自定义动态';
  if (target_type === 'exercise_log') return '运动打卡';
  if (target_type === 'campus_food') return '校园食堂';
  // A meal type without a label is shown as it came, rather than hidden.
  return meal_type ? (MEAL_TYPE_LABELS[meal_type] ?? meal_type) : '饮食记录';
}

const goals: Partial<Record<string, string>> = { fat_loss: '减脂', muscle_gain: '增肌', maintain: '维持' };

/** The word in the card's corner. */
export function feedTag({ target_type, record }: Described) {
  if (target_type === 'exercise_log') return record.exercise_type || '运动';
  if (target_type === 'campus_food') return '校园食堂';
  const goal = record.diet_goal;
  return goal && goal !== 'none' ? (goals[goal] ?? goal) : undefined;
}

const WITHOUT_ZONE = /^\d{4}-\d{2}-\d{2}[T\s]\d{2}:\d{2}(:\d{2}(\.\d+)?)?$/;

/** A time without a zone is China's, wherever the phone is. */
function parseFeedRecordTime(text: string) {
  const value = text.trim();
  // "2024-05-10 11:58" becomes "2024-05-10T11:58+08:00"; a text that names its zone is parsed
  // unchanged, and a blank one gives an invalid date.
  const time = new Date(WITHOUT_ZONE.test(value) ? `${value.replace(/\s/, 'T')}+08:00` : value || NaN);
  return Number.isNaN(time.getTime()) ? undefined : time;
}

/** '2分钟前 · 11:58', '5月9日 09:00' or '2023-12-31 23:00': the clock is China's too. */
export function formatFeedTime(text = '', now: number) {
  const time = parseFeedRecordTime(text);
  // What cannot be parsed is shown itself, cut to 16 characters, so "昨天" stays "昨天".
  if (!time) return text.slice(0, 16).replace('T', ' ');
  const [day = '', clock = ''] = chinaTime(time.getTime());
  // Up to a minute ahead counts as the present, which allows for clocks that differ a little;
  // anything later gets no age.
  const isAhead = time.getTime() - now >= 60_000;
  const age = isAhead ? undefined : recentAge(time, new Date(now));
  if (age) return `${age} · ${clock}`;
  const [today = ''] = chinaTime(now);
  if (day === today) return `今天 ${clock}`;
  const [year, month, date] = day.split('-');
  // Both years are China's, so at the turn of the year the short form follows China's calendar and
  // not the phone's.
  return year === today.slice(0, 4) ? `${Number(month)}月${Number(date)}日 ${clock}` : `${day} ${clock}`;
}

const chinaTime = (time: number) => (timeInChina(time) ?? '').slice(0, 16).split('T');
