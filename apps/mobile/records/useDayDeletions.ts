import { VelmoraApiError, type FoodRecord } from '@velmora/client';
import { apiClient } from '../shared/apiClient';
import { emitHomeIntakeDataChangedEvent } from '../shared/dashboard/homeEvents';
import { useSaving } from '../shared/forms/useSaving';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { sameFood } from './changedElsewhere';
import { changesWithout } from './foodItemModel';
import { dayOf } from './recordModel';
import { useRecordChange } from './recordQueries';

interface Deletion {
  record: FoodRecord;
  /** Its place among the record's foods; the whole record goes without it. */
  food?: number;
}

/** Deletes records and foods of a day, one at a time: the next one starts from what the backend has confirmed. */
export function useDayDeletions(date: string, reload: () => Promise<unknown>) {
  const { confirm } = useAppDialog();
  const change = useRecordChange();
  const { busyWith, run } = useSaving<Deletion>('删除失败');

  async function removeRecord(id: string) {
    await apiClient.deleteFoodRecord(id);
    await change(id);
  }

  async function removeFood(known: FoodRecord, food: number) {
    const { id } = known;
    // All other foods are written with it, so they must be those of this moment.
    const { record = known } = await apiClient.getFoodRecordById(id);
    const { items = [] } = record;
    const place = sameFood(food, known.items ?? [], items);
    if (place === undefined) {
      await change(id, record);
      throw new Error('这餐刚在别的设备上改过，请再看一下。');
    }
    if (items.length === 1) return removeRecord(id);
    const answer = await apiClient.updateFoodRecord(id, changesWithout(items, place));
    if (answer.record) await change(id, answer.record);
  }

  async function remove({ record, food }: Deletion) {
    if (food === undefined || (record.items ?? []).length <= 1) await removeRecord(record.id);
    else await removeFood(record, food);
    emitHomeIntakeDataChangedEvent({ date: food === undefined ? date : (dayOf(record) ?? date) });
  }

  const removeAndReload = async (doomed: Deletion) => {
    try {
      await remove(doomed);
    } catch (error) {
      // Deleted on another device: it has no place in the list any more.
      if (error instanceof VelmoraApiError && error.status === 404) reload();
      throw error;
    }
    // The list is right already; this brings what else has happened.
    reload();
  };

  const ask = async (title: string, message: string, doomed: Deletion) => {
    const sure = await confirm({ title, message, kind: 'danger', cancelText: '取消', confirmText: '删除' });
    if (sure) run(() => removeAndReload(doomed), doomed);
  };

  return {
    running: busyWith,
    deleteRecord: (record: FoodRecord) =>
      ask('删除记录', '删除这条饮食记录后不可恢复，确定删除吗？', { record }),
    deleteFood(record: FoodRecord, food: number) {
      const { items = [] } = record;
      const name = items[food]?.name || '该食物';
      return items.length <= 1
        ? ask('删除记录', `「${name}」是这条记录里最后一个食物，删除后会一并删除整条记录。确定删除吗？`, {
            record,
            food,
          })
        : ask('删除食物', `只删除「${name}」，其他食物会保留。确定删除吗？`, { record, food });
    },
  };
}
