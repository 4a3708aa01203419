/*
 * Requests a written reading for a period and stores it in the cached summary of that period. A
 * press leads through a check for recorded days, the request and a change of the summary, from
 * which the text is then shown. Errors are kept here and returned beside the busy state.
 */
import type { StatsInsightResult, StatsRange, StatsSummary } from '@velmora/client';
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { useOneAtATime } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { recordedDays, type Summary } from '../statsModel';
import { useSummaryChange } from '../statsQueries';
import { normalizeInsightText } from './insightMarkdown';

/** Has a reading of the period written, which then stands in its summary. */
export function useReading(range: StatsRange, summary: Summary) {
  const changeSummary = useSummaryChange();
  const { alert } = useAppDialog();
  // The period is stored with the error, so switching to another one hides the message without
  // clearing it.
  const [told, setTold] = useState<{ range: StatsRange; error: string }>();
  const setError = (error: string) => setTold({ range, error });
  const { busy, run } = useOneAtATime((failure) => {
    const text = userFacingErrorMessage(failure, 'AI 风险解读生成失败');
    setError(text);
    alert('生成失败', text, 'danger');
  });

  const write = () => {
    // Stops before any request is made, with an error in place but no dialog.
    if (recordedDays(summary) === 0) {
      setError('还没有饮食记录，先记录至少一餐后再生成 AI 风险解读。');
      return;
    }
    run(async () => {
      setError('');
      const answer = await apiClient.generateStatsInsight(range);
      // An empty summary falls through to the content as well, which ?? wouldn't do.
      const text = normalizeInsightText(answer?.analysis_summary || answer?.content || '');
      // Thrown before the summary is changed, so an empty answer can't replace an earlier reading.
      if (!text) throw new Error('本次没有生成有效解读，请稍后重试。');
      // Later spreads win: known fields first, then those of the answer, and last the normalized
      // text. The range is the one asked for, even if another is shown by now.
      changeSummary(range, (known) => ({ ...known, ...readingIn(answer, known), analysis_summary: text }));
      alert('已更新', 'AI 风险解读已生成', 'success');
    });
  };
  return {
    // Of another period it says nothing.
    error: told?.range === range ? told.error : '',
    busy,
    write,
    forgetError: () => setError(''),
  };
}

/**
 * Each field is looked up under its long name, then its short one, then in the known summary. A
 * count of 0 is kept. The refresh flag alone ignores the known value and becomes false when the
 * answer lacks it.
 */
const readingIn = (answer: StatsInsightResult, known: StatsSummary): Partial<StatsSummary> => ({
  analysis_summary_generated_date:
    answer.analysis_summary_generated_date ?? answer.generated_date ?? known.analysis_summary_generated_date,
  analysis_summary_needs_refresh: Boolean(answer.analysis_summary_needs_refresh ?? answer.needs_refresh),
  analysis_summary_daily_limit:
    answer.analysis_summary_daily_limit ?? answer.daily_limit ?? known.analysis_summary_daily_limit,
  analysis_summary_used_today:
    answer.analysis_summary_used_today ?? answer.used_today ?? known.analysis_summary_used_today,
});
