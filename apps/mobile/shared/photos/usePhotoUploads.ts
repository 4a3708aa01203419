import type { ImageUpload } from '@velmora/client';
import { useRef, useState } from 'react';
import type { Photo } from '../device/picker';
import { useTellFailure } from '../forms/useTellFailure';

export interface HeldPhoto {
  id: string;
  /** What is shown: the phone's own file, or the address of one that was stored before. */
  uri: string;
  /** Its address, once the backend has it. */
  url?: string;
  /** In percent, until it has been uploaded or has failed. */
  progress?: number;
  failed?: boolean;
  /** Belongs to what the form is about and stays; the word says so on the photo. */
  fixed?: string;
}

type Upload = (file: ImageUpload) => Promise<{ imageUrl: string }>;

/** The photos of a form, uploaded one after another as soon as they are picked. */
export function usePhotoUploads(
  upload: Upload,
  most: number,
  /** A title tells of a failure, and the photo waits to be tried again; a function is told how many failed, and they go. */
  onFailure: string | ((failed: number, sent: number, reason: unknown) => void) = '图片上传失败',
  /** The addresses of photos that the form begins with. */
  stored: string[] = [],
) {
  const tellFailure = useTellFailure();
  const [photos, setPhotos] = useState<HeldPhoto[]>(() => stored.map(storedPhoto));
  const waiting = useRef<{ id: string; photo: Photo }[]>([]);
  const picked = useRef(new Map<string, Photo>());
  const running = useRef(false);

  const change = (id: string, changes: Partial<HeldPhoto>) =>
    setPhotos((held) => held.map((photo) => (photo.id === id ? { ...photo, ...changes } : photo)));

  async function send(ids: string[]) {
    waiting.current.push(...ids.map((id) => ({ id, photo: picked.current.get(id)! })));
    if (running.current) return;
    running.current = true;
    let failure: unknown;
    const lost: string[] = [];
    let sent = 0;
    for (let next = waiting.current.shift(); next; next = waiting.current.shift()) {
      const { id, photo } = next;
      sent++;
      try {
        const { imageUrl } = await upload({
          fileUri: photo.uri,
          fileName: photo.fileName,
          mimeType: photo.mimeType,
          onProgress: (progress) => change(id, { progress }),
        });
        change(id, { url: imageUrl, progress: undefined });
      } catch (error) {
        failure = error;
        lost.push(id);
        change(id, { failed: true, progress: undefined });
      }
    }
    running.current = false;
    if (!lost.length) return;
    if (typeof onFailure === 'string') return tellFailure(onFailure, failure, '请检查网络，再点图片重试。');
    setPhotos((held) => held.filter(({ id }) => !lost.includes(id)));
    onFailure(lost.length, sent, failure);
  }

  return {
    photos,
    room: most - photos.length,
    uploading: photos.some(({ progress }) => progress !== undefined),
    /** Some are missing from `urls`; the form can't be sent as it is shown. */
    failed: photos.some(({ failed }) => failed),
    urls: photos.flatMap(({ url }) => url ?? []),

    add(added: Photo[]) {
      const taken = added.slice(0, most - photos.length).map((photo) => {
        const id = `picked-${picked.current.size}`;
        picked.current.set(id, photo);
        return { id, uri: photo.uri, progress: 0 };
      });
      setPhotos((held) => [...held, ...taken]);
      send(taken.map(({ id }) => id));
    },
    retry({ id }: HeldPhoto) {
      change(id, { failed: false, progress: 0 });
      send([id]);
    },
    remove({ id }: HeldPhoto) {
      waiting.current = waiting.current.filter((next) => next.id !== id);
      setPhotos((held) => held.filter((photo) => photo.id !== id));
    },
    /** Shows the photos of a stored form in place of all others. */
    replace(urls: string[]) {
      waiting.current = [];
      setPhotos(urls.map(storedPhoto));
    },
  };
}

const storedPhoto = (url: string): HeldPhoto => ({ id: url, uri: url, url });
