import {
  useQueryClient,
  type Query,
  type QueryClient,
  type QueryFunctionContext,
} from '@tanstack/react-query';
import type { HomeDashboard } from '@velmora/client';
import { addDays, todayKey } from '@velmora/domain';
import { useEffect } from 'react';
import { useAuth } from '../shared/AuthProvider';
import { apiClient } from '../shared/apiClient';
import { getStoredUserId } from '../shared/device/tokenStorage';
import {
  FOOD_EXPIRY_CHANGED_EVENT,
  HOME_DASHBOARD_REFRESH_EVENT,
  HOME_INTAKE_DATA_CHANGED_EVENT,
  onHomeDashboardEvent,
} from '../shared/homeEvents';
import { getStoredHomeDashboardSnapshots, loadHomeDay, onHomeDayRefreshed } from '../shared/homeSnapshots';
import { useScreenQuery } from '../shared/queries';
import { getKnownPet, rememberPet } from './homePreferences';
import { emptyDay } from './calories/intakeModel';

/** So long a day counts as fresh while nothing is known to have changed. */
const FRESH_MS = 30 * 60 * 1000;
const DAYS_AT_HAND = 7;

type Aged = { state: { isInvalidated: boolean; dataUpdatedAt: number } };
const isOld = ({ state }: Aged) => state.isInvalidated || Date.now() - state.dataUpdatedAt >= FRESH_MS;
/** Coming back to the app is no reason to load what was loaded a moment ago. */
const whenOld = { refetchOnWindowFocus: isOld };

/** Sending a request takes a phone about as long as drawing a day. What can be seen goes first. */
const drawn = () => new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

const SERVER = ['home', 'server'];
export const dayQuery = (date: string) => ({
  queryKey: [...SERVER, 'day', date],
  queryFn: async ({ client, queryKey }: QueryFunctionContext): Promise<HomeDashboard> => {
    if (client.getQueryData(queryKey)) await drawn();
    return loadHomeDay(date);
  },
  gcTime: Infinity,
});

/** A day with what stands around it. Each look at it asks for its newest state, and shows the last one meanwhile. */
export function useHomeDay(date: string) {
  const { isAuthenticated: enabled } = useAuth();
  const client = useQueryClient();
  const day = useScreenQuery({ ...dayQuery(date), ...whenOld, enabled });
  const pet = useScreenQuery({
    queryKey: [...SERVER, 'pet', date],
    queryFn: async () => {
      await drawn();
      const userId = (await getStoredUserId()) ?? '';
      try {
        const summary = await apiClient.getPetSummary(date);
        rememberPet(userId, summary.pet);
        return summary;
      } catch {
        // Without the backend it is still the same companion.
        return { pet: (await getKnownPet(userId)) ?? undefined };
      }
    },
    // Another day, the same pet; but what it asked was about that day.
    placeholderData: (before) => before && { ...before, meal_prompt: undefined },
    ...whenOld,
    enabled,
  });
  const week = useScreenQuery({
    queryKey: [...SERVER, 'week'],
    queryFn: () => apiClient.getStatsSummary('week'),
    staleTime: FRESH_MS,
    enabled,
  });
  const body = useScreenQuery({
    queryKey: [...SERVER, 'body'],
    queryFn: () => apiClient.getBodyMetricsSummary('month'),
    staleTime: FRESH_MS,
    enabled,
  });
  useHomeChanges(date);
  useDaysAtHand(day.isSuccess);

  /** Undefined while it is on its way; a guest, or a first load that failed, gets the empty one. */
  const orEmpty = <Data>({ data, isPending }: { data?: Data; isPending: boolean }, empty: Data) =>
    data ?? (enabled && isPending ? undefined : empty);

  return {
    day: orEmpty(day, emptyDay),
    /** Only when there is nothing to show: behind a stored day a failure harms nobody. */
    error: day.data ? null : day.error,
    pet: orEmpty(pet, {}),
    week: week.data,
    body: orEmpty(body, {}),
    /** For a pull: only what is old, as the rest was loaded when the home came into view. */
    refresh: () => client.refetchQueries({ queryKey: SERVER, type: 'active', predicate: isOld }),
    /** Loads a day again after something of it was saved here. */
    reload: (changed = date) => reloadDay(client, changed, 'all'),
  };
}

async function reloadDay(client: QueryClient, date: string, refetchType: 'all' | 'active') {
  const changed = (query: Query) => query.queryKey[2] !== 'day' || query.queryKey[3] === date;
  // What is on its way may have been worked out before the change.
  await client.cancelQueries({ queryKey: SERVER, predicate: changed });
  await client.invalidateQueries({ queryKey: SERVER, predicate: changed, refetchType });
}

/** Follows what is saved elsewhere also while another screen lies over the home. */
function useHomeChanges(shownDate: string) {
  const client = useQueryClient();
  useEffect(() => {
    const follow = (change?: { date?: string }) => {
      const date = change?.date || todayKey();
      // Behind another screen only the day that will be seen again is worth a request.
      reloadDay(client, date, date === shownDate ? 'all' : 'active');
    };
    const unsubscribe = [
      onHomeDashboardEvent(HOME_DASHBOARD_REFRESH_EVENT, follow),
      onHomeDashboardEvent(HOME_INTAKE_DATA_CHANGED_EVENT, follow),
      onHomeDashboardEvent(FOOD_EXPIRY_CHANGED_EVENT, follow),
      onHomeDayRefreshed((day) =>
        client.setQueryData(dayQuery(day.date).queryKey, day, { updatedAt: day.updatedAt }),
      ),
    ];
    return () => unsubscribe.forEach((end) => end());
  }, [client, shownDate]);
}

/** A new device fetches the last week once the shown day stands, so that its days open at once. */
function useDaysAtHand(shownDayStands: boolean) {
  const client = useQueryClient();
  useEffect(() => {
    if (!shownDayStands) return;
    getStoredHomeDashboardSnapshots().then((stored) => {
      if (stored.length >= DAYS_AT_HAND) return;
      for (let ago = DAYS_AT_HAND - 1; ago >= 0; ago -= 1) {
        const date = addDays(todayKey(), -ago);
        if (!stored.some((day) => day.date === date)) client.prefetchQuery(dayQuery(date));
      }
    });
  }, [client, shownDayStands]);
}
