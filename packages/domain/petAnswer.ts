import type { StatsSummary } from './records/statsSummary';

/** What stands below an answer of the companion: the same while it is new and after it was stored. */

export const rangeLabel = (range?: string) => (range === 'month' ? '最近 30 天' : '最近 7 天');

const MOST_CLUES = 4;

/** The figures on which an answer rests, then its own points. */
export function buildClues(stats: StatsSummary | undefined, answer: string) {
  return [...(stats ? figuresOf(stats) : []), ...splitInsightLines(answer)].slice(0, MOST_CLUES);
}

const whole = (amount = 0) => Math.round(amount);

function figuresOf(stats: StatsSummary) {
  const { range, recorded_days, avg_calories_per_day, cal_surplus_deficit } = stats;
  const surplus = whole(cal_surplus_deficit);
  return [
    `${rangeLabel(range)}有 ${whole(recorded_days)} 天饮食记录，日均约 ${whole(avg_calories_per_day)} kcal`,
    `蛋白质 ${whole(stats.total_protein)}g，碳水 ${whole(stats.total_carbs)}g，脂肪 ${whole(stats.total_fat)}g`,
    ...(typeof cal_surplus_deficit === 'number'
      ? [`日均摄入约比 TDEE ${surplus < 0 ? '低' : '高'} ${Math.abs(surplus)} kcal`]
      : []),
  ];
}

/** Sentences short enough for a line and long enough to say something. */
const splitInsightLines = (text: string) =>
  text
    .split(/[\r\n。；;]/)
    .map((piece) => piece.replace(/^[-*\d.\s]+/, '').trim())
    .filter(({ length }) => length >= 8 && length <= 44);

const FOLLOW_UPS: [words: RegExp, suggestions: string[]][] = [
  [
    /微量|[钠钾钙铁镁锌]|纤维|维生素/,
    ['先看记录里已有的微量字段', '重点盯钠、钾、钙、铁和膳食纤维', '缺字段时不要硬编结论'],
  ],
  [/训练|状态|运动/, ['训练日前一餐优先补主食', '训练后 2 小时内补蛋白和碳水', '连续观察 3 天训练体感']],
  [/碳水|主食/, ['把主食集中到早餐和训练前后', '先增加半碗饭或一份土豆', '避免晚餐完全无碳水']],
  [/减脂|体重|卡住/, ['先稳定记录 7 天', '看日均热量而不是单日波动', '保留蛋白质，优先微调零食和饮料']],
];

/** Nothing about food may stand below an answer that sends to a doctor or a helpline: it would belittle it. */
export const sendsToHelp = (answer: string) =>
  /(?<!\d)120(?!\d)|12356|心理科|医生|医院|急诊|热线/.test(answer);

export const followUpSuggestions = (question: string) =>
  FOLLOW_UPS.find(([words]) => words.test(question))?.[1] ?? [
    '先选一个最小改动执行 3 天',
    '继续记录训练和体感',
    '下次让我对比执行前后变化',
  ];
