import { apiClient } from '../../../shared/apiClient';
import type { Photo } from '../../../shared/device/picker';
import { readImageAsBase64DataUrl } from '../../../shared/device/readImage';

export const MOST_REPORT_PHOTOS = 9;

/** One after another; the addresses of all of them, or a failure and none. */
export async function uploadReportPhotos(photos: Photo[]) {
  const urls: string[] = [];
  for (const { uri, mimeType } of photos.slice(0, MOST_REPORT_PHOTOS)) {
    const base64Image = await readImageAsBase64DataUrl(uri, mimeType);
    urls.push((await apiClient.uploadHealthReportImage({ base64Image })).imageUrl);
  }
  return urls;
}
