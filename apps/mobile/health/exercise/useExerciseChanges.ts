/*
 * Runs the editing of a stored exercise log: its texts, its picture, the faults to show, the guard
 * against leaving and the saving. The texts start from the log and are compared with that start to
 * tell whether anything has changed. Saving sends the update first, then refreshes what depends on
 * the log, and leaves the page last.
 */
import { useNavigation } from '@react-navigation/native';
import type { ExerciseLog } from '@velmora/client';
import { useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { useBodyChange } from '../../shared/body/bodyQueries';
import { emitHomeDashboardRefreshEvent } from '../../shared/dashboard/homeEvents';
import { useFields } from '../../shared/forms/useFields';
import { useLeaveGuard } from '../../shared/forms/useLeaveGuard';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { changeErrors, changeInput, changesOf, type ExerciseChanges, sameChanges } from './exerciseChanges';
import { useStoredPicture } from './useStoredPicture';

export function useExerciseChanges(log: ExerciseLog, listedOn: string) {
  const navigation = useNavigation();
  const { alert } = useAppDialog();
  const changed = useBodyChange();
  const { busy, run } = useSaving('保存失败', '请稍后重试');
  // Made once, on the first render, so a log that is refreshed meanwhile does not shift what the
  // edits are compared with.
  const [stored] = useState(() => changesOf(log, listedOn));
  const [form, change] = useFields<ExerciseChanges>(stored);
  // Nobody is told of a mistake while still typing.
  const [left, setLeft] = useState<(keyof ExerciseChanges)[]>([]);
  // A field may be listed more than once; errorOf just asks whether it is there.
  const leave = (field: keyof ExerciseChanges) => setLeft((fields) => [...fields, field]);

  const picture = useStoredPicture(log.image_url?.trim());
  // A missing picture and a missing address count as the same, so a log that never had one does
  // not look changed.
  const isChanged =
    !sameChanges(form, stored) || (picture.shown?.url ?? '') !== (log.image_url?.trim() ?? '');
  const errors = changeErrors(form, picture.shown !== undefined);
  const letGo = useLeaveGuard({
    unsaved: isChanged,
    busy,
    title: '放弃本次修改？',
    message: '尚未保存的运动记录修改会丢失。',
    confirmText: '放弃修改',
    cancelText: '继续编辑',
  });

  const save = () =>
    run(async () => {
      const input = changeInput(form, picture.shown?.url);
      // If this throws, nothing below runs: no refresh, no success message, and the page stays
      // open with the edits.
      await apiClient.updateExerciseLog({ logId: log.id, ...input });
      // The day that it has left is another one by now too.
      if (stored.date !== input.date) emitHomeDashboardRefreshEvent({ date: stored.date });
      changed(input.date);
      // stored keeps its old values after saving, so isChanged is still true here. The guard has
      // to be let go before goBack.
      letGo();
      AccessibilityInfo.announceForAccessibility('运动记录已更新');
      await alert('已更新', '这条运动记录已同步到首页和圈子。', 'success');
      navigation.goBack();
    });

  return {
    form,
    change,
    leave,
    errorOf: (field: keyof ExerciseChanges) => (left.includes(field) ? errors[field] : undefined),
    picture: {
      ...picture,
      // Without a picture a blank description becomes wrong. Marking it as left shows that at
      // once, even if the field was never entered.
      remove() {
        picture.remove();
        leave('description');
      },
    },
    isChanged,
    saving: busy,
    canSave: isChanged && !picture.uploading && !Object.values(errors).some(Boolean),
    save,
  };
}
