import { useEffect, useEffectEvent, useState } from 'react';
import type { Photo } from '../../shared/device/picker';
import { usePhotoPicker, type PhotoSource } from '../../shared/photos/usePhotoPicker';
import { MOST_PHOTOS, withPhotos } from './captureModel';

/** The photos of one meal. With `first` the camera or the library opens together with the screen. */
export function usePhotos(first?: PhotoSource) {
  const pick = usePhotoPicker({ quality: 0.85, cameraRefused: '请允许使用相机拍摄食物图片。' });
  const [photos, setPhotos] = useState<Photo[]>([]);
  const [tookOne, setTookOne] = useState(false);

  const addFrom = (source: PhotoSource) => (added: Photo[]) => {
    if (!added.length) return;
    setPhotos((held) => withPhotos(held, added));
    setTookOne(source === 'camera');
  };

  const openFirst = useEffectEvent(() => {
    if (first) pick(first, MOST_PHOTOS).then(addFrom(first));
  });
  useEffect(() => openFirst(), []);

  return {
    photos,
    /** The last one came from the camera, and the next one may too. */
    tookOne,
    addPhotos: (source: PhotoSource) => pick(source, MOST_PHOTOS - photos.length).then(addFrom(source)),
    removePhoto: ({ uri }: Photo) => setPhotos((held) => held.filter((photo) => photo.uri !== uri)),
  };
}
