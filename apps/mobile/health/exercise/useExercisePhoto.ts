import { apiClient } from '../../shared/apiClient';
import { usePhotoPicker } from '../../shared/photos/usePhotoPicker';
import { usePhotoUploads } from '../../shared/photos/usePhotoUploads';

/** The one picture of an exercise. What is shown is what will be sent, or nothing can be sent yet. */
export function useExercisePhoto() {
  const pick = usePhotoPicker({ quality: 0.86, cameraRefused: '请允许使用相机拍摄运动图片。' });
  // The next one is added before the last one goes.
  const pictures = usePhotoUploads(apiClient.uploadAnalyzeImageFile, 2, '上传运动截图失败');
  const photo = pictures.photos.at(-1);
  return {
    photo,
    unsent: pictures.uploading || pictures.failed,
    async pick() {
      const picked = await pick('library');
      if (!picked.length) return;
      if (photo) pictures.remove(photo);
      pictures.add(picked.slice(0, 1));
    },
    retry: () => photo && pictures.retry(photo),
    remove: () => photo && pictures.remove(photo),
  };
}
