/*
 * Joins the photos a subject already has with newly uploaded ones into one list of at most
 * MOST_EVIDENCE. The photos already there take their places first and uploads share what is left.
 * A picked photo goes from the picker to the uploader, and the caller reads the combined URLs.
 */
import { useState } from 'react';
import { apiClient } from '../shared/apiClient';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { usePhotoPicker, type PhotoSource } from '../shared/photos/usePhotoPicker';
import { usePhotoUploads } from '../shared/photos/usePhotoUploads';

export const MOST_EVIDENCE = 5;

interface EvidenceOptions {
  cameraRefused: string;
  /** Photos that the subject has already; they stay, marked by this word. */
  own?: { urls: string[]; word: string };
}

/** The photos that prove what somebody says of a food. */
export function useEvidence({ cameraRefused, own = { urls: [], word: '' } }: EvidenceOptions) {
  const { alert } = useAppDialog();
  const choose = usePhotoPicker({ quality: 0.82, cameraRefused });
  const [choosing, setChoosing] = useState(false);
  // Each URL also serves as an id, so duplicates must go: ' a ', 'a' and '' leave one photo and
  // four places.
  const kept = [...new Set(own.urls.map((url) => url.trim()).filter(Boolean))].slice(0, MOST_EVIDENCE);
  const uploads = usePhotoUploads(
    apiClient.uploadAnalyzeImageFile,
    MOST_EVIDENCE - kept.length,
    (failed, sent) =>
      failed === sent
        ? alert('上传失败', '没有图片上传成功，请检查网络后重试。', 'danger')
        : alert('部分图片上传失败', `有 ${failed} 张图片未上传成功，其余图片已经保留。`, 'warning'),
  );

  return {
    photos: [...kept.map((url) => ({ id: url, uri: url, url, fixed: own.word })), ...uploads.photos],
    urls: [...kept, ...uploads.urls],
    room: uploads.room,
    uploading: uploads.uploading,
    added: uploads.photos.length > 0,
    remove: uploads.remove,
    // Only uploads are dropped; the subject's own photos stay.
    clear: () => uploads.replace([]),
    choosing,
    setChoosing,
    add: async (source: PhotoSource) => uploads.add(await choose(source, uploads.room)),
  };
}

export type Evidence = ReturnType<typeof useEvidence>;
