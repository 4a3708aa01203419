import { useQueryClient } from '@tanstack/react-query';
import type { UserProfile } from '@velmora/client';
import { apiClient } from '../shared/apiClient';
import { useScreenQuery } from '../shared/queries';

const ownProfile = ['profile', 'own'];

export const useOwnProfile = () =>
  useScreenQuery({ queryKey: ownProfile, queryFn: () => apiClient.getUserProfile() });

/** For what a tap decides: what is known by then. */
export function useKnownProfile() {
  const client = useQueryClient();
  return () => client.getQueryData<UserProfile>(ownProfile);
}

export const useRecordDays = () =>
  useScreenQuery({
    queryKey: ['profile', 'record-days'],
    queryFn: async () => (await apiClient.getUserRecordDays()).record_days ?? 0,
  });
