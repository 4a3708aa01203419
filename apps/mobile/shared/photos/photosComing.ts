import { useSyncExternalStore } from 'react';

let coming = 0;
const listeners = new Set<() => void>();

/** So many photos were just chosen; each is still being made smaller. Only one picker is ever open. */
export function expectPhotos(photos: number) {
  coming = photos;
  for (const listener of listeners) listener();
}

/** How many places a page keeps for photos that are chosen, but not there yet. */
export const usePhotosComing = () => useSyncExternalStore(watch, read, read);

const read = () => coming;
function watch(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
