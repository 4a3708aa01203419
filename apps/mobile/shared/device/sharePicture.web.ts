import { saveToGallery } from './gallery';

type SharePicture = typeof import('./sharePicture').sharePicture;

/** Not every browser can share files; then the picture is downloaded. */
export const sharePicture: SharePicture = async (title, { uri, fileName }) => {
  const blob = await (await fetch(uri)).blob();
  const shared = { title, files: [new File([blob], fileName, { type: blob.type })] };
  if (navigator.canShare?.(shared)) {
    try {
      await navigator.share(shared);
      return 'shared';
    } catch (failure) {
      if (failure instanceof Error && failure.name === 'AbortError') return 'shared';
      // Drawing took so long that the browser no longer takes it for the person's wish.
    }
  }
  await saveToGallery(uri, fileName);
  return 'saved';
};
