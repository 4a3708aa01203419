import { useQueryClient } from '@tanstack/react-query';
import type { UserProfile } from '@velmora/client';
import { todayKey } from '@velmora/domain';
import { apiClient } from '../shared/apiClient';
import { tokenStorage } from '../shared/device/tokenStorage';
import { pendingRequests } from '../shared/people/friendRequests';
import { WAITING, type Waiting } from '../shared/people/waitingCounts';
import { useScreenQuery } from '../shared/queries';
import { isSignInRefused } from '../shared/session/signInRefused';
import { expiringFoodNow, friendRequestsNow } from '../shared/session/waitingNow';
import { dueFoods } from './profileModel';

const PROFILE = ['profile'];
const ownProfile = [...PROFILE, 'own'];

export const useOwnProfile = () => useScreenQuery({ queryKey: ownProfile, queryFn: loadOwnProfile });

async function loadOwnProfile() {
  const token = await tokenStorage.getAccessToken();
  try {
    return await apiClient.getUserProfile();
  } catch (error) {
    // A new password gives this device another token, and the old one may still have been on its way.
    if (isSignInRefused(error) && (await tokenStorage.getAccessToken()) !== token)
      return apiClient.getUserProfile();
    throw error;
  }
}

/** For what a tap decides: what is known by then. */
export function useKnownProfile() {
  const client = useQueryClient();
  return () => client.getQueryData<UserProfile>(ownProfile);
}

/** Saves a change of the profile. What was asked for earlier never brings the old state back. */
export function useProfileSave() {
  const client = useQueryClient();
  return async (save: () => Promise<UserProfile>) => {
    await client.cancelQueries({ queryKey: ownProfile });
    const saved = await save();
    await client.cancelQueries({ queryKey: ownProfile });
    client.setQueryData<UserProfile>(ownProfile, (before) => ({ ...before, ...saved }));
    return saved;
  };
}

/** Loads anew all that the page shows. */
export function useProfileReload() {
  const client = useQueryClient();
  return () =>
    Promise.all([PROFILE, WAITING].map((queryKey) => client.refetchQueries({ queryKey, type: 'active' })));
}

/** A figure beside others: missing while it isn't known. */
const useFigure = (name: string, load: () => Promise<number>, among = PROFILE) =>
  useScreenQuery({ queryKey: [...among, name], queryFn: load }).data;

export const useRecordDays = () =>
  useFigure('record-days', async () => (await apiClient.getUserRecordDays()).record_days ?? 0);

export const useCounts = () => ({
  analyses: useFigure('analyses', async () => (await apiClient.getAnalyzeTaskCount()).count ?? 0),
  friends: useFigure('friends', async () => (await apiClient.getFriendCount()).count ?? 0),
  favourites: useFigure('favourites', async () => (await apiClient.getFavoriteCount()).count ?? 0),
  requests: useFigure(
    'friend requests' satisfies Waiting,
    async () => pendingRequests((await friendRequestsNow()).received).length,
    WAITING,
  ),
});

export const useDueFoods = () => useFigure('due-foods', async () => dueFoods(await expiringFoodNow()));

export const useCompanion = () =>
  useScreenQuery({
    queryKey: [...PROFILE, 'companion'],
    queryFn: () =>
      apiClient.getPetSummary(todayKey()).then(
        ({ pet }) => pet ?? {},
        () => ({}),
      ),
  }).data;
