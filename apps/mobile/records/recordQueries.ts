import { useQueryClient } from '@tanstack/react-query';
import { VelmoraApiError, type FoodRecord } from '@velmora/client';
import { useEffect } from 'react';
import { apiClient } from '../shared/apiClient';
import { onlyWhenOpened, useScreenQuery } from '../shared/queries';

const RECORDS = ['records'];
const DAYS = [...RECORDS, 'day'];
/** Somebody else's meal, which they show to this person in the community. */
export class MealOfAnother extends Error {}

const recordKey = (id: string) => [...RECORDS, 'one', id];

export function useRecord(id: string) {
  const client = useQueryClient();
  return useScreenQuery({
    ...onlyWhenOpened,
    queryKey: recordKey(id),
    queryFn: async () => {
      try {
        return (await apiClient.getFoodRecordById(id)).record ?? null;
      } catch (error) {
        const missing = error instanceof VelmoraApiError && error.status === 404;
        if (missing && (await isShownToOthers(id))) throw new MealOfAnother();
        throw error;
      }
    },
    // Whoever comes from the day's list sees the record at once.
    initialData: () =>
      client
        .getQueriesData<FoodRecord[]>({ queryKey: DAYS })
        .flatMap(([, records]) => records ?? [])
        .find((record) => record.id === id),
  });
}

const isShownToOthers = (id: string) =>
  apiClient.communityGetContext(id, 'food_record').then(
    ({ item }) => Boolean(item?.record),
    () => false,
  );

export const useDayRecords = (date: string) =>
  useScreenQuery({
    ...onlyWhenOpened,
    queryKey: [...DAYS, date],
    queryFn: async () => (await apiClient.getFoodRecordList(date)).records ?? [],
  });

/** The day's targets and what else the home tells of it. */
export const useDayDashboard = (date: string) =>
  useScreenQuery({
    queryKey: [...RECORDS, 'dashboard', date],
    queryFn: () => apiClient.getHomeDashboard(date),
  });

/** Puts what the backend has just confirmed wherever the record is shown; without `next` it is gone. */
export function useRecordChange() {
  const client = useQueryClient();
  return async (id: string, next?: FoodRecord) => {
    // An answer that is on its way may be older than the change.
    await client.cancelQueries({ queryKey: RECORDS });
    if (next) client.setQueryData(recordKey(id), next);
    else client.removeQueries({ queryKey: recordKey(id), type: 'inactive' });
    client.setQueriesData<FoodRecord[]>({ queryKey: DAYS }, (records) =>
      records?.flatMap((record) => (record.id === id ? (next ?? []) : record)),
    );
  };
}

/** The page of a deleted record still shows it until it closes; nobody is to see it after that. */
export function useForgottenRecord(id: string | undefined) {
  const client = useQueryClient();
  useEffect(() => {
    if (!id) return;
    return () => client.removeQueries({ queryKey: recordKey(id) });
  }, [client, id]);
}
