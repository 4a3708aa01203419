/*
 * Gathers up to `MOST_PHOTOS` photos and a note, uploads the photos, has the foods in them
 * recognised and hands the resulting drafts to `onFound`. The drafts belong to the caller; this
 * hook keeps only their number in `prefilled`.
 */
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import type { Photo } from '../../shared/device/picker';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { usePhotoPicker, type PhotoSource } from '../../shared/photos/usePhotoPicker';
import { useUploadedPhotos } from '../useUploadedPhotos';
import { expiryDraftFromRecognition, type ExpiryDraft } from './expiryDraft';

export const MOST_PHOTOS = 5;

/** Photos of food, with a note, from which cards are made. */
export function useFoodRecognition(onFound: (drafts: ExpiryDraft[]) => void) {
  const { alert } = useAppDialog();
  const pickPhotos = usePhotoPicker({ quality: 0.82, cameraRefused: '请允许使用相机后再拍摄食物。' });
  const uploaded = useUploadedPhotos('expiry');
  const { busy, run } = useSaving('保质期识别失败');
  const [photos, setPhotos] = useState<Photo[]>([]);
  const [note, setNote] = useState('');
  const [prefilled, setPrefilled] = useState(0);
  return {
    photos,
    note,
    setNote,
    busy,
    /** How many cards the last recognition made. */
    prefilled,
    async add(source: PhotoSource) {
      // With 4 photos chosen, `room` is 1 and the picker is asked for one more at most.
      const room = MOST_PHOTOS - photos.length;
      if (room <= 0) return void alert(`最多支持 ${MOST_PHOTOS} 张图片`, undefined, 'warning');
      const picked = await pickPhotos(source, room);
      // `room` was worked out before the picker opened, so the list as it is now gets cut to the
      // limit again.
      setPhotos((now) => [...now, ...picked].slice(0, MOST_PHOTOS));
    },
    remove: (index: number) => setPhotos((now) => now.filter((_, at) => at !== index)),
    recognise: () =>
      run(async () => {
        const { items = [] } = await apiClient.recognizeFoodExpiryItems(await uploaded(photos), note);
        // Finding nothing counts as a failure of the run: `onFound` is not called and `prefilled`
        // keeps its earlier number.
        if (!items.length) throw new Error('没有识别到可录入的食物，请换个角度再试');
        onFound(items.map(expiryDraftFromRecognition));
        setPrefilled(items.length);
      }),
  };
}
