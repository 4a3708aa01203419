import { useQueryClient } from '@tanstack/react-query';
import type { FoodRecord } from '@velmora/client';
import { useEffect } from 'react';
import { apiClient } from '../shared/apiClient';
import { useScreenQuery } from '../shared/queries';

const RECORDS = ['records'];
const DAYS = [...RECORDS, 'day'];
/** A phone that has just woken up may have no network yet, and every failure here opens a dialog. */
const onlyWhenOpened = { refetchOnWindowFocus: false };

const recordKey = (id: string) => [...RECORDS, 'one', id];

export function useRecord(id: string) {
  const client = useQueryClient();
  return useScreenQuery({
    ...onlyWhenOpened,
    queryKey: recordKey(id),
    queryFn: async () => (await apiClient.getFoodRecordById(id)).record ?? null,
    // Whoever comes from the day's list sees the record at once.
    initialData: () =>
      client
        .getQueriesData<FoodRecord[]>({ queryKey: DAYS })
        .flatMap(([, records]) => records ?? [])
        .find((record) => record.id === id),
  });
}

export const useDayRecords = (date: string) =>
  useScreenQuery({
    ...onlyWhenOpened,
    queryKey: [...DAYS, date],
    queryFn: async () => (await apiClient.getFoodRecordList(date)).records ?? [],
  });

/** The day's energy target; 0 when there is none. */
export const useDayTarget = (date: string) =>
  useScreenQuery({
    queryKey: [...RECORDS, 'target', date],
    queryFn: async () => Number((await apiClient.getHomeDashboard(date)).intakeData?.target) || 0,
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
