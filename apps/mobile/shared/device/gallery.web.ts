type Native = typeof import('./gallery');

export const GALLERY_NAME: Native['GALLERY_NAME'] = '浏览器的下载文件夹';

/** A browser has no photo library; it downloads the picture. */
export const saveToGallery: Native['saveToGallery'] = async (address, fileName) => {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error('没有找到这张图片');
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await answer.blob());
  link.download = fileName;
  link.click();
  // The download starts on its own time.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  return true;
};
