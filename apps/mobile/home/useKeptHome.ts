import { useQuery, useQueryClient, type QueryClient, type QueryFunctionContext } from '@tanstack/react-query';
import { todayKey } from '@velmora/domain';
import {
  getStoredHomeExperienceConfig,
  saveHomeExperienceConfig,
  type HomeMode,
} from '../shared/dashboard/homeMode';
import { getStoredHomeDashboardSnapshots } from '../shared/dashboard/homeSnapshots';
import { getStoredUserId } from '../shared/device/tokenStorage';
import { getHomePetHidden } from '../shared/pet/homePet';
import { knownPet } from '../shared/pet/knownPet';
import { useScreenQuery } from '../shared/queries';
import { useAuth } from '../shared/session/AuthProvider';
import {
  getDismissedHomeBackfillDates,
  isHealthProfileReminderSnoozed,
  isHomeRecordGuideCompleted,
  wasHealthProfileWanted,
} from './homePreferences';
import { dayQuery, holdDay } from './homeQueries';

const storedDays = {
  queryKey: ['home', 'stored days'],
  queryFn: ({ client }: QueryFunctionContext) => seedStoredDays(client),
  staleTime: Infinity,
};

const keptHome = (isAuthenticated: boolean) => ({
  queryKey: ['home', 'kept', isAuthenticated],
  queryFn: async ({ client }: QueryFunctionContext) => {
    const userId = isAuthenticated ? ((await getStoredUserId().catch(() => null)) ?? '').trim() : '';
    const [{ mode }, petHidden, pet, guided, profileWanted, profileSnoozed, dismissedDays] =
      await Promise.all([
        getStoredHomeExperienceConfig(userId),
        getHomePetHidden(),
        client.ensureQueryData(knownPet),
        isHomeRecordGuideCompleted(userId).catch(() => true),
        wasHealthProfileWanted(userId).catch(() => false),
        isHealthProfileReminderSnoozed(userId).catch(() => false),
        getDismissedHomeBackfillDates(userId),
      ]);
    return { userId, mode, petHidden, pet, guided, profileWanted, profileSnoozed, dismissedDays };
  },
});

/** Read before the first picture, the home stands in it at once. */
export const readKeptHome = (client: QueryClient, isAuthenticated: boolean) =>
  Promise.all([
    isAuthenticated && client.prefetchQuery(storedDays).then(() => askForNewDay(client)),
    client.prefetchQuery(keptHome(isAuthenticated)),
  ]);

/** Each morning nothing is kept of the day, and it would be asked for only once the home is drawn. */
const askForNewDay = (client: QueryClient) =>
  void client.prefetchQuery({ ...dayQuery(todayKey()), staleTime: Infinity });

/**
 * What the device keeps: the days as they were last seen, the mode, the companion, and which prompts
 * stand on the page. The home waits for it with its first picture, which then is the right one.
 */
export function useKeptHome() {
  const { isAuthenticated } = useAuth();
  const client = useQueryClient();
  const days = useQuery({ ...storedDays, enabled: isAuthenticated });
  const { data: kept } = useScreenQuery(keptHome(isAuthenticated));
  if (!kept || (isAuthenticated && days.isPending)) return undefined;

  /** Shows at once what is being stored. */
  const change = (changes: Partial<typeof kept>) => {
    // What is being read at this moment is the state that was.
    const { queryKey } = keptHome(isAuthenticated);
    client.cancelQueries({ queryKey });
    client.setQueryData(queryKey, { ...kept, ...changes });
  };
  const setMode = (mode: HomeMode) => {
    change({ mode });
    saveHomeExperienceConfig(kept.userId, { mode });
  };
  return { ...kept, change, setMode };
}

export type KeptHome = NonNullable<ReturnType<typeof useKeptHome>>;

async function seedStoredDays(client: QueryClient) {
  for (const day of await getStoredHomeDashboardSnapshots()) {
    const { queryKey, gcTime } = dayQuery(day.date);
    client.setQueryDefaults(queryKey, { gcTime });
    if (!client.getQueryData(queryKey)) holdDay(client, day);
  }
  return true;
}
