import { useState } from 'react';
import { useAppDialog } from '../shared/DialogProvider';
import { apiClient } from '../shared/apiClient';
import { userFacingErrorMessage } from '../shared/errorTexts';
import { emitHomeIntakeDataChangedEvent } from '../shared/homeEvents';
import { navigationRef, openTab } from '../shared/navigation';
import {
  recipeInput,
  recipeObstacle,
  recordObstacle,
  recordRequest,
  type RecipeMeal,
  type ReviewedMeal,
} from './saveRequests';

/** Puts a reviewed meal into the diary or among the favourites, and says what came of it. */
export function useMealSaving() {
  const { alert, showDialog } = useAppDialog();
  const [saving, setSaving] = useState<{ record?: boolean; recipe?: boolean }>({});
  const [kept, setKept] = useState<{ record?: boolean; recipe?: boolean }>({});

  async function saveRecord(meal: ReviewedMeal) {
    const obstacle = recordObstacle(meal.items);
    if (obstacle) return alert(obstacle.title, obstacle.message, 'warning');
    setSaving((other) => ({ ...other, record: true }));
    try {
      const { id, already_saved } = await apiClient.saveFoodRecord(recordRequest(meal));
      emitHomeIntakeDataChangedEvent({ date: meal.date, force: true });
      setKept((other) => ({ ...other, record: true }));
      tellRecorded(id, already_saved);
    } catch (failure) {
      alert('保存失败', userFacingErrorMessage(failure), 'danger');
    }
    setSaving((other) => ({ ...other, record: false }));
  }

  async function tellRecorded(recordId: string | undefined, before: boolean | undefined) {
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

  async function saveRecipe(meal: RecipeMeal) {
    if (kept.recipe) return alert('该餐食已收藏', '可以在“我的收藏”中继续查看和复用。');
    const obstacle = recipeObstacle(meal.items);
    if (obstacle) return alert(obstacle.title, obstacle.message, 'warning');
    setSaving((other) => ({ ...other, recipe: true }));
    try {
      const { id } = await apiClient.createRecipe(recipeInput(meal));
      setKept((other) => ({ ...other, recipe: Boolean(id) }));
      alert('收藏成功', '已收藏到“我的收藏”，之后可以直接复用到餐食记录。', 'success');
    } catch (failure) {
      alert('收藏失败', userFacingErrorMessage(failure), 'danger');
    }
    setSaving((other) => ({ ...other, recipe: false }));
  }

  return { saving, kept, saveRecord, saveRecipe };
}
