/*
 * Turns an analysis task from the backend into what the history shows of it: whether it is listed,
 * its title, sign, badge, time and calories. The functions are pure, keep no state and read the
 * task afresh, so they can be called in any order. Many fields may be absent or come under two
 * spellings, hence the chains of fallbacks, in which the first usable value wins. Where several
 * kinds could apply, the order of the checks decides.
 */
import type { AnalyzeHistoryTask as Task } from '@velmora/client';
import { addDays, clockTime, normalizeNumber, todayKey, toMealType } from '@velmora/domain';
import { isRunning } from '@velmora/domain/isRunning';
import { readTime } from '../shared/dateTexts';
import { userFacingMessage } from '../shared/errorTexts';
import { isPackaged, isText } from '../shared/food/analysisPages';

const hasFailed = ({ status }: Task) => status === 'failed' || status === 'timed_out';
/**
 * A failed packaged product is left out: it shows as failed but can't be retried from here.
 */
export const canRetry = (task: Task) => hasFailed(task) && !isPackaged(task);

/** The history is about food. Exercise, reports and the fridge have pages of their own. */
export function isListed(task: Task) {
  const { task_type: type = '', payload } = task;
  // Checked before the type, because these flags also come with types that would be listed.
  if (payload?.expiry_recognition || payload?.exercise) return false;
  // The pattern is anchored at the start, so 'food_text' and 'precision_plan' match but
  // 'public_food_library_text' doesn't.
  return isPackaged(task) || type === 'food' || /^(food|precision)_/.test(type);
}

/** Newest first; of what was analysed repeatedly there is one line. */
export function historyLines(tasks: Task[]) {
  const lines = new Map<string, Task>();
  for (const task of tasks) {
    const key = task.history_group_key || task.id;
    // The first task of a group stays, whatever its date, so the order of the input decides which
    // one represents the group.
    if (!lines.has(key)) lines.set(key, task);
  }
  // A missing or unreadable date gives NaN, which would upset the comparison below; as 0 it sorts
  // to the end.
  const madeAt = ({ created_at }: Task) => Date.parse(created_at ?? '') || 0;
  return [...lines.values()].sort((a, b) => madeAt(b) - madeAt(a));
}

export const mealOf = ({ payload }: Task) => toMealType(payload?.meal_type || payload?.mealType);

/**
 * A task without a date, or with a blank one, counts for today.
 */
export const dateOf = ({ payload }: Task) =>
  (payload?.date || payload?.recorded_on || payload?.recordedOn || '').trim() || todayKey();

/** In one line; some texts arrive percent-encoded. */
function plainText(value: unknown) {
  const inOneLine = (text: string) => text.replace(/\s+/g, ' ').trim();
  const text = inOneLine(String(value ?? ''));
  try {
    // Whitespace is folded again since decoding can bring out new line breaks, as from '%0A'. If
    // nothing but blanks come out, the undecoded text is kept.
    return inOneLine(decodeURIComponent(text)) || text;
  } catch {
    // Somebody wrote "100% 蛋白".
    return text;
  }
}

export function titleOf(task: Task) {
  const { status, text_input, result } = task;
  // Comes first so that the text of a refused task never appears as its title.
  if (status === 'violated') return '内容未通过审核';
  if (isText(task)) return plainText(text_input) || '文字记录';
  if (isPackaged(task)) {
    // Packaged products and nutrition labels keep the name in different places, and under two
    // field names.
    const product = result?.packaged_product ?? result?.nutrition;
    return (product?.product_name || product?.name || '包装食品识别').trim();
  }
  return (
    result?.items?.[0]?.name?.trim() ||
    result?.description?.trim().slice(0, 24) ||
    (status === 'done' ? '饮食分析结果' : '图片记录')
  );
}

