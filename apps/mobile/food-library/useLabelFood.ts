/*
 * Holds the state of the package form: its fields, its picture, and which required fields may
 * already show a problem. Completing it checks the fields, waits for no upload, asks the backend
 * to save, and adds the result to the person's own foods. If the backend can't save, a food made
 * on the device takes its place, so the form completes either way.
 */
import { useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { apiClient } from '../shared/apiClient';
import { useFields } from '../shared/forms/useFields';
import { useSaving } from '../shared/forms/useSaving';
import { useTellFailure } from '../shared/forms/useTellFailure';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { usePhotoPicker, type PhotoSource } from '../shared/photos/usePhotoPicker';
import { usePhotoUploads } from '../shared/photos/usePhotoUploads';
import { useAddCustomFood } from './customFoodQueries';
import { deviceFood, EMPTY_LABEL, labelFoodInput, labelProblems, type RequiredField } from './labelFood';

/**
 * The order matters: firstProblem is the first of these that shows one.
 */
const REQUIRED: RequiredField[] = ['name', 'weight', 'basis', 'energy'];

/** The form in which a food is copied from its package. It keeps what was typed while it is closed. */
export function useLabelFood(onCompleted: () => void) {
  const { alert } = useAppDialog();
  const tellFailure = useTellFailure();
  const pickPhoto = usePhotoPicker({ quality: 0.82, cameraRefused: '需要相机权限才能拍摄食物图片' });
  const addCustomFood = useAddCustomFood();
  const { busy: completing, run } = useSaving('保存失败');
  const [open, setOpen] = useState(false);
  const [label, change] = useFields(EMPTY_LABEL);
  const pictures = usePhotoUploads(apiClient.uploadAnalyzeImageFile, Infinity, (_failed, _sent, reason) =>
    tellFailure('图片处理失败', reason),
  );
  const [left, setLeft] = useState<readonly RequiredField[]>([]);

  // Worked out anew at each render, but problemOf holds a problem back until its field was left or
  // completing was tried.
  const problems = labelProblems(label);
  const problemOf = (field: RequiredField) => (left.includes(field) ? problems[field] : undefined);
  // The last one counts; while it is uploaded the one before waits, in case that fails.
  const picture = pictures.photos.filter(({ failed }) => !failed).at(-1);
  // A picture that hasn't failed and has no url yet is still on its way.
  const uploading = picture !== undefined && !picture.url;
  const reset = () => {
    change(EMPTY_LABEL);
    pictures.replace([]);
    setLeft([]);
  };

  const complete = () => {
    // Counts all required fields as left, so that the problems of untouched ones show too.
    setLeft(REQUIRED);
    if (Object.keys(problems).length) {
      return AccessibilityInfo.announceForAccessibility('请检查自定义食物的必填项');
    }
    // Saved now, the food would lack its picture, so nothing happens until the url is there or the
    // upload has failed.
    if (uploading) return;
    return run(async () => {
      const input = labelFoodInput(label, picture?.url);
      // A failure becomes undefined instead of ending the run; the food is then built from the
      // same input, and the dialog at the end says so.
      const saved = await apiClient.saveCustomFood(input).catch(() => undefined);
      const food = saved ?? deviceFood(input);
      // Must come before the reset: if it throws, the form stays open with everything typed.
      await addCustomFood(food);
      reset();
      setOpen(false);
      onCompleted();
      AccessibilityInfo.announceForAccessibility('自定义食物已完成');
      if (!saved) {
        alert('已保存到本机', '网络暂时不可用；这个自定义食物仍可在本机继续记录。', 'warning');
      }
    });
  };

  return {
    open,
    label,
    picture: picture?.uri,
    uploading,
    completing,
    unsaved: open && Boolean(label.name.trim() || label.energy.trim() || picture),
    /** Only of fields that have been left. */
    problemOf,
    firstProblem: REQUIRED.map(problemOf).find(Boolean),
    change,
    // A field left twice stands here twice, which does no harm, as the list is only asked whether
    // it includes a field.
    leave: (field: RequiredField) => setLeft((now) => [...now, field]),
    /** With a name, if there is none yet. */
    begin: (name: string) => {
      // A name already typed in an earlier opening isn't overwritten.
      if (name && !label.name.trim()) change({ name });
      setOpen(true);
    },
    close: () => setOpen(false),
    reset,
    complete,
    pick: async (source: PhotoSource) => pictures.add(await pickPhoto(source)),
    // Takes away all photos, also the earlier ones; otherwise the one before would come up as the
    // picture.
    removePicture: () => pictures.replace([]),
  };
}

export type LabelFoodForm = ReturnType<typeof useLabelFood>;
