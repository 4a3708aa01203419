import { apiClient } from '../../shared/apiClient';
import { useSpoken } from '../../shared/device/useSpoken';
import { useTellFailure } from '../../shared/forms/useTellFailure';
import { usePhotoPicker } from '../../shared/photos/usePhotoPicker';
import { usePhotoUploads } from '../../shared/photos/usePhotoUploads';

/** The picture of a stored log. Another one takes its place; if that doesn't arrive, the old one is back. */
export function useStoredPicture(stored?: string) {
  const tellFailure = useTellFailure();
  const pick = usePhotoPicker({ quality: 0.86, cameraRefused: '请允许使用相机拍摄运动图片。' });
  // Those before the last one lie beneath it.
  const pictures = usePhotoUploads(
    apiClient.uploadAnalyzeImageFile,
    Infinity,
    (_failed, _sent, reason) => tellFailure('图片上传失败', reason),
    stored ? [stored] : [],
  );
  const shown = pictures.photos.at(-1);
  useSpoken(shown?.url && shown.url !== stored ? '运动图片已更新' : undefined);
  return {
    shown,
    uploading: pictures.uploading,
    pick: async () => pictures.add((await pick('library')).slice(0, 1)),
    remove: () => pictures.replace([]),
  };
}
