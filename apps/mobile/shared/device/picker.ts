import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  getPendingResultAsync,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerAsset,
  type ImagePickerResult,
} from 'expo-image-picker';
import { jpegName, LONGEST_SIDE } from './photoFormat';

export interface Photo {
  uri: string;
  fileName?: string;
  mimeType?: string;
  bytes?: number;
}

export interface PhotoOptions {
  /** From 0 to 1, as JPEG. */
  quality: number;
  /** The person cuts a square out of it, a single photo; browsers have no such thing. */
  square?: boolean;
}

/** As it was taken: each photo is drawn anew here, and would otherwise be made smaller twice. */
const untouched = { mediaTypes: ['images' as const], quality: 1 };

/** The phone's camera and photo library. Who thinks better of it gets no photos. */
export const picker = {
  /** Asks the person if need be. The camera doesn't open without. */
  mayUseCamera: async (): Promise<boolean> => (await requestCameraPermissionsAsync()).granted,

  async takePhoto({ quality }: PhotoOptions): Promise<Photo[]> {
    return photos(launchCameraAsync(untouched), quality);
  },

  async choosePhotos({ quality, square, limit }: PhotoOptions & { limit: number }): Promise<Photo[]> {
    const several = limit > 1 && {
      allowsMultipleSelection: true,
      selectionLimit: limit,
      orderedSelection: true,
    };
    const cut = square && { allowsEditing: true, aspect: [1, 1] as [number, number] };
    return photos(launchImageLibraryAsync({ ...untouched, ...several, ...cut }), quality);
  },

  /** Android may end the app behind its camera. What was taken there waits for the next start. */
  async photosLeftBehind({ quality }: PhotoOptions): Promise<Photo[]> {
    const left = await getPendingResultAsync();
    return left && 'assets' in left ? photos(Promise.resolve(left), quality) : [];
  },
};

async function photos(picking: Promise<ImagePickerResult>, quality: number): Promise<Photo[]> {
  const { assets } = await picking.catch((failure) => {
    // Its own words are for developers.
    console.warn('[mobile] picker failed', failure);
    throw new Error('相机或相册没有打开，请稍后再试');
  });
  const taken: Photo[] = [];
  // One after another: several large photos at once are too much for a phone's memory.
  for (const asset of assets ?? []) taken.push(await asJpeg(asset, quality));
  return taken;
}

/** iPhones store photos as HEIC, which many programs can't read, and all phones write into them where they were taken. */
async function asJpeg(asset: ImagePickerAsset, quality: number): Promise<Photo> {
  const uri = await drawnAnew(asset, quality).catch((failure) => {
    console.warn('[mobile] photo not drawn', failure);
    throw new Error('这张图片没有读取成功，请重新选择');
  });
  try {
    // The picker's own copy is many times as large.
    new File(asset.uri).delete();
  } catch {
    // Then the system will, when it needs the room.
  }
  const { fileName } = asset;
  return {
    uri,
    fileName: fileName ? jpegName(fileName) : undefined,
    mimeType: 'image/jpeg',
    bytes: new File(uri).size,
  };
}

async function drawnAnew({ uri, width, height }: ImagePickerAsset, quality: number) {
  const drawing = ImageManipulator.manipulate(uri);
  if (Math.max(width, height) > LONGEST_SIDE) {
    drawing.resize(width > height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE });
  }
  const picture = await drawing.renderAsync();
  const jpeg = await picture.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  // Otherwise the whole bitmap stays until the next garbage collection.
  picture.release();
  drawing.release();
  return jpeg.uri;
}
