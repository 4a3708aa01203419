/*
 * Holds the state of a batch entry form: a place, shared texts, photos and the texts of each
 * photographed dish. A dish is a photo joined with the texts stored under its id, so adding or
 * removing a photo adds or removes a dish. Submitting checks the place and the dishes, asks for
 * confirmation, sends everything in one request and then clears what was sent.
 */
import type { CampusCollectorScope, DiningCanteenFloor } from '@velmora/client';
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { useFields } from '../../shared/forms/useFields';
import { useLeaveGuard } from '../../shared/forms/useLeaveGuard';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { usePhotoPicker, type PhotoSource } from '../../shared/photos/usePhotoPicker';
import { usePhotoUploads } from '../../shared/photos/usePhotoUploads';
import { useLibraryReload } from '../publicFoodQueries';
import {
  batchObstacle,
  choiceOfScope,
  collectorBatch,
  isWholePlace,
  MAX_COLLECTOR_BATCH_DISHES,
  newBatchKey,
  noTexts,
  scopeRefusal,
  type DishTexts,
} from './collectorBatch';
import type { DiningChoice } from './diningChoice';
import { useDirectory } from './useDirectory';

/** As many photos as one can keep apart while choosing them. */
const MOST_AT_ONCE = 9;

interface BatchTexts {
  choice?: DiningChoice;
  /** Until somebody types one, the canteen's usual floor stands there. */
  floor?: string;
  window: string;
  note: string;
}

/** Dishes of one canteen, from their photos to their publication. */
export function useCollectorBatch(scopes: CampusCollectorScope[]) {
  const { alert, confirm } = useAppDialog();
  const reloadLibrary = useLibraryReload();
  const [texts, change] = useFields<BatchTexts>({ window: '', note: '' });
  // Keyed by photo id. A photo nobody has described yet has no entry and reads as noTexts.
  const [named, setNamed] = useState<Record<string, DishTexts>>({});
  // The key is replaced only after a successful publication, so another try after a failure sends
  // the same one.
  const [key, setKey] = useState(newBatchKey);

  // The rights may have changed since the place was chosen.
  const isStillGranted = texts.choice && !scopeRefusal(scopes, texts.choice, 'canteen');
  // Without a valid choice the first scope decides the place, also when a right is withdrawn while
  // the form is open.
  const choice = (isStillGranted && texts.choice) || choiceOfScope(scopes[0]);
  const { data: floors } = useDirectory('floor', choice, choice.canteen !== undefined);
  const usualFloor = floors?.find((floor: DiningCanteenFloor) => floor.is_default)?.name;
  // An emptied field is '' and stays empty; only undefined falls back to the usual floor.
  const floor = texts.floor ?? usualFloor ?? '';

  const photos = usePhotoUploads(apiClient.uploadCampusFoodImageFile, MAX_COLLECTOR_BATCH_DISHES, (failed) =>
    alert('部分照片上传失败', `有 ${failed} 张未上传成功，已保留成功项。`, 'warning'),
  );
  const pick = usePhotoPicker({
    quality: 0.84,
    cameraRefused: '请在系统设置中允许使用相机，或从相册多选菜品照片。',
  });
  const dishes = photos.photos.map((photo) => ({ photo, texts: named[photo.id] ?? noTexts }));

  const { busy: publishing, run } = useSaving('批量发布失败');
  useLeaveGuard({
    unsaved: dishes.length > 0,
    busy: publishing,
    title: '放弃这批菜品？',
    message: `还有 ${dishes.length} 道菜没有发布，离开后不会保留。`,
    confirmText: '放弃',
    cancelText: '继续录入',
  });

  async function submitBatch() {
    // Taken before the confirmation, so the dishes counted in the question are those sent.
    const sent = dishes.map(({ photo, texts }) => ({ ...texts, imageUrl: photo.url }));
    if (!isWholePlace(choice)) {
      alert('请选择学校、校区和食堂', undefined, 'warning');
      return;
    }
    const obstacle = batchObstacle(sent);
    if (obstacle) {
      alert(obstacle, undefined, 'warning');
      return;
    }
    const sure = await confirm({
      title: `发布 ${sent.length} 道菜`,
      message: '学校、校区、食堂等公共信息只提交一次；每道菜会立即建立版本并在后台分析营养。',
      confirmText: '立即发布',
      cancelText: '再检查一下',
    });
    if (!sure) return;
    await run(async () => {
      const { window, note } = texts;
      // If this throws, the steps below are skipped and photos, note and key stay for another try.
      await apiClient.createCampusCollectorBatch(
        collectorBatch({ key, choice, floor, window, note, dishes: sent, now: new Date() }),
      );
      // What was photographed in the meantime stays for the next batch.
      for (const { photo } of dishes) photos.remove(photo);
      // Place, floor and window are kept, since the next batch often comes from the same counter.
      change({ note: '' });
      setKey(newBatchKey());
      reloadLibrary();
      await alert(`已发布 ${sent.length} 道菜`, '营养分析将在后台继续。', 'success');
    });
  }

  return {
    choice,
    floor,
    window: texts.window,
    note: texts.note,
    change,
    // Floor and window belong to the old canteen, so a new place clears both; undefined lets the
    // new usual floor appear.
    setChoice: (next: DiningChoice) => change({ choice: next, floor: undefined, window: '' }),
    dishes,
    room: photos.room,
    uploading: photos.uploading,
    publishing,
    // With 4 places left the picker is asked for 4 photos, with 30 left for 9.
    chooseBatchImages: async (source: PhotoSource) =>
      photos.add(await pick(source, Math.min(photos.room, MOST_AT_ONCE))),
    // Merges into the latest state, so quick changes to two fields of a dish don't overwrite each
    // other.
    describe: (id: string, changes: Partial<DishTexts>) =>
      setNamed((all) => ({ ...all, [id]: { ...noTexts, ...all[id], ...changes } })),
    remove: photos.remove,
    submitBatch,
  };
}
