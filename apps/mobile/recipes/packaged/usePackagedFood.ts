/*
 * Carries one packet from photos and typed fields to a saved library item. Photos are uploaded
 * first; their addresses then go to a recognition, which either answers at once or leaves a task
 * id to be fetched later by `refill`. What was recognised is written over the form, where it can
 * be corrected before `save` sends form, photos and recognised product together. The service calls
 * and uploads run through `act` under an action name, which the screen sees as `busyWith`.
 */
import type { ExtractedPackagedProduct } from '@velmora/client';
import { hasFailed } from '@velmora/domain/hasFailed';
import { useEffect, useEffectEvent, useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { userFacingMessage } from '../../shared/errorTexts';
import { useFields } from '../../shared/forms/useFields';
import { useLeaveGuard } from '../../shared/forms/useLeaveGuard';
import { useOneAtATime } from '../../shared/forms/useSaving';
import { useTellFailure } from '../../shared/forms/useTellFailure';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { useProblems } from '../useProblems';
import { EMPTY_FORM, fieldsOf, formProblems, isReady, packagedFoodInput } from './packagedForm';
import type { FormNumber, PackagedFoodForm } from './packagedForm';
import { UNREADABLE_PACKAGE } from './taskTexts';
import { usePackagePictures } from './usePackagePictures';

type Action = 'upload' | 'extract' | 'read' | 'submit' | 'refill' | 'save';

/** A packet on its way into the library: its photos, what was read from them, and what is typed. */
export function usePackagedFood(openedTask = '') {
  const { alert } = useAppDialog();
  const tellFailure = useTellFailure();
  const photos = usePackagePictures();
  const [form, fill] = useFields(EMPTY_FORM);
  const [product, setProduct] = useState<ExtractedPackagedProduct>();
  const [taskId, setTaskId] = useState(openedTask);
  /** What the library has of them; without it, it has what is drawn next. */
  const [kept, setKept] = useState<{ form: PackagedFoodForm; pictures: typeof photos.pictures }>();
  // Setting state while rendering makes React render again at once, and the condition ends the
  // loop. The form and pictures of this render thus become the baseline, both at the start and
  // after `kept` is emptied.
  if (!kept) setKept({ form, pictures: photos.pictures });
  const problems = useProblems<FormNumber>(formProblems(form));
  const { busyWith, run } = useOneAtATime<Action>(() => {});
  // Failures are caught inside the work, so each action is reported under its own title and `run`
  // sees it end normally.
  const act = (action: Action, failed: string, work: () => Promise<unknown>) =>
    run(() => work().catch((error) => tellFailure(failed, error)), action);

  // Form and pictures are compared by identity with the baseline. Only an upload or a save counts
  // as busy here; recognitions don't.
  useLeaveGuard({
    unsaved: kept !== undefined && (form !== kept.form || photos.pictures !== kept.pictures),
    busy: busyWith === 'upload' || busyWith === 'save',
    title: '放弃这件商品？',
    message: '填写的内容还没有保存到包装食品库。',
    confirmText: '放弃填写',
    cancelText: '继续填写',
  });

  const { urls } = photos;
  const hasPictures = (hint: string) => {
    if (!urls.length) alert('请先上传图片', hint, 'warning');
    return urls.length > 0;
  };
  // fieldsOf returns only the fields that the product tells, so the rest of the typed form
  // survives. Problems noted for the old values are cleared along with them.
  const fillFrom = (found: ExtractedPackagedProduct) => {
    fill(fieldsOf(found));
    problems.clear();
  };

  // A product is used whenever the task has one, whatever its status. Only without it does the
  // status decide between failed, finished without data and still running.
  const refill = (id: string) =>
    act('refill', '读取识别结果失败', async () => {
      const task = await apiClient.getPackagedProductExtractTask(id);
      const found = task.packaged_product;
      if (found) {
        setProduct(found);
        fillFrom(found);
        // A nutrition table comes without its photo, which must not push the others out.
        const seen = found.source_image_urls?.length
          ? found.source_image_urls
          : !urls.length && task.image_paths;
        // putFirst cuts the list to three, with the given photos in front. Holding a, b and c and
        // seeing d would leave d, a and b, which is why a task's photos are used only when the
        // form has none.
        if (seen) photos.putFirst(seen);
        const isStored = found.auto_ingest_result?.status === 'ingested';
        // The library already has this product, so the refilled form becomes the new baseline and
        // leaving raises no question. A held photo that the task never looked at isn't in the
        // library yet, and keeps the form unsaved.
        if (isStored && urls.every((url) => task.image_paths?.includes(url))) setKept(undefined);
        alert('已回填', '识别结果已写入表单，请核对后保存。', 'success');
      } else if (hasFailed(task.status)) {
        alert('识别失败', userFacingMessage(task.error_message, UNREADABLE_PACKAGE), 'danger');
      } else if (task.status === 'done') {
        alert('暂无结构化结果', '任务已完成，但没有返回可回填的包装食品数据。', 'warning');
      } else {
        alert('还在分析中', '任务完成后可刷新并回填表单。');
      }
    });

  // `refill` is a new function on each render. As an effect event it is called with current values
  // without being a dependency, so the task is fetched when `openedTask` changes and not after
  // every render.
  const refillOpened = useEffectEvent(refill);
  useEffect(() => {
    if (openedTask) refillOpened(openedTask);
  }, [openedTask]);

  return {
    form,
    photos,
    product,
    taskId,
    busyWith,
    ready: isReady(form, urls),
    problemOf: problems.problemOf,
    leave: problems.leave,
    firstProblem: problems.first,
    change(changes: Partial<PackagedFoodForm>) {
      fill(changes);
      problems.touch(Object.keys(changes) as FormNumber[]);
    },

    // isFull tells the user itself. Choosing happens outside `act`, so nothing is busy while the
    // picker is open, and an empty choice starts no upload.
    async pick() {
      if (photos.isFull()) return;
      const chosen = await photos.choose();
      if (chosen.length) act('upload', '上传包装图片失败', () => photos.upload(chosen));
    },

    extract() {
      if (!hasPictures('同一种商品最多上传 3 张包装、净含量或营养成分表图片。')) return;
      act('extract', '提交包装识别失败', async () => {
        const hint = { imageUrls: urls, recognizedNameHint: form.productName };
        const { task_id, message } = await apiClient.submitPackagedProductExtractTask(hint);
        // Only the id is kept here; the form stays as it is until `refill` fetches the result.
        setTaskId(task_id);
        alert('已提交', message || '识别任务已提交', 'success');
      });
    },

    readNow() {
      if (!hasPictures('请选择一张清晰的营养成分表图片。')) return;
      act('read', '识别营养表失败', async () => {
        // Only the first photo is read. The answer fills the form directly, without a task and
        // without setting `product`.
        const { nutrition = {} } = await apiClient.recognizePackagedNutritionLabel(urls[0] ?? '');
        fillFrom(nutrition);
        alert('已识别', '营养成分已回填到表单，请核对后保存。', 'success');
      });
    },

    readLater() {
      if (!hasPictures('请选择一张清晰的营养成分表图片。')) return;
      act('submit', '提交营养表识别失败', async () => {
        const { task_id, message } = await apiClient.submitPackagedNutritionLabelTask(urls[0] ?? '');
        setTaskId(task_id);
        alert('已提交', message || '营养成分表任务已提交', 'success');
      });
    },

    refill: () => refill(taskId),

    save() {
      // packagedFoodInput counts on a form without problems, so nothing is sent until all are
      // solved.
      if (problems.tellAll()) return;
      act('save', '保存包装食品失败', async () => {
        const { item, already_saved } = await apiClient.createPackagedFood(
          packagedFoodInput(form, urls, product),
        );
        // The baseline is the form and pictures that were sent, not the latest ones. Whatever is
        // typed while the request runs therefore still counts as unsaved. An item that the library
        // already had is treated the same way.
        setKept({ form, pictures: photos.pictures });
        const name = item?.display_name || item?.product_name || '包装食品已加入';
        if (already_saved) alert('已有同款', `${name}已经在包装食品库里，可以直接搜索记录。`);
        else alert('已保存', name, 'success');
      });
    },
  };
}

export type PackagedFoodState = ReturnType<typeof usePackagedFood>;
