import { skipToken, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { apiClient } from '../../../shared/apiClient';
import { useProfileReload } from '../profileQueries';
import { hasEnded, type HandedIn } from './reportModel';

const HANDED_IN = ['lab report'];
const LOOK_EVERY_MS = 1500;
const PATIENCE_MS = 45_000;

/** Remembers which report is being read, also while the person is elsewhere. */
export function useHandIn() {
  const client = useQueryClient();
  return (taskId: string, urls: string[], told = `已上传 ${urls.length} 张报告，识别完成后会自动刷新。`) =>
    client.setQueryData<HandedIn>(HANDED_IN, {
      taskId,
      urls,
      told,
      since: Date.now(),
      // Nothing can be asked about it.
      end: taskId ? undefined : 'overdue',
    });
}

/**
 * The report that was handed in last. Its task tells when it has been read: the profile may not know of it
 * yet, or still hold an older one.
 */
export function useHandedIn() {
  const client = useQueryClient();
  const reload = useProfileReload();
  const { data: handedIn } = useQuery<HandedIn>({
    queryKey: HANDED_IN,
    queryFn: skipToken,
    gcTime: Infinity,
  });
  const { taskId = '', since = 0, end } = handedIn ?? {};
  const isRead = Boolean(taskId) && !end;
  const {
    data: task,
    dataUpdatedAt,
    errorUpdatedAt,
  } = useQuery({
    queryKey: [...HANDED_IN, taskId],
    queryFn: () => apiClient.getAnalyzeTask(taskId),
    enabled: isRead,
    refetchInterval: LOOK_EVERY_MS,
  });
  const looked = Math.max(dataUpdatedAt, errorUpdatedAt);
  const now = task && hasEnded(task) ? task : looked - since > PATIENCE_MS ? 'overdue' : undefined;

  useEffect(() => {
    if (!isRead || !now) return;
    // Only then the profile shows what became of it.
    reload().then(() =>
      client.setQueryData<HandedIn>(HANDED_IN, (last) =>
        last?.taskId === taskId ? { ...last, end: now } : last,
      ),
    );
  }, [client, isRead, now, reload, taskId]);
  // Told once: whoever comes back later has seen how it ended.
  useEffect(
    () => () => {
      if (client.getQueryData<HandedIn>(HANDED_IN)?.end) client.removeQueries({ queryKey: HANDED_IN });
    },
    [client],
  );
  return handedIn;
}
