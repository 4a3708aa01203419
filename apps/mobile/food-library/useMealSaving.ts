/*
 * Checks a meal, sends it to the diary and then spreads the news: to the caller, to the home page
 * and to the person. The order carries the safety of the input, as everything after the request
 * runs only if it succeeded.
 */
import type { MealType } from '@velmora/client';
import { getMealTypeLabel } from '@velmora/domain';
import { apiClient } from '../shared/apiClient';
import { emitHomeIntakeDataChangedEvent } from '../shared/dashboard/homeEvents';
import { refreshHomeDashboardLocalSnapshotFromCloud } from '../shared/dashboard/homeSnapshots';
import type { ActivityTiming, DietGoal } from '../shared/food/mealContext';
import { useSaving } from '../shared/forms/useSaving';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { recordedFoods, type SelectedManualFood } from './pickedFoods';
import { validDate } from './recordDate';
import { useTellRecorded } from './useTellRecorded';

/**
 * Narrower than plain strings: only the diet goals and timings that the shared meal context knows.
 */
export interface MealTags {
  dietGoal: DietGoal;
  activityTiming: ActivityTiming;
}

interface ManualMeal extends MealTags {
  picked: SelectedManualFood[];
  mealType: MealType;
  date: string;
  entryType: string;
}

/** Puts the picked foods into the diary as one meal. */
export function useMealSaving() {
  const { alert } = useAppDialog();
  const tellRecorded = useTellRecorded();
  const { busy, run } = useSaving('保存失败', '请检查网络后重试');
  return {
    saving: busy,
    save({ picked, ...meal }: ManualMeal, onSaved: () => void) {
      if (!picked.length) return;
      if (!validDate(meal.date)) {
        return alert('日期格式不正确', '请使用 YYYY-MM-DD，例如 2026-09-03。', 'warning');
      }
      // validDate accepts spaces around the day, so they are cut off here; below, this date
      // follows the spread meal and replaces its untrimmed one.
      const date = meal.date.trim();
      return run(async () => {
        // recordedFoods takes over amounts still being typed, so no field has to be committed
        // first.
        const { id } = await apiClient.saveManualFoodRecords({ ...meal, date, items: recordedFoods(picked) });
        // The caller may empty its list here; the message below still counts the foods handed to
        // save.
        onSaved();
        emitHomeIntakeDataChangedEvent({ date });
        refreshHomeDashboardLocalSnapshotFromCloud(date);
        // Not awaited, so the run doesn't last until the dialog is answered.
        tellRecorded({
          message: `已将 ${picked.length} 项食物写入${getMealTypeLabel(meal.mealType)}。`,
          recordId: id,
        });
      });
    },
  };
}
