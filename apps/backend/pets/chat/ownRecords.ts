/*
 * Tries a question against an ordered list of patterns and lets the first that fits build a reply
 * from expiry items, exercise logs, meals or sleep. The reading is passed as a function, so it is
 * worked out only once a pattern has matched. Every answer also has its own words for when nothing
 * is recorded.
 */
import { rangeLabel } from '@velmora/domain/petAnswer';
import { exerciseBetween } from '../../body/exerciseLogs';
import { nightOf } from '../../body/sleepRecords';
import { expiryDashboard } from '../../expiry/expiryItems';
import { timesEaten } from './eatingAnswers';
import type { Reading, Said } from './reading';

/** What their diary holds beside the nutrients of meals; nothing for all other questions. */
export function ownRecords(question: string, reading: () => Reading): Said | undefined {
  const found = RECORDS.find(([words]) => words.test(question));
  return found && { text: found[1](reading()) };
}

/**
 * The first match wins, so order matters where patterns overlap. "我冰箱里什么快过期了" fits the first: 我,
 * up to five characters, 什么, up to five more, 过期.
 */
const RECORDS: [words: RegExp, says: (reading: Reading) => string][] = [
  [/^(?:我|家里?|冰箱)[^，。]{0,5}(?:什么|哪些|啥|有没有)[^，。]{0,5}过期/, expiring],
  [/^我?(?:[这上本最]|近)[^，。]{0,5}(?:运动|锻炼|健身|跑步|训练)了?(?:几|多少)[次天回]/, exercised],
  [/^我(?:最近|平时|这周)?(?:最|经)常[吃喝](?:的是)?(?:什么|啥|哪)/, eatenMost],
  [/^我?昨[晚天]我?睡了?(?:几|多[少久长])[^，。]{0,4}$/, slept],
];

function expiring({ context }: Reading) {
  const { active_count: kept, preview_items: urgent } = expiryDashboard(context);
  if (!kept) return '保质期里还没有记录食物。买回来拍一张或者记一笔，我就能告诉你先吃哪样。';
  if (!urgent.length) return `记着的 ${kept} 样都还新鲜，不用急着吃。`;
  return `先吃这几样：${urgent.map(({ food_name, urgency_label }) => `${food_name}（${urgency_label}）`).join('、')}。已经过期的看清楚再决定，有异味、发霉就扔。`;
}

function exercised({ context, period }: Reading) {
  const { count, total_calories: energy } = exerciseBetween(context, period.from, period.to);
  const looked = rangeLabel(period.range);
  return count
    ? `${looked}记录了 ${count} 次运动，一共消耗约 ${energy} kcal。`
    : `${looked}还没有运动记录。动了就记一笔，散步也算。`;
}

function eatenMost({ period }: Reading) {
  const most = timesEaten(period).slice(0, 3);
  return most.length
    ? `${rangeLabel(period.range)}吃得最多的是${most.map(([name, count]) => `${name} ${count} 次`).join('、')}。`
    : '还没有饮食记录。记几顿，我就能告诉你。';
}

function slept({ context }: Reading) {
  // The night is looked up under today's date, though the question says yesterday.
  const minutes = nightOf(context, context.today())?.duration_minutes;
  if (!minutes) return '昨晚的睡眠还没有记录。记下几点睡、几点起，我就能告诉你。大人每晚睡七到九个小时正好。';
  // Tenths of an hour: 440 minutes give 7.3. The verdict uses the rounded value, so 418 minutes
  // count as 7 and are called enough.
  const hours = Math.round(minutes / 6) / 10;
  return `昨晚睡了 ${hours} 小时，${hours < 7 ? '少了点，今晚早半小时上床' : hours > 9 ? '比平常需要的多，困就白天多动动' : '正好'}。`;
}
