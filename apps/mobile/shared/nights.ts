import { useQueryClient } from '@tanstack/react-query';
import type { SleepRecord } from '@velmora/client';
import { apiClient } from './apiClient';
import { useScreenQuery } from './queries';

const nightKey = (date: string) => ['night', date];

/** The sleep that ended on a day; null when none was noted. */
export const useNight = (date: string) =>
  useScreenQuery({ queryKey: nightKey(date), queryFn: () => apiClient.getSleepRecord(date) });

/** Puts what the backend has confirmed wherever the night is shown. */
export function useNightChange() {
  const client = useQueryClient();
  return async (date: string, night: SleepRecord | null) => {
    await client.cancelQueries({ queryKey: nightKey(date) });
    client.setQueryData(nightKey(date), night);
  };
}

/** 450 as '7小时30分' */
export function sleepDurationLabel(minutes: number) {
  const rest = minutes % 60;
  return `${Math.floor(minutes / 60)}小时${rest ? `${rest}分` : ''}`;
}
