import { useQueryClient } from '@tanstack/react-query';
import type { SleepRecord } from '@velmora/client';
import { apiClient } from '../apiClient';
import { readTime } from '../dateTexts';
import { useScreenQuery } from '../queries';

const nightKey = (date: string) => ['night', date];

/** The sleep that ended on a day; null when none was noted. */
export const useNight = (date: string) =>
  useScreenQuery({
    queryKey: nightKey(date),
    queryFn: async () => {
      const night = await apiClient.getSleepRecord(date);
      if (night && !(readTime(night.bedtime) && readTime(night.wake_time))) {
        throw new Error('这天的睡眠时间读不出来，请稍后重试');
      }
      return night;
    },
  });

/** Puts what the backend has confirmed wherever the night is shown. */
export function useNightChange() {
  const client = useQueryClient();
  return async (date: string, night: SleepRecord | null) => {
    await client.cancelQueries({ queryKey: nightKey(date) });
    client.setQueryData(nightKey(date), night);
  };
}
