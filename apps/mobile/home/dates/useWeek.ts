import type { StatsSummary } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { useScreenQuery } from '../../shared/queries';
import { useAuth } from '../../shared/session/AuthProvider';
import { FRESH_MS } from '../freshness';
import { homeKeys } from '../homeKeys';

const nothingRecorded: Partial<StatsSummary> = {};

/** What was eaten on each day of the week, for the marks of the strip. Undefined as long as nobody knows. */
export function useWeek() {
  const { isAuthenticated } = useAuth();
  const { data } = useScreenQuery({
    queryKey: homeKeys.week,
    queryFn: () => apiClient.getStatsSummary('week'),
    staleTime: FRESH_MS,
    enabled: isAuthenticated,
  });
  return isAuthenticated ? data : nothingRecorded;
}
