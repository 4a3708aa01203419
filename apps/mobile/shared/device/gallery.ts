import { cacheDirectory, copyAsync, documentDirectory } from 'expo-file-system/legacy';

/** What people call the place in which `saveToGallery` puts a picture. */
export const GALLERY_NAME: string = '系统相册';

/**
 * Adds a picture to the phone's photo library, where `fileName` may show as its name.
 * False when the person doesn't allow it.
 */
export async function saveToGallery(address: string, fileName: string): Promise<boolean> {
  // Without the native part even importing the library fails.
  const { Asset, requestPermissionsAsync } = await import('expo-media-library');
  const { granted } = await requestPermissionsAsync(true);
  if (!granted) return false;
  await Asset.create(address.startsWith('file://') ? address : await localCopy(address, fileName));
  return true;
}

/** Pictures built into an Android app have the name of a resource instead of an address. */
async function localCopy(address: string, fileName: string) {
  const directory = cacheDirectory ?? documentDirectory;
  if (!directory) throw new Error('图片缓存目录不可用');
  const copy = directory + fileName;
  await copyAsync({ from: address, to: copy });
  return copy;
}
