import { useEffect, useEffectEvent, useState } from 'react';
import type { Photo } from '../../shared/device/picker';
import { usePhotoPicker, type PhotoSource } from '../../shared/usePhotoPicker';
import { MOST_PHOTOS, withPhotos } from './captureModel';

/** The photos of one meal. With `first` the camera or the library opens together with the screen. */
export function usePhotos(first?: PhotoSource) {
  const pick = usePhotoPicker({ quality: 0.85, cameraRefused: '请允许使用相机拍摄食物图片。' });
  const [photos, setPhotos] = useState<Photo[]>([]);

  const add = (added: Photo[]) => setPhotos((held) => withPhotos(held, added));

  const openFirst = useEffectEvent(() => {
    if (first) pick(first, MOST_PHOTOS).then(add);
  });
  useEffect(() => openFirst(), []);

  return {
    photos,
    addPhotos: (source: PhotoSource) => pick(source, MOST_PHOTOS - photos.length).then(add),
    removePhoto: ({ uri }: Photo) => setPhotos((held) => held.filter((photo) => photo.uri !== uri)),
  };
}
