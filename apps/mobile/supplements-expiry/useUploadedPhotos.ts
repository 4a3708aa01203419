import { useRef } from 'react';
import type { Photo } from '../shared/device/picker';
import { uploadPhoto } from '../shared/photos/uploadPhoto';

/** A photo of a form. One that was stored before has its address already. */
export interface FormPhoto extends Photo {
  url?: string;
}

/** Gives the addresses of photos. Each is uploaded when it is first needed, one after another. */
export function useUploadedPhotos(name: string) {
  const uploaded = useRef(new Map<string, string>());
  return async (photos: FormPhoto[]) => {
    const urls: string[] = [];
    for (const [index, photo] of photos.entries()) {
      let address = photo.url ?? uploaded.current.get(photo.uri);
      if (!address) {
        address = await uploadPhoto(photo, `${name}-${index + 1}.jpg`);
        uploaded.current.set(photo.uri, address);
      }
      urls.push(address);
    }
    return urls;
  };
}
