import { useQuery } from '@tanstack/react-query';
import type { HealthProfile } from '@velmora/client';
import { normalizeNumber } from '@velmora/domain';
import { apiClient } from '../../shared/apiClient';
import { buildMetabolicMealsFromDashboard, buildMetabolicMealsFromFoodRecords } from './mealEvents';
import { isMetabolicProfileComplete, resolveMetabolicPhysiology } from './physiology';
import { runMobileMetabolicSimulation, type MetabolicSimulation } from './simulation';

interface MetabolicDay {
  profile: HealthProfile;
  /** Missing while the profile can't be worked with, and on a day without a meal. */
  simulation?: MetabolicSimulation;
}

/** Loaded when the page opens and when somebody asks for it, not again whenever it is shown. */
export const useMetabolicDay = (dayKey: string) =>
  useQuery({
    queryKey: ['metabolic day', dayKey],
    queryFn: () => metabolicDay(dayKey),
    staleTime: Infinity,
    gcTime: 0,
  });

async function metabolicDay(dayKey: string): Promise<MetabolicDay> {
  const profile = (await apiClient.getHealthProfile()) ?? {};
  if (!isMetabolicProfileComplete(profile)) return { profile };

  const [dashboard, records, exercise] = await Promise.allSettled([
    apiClient.getHomeDashboard(dayKey),
    apiClient.getFoodRecordList(dayKey),
    apiClient.getExerciseLogs({ date: dayKey }),
  ]);
  // Either of the two knows the meals. Without both, a day that was eaten through would look empty.
  if (dashboard.status === 'rejected' && records.status === 'rejected') throw dashboard.reason;

  const home = dashboard.status === 'fulfilled' ? dashboard.value : undefined;
  const meals = buildMetabolicMealsFromDashboard(home, dayKey);
  if (!meals.length && records.status === 'fulfilled') {
    meals.push(...buildMetabolicMealsFromFoodRecords(records.value?.records ?? [], dayKey));
  }
  if (!meals.length) return { profile };

  const logged = exercise.status === 'fulfilled' ? exercise.value?.total_calories : 0;
  const burned = Math.max(0, normalizeNumber(home?.exerciseBurnedKcal ?? logged));
  return {
    profile,
    simulation: runMobileMetabolicSimulation(meals, resolveMetabolicPhysiology(profile), burned),
  };
}
