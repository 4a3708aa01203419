/*
 * Loads the month's body summary for people who are signed in; others get an empty one at once,
 * which reads as nothing recorded instead of loading.
 */
import type { BodyMetricsSummary } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { useScreenQuery } from '../../shared/queries';
import { useAuth } from '../../shared/session/AuthProvider';
import { FRESH_MS } from '../freshness';
import { homeKeys } from '../homeKeys';

const nothingRecorded: BodyMetricsSummary = {};

export function useHomeBody() {
  const { isAuthenticated } = useAuth();
  const { data, isError, refetch } = useScreenQuery({
    queryKey: homeKeys.body,
    queryFn: () => apiClient.getBodyMetricsSummary('month'),
    staleTime: FRESH_MS,
    enabled: isAuthenticated,
  });
  // A failed refresh doesn't count while earlier data is there.
  return { body: isAuthenticated ? data : nothingRecorded, failed: isError && !data, reload: refetch };
}
