/*
 * Changes the status of one expiry record after a confirmation. A refusal ends the call before any
 * request; otherwise the update, the change event and the reload follow in that order.
 */
import type { FoodExpiryItem, FoodExpiryStatus } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { emitFoodExpiryChangedEvent } from '../../shared/dashboard/homeEvents';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { nameText } from './expiryModel';

/**
 * Each title serves twice: as the dialog's heading and inside the sentence of its message.
 */
const questions = {
  consumed: { title: '标记为已吃完', kind: 'warning' },
  discarded: { title: '标记为已丢弃', kind: 'danger' },
  active: { title: '恢复提醒', kind: 'warning' },
} as const;

/** Asks, tells the backend, and loads the lists anew: until then nothing on the page moves. */
export function useStatusChange(reload: () => Promise<unknown>) {
  const { confirm } = useAppDialog();
  const { busy, busyWith, run } = useSaving<string>('更新失败');
  return {
    busy,
    busyWith,
    async change(item: FoodExpiryItem, status: FoodExpiryStatus) {
      const { title, kind } = questions[status];
      if (!(await confirm({ title, kind, message: `确认将“${nameText(item)}”${title}吗？` }))) return;
      // `reload` is awaited within the run, so the run ends only once the lists are back. The
      // item's id goes along for `busyWith`.
      await run(async () => {
        await apiClient.updateFoodExpiryStatus(item.id, status);
        emitFoodExpiryChangedEvent();
        await reload();
      }, item.id);
    },
  };
}
