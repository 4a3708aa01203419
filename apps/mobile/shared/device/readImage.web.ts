/**
 * Fetches the picture and wraps its bytes in a new blob, so that the data URL names the given
 * `mimeType` and not the fetched one.
 */
type ReadImage = typeof import('./readImage').readImageAsBase64DataUrl;

export const readImageAsBase64DataUrl: ReadImage = async (fileUri, mimeType = 'image/jpeg') => {
  const bytes = await (await fetch(fileUri)).arrayBuffer();
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(new Error('这张图片没有读取成功，请重新选择'));
    reader.readAsDataURL(new Blob([bytes], { type: mimeType }));
  });
};
