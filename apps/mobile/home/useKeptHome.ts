import { useQuery, useQueryClient, type QueryClient } from '@tanstack/react-query';
import { useAuth } from '../shared/AuthProvider';
import { getStoredUserId } from '../shared/device/tokenStorage';
import { getStoredHomeExperienceConfig, saveHomeExperienceConfig, type HomeMode } from '../shared/homeMode';
import { getHomePetHidden } from '../shared/homePet';
import { getStoredHomeDashboardSnapshots } from '../shared/homeSnapshots';
import { useScreenQuery } from '../shared/queries';
import { getKnownPet } from './homePreferences';
import { dayQuery } from './homeQueries';

/**
 * What the device keeps: the days as they were last seen, the mode, the companion. The home waits
 * for it with its first picture, which then is the right one.
 */
export function useKeptHome() {
  const { isAuthenticated } = useAuth();
  const client = useQueryClient();
  const days = useQuery({
    queryKey: ['home', 'stored days'],
    queryFn: () => seedStoredDays(client),
    enabled: isAuthenticated,
    staleTime: Infinity,
  });
  const key = ['home', 'kept', isAuthenticated];
  const { data: kept } = useScreenQuery({
    queryKey: key,
    queryFn: async () => {
      const userId = isAuthenticated ? ((await getStoredUserId().catch(() => null)) ?? '').trim() : '';
      const [{ mode }, petHidden, pet] = await Promise.all([
        getStoredHomeExperienceConfig(userId),
        getHomePetHidden(),
        getKnownPet(userId),
      ]);
      return { userId, mode, petHidden, pet };
    },
  });
  const setMode = (mode: HomeMode) => {
    if (!kept) return;
    // What is being read at this moment is the mode that was.
    client.cancelQueries({ queryKey: key });
    client.setQueryData(key, { ...kept, mode });
    saveHomeExperienceConfig(kept.userId, { mode });
  };
  return isAuthenticated && days.isPending ? undefined : kept && { ...kept, setMode };
}

async function seedStoredDays(client: QueryClient) {
  for (const day of await getStoredHomeDashboardSnapshots()) {
    const { queryKey, gcTime } = dayQuery(day.date);
    client.setQueryDefaults(queryKey, { gcTime });
    if (!client.getQueryData(queryKey)) client.setQueryData(queryKey, day, { updatedAt: day.updatedAt });
  }
  return true;
}
