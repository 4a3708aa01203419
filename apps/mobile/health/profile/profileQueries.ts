import { useQuery, useQueryClient } from '@tanstack/react-query';
import type { HealthProfile, HealthProfileChanges } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { HEALTH_PROFILE } from '../../shared/body/healthProfile';
import { useScreenQuery } from '../../shared/queries';

const viewed = [...HEALTH_PROFILE, 'view'];

/** Whoever has none gets one to fill in. */
const queryFn = async (): Promise<HealthProfile> => (await apiClient.getHealthProfile()) ?? {};

export const useHealthProfile = () => useScreenQuery({ queryKey: viewed, queryFn });

export function useProfileReload() {
  const client = useQueryClient();
  return () => client.invalidateQueries({ queryKey: viewed });
}

/** Read anew whenever the questionnaire opens, and not again while somebody answers. */
export const useProfileToFill = () =>
  useQuery({ queryKey: [...HEALTH_PROFILE, 'questionnaire'], queryFn, gcTime: 0, staleTime: Infinity });

/** The targets of the home. Until somebody has set their own, they follow the profile. */
export const useDailyTargets = (wanted: boolean) =>
  useQuery({
    queryKey: ['health profile targets'],
    queryFn: () => apiClient.getDashboardTargets(),
    enabled: wanted,
    gcTime: 0,
  });

/** Puts what is newer than any answer on its way. */
function useProfileChange() {
  const client = useQueryClient();
  return async (change: (profile: HealthProfile) => HealthProfile) => {
    await client.cancelQueries({ queryKey: HEALTH_PROFILE });
    client.setQueriesData<HealthProfile>(
      { queryKey: HEALTH_PROFILE },
      (profile) => profile && change(profile),
    );
  };
}

export function useProfileUpdate() {
  const put = useProfileChange();
  return async (changes: HealthProfileChanges) => {
    const profile = await apiClient.updateHealthProfile(changes);
    await put(() => profile);
  };
}
