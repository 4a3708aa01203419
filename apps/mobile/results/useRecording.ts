import { useNavigation } from '@react-navigation/native';
import type { FoodRecordSaveRequest } from '@velmora/client';
import { useState } from 'react';
import { apiClient } from '../shared/apiClient';
import { emitHomeIntakeDataChangedEvent } from '../shared/dashboard/homeEvents';
import { useSaving } from '../shared/forms/useSaving';
import { openTab } from '../shared/navigation/navigation';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import type { ResultItem } from './resultModel';
import { recordObstacle, recordRequest, type Obstacle, type ReviewedMeal } from './saveRequests';

/** What differs between meals that were recognised in different ways. */
interface RecordingRules {
  obstacle: (items: ResultItem[]) => Obstacle | undefined;
  request: (meal: ReviewedMeal) => FoodRecordSaveRequest;
  /** Not called for a meal that had been recorded before. */
  onRecorded?: (meal: ReviewedMeal) => void;
}

const photoRules: RecordingRules = { obstacle: recordObstacle, request: recordRequest };

/** Puts a reviewed meal into the diary and says what came of it. */
export function useRecording({ obstacle: obstacleTo, request, onRecorded } = photoRules) {
  const { alert, showDialog } = useAppDialog();
  const navigation = useNavigation();
  const { busy, run } = useSaving('保存失败');
  const [recorded, setRecorded] = useState<ResultItem[]>();

  /** Not every answer names the record. */
  async function tell(recordId: string | undefined, before: boolean | undefined) {
    const answer = await showDialog({
      title: before ? '该餐已记录' : '保存成功',
      message: before
        ? '这条记录之前已经保存。之后在这里做的修改不在记录里，可以打开记录补上。'
        : '已记录到当天饮食。',
      kind: 'success',
      ...(recordId ? { confirmText: '查看记录', cancelText: '回到首页' } : { confirmText: '回到首页' }),
    });
    if (answer === 'dismiss') return;
    if (answer === 'confirm' && recordId) navigation.navigate('RecordDetail', { recordId });
    else openTab('HomeTab');
  }

  return {
    recording: busy,
    /** The foods as they were when they were saved. */
    recorded,
    record(meal: ReviewedMeal) {
      const obstacle = obstacleTo(meal.items);
      if (obstacle) return alert(obstacle.title, obstacle.message, 'warning');
      return run(async () => {
        const { id, already_saved } = await apiClient.saveFoodRecord(request(meal));
        emitHomeIntakeDataChangedEvent({ date: meal.date });
        setRecorded(meal.items);
        if (!already_saved) onRecorded?.(meal);
        tell(id, already_saved);
      });
    },
  };
}