/** 0 when the analysis tells none. */
export function caloriesOf({ result }: Task) {
  // A total of 0 or less is taken as missing, and the calories of the items are summed instead.
  const total = normalizeNumber(result?.total_calories);
  const items = result?.items ?? [];
  return total > 0 ? total : items.reduce((sum, item) => sum + normalizeNumber(item.nutrients?.calories), 0);
}

/** Stands where there is no picture. */
export function signOf(task: Task) {
  if (isPackaged(task)) return '包';
  if (!isText(task)) return '图';
  // Spreading splits by code points, so an emoji isn't cut in half as `slice` on the string would
  // do. '半 碗草莓' gives '半碗'; blank text gives '文'.
  return [...plainText(task.text_input).replace(/\s/g, '')].slice(0, 2).join('') || '文';
}

export function aboutLine(task: Task) {
  if (hasFailed(task)) return '识别没有成功，可用原内容重新识别';
  if (task.status === 'violated') return '内容审核未通过';
  const kind = isPackaged(task) ? '包装食品' : isText(task) ? '文字记录' : '图片记录';
  // Zero foods and no result at all are treated alike: the kind stands alone.
  const foods = task.result?.items?.length;
  return foods ? `${kind} · 识别出 ${foods} 项食物` : kind;
}

export const refusalOf = ({ status, error_message }: Task) =>
  status === 'violated' ? userFacingMessage(error_message, '该记录因内容问题不可查看') : undefined;

export type BadgeTone = 'processing' | 'done' | 'recorded' | 'waiting' | 'retry' | 'failed' | 'default';

export function badgeOf({ status, is_recorded }: Task): { label: string; tone: BadgeTone } {
  if (isRunning(status)) return { label: '正在识别', tone: 'processing' };
  switch (status) {
    case 'done':
      if (is_recorded === true) return { label: '已经记录', tone: 'recorded' };
      // Just an explicit false means waiting to be recorded; undefined says nothing about the
      // diary, so the task is merely done.
      return is_recorded === false
        ? { label: '等待记录', tone: 'waiting' }
        : { label: '已完成', tone: 'done' };
    case 'failed':
    case 'timed_out':
      return { label: '点我重试', tone: 'retry' };
    case 'violated':
      return { label: '未通过', tone: 'failed' };
    case 'cancelled':
      return { label: '已取消', tone: 'default' };
    default:
      // A status unknown here is shown as it came, instead of an empty badge or an error.
      return { label: status ?? '', tone: 'default' };
  }
}

/** '昨天 下午13:00' */
export function timeText({ created_at }: Task, now: Date) {
  const time = readTime(created_at);
  if (!time) return '';
  const clock = `${time.getHours() < 12 ? '上午' : '下午'}${clockTime(time)}`;
  // Days are compared by their calendar keys, not by elapsed hours: 23:00 is 'yesterday' one hour
  // after midnight's turn.
  const [day, today] = [todayKey(time), todayKey(now)];
  if (day === today) return `今天 ${clock}`;
  if (day === addDays(today, -1)) return `昨天 ${clock}`;
  // '2026-05-03' becomes '05/03'; the year is dropped, also for older years.
  return `${day.slice(5).replace('-', '/')} ${clock}`;
}

const PRECISE = ['strict', 'gemini35_flash', 'gemini35_flash_grouped'];

export function isPrecise({ execution_mode, payload }: Task) {
  // The first non-empty mode counts, so an ordinary mode on the task overrides a precise one in
  // the payload.
  const mode = execution_mode || payload?.execution_mode || payload?.executionMode || '';
  return PRECISE.includes(mode.trim());
}

/** Can be kept as a meal, whether or not it already is one. */
export const hasMeal = (task: Task) => task.status === 'done' && Boolean(task.result) && !isPackaged(task);

/** Was analysed, or still is, and never got into the diary. */
export const isUnrecorded = ({ status, is_recorded }: Task) =>
  ['pending', 'processing', 'failed', 'timed_out'].includes(status) ||
  (status === 'done' && is_recorded === false);
