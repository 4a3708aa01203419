import { useQuery } from '@tanstack/react-query';
import { useId } from 'react';
import { apiClient } from '../../shared/apiClient';

/** Asked for at each opening, as the health profile can change them too. */
export function useStoredTargets() {
  const opening = useId();
  return useQuery({
    queryKey: ['home', 'targets', opening],
    queryFn: () => apiClient.getDashboardTargets(),
    gcTime: 0,
    refetchOnWindowFocus: false,
  });
}
