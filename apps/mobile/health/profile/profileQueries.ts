import { useQuery, useQueryClient } from '@tanstack/react-query';
import type { HealthProfile, HealthProfileChanges } from '@velmora/client';
import { useEffect, useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { useScreenQuery } from '../../shared/queries';
import { reportState } from './reports/reportModel';

const everywhere = ['health profile'];
const viewed = [...everywhere, 'view'];

/** Whoever has none gets one to fill in. */
const queryFn = async (): Promise<HealthProfile> => (await apiClient.getHealthProfile()) ?? {};

const isReportRunning = (profile?: HealthProfile) =>
  reportState(profile?.health_condition?.report_extract) === 'running';

const LOOK_EVERY_MS = 1500;
const PATIENCE_MS = 45_000;

/**
 * The profile as it stands. While a lab report is being read it is looked at again and again, though not
 * forever: `overdue` tells when that has ended without a result.
 */
export function useHealthProfile() {
  const [overdue, setOverdue] = useState(false);
  const [started, setStarted] = useState(0);
  const query = useScreenQuery({
    queryKey: viewed,
    queryFn,
    refetchInterval: ({ state }) => isReportRunning(state.data) && !overdue && LOOK_EVERY_MS,
  });
  const running = isReportRunning(query.data);

  useEffect(() => {
    if (!running) return;
    const timer = setTimeout(() => setOverdue(true), PATIENCE_MS);
    return () => {
      clearTimeout(timer);
      setOverdue(false);
    };
  }, [running, started]);
  // A look that fails is made up for by the next one.
  return {
    ...query,
    error: running && !overdue ? null : query.error,
    overdue,
    /** Another report has been handed in. */
    lookAnew: () => setStarted((count) => count + 1),
  };
}

/** Read anew whenever the questionnaire opens, and not again while somebody answers. */
export const useProfileToFill = () =>
  useQuery({ queryKey: [...everywhere, 'questionnaire'], queryFn, gcTime: 0, staleTime: Infinity });

/** The targets of the home. Until somebody has set their own, they follow the profile. */
export const useDailyTargets = (wanted: boolean) =>
  useQuery({
    queryKey: ['health profile targets'],
    queryFn: () => apiClient.getDashboardTargets(),
    enabled: wanted,
    gcTime: 0,
  });

/** Puts what is newer than any answer on its way. */
export function useProfileChange() {
  const client = useQueryClient();
  return async (change: (profile: HealthProfile) => HealthProfile) => {
    await client.cancelQueries({ queryKey: everywhere });
    client.setQueriesData<HealthProfile>({ queryKey: everywhere }, (profile) => profile && change(profile));
  };
}

export function useProfileUpdate() {
  const put = useProfileChange();
  return async (changes: HealthProfileChanges) => {
    const profile = await apiClient.updateHealthProfile(changes);
    await put(() => profile);
  };
}
