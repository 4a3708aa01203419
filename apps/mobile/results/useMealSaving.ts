import { useState } from 'react';
import { useAppDialog } from '../shared/DialogProvider';
import { apiClient } from '../shared/apiClient';
import { emitHomeIntakeDataChangedEvent } from '../shared/homeEvents';
import { navigationRef, openTab } from '../shared/navigation';
import { useSaving } from '../shared/useSaving';
import {
  recipeInput,
  recipeObstacle,
  recordObstacle,
  recordRequest,
  type RecipeMeal,
  type ReviewedMeal,
} from './saveRequests';

/** Puts a reviewed meal into the diary and says what came of it. */
export function useRecording() {
  const { alert, showDialog } = useAppDialog();
  const { busy, run } = useSaving('保存失败');
  const [recorded, setRecorded] = useState(false);

  async function tell(recordId: string | undefined, before: boolean | undefined) {
    const answer = await showDialog({
      // What was changed here since then isn't in the record.
      title: before ? '该餐已记录' : '保存成功',
      message: before ? '这条记录之前已经保存。' : '已记录到当天饮食。',
      kind: 'success',
      ...(recordId ? { confirmText: '查看记录', cancelText: '回到首页' } : { confirmText: '回到首页' }),
    });
    if (answer === 'dismiss') return;
    // Whoever left while it was being saved has no screen left to go on from.
    if (recordId && answer === 'confirm') navigationRef.navigate('RecordDetail', { recordId });
    else openTab('HomeTab');
  }

  return {
    recording: busy,
    recorded,
    record(meal: ReviewedMeal) {
      const obstacle = recordObstacle(meal.items);
      if (obstacle) return alert(obstacle.title, obstacle.message, 'warning');
      return run(async () => {
        const { id, already_saved } = await apiClient.saveFoodRecord(recordRequest(meal));
        emitHomeIntakeDataChangedEvent({ date: meal.date });
        setRecorded(true);
        tell(id, already_saved);
      });
    },
  };
}

/** Keeps a reviewed meal among the favourites, once. */
export function useKeeping() {
  const { alert } = useAppDialog();
  const { busy, run } = useSaving('收藏失败');
  const [kept, setKept] = useState(false);
  return {
    keeping: busy,
    kept,
    keep(meal: RecipeMeal) {
      if (kept) return alert('该餐食已收藏', '可以在“我的收藏”中继续查看和复用。');
      const obstacle = recipeObstacle(meal.items);
      if (obstacle) return alert(obstacle.title, obstacle.message, 'warning');
      return run(async () => {
        const { id } = await apiClient.createRecipe(recipeInput(meal));
        setKept(Boolean(id));
        alert('收藏成功', '已收藏到“我的收藏”，之后可以直接复用到餐食记录。', 'success');
      });
    },
  };
}
