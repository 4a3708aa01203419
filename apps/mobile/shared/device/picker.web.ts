import { chooseFiles } from './fileDialog';
import { jpegName, longestSide } from './photoFormat';

type Picker = typeof import('./picker').picker;
type PhotoOptions = Parameters<Picker['takePhoto']>[0];
type Photo = Awaited<ReturnType<Picker['takePhoto']>>[number];

const accept = 'image/*';

export const picker: Picker = {
  // The browser asks by itself when its camera opens.
  mayUseCamera: async () => true,

  // On a computer this is the same dialog as for files.
  takePhoto: async (options) => photos(await chooseFiles({ accept, capture: 'environment' }), options),

  async choosePhotos({ limit, ...options }) {
    const files = await chooseFiles({ accept, multiple: limit > 1 });
    // A browser knows "one" and "several", but no number.
    return photos(files.slice(0, limit), options);
  },

  photosLeftBehind: async () => [],
};

async function photos(files: File[], options: PhotoOptions) {
  if (files.length) options.onChosen?.(files.length);
  const taken: Photo[] = [];
  // One after another: several large photos at once are too much for a phone's browser.
  for (const file of files) taken.push(await asJpeg(file, options));
  return taken;
}

/** What a phone's picker does: a photo of any kind becomes a JPEG, standing upright and without its place. */
async function asJpeg(file: File, { quality, square }: PhotoOptions): Promise<Photo> {
  const picture = await createImageBitmap(file).catch(() => {
    throw new Error(`“${file.name}”不是可以识别的图片，请换一张`);
  });
  const scale = Math.min(1, longestSide(square) / Math.max(picture.width, picture.height));
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(picture.width * scale);
  canvas.height = Math.round(picture.height * scale);
  const paper = canvas.getContext('2d')!;
  // JPEG knows no transparency and would make it black.
  paper.fillStyle = '#ffffff';
  paper.fillRect(0, 0, canvas.width, canvas.height);
  paper.drawImage(picture, 0, 0, canvas.width, canvas.height);
  picture.close();
  const jpeg = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', quality));
  if (!jpeg) throw new Error('这张图片没有读取成功，请重新选择');
  return {
    uri: URL.createObjectURL(jpeg),
    fileName: jpegName(file.name),
    mimeType: 'image/jpeg',
    bytes: jpeg.size,
  };
}
