/*
 * Gathers a meal's photos from the camera or the library. Every pick, whether made on opening or
 * by a later tap, runs through pick and then addFrom, which joins the new photos to those held.
 * Removal goes by uri.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { Photo } from '../../shared/device/picker';
import { markMealCamera, MEAL_PHOTO_QUALITY } from '../../shared/photos/mealCamera';
import { usePhotoPicker, type PhotoSource } from '../../shared/photos/usePhotoPicker';
import { MOST_PHOTOS, withPhotos } from './captureModel';

interface PhotosOptions {
  /** The camera or the library opens together with the screen. */
  first?: PhotoSource;
  taken?: Photo[];
  meal: Parameters<typeof markMealCamera>[0];
}

/** The photos of one meal. */
export function usePhotos({ first, taken = [], meal }: PhotosOptions) {
  const choose = usePhotoPicker({
    quality: MEAL_PHOTO_QUALITY,
    cameraRefused: '请允许使用相机拍摄食物图片。',
  });
  // Only camera picks are wrapped in markMealCamera with the meal; library picks go straight
  // through.
  const pick: typeof choose = (source, limit) =>
    source === 'camera' ? markMealCamera(meal, choose(source, limit)) : choose(source, limit);
  const [photos, setPhotos] = useState(taken);
  const [tookOne, setTookOne] = useState(taken.length > 0);

  const addFrom = (source: PhotoSource) => (added: Photo[]) => {
    // An empty pick changes nothing, so tookOne still tells of the last pick that brought photos.
    if (!added.length) return;
    // The picker answers later, so the photos held by then are extended, not those of the render
    // that opened it.
    setPhotos((held) => withPhotos(held, added));
    setTookOne(source === 'camera');
  };

  const openFirst = useEffectEvent(() => {
    if (first) pick(first, MOST_PHOTOS).then(addFrom(first));
  });
  // The empty list opens the first source on mounting only, not on later renders.
  useEffect(() => openFirst(), []);

  return {
    photos,
    /** The last one came from the camera, and the next one may too. */
    tookOne,
    addPhotos: (source: PhotoSource) => pick(source, MOST_PHOTOS - photos.length).then(addFrom(source)),
    removePhoto: ({ uri }: Photo) => setPhotos((held) => held.filter((photo) => photo.uri !== uri)),
  };
}
