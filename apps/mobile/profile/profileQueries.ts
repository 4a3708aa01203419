import { apiClient } from '../shared/apiClient';
import { useScreenQuery } from '../shared/queries';

export const useOwnProfile = () =>
  useScreenQuery({ queryKey: ['profile', 'own'], queryFn: () => apiClient.getUserProfile() });

export const useRecordDays = () =>
  useScreenQuery({
    queryKey: ['profile', 'record-days'],
    queryFn: async () => (await apiClient.getUserRecordDays()).record_days ?? 0,
  });
