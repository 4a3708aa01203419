/*
 * Writes the reading of a period, keeps it, and shows it again with the day's allowance. Writing
 * ends by going through the same function that plain showing uses, so both answers have the same
 * form. A reading is stored with the marks of its records, and these decide later whether it is
 * out of date.
 */
import type { StatsInsightResult, StatsRange, StatsSummary } from '@velmora/client';
import { recogniseAtOnce } from '../analysis/plannedOutcome';
import type { PersonalContext } from '../server/context';
import { refuse } from '../server/refusal';
import { collection } from '../server/store';
import { allowance, spend } from './allowance';
import type { Period } from './period';
import { readingText } from './readingText';
import { haveChanged, marksOf } from './recordMarks';

interface Reading {
  range: StatsRange;
  text: string;
  date: string;
  /** Of the records that it rests on. */
  marks: string[];
}

/** The last one for each range. */
const readings = collection<Reading>('stats_readings');

type ShownReading = Pick<StatsSummary, Extract<keyof StatsSummary, `analysis_summary${string}`>>;

/**
 * Without a reading the text is empty and no refresh is asked for, since there is nothing that
 * could be outdated.
 */
export function shownReading(context: PersonalContext, period: Period): ShownReading {
  const reading = context.own(readings).find({ range: period.range });
  const { daily_limit, used_today } = allowance(context, 'reading');
  return {
    analysis_summary: reading?.text ?? '',
    analysis_summary_generated_date: reading?.date,
    analysis_summary_needs_refresh: reading !== undefined && haveChanged(reading.marks, period),
    analysis_summary_daily_limit: daily_limit,
    analysis_summary_used_today: used_today,
  };
}

export function writeReading(context: PersonalContext, period: Period): StatsInsightResult {
  // Checked before spending, so a period without meals costs no use.
  if (!period.records.length) throw refuse(400, '还没有饮食记录，先记录至少一餐后再生成 AI 风险解读。');
  spend(context, 'reading', '今天的 AI 解读次数已用完，明天再来更新吧。');
  const { text } = recogniseAtOnce(context, 'stats_reading', () => ({ text: readingText(context, period) }));
  // Passing on the id of the range's present reading replaces it, so each range keeps one. This
  // comes last: if the analysis fails, the earlier reading stays.
  context.own(readings).put({
    id: context.own(readings).find({ range: period.range })?.id,
    range: period.range,
    text,
    date: context.today(),
    marks: marksOf(period),
  });
  return shownReading(context, period);
}
