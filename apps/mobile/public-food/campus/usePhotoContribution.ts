/*
 * Lets a user add photos to a dish: pick, upload one by one, then hand all the addresses over in a
 * single request. The room left limits the picker, and the library is reloaded before the result
 * is told.
 */
import type { PublicFoodItem } from '@velmora/client';
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { uploadPhoto } from '../../shared/photos/uploadPhoto';
import { usePhotoPicker, type PhotoSource } from '../../shared/photos/usePhotoPicker';
import { publicFoodImageList } from '../publicFoodModel';
import { useLibraryReload } from '../publicFoodQueries';

const MOST_PHOTOS = 5;

/** Anybody may add photos to a canteen dish, until it has enough. */
export function usePhotoContribution(dish: PublicFoodItem) {
  const { alert } = useAppDialog();
  const reloadLibrary = useLibraryReload();
  const pick = usePhotoPicker({
    quality: 0.86,
    cameraRefused: '请在系统设置中允许使用相机，或从相册选择照片。',
  });
  const { busy: uploading, run } = useSaving('补充照片失败');
  const [asking, setAsking] = useState(false);
  // A dish with 3 photos has room for 2; one with 6 gets 0, not -1.
  const room = Math.max(0, MOST_PHOTOS - publicFoodImageList(dish).length);

  async function contribute(source: PhotoSource) {
    const photos = await pick(source, room);
    // An empty pick ends here without a message.
    if (!photos.length) return;
    await run(async () => {
      const urls: string[] = [];
      // The cut keeps the limit even if more photos come back than were asked for. A failed upload
      // throws, so nothing is contributed from a partial set.
      for (const photo of photos.slice(0, room)) {
        urls.push(await uploadPhoto(photo, 'campus-food.jpg', apiClient.uploadCampusFoodImageFile));
      }
      const { accepted } = await apiClient.contributeCampusFoodImages(dish.id, urls);
      await reloadLibrary();
      // The request can succeed without taking the photos, hence the second message.
      if (accepted) alert('感谢共建', '照片已加入新版本。', 'success');
      else alert('无需重复补图', '这道菜已经有可用照片了。');
    });
  }
  return { room, uploading, asking, ask: () => setAsking(true), close: () => setAsking(false), contribute };
}

export type PhotoContribution = ReturnType<typeof usePhotoContribution>;
