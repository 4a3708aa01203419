import { useQuery, useQueryClient } from '@tanstack/react-query';
import type { StatsRange, StatsSummary } from '@velmora/client';
import { useState } from 'react';
import { apiClient } from '../shared/apiClient';
import { useToday } from '../shared/useClock';

/** Ends today: what was loaded yesterday is another one. */
interface Period {
  range: StatsRange;
  today: string;
}

const summaryKey = (range: StatsRange) => ['stats', range];

const summaryOf = ({ range, today }: Period) => ({
  queryKey: [...summaryKey(range), today],
  // An answer without a summary is an empty one.
  queryFn: async () => (await apiClient.getStatsSummary(range)) ?? null,
  // Loaded when the period is chosen and when somebody pulls, at no other time.
  refetchOnWindowFocus: false,
  refetchOnReconnect: false,
  gcTime: 0,
});

/** The chosen period's summary. Until it is there the last one stays; `shown` is the period it was asked for. */
export function useStatsSummary(range: StatsRange) {
  const period = { range, today: useToday() };
  const wanted = useQuery(summaryOf(period));
  const [shown, setShown] = useState(period);
  const isShown = shown.range === period.range && shown.today === period.today;
  if (wanted.data !== undefined && !isShown) setShown(period);
  const { data: summary } = useQuery({ ...summaryOf(shown), enabled: false });
  return {
    summary,
    shown: shown.range,
    loading: wanted.isFetching,
    error: wanted.error,
    reload: wanted.refetch,
  };
}

/**
 * Changes a summary without loading it again. What was asked for one period, or by somebody who has
 * signed out since, finds no other one to change. Tells whether the summary is still there.
 */
export function useSummaryChange() {
  const client = useQueryClient();
  return (range: StatsRange, change: (summary: StatsSummary) => StatsSummary) => {
    const queryKey = summaryKey(range);
    const held = client.setQueriesData<StatsSummary | null>(
      { queryKey },
      (summary) => summary && change(summary),
    );
    // The answer that is on its way may be older than the change.
    if (client.isFetching({ queryKey })) client.invalidateQueries({ queryKey });
    return held.some(([, summary]) => summary);
  };
}
