/*
 * Holds the state of a precision capture: the way, the photos per angle, the video and the
 * reference form. Route parameters from an earlier round give the first values, and the photos of
 * the other modes fill the angles until this mode has its own. From that state it derives the
 * pictures to show or send, and the details that precisionRequest works with.
 */
import { useState } from 'react';
import type { Photo } from '../../shared/device/picker';
import { useFields } from '../../shared/forms/useFields';
import type { Routes } from '../../shared/navigation/routes';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { usePhotoPicker, type PhotoSource } from '../../shared/photos/usePhotoPicker';
import { useVideoCapture } from '../video/useVideoCapture';
import { isSamePhoto, keptAngles, noAngles, withAngle, type AnglePhotos } from './angles';
import type { CaptureWay } from './CaptureWayCard';
import type { PrecisionCapture } from './precisionRequest';
import { referenceFormOf } from './referenceModel';

/** What precision mode looks at: two photos or a video, with an object of known size. */
export function usePrecisionCapture(
  { precisionCaptureMode, precisionImageUris, precisionTold }: NonNullable<Routes['Analyze']>,
  [first, second]: Photo[],
) {
  const { alert } = useAppDialog();
  const pick = usePhotoPicker({ quality: 0.9, cameraRefused: '请允许使用相机拍摄食物图片。' });
  const [way, setWay] = useState<CaptureWay>(precisionCaptureMode === 'video' ? 'video' : 'photos');
  const [held, setHeld] = useState(precisionImageUris && keptAngles(precisionImageUris));
  const [reference, changeReference] = useFields(() => referenceFormOf(precisionTold?.reference));
  const video = useVideoCapture();

  // Until an angle is chosen here, the photos of the other modes stand in.
  const standIns: AnglePhotos = [first, second];
  const photos = held ?? standIns;
  const isVideo = way === 'video';
  const details: PrecisionCapture = { isVideo, video: video.upload, reference };

  return {
    way,
    video,
    reference,
    changeReference,
    photos,
    details,
    pictures: isVideo
      ? (video.upload?.keyframes ?? []).map(({ image_url }): Photo => ({ uri: image_url }))
      : photos.filter((photo) => photo !== undefined),

    changeWay(next: CaptureWay) {
      // Without this, tapping the current way again would throw the photos away.
      if (next === way) return;
      setWay(next);
      setHeld(noAngles);
    },
    /** On entering the mode. */
    takeOver: () => setHeld((known) => (known?.some(Boolean) ? known : undefined)),

    async pickAngle(index: number, source: PhotoSource) {
      const [photo] = await pick(source);
      if (!photo) return;
      // With two places, 1 - index is the other one: 0 gives 1, and 1 gives 0.
      const other = photos[1 - index];
      if (other && isSamePhoto(other, photo)) {
        return alert('请选择不同角度', '俯拍和 45° 斜拍不能使用同一张图片。', 'warning');
      }
      setHeld((known = standIns) => withAngle(known, index, photo));
    },
    removeAngle: (index: number) => setHeld((known = standIns) => withAngle(known, index)),
  };
}

export type Precision = ReturnType<typeof usePrecisionCapture>;
