/*
 * Holds the photos of one meal: each adding picks from a source, merges the result through
 * `withPhotos` and stores it, and removal goes by uri.
 */
import { useEffect, useState } from 'react';
import type { Photo } from '../shared/device/picker';
import { usePhotoPicker, type PhotoSource } from '../shared/usePhotoPicker';
import { MOST_PHOTOS, withPhotos } from './captureModel';

/** The photos of one meal. With `first` the camera or the library opens together with the screen. */
export function usePhotos(first?: PhotoSource) {
  const pick = usePhotoPicker({ quality: 0.85, cameraRefused: '请允许使用相机拍摄食物图片。' });
  const [photos, setPhotos] = useState<Photo[]>([]);

  const addPhotos = async (source: PhotoSource) => {
    const added = await pick(source, MOST_PHOTOS - photos.length);
    setPhotos((held) => withPhotos(held, added));
  };
  // The initialiser runs for the first render alone, so a later change of `first` opens nothing,
  // and the held function keeps the effect from running again at later renders.
  const [openFirst] = useState(() => first && (() => addPhotos(first)));
  useEffect(() => {
    openFirst?.();
  }, [openFirst]);

  return {
    photos,
    addPhotos,
    removePhoto: ({ uri }: Photo) => setPhotos((held) => held.filter((photo) => photo.uri !== uri)),
  };
}
