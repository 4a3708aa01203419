import type { ImageUpload } from '@velmora/client';
import { apiClient } from '../apiClient';
import type { Photo } from '../device/picker';

type Upload = (file: ImageUpload) => Promise<{ imageUrl: string }>;

/** Returns the photo's address at the backend. The name is for one that has none of its own. */
export async function uploadPhoto(
  { uri, fileName, mimeType }: Photo,
  name: string,
  upload: Upload = apiClient.uploadAnalyzeImageFile,
) {
  const { imageUrl } = await upload({ fileUri: uri, fileName: fileName || name, mimeType });
  return imageUrl;
}
