import { addDays, isCalendarDay } from '@velmora/domain';

export const validDate = (text: string) => isCalendarDay(text.trim());

/** Says of a typed day what its figures don't: '今天', '昨天', '周三'. */
export function dayHint(text: string, today: string) {
  const date = text.trim();
  if (!isCalendarDay(date)) return '';
  if (date === today) return '今天';
  if (date === addDays(today, -1)) return '昨天';
  return `周${'日一二三四五六'[new Date(date).getUTCDay()]}`;
}
