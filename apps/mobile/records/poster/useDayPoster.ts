import type { FoodRecord } from '@velmora/client';
import { useBodySummary } from '../../shared/body/bodyQueries';
import { useDayDashboard } from '../recordQueries';
import { buildDailySummaryPosterData } from './dayPosterModel';
import { usePosterIdentity } from './posterQueries';

/** What the poster of a day shows; nothing until the newest figures are there, or couldn't be had. */
export function useDayPoster(date: string, records: FoodRecord[]) {
  const dashboard = useDayDashboard(date);
  const body = useBodySummary();
  const identity = usePosterIdentity();
  // What was loaded before may be older than the list of meals.
  const loaded = [dashboard, body, identity].every(({ isFetchedAfterMount }) => isFetchedAfterMount);
  if (!loaded) return undefined;
  return buildDailySummaryPosterData({
    date,
    records,
    dashboard: dashboard.isError ? undefined : dashboard.data,
    body: body.data,
    identity: identity.data,
  });
}
