/*
 * Asks before deleting the record on screen, deletes it in the backend, tells the rest of the app
 * and leaves the screen once the success dialog is done. If the backend refuses, none of the later
 * steps run and the screen stays.
 */
import type { FoodRecord } from '@velmora/client';
import { useState } from 'react';
import { apiClient } from '../shared/apiClient';
import { emitHomeIntakeDataChangedEvent } from '../shared/dashboard/homeEvents';
import { useSaving } from '../shared/forms/useSaving';
import { useOwnPlace } from '../shared/navigation/useOwnPlace';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { dayOf } from './recordModel';
import { useForgottenRecord, useRecordChange } from './recordQueries';

/** Deletes the record that a screen shows, and leaves that screen. */
export function useRecordDeletion() {
  const { alert, confirm } = useAppDialog();
  const { leave } = useOwnPlace();
  const change = useRecordChange();
  const { busy, run } = useSaving('删除失败');
  // Set only after the backend has confirmed the deletion.
  const [deleted, setDeleted] = useState<string>();
  useForgottenRecord(deleted);

  const remove = async (record: FoodRecord) => {
    await apiClient.deleteFoodRecord(record.id);
    setDeleted(record.id);
    emitHomeIntakeDataChangedEvent({ date: dayOf(record) });
    await change(record.id);
    // Not awaited, so the deletion counts as finished while the dialog is still open; leaving
    // waits for the dialog.
    alert('已删除', '记录已删除', 'success').then(leave);
  };
  return {
    deleting: busy,
    async ask(record: FoodRecord) {
      const sure = await confirm({
        title: '删除记录',
        message: '确定删除这条饮食记录吗？',
        kind: 'danger',
        cancelText: '取消',
        confirmText: '删除',
      });
      // Not awaited either: ask resolves before the deletion is over, and deleting tells how it
      // goes.
      if (sure) run(() => remove(record));
    },
  };
}
