/*
 * Records a recipe for today and then brings the rest of the app into line. The home screen is
 * told first and its snapshot refreshed, then the cached recipe gets its new use count, and last a
 * dialog offers where to go next. The steps wait for one another, so a rejected one keeps the
 * later ones from running.
 */
import { useNavigation } from '@react-navigation/native';
import type { MealType, Recipe } from '@velmora/client';
import { todayKey } from '@velmora/domain';
import { emitHomeIntakeDataChangedEvent } from '../shared/dashboard/homeEvents';
import { refreshHomeDashboardLocalSnapshotFromCloud } from '../shared/dashboard/homeSnapshots';
import { useSaving } from '../shared/forms/useSaving';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { recordRecipe, useRecipeChange } from './recipeQueries';

/** Puts a recipe into today's diary. Beside its record the message offers one other way on. */
export function useRecipeRecording(otherWay: { label: string; onPress?: () => void }) {
  const navigation = useNavigation();
  const { showDialog } = useAppDialog();
  const change = useRecipeChange();
  const { busyWith, run } = useSaving<string>('记录失败');

  const record = ({ id }: Recipe, mealType: MealType, onRecorded?: () => void) =>
    run(async () => {
      const { record_id: recordId } = await recordRecipe(id, mealType);
      const date = todayKey();
      emitHomeIntakeDataChangedEvent({ date });
      await refreshHomeDashboardLocalSnapshotFromCloud(date);
      // The new count is worked out from the cached recipe: a missing one is taken as 0 and
      // becomes 1, and 4 becomes 5.
      await change(id, (recipe) => ({
        ...recipe,
        use_count: (recipe.use_count ?? 0) + 1,
        last_used_at: new Date().toISOString(),
      }));
      onRecorded?.();
      const message = { title: '已记录', message: '食谱已写入今日饮食记录', kind: 'success' } as const;
      const { label, onPress } = otherWay;
      // Without an id there is no record to open, so the other way takes the confirm button;
      // otherwise it sits on the cancel button.
      if (!recordId) return void showDialog({ ...message, confirmText: label, onConfirm: onPress });
      showDialog({
        ...message,
        cancelText: label,
        onCancel: onPress,
        confirmText: '查看记录',
        onConfirm: () => navigation.navigate('RecordDetail', { recordId }),
      });
    }, id);

  return { recording: busyWith, record };
}
