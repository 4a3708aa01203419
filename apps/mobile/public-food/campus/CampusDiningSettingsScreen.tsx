import { useQuery } from '@tanstack/react-query';
import { apiClient } from '../../shared/apiClient';
import { Loading } from '../../shared/views/LoadStates';
import { PageFailed } from '../../shared/views/PageFailed';
import { preferenceOf } from './diningPreference';
import { DiningPreferenceForm } from './DiningPreferenceForm';

export default function CampusDiningSettingsScreen() {
  const { data, error, isFetching, refetch } = useQuery({
    queryKey: ['dining preference'],
    queryFn: async () => preferenceOf(await apiClient.getHealthProfile()),
    // Read anew whenever the page opens, and not again while somebody chooses.
    staleTime: Infinity,
    gcTime: 0,
  });
  if (data) return <DiningPreferenceForm stored={data} />;
  return error && !isFetching ? <PageFailed error={error} onRetry={refetch} /> : <Loading />;
}
