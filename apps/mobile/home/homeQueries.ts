import { useQueryClient, type QueryClient, type QueryFunctionContext } from '@tanstack/react-query';
import type { HomeDashboard } from '@velmora/client';
import { addDays, todayKey } from '@velmora/domain';
import { useDeferredValue, useEffect } from 'react';
import { emitHomeDashboardRefreshEvent, onHomeChange } from '../shared/dashboard/homeEvents';
import {
  getStoredHomeDashboardSnapshots,
  loadHomeDay,
  refreshHomeDashboardLocalSnapshotFromCloud,
  type HomeDashboardSnapshot,
} from '../shared/dashboard/homeSnapshots';
import { useScreenQuery } from '../shared/queries';
import { useAuth } from '../shared/session/AuthProvider';
import { guestDay } from './calories/intakeModel';
import { eachVisit, isOld, lookedAt } from './freshness';
import { changedWith, homeKeys } from './homeKeys';

/*
 * How a day gets to the screen:
 * 1. At the start `useKeptHome` puts the days that the device has stored into the query cache, from which alone
 *    the home draws. So it stands at once, with the figures of the last visit.
 * 2. `useHomeDay` asks the backend for the day that is looked at, at each visit (`freshness.ts` says what counts
 *    as one). `loadHomeDay` stores the answer for the next start.
 * 3. Whoever saves something of a day says so through `homeEvents`. That day is asked for anew at once if it is
 *    the one shown, also behind another screen, else when it is looked at.
 * 4. `HomeLowerPart` and the supplements follow a change of day a moment after the figures.
 */

const DAYS_AT_HAND = 7;

export const dayQuery = (date: string) => ({
  queryKey: homeKeys.day(date),
  async queryFn(context: QueryFunctionContext): Promise<HomeDashboard> {
    const held = context.client.getQueryState(context.queryKey);
    // After a change its newest state is wanted at once.
    if (held?.data && !held.isInvalidated) await lookedAt(context);
    return withoutAge(await loadHomeDay(date));
  },
  gcTime: Infinity,
});

/** A day that hasn't changed is the same one again, and isn't drawn anew. */
const withoutAge = ({ updatedAt: _, ...day }: HomeDashboardSnapshot): HomeDashboard => day;

export const holdDay = (client: QueryClient, day: HomeDashboardSnapshot) =>
  client.setQueryData(homeKeys.day(day.date), withoutAge(day), { updatedAt: day.updatedAt });

/** The day that several cards tell about. While its newest state is on its way, the last one stands there. */
export function useHomeDay(date: string) {
  const { isAuthenticated } = useAuth();
  const client = useQueryClient();
  // What is at hand is shown before its newest state is asked for.
  const atHand = client.getQueryData<HomeDashboard>(homeKeys.day(date));
  const later = useDeferredValue(date);
  const asked = atHand ? later : date;
  const { data, error, isSuccess } = useScreenQuery({
    ...dayQuery(asked),
    ...eachVisit,
    enabled: isAuthenticated,
  });
  const known = asked === date ? data : atHand;
  useHomeChanges(asked);
  useDaysAtHand(isSuccess);

  return {
    /** Undefined while it is on its way, and when it couldn't be loaded. */
    day: isAuthenticated ? known : guestDay,
    /** Only when there is nothing to show: behind a stored day a failure harms nobody. */
    error: known ? null : error,
    /** For a pull: other suggestions, and of the rest only what is old, as it was loaded when the home came into view. */
    refresh: () =>
      Promise.all([
        client.refetchQueries({ queryKey: homeKeys.mealSuggestions, type: 'active' }),
        client.refetchQueries({ queryKey: homeKeys.all, type: 'active', predicate: isOld }),
      ]),
    /** Loads a day again after something of it was saved here. */
    reload: async (changed = date) => {
      emitHomeDashboardRefreshEvent({ date: changed });
      await refreshHomeDashboardLocalSnapshotFromCloud(changed);
    },
  };
}

async function reloadDay(client: QueryClient, date: string, refetchType: 'all' | 'active') {
  const changed = changedWith(date);
  // What is on its way may have been worked out before the change.
  await Promise.all(changed.map((queryKey) => client.cancelQueries({ queryKey })));
  await Promise.all(changed.map((queryKey) => client.invalidateQueries({ queryKey, refetchType })));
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
    return onHomeChange(follow);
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
