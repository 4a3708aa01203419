import { useQuery } from '@tanstack/react-query';
import { getStoredUserId } from '../device/tokenStorage';

/** Who is signed in here; nothing for a guest, and until it has been read. */
export function useUserId() {
  const { data } = useQuery({
    queryKey: ['user-id'],
    queryFn: async () => (await getStoredUserId())?.trim() || null,
    staleTime: Infinity,
  });
  return data ?? undefined;
}
