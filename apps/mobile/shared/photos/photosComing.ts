import { useSyncExternalStore } from 'react';
import { listeners } from '../listeners';

let coming = 0;
const watchers = listeners();

/** So many photos were just chosen; each is still being made smaller. Only one picker is ever open. */
export function expectPhotos(photos: number) {
  coming = photos;
  watchers.tell();
}

/** How many places a page keeps for photos that are chosen, but not there yet. */
export const usePhotosComing = () => useSyncExternalStore(watchers.add, read, read);

const read = () => coming;
