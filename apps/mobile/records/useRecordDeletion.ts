import { useMutation } from '@tanstack/react-query';
import type { FoodRecord } from '@velmora/client';
import { useAppDialog } from '../shared/DialogProvider';
import { apiClient } from '../shared/apiClient';
import { emitHomeIntakeDataChangedEvent } from '../shared/homeEvents';
import { useOwnPlace } from '../shared/useOwnPlace';
import { useTellFailure } from '../shared/useTellFailure';
import { dayOf } from './recordModel';
import { useForgottenRecord, useRecordChange } from './recordQueries';

/** Deletes the record that a screen shows, and leaves that screen. */
export function useRecordDeletion() {
  const { alert, confirm } = useAppDialog();
  const { leave } = useOwnPlace();
  const tellFailure = useTellFailure();
  const change = useRecordChange();
  const deletion = useMutation({
    mutationFn: ({ id }: FoodRecord) => apiClient.deleteFoodRecord(id),
    // Nothing of what follows can make the record come back, so nothing here may look like a failure.
    onSuccess: async (_, record) => {
      emitHomeIntakeDataChangedEvent({ date: dayOf(record) });
      await change(record.id);
      alert('已删除', '记录已删除', 'success').then(leave);
    },
    onError: (error) => tellFailure('删除失败', error),
  });
  useForgottenRecord(deletion.isSuccess ? deletion.variables.id : undefined);
  return {
    deleting: deletion.isPending,
    async ask(record: FoodRecord) {
      const sure = await confirm({
        title: '删除记录',
        message: '确定删除这条饮食记录吗？',
        kind: 'danger',
        cancelText: '取消',
        confirmText: '删除',
      });
      if (sure) deletion.mutate(record);
    },
  };
}
