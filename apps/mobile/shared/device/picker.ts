import { Directory, File, Paths } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerAsset,
  type ImagePickerResult,
} from 'expo-image-picker';
import { jpegName, longestSide } from './photoFormat';

export interface Photo {
  uri: string;
  fileName?: string;
  mimeType?: string;
  bytes?: number;
}

export interface PhotoOptions {
  /** From 0 to 1, as JPEG. */
  quality: number;
  /** The person cuts a small square out of it, a single photo; browsers only make it small. */
  square?: boolean;
  /** Told once they are chosen, as it takes a moment until they are there. */
  onChosen?: (photos: number) => void;
}

/** As it was taken: each photo is drawn anew here, and would otherwise be made smaller twice. */
const untouched = { mediaTypes: ['images' as const], quality: 1 };

/** The phone's camera and photo library. Who thinks better of it gets no photos. */
export const picker = {
  /** Asks the person if need be. The camera doesn't open without. */
  mayUseCamera: async (): Promise<boolean> => (await requestCameraPermissionsAsync()).granted,

  async takePhoto(options: PhotoOptions): Promise<Photo[]> {
    return photos(launchCameraAsync(untouched), options);
  },

  async choosePhotos({ limit, ...options }: PhotoOptions & { limit: number }): Promise<Photo[]> {
    const several = limit > 1 && {
      allowsMultipleSelection: true,
      selectionLimit: limit,
      orderedSelection: true,
    };
    const cut = options.square && { allowsEditing: true, aspect: [1, 1] as [number, number] };
    return photos(launchImageLibraryAsync({ ...untouched, ...several, ...cut }), options);
  },

  /**
   * Android may end the app behind its camera. The picker tells of the photo only if it was asked to end; but the
   * camera writes into a file that the picker made for it, and that it leaves empty when no photo is taken.
   */
  async photosLeftBehind({ since, ...options }: PhotoOptions & { since: number }): Promise<Photo[]> {
    const folder = new Directory(Paths.cache, 'ImagePicker');
    const files = folder.exists ? folder.list().filter((entry) => entry instanceof File) : [];
    const taken = files.filter((file) => file.size && (file.lastModified ?? 0) >= since);
    const newest = taken.sort((one, other) => other.lastModified! - one.lastModified!)[0];
    if (!newest) return [];
    const picture = await ImageManipulator.manipulate(newest.uri).renderAsync();
    const { width, height } = picture;
    picture.release();
    return [await asJpeg({ uri: newest.uri, width, height }, options)];
  },
};

async function photos(picking: Promise<ImagePickerResult>, options: PhotoOptions): Promise<Photo[]> {
  const { assets } = await picking.catch((failure) => {
    // Its own words are for developers.
    console.warn('[mobile] picker failed', failure);
    throw new Error('相机或相册没有打开，请稍后再试');
  });
  if (assets?.length) options.onChosen?.(assets.length);
  const taken: Photo[] = [];
  // One after another: several large photos at once are too much for a phone's memory.
  for (const asset of assets ?? []) taken.push(await asJpeg(asset, options));
  return taken;
}

/** iPhones store photos as HEIC, which many programs can't read, and all phones write into them where they were taken. */
async function asJpeg(asset: ImagePickerAsset, options: PhotoOptions): Promise<Photo> {
  const uri = await drawnAnew(asset, options).catch((failure) => {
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

async function drawnAnew({ uri, width, height }: ImagePickerAsset, { quality, square }: PhotoOptions) {
  const drawing = ImageManipulator.manipulate(uri);
  const longest = longestSide(square);
  if (Math.max(width, height) > longest) {
    drawing.resize(width > height ? { width: longest } : { height: longest });
  }
  const picture = await drawing.renderAsync();
  const jpeg = await picture.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  // Otherwise the whole bitmap stays until the next garbage collection.
  picture.release();
  drawing.release();
  return jpeg.uri;
}
