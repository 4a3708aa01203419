/*
 * Answers what a diary question may want besides meals: food that is about to expire, water,
 * exercise and sleep. Each function looks up its records through the context of the reading and
 * returns a finished sentence. Where nothing is recorded, the answer says so instead of reporting
 * a zero.
 */
import { addDays } from '@velmora/domain';
import { exerciseBetween } from '../../../body/exerciseLogs';
import { healthProfile } from '../../../body/healthProfile';
import { nightOf } from '../../../body/sleepRecords';
import { waterDays, waterGoal } from '../../../body/water';
import { expiryDashboard } from '../../../expiry/expiryItems';
import type { Reading } from '../reading';
import type { Span } from './times';

export function expiring({ context }: Reading) {
  const { active_count: kept, preview_items: urgent } = expiryDashboard(context);
  if (!kept) return '保质期里还没有记录食物。买回来拍一张或者记一笔，我就能告诉你先吃哪样。';
  if (!urgent.length) return `记着的 ${kept} 样都还新鲜，不用急着吃。`;
  return `先吃这几样：${urgent.map(({ food_name, urgency_label }) => `${food_name}（${urgency_label}）`).join('、')}。已经过期的看清楚再决定，有异味、发霉就扔。`;
}

export function drunk({ context }: Reading, { name, from, to }: Span) {
  // waterDays is given only the start, so days after the end of the span are dropped here.
  const days = waterDays(context, from).filter(({ date }) => date <= to);
  const goal = waterGoal(context);
  if (!days.length) return `${name}还没有喝水记录。一天喝 ${goal} ml 左右，约 ${Math.round(goal / 250)} 杯。`;
  const total = days.reduce((sum, day) => sum + day.total, 0);
  // The average is over days with a record, not over the whole span: 6000 ml on 3 recorded days of
  // a week gives 2000 ml.
  if (from < to) {
    const enough = days.filter(({ total }) => total >= goal).length;
    return `${name}有 ${days.length} 天记了喝水，平均一天 ${Math.round(total / days.length)} ml，${enough} 天喝到了目标 ${goal} ml。`;
  }
  const verdict = total < goal ? `还差 ${goal - total} ml` : '喝够了';
  return `${name}喝了 ${total} ml 水，目标 ${goal} ml，${verdict}。`;
}

export function exercised({ context }: Reading, { name, from, to }: Span) {
  const { count, total_calories: energy } = exerciseBetween(context, from, to);
  const { tdee } = healthProfile(context);
  // The usual energy of one day is told only beside a single day, as it can't be compared with a
  // total of several.
  const usual = tdee && from === to ? `平常一天一共消耗约 ${Math.round(tdee)} kcal，不动也在消耗。` : '';
  return count
    ? `${name}记录了 ${count} 次运动，一共消耗约 ${energy} kcal。${usual}`
    : `${name}还没有运动记录。动了就记一笔，散步也算。${usual}`;
}

/** A night belongs to the day on which somebody wakes. */
export function slept({ context }: Reading, { name, from }: Span) {
  // "昨天" means the night that began yesterday, which is kept under today, hence one day is added.
  // Other spans use their first day as it is.
  const isLastNight = name === '昨天';
  const called = isLastNight ? '昨晚' : name;
  const minutes = nightOf(context, isLastNight ? addDays(from, 1) : from)?.duration_minutes;
  if (!minutes)
    return `${called}的睡眠还没有记录。记下几点睡、几点起，我就能告诉你。大人每晚睡七到九个小时正好。`;
  // Rounds to a tenth of an hour: 440 minutes become 73 tenths, so 7.3 hours.
  const hours = Math.round(minutes / 6) / 10;
  return `${called}睡了 ${hours} 小时，${hours < 7 ? '少了点，今晚早半小时上床' : hours > 9 ? '比平常需要的多，困就白天多动动' : '正好'}。`;
}
