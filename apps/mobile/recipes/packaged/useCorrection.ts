/*
 * Holds a proposed correction of one library product, from the first edit to its submission. The
 * form starts from the item's present values. Each render works out the problems anew from form,
 * objection and evidence, and submitting goes ahead only when none is left to tell. A successful
 * submission releases the leave guard and then offers the way back.
 */
import { useNavigation } from '@react-navigation/native';
import type { PackagedFoodItem } from '@velmora/client';
import { useRef } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { useFields } from '../../shared/forms/useFields';
import { useLeaveGuard } from '../../shared/forms/useLeaveGuard';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { useEvidence } from '../useEvidence';
import { useProblems } from '../useProblems';
import { correctionInput, correctionProblems, formFromItem, type Objection } from './correctionForm';

/** What somebody thinks a product's label should read, beginning with what it reads now. */
export function useCorrection(item: PackagedFoodItem) {
  const navigation = useNavigation();
  const { showDialog } = useAppDialog();
  const { busy, run } = useSaving('提交失败', '暂时无法提交，请检查填写内容和网络后重试。');
  // The setter is left out on purpose: `stored` stays the starting point. The form begins as this
  // very object, because the guard compares the two by identity and not field by field.
  const [stored] = useFields(() => formFromItem(item));
  const [form, change] = useFields(stored);
  const [objection, object] = useFields<Objection>({ reasonType: 'nutrition_wrong', comment: '' });
  const evidence = useEvidence({
    cameraRefused: '请允许使用相机拍摄包装正面、营养表或配料表。',
    own: { urls: item.source_image_urls ?? [], word: '原图' },
  });
  const found = correctionProblems(form, objection, evidence.urls);
  const problems = useProblems(found);
  const nameField = useRef<TextInput>(null);
  const weightField = useRef<TextInput>(null);

  const letGo = useLeaveGuard({
    unsaved: form !== stored || Boolean(objection.comment.trim()) || evidence.added,
    busy,
    title: '放弃这次纠错？',
    message: '修改的内容和补充的图片还没有提交。',
    confirmText: '放弃纠错',
    cancelText: '继续填写',
  });

  return {
    form,
    objection,
    evidence,
    busy,
    nameField,
    weightField,
    problemOf: problems.problemOf,
    firstProblem: problems.first,
    leave: problems.leave,
    // Inside this method `change` is the setter from useFields, not the method itself, since a
    // method's name isn't in scope in its own body. The same holds for `object` below.
    change(changes: Partial<typeof form>) {
      change(changes);
      problems.touch(Object.keys(changes) as (keyof typeof found)[]);
    },
    object(changes: Partial<Objection>) {
      object(changes);
      problems.touch(['comment']);
    },

    submit() {
      if (problems.tellAll()) {
        // The name comes before the weight when both are wrong. Other problems move no focus.
        (found.productName ? nameField : found.netWeightG ? weightField : undefined)?.current?.focus();
        return;
      }
      Keyboard.dismiss();
      run(async () => {
        const { message } = await apiClient.submitPackagedFoodCorrection(
          correctionInput(item, form, objection, evidence.urls),
        );
        // This must come before the way back is offered: the form still differs from `stored`, so
        // the guard would go on seeing unsaved changes. If the request fails, neither this nor the
        // dialog is reached, and the input stays guarded.
        letGo();
        showDialog({
          title: '纠错提案已提交',
          message: message || '后台审核通过后才会更新正式包装食品库。',
          kind: 'success',
          confirmText: '返回任务',
          onConfirm: () => navigation.goBack(),
        });
      });
    },
  };
}

export type CorrectionState = ReturnType<typeof useCorrection>;
