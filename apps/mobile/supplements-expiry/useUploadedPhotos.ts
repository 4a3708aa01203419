import { useRef } from 'react';
import { apiClient } from '../shared/apiClient';
import type { Photo } from '../shared/device/picker';

/** A photo of a form. One that was stored before has its address already. */
export interface FormPhoto extends Photo {
  url?: string;
}

/** Gives the addresses of photos. Each is uploaded when it is first needed, one after another. */
export function useUploadedPhotos(name: string) {
  const uploaded = useRef(new Map<string, string>());
  return async (photos: FormPhoto[]) => {
    const urls: string[] = [];
    for (const [index, { uri, url, fileName, mimeType }] of photos.entries()) {
      let address = url ?? uploaded.current.get(uri);
      if (!address) {
        const file = { fileUri: uri, fileName: fileName ?? `${name}-${index + 1}.jpg`, mimeType };
        address = (await apiClient.uploadAnalyzeImageFile(file)).imageUrl;
        uploaded.current.set(uri, address);
      }
      urls.push(address);
    }
    return urls;
  };
}
