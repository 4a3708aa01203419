/*
 * Holds the state of one supplement form and the ways to change it: typing, a catalogue template,
 * photos, label recognition and saving. Most changes go through change, which refuses them during
 * a save, or through edit, which also clears the confirmation. Recognition and saving both upload
 * the photos first and then call the backend with the addresses. After a save the home dashboard
 * is told to refresh and the page closes.
 */
import { useFocusEffect } from '@react-navigation/native';
import { todayKey } from '@velmora/domain';
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { emitHomeDashboardRefreshEvent } from '../../shared/dashboard/homeEvents';
import { useLeaveGuard } from '../../shared/forms/useLeaveGuard';
import { useSaving } from '../../shared/forms/useSaving';
import { useOwnPlace } from '../../shared/navigation/useOwnPlace';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { usePhotoPicker, type PhotoSource } from '../../shared/photos/usePhotoPicker';
import { useUploadedPhotos } from '../useUploadedPhotos';
import { pendingSupplementTemplate } from './pendingSupplementTemplate';
import {
  formProblem,
  fromTemplate,
  supplementInput,
  SUPPLEMENT_LABEL_IMAGE_LIMIT,
  withRecognised,
  type ComponentDraft,
  type SupplementForm,
} from './supplementForm';

type Changes = Partial<SupplementForm>;

/** The form of a supplement: a new one, or the stored one that `itemId` names. */
export function useSupplementForm(initial: () => SupplementForm, itemId?: string) {
  const { leave } = useOwnPlace();
  const { alert } = useAppDialog();
  // Stays the same object for the whole visit, and the leave guard treats the form as unsaved once
  // it is another object. Typing something and undoing it therefore still counts as a change.
  const [stored] = useState(initial);
  const [form, setForm] = useState(stored);
  const [hint, setHint] = useState('');
  const pickPhotos = usePhotoPicker({
    quality: 0.86,
    cameraRefused: '请允许使用相机拍摄补剂瓶身和成分标签。',
  });
  const uploaded = useUploadedPhotos('supplement-label');
  const recognition = useSaving('标签识别失败');
  const saving = useSaving('保存失败');
  const letGo = useLeaveGuard({
    unsaved: form !== stored,
    busy: saving.busy,
    title: itemId ? '放弃本次修改？' : '放弃这件补剂？',
    message: '填写的内容还没有保存到补剂柜。',
    confirmText: '放弃填写',
    cancelText: '继续填写',
  });

  /** What is typed while it is being saved would be lost when the page closes. */
  const change = (changes: Changes | ((now: SupplementForm) => Changes)) => {
    if (saving.busy) return;
    setForm((now) => ({ ...now, ...(typeof changes === 'function' ? changes(now) : changes) }));
  };
  /** For whatever stands on the label: it has to be checked again. */
  const edit = (changes: Parameters<typeof change>[0]) => {
    change(changes);
    // Comes second, so it wins even if the changes set checked themselves.
    change({ checked: false });
  };

  useFocusEffect(() => {
    // An existing supplement must not take the template, which would overwrite its fields. take
    // empties the slot, so when this effect runs again it finds nothing, and setting state here
    // can't loop.
    const template = itemId ? undefined : pendingSupplementTemplate.take();
    if (!template) return;
    edit(fromTemplate(template));
    setHint('已从公共补剂库预填，请按照自己的瓶身标签核对含量。');
  });

  return {
    form,
    hint,
    recognising: recognition.busy,
    saving: saving.busy,
    change,
    edit,
    editComponent: (key: number, changes: Partial<ComponentDraft>) =>
      edit(({ components }) => ({
        components: components.map((component) =>
          component.key === key ? { ...component, ...changes } : component,
        ),
      })),
    async addPhotos(source: PhotoSource) {
      // The room is counted when the picker opens. The list may have changed by the time it
      // closes, so the result is cut to the limit once more below.
      const picked = await pickPhotos(source, SUPPLEMENT_LABEL_IMAGE_LIMIT - form.photos.length);
      // With nothing picked, the confirmation and the hint stay as they are.
      if (!picked.length) return;
      edit(({ photos }) => ({ photos: [...photos, ...picked].slice(0, SUPPLEMENT_LABEL_IMAGE_LIMIT) }));
      setHint('图片已加入，建议正面和成分表一起提交，再点击“联合识别标签”。');
    },
    recognise: () =>
      recognition.run(async () => {
        const urls = await uploaded(form.photos);
        const found = await apiClient.recognizeSupplementLabel(urls);
        // form is the one from when recognition was started, now the one on screen when the answer
        // arrives; comparing the two shows what was typed in between.
        setForm((now) => withRecognised(now, form, found));
        const count = found.components?.length ?? 0;
        setHint(`已综合 ${urls.length} 张标签识别出 ${count} 项成分，请逐项核对每份含量。`);
      }),
    save() {
      const problem = formProblem(form);
      if (problem) return void alert(problem.title, problem.message, 'warning');
      return saving.run(async () => {
        // Uploading comes first, so if it fails nothing is created or updated.
        const input = supplementInput(form, await uploaded(form.photos));
        if (itemId) await apiClient.updateSupplement(itemId, input);
        else await apiClient.createSupplement(input);
        emitHomeDashboardRefreshEvent({ date: todayKey() });
        // After a save form still differs from stored, so the guard is released before leaving; in
        // the other order it could ask whether to give up the changes.
        letGo();
        leave();
      });
    },
  };
}

export type SupplementFormState = ReturnType<typeof useSupplementForm>;
