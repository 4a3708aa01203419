import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerResult,
} from 'expo-image-picker';

export interface Photo {
  uri: string;
  fileName?: string;
  mimeType?: string;
}

export interface PhotoOptions {
  /** From 0 to 1, as JPEG. */
  quality: number;
  /** The person cuts a square out of it, a single photo; browsers have no such thing. */
  square?: boolean;
}

/** The phone's camera and photo library. Who thinks better of it gets no photos. */
export const picker = {
  /** Asks the person if need be. The camera doesn't open without. */
  mayUseCamera: async (): Promise<boolean> => (await requestCameraPermissionsAsync()).granted,

  async takePhoto({ quality }: PhotoOptions): Promise<Photo[]> {
    return photos(launchCameraAsync({ mediaTypes: ['images'], quality }));
  },

  async choosePhotos({ quality, square, limit }: PhotoOptions & { limit: number }): Promise<Photo[]> {
    const several = limit > 1 && {
      allowsMultipleSelection: true,
      selectionLimit: limit,
      orderedSelection: true,
    };
    const cut = square && { allowsEditing: true, aspect: [1, 1] as [number, number] };
    return photos(launchImageLibraryAsync({ mediaTypes: ['images'], quality, ...several, ...cut }));
  },
};

async function photos(picking: Promise<ImagePickerResult>): Promise<Photo[]> {
  const { assets } = await picking.catch((failure) => {
    // Its own words are for developers.
    console.warn('[mobile] picker failed', failure);
    throw new Error('相机或相册没有打开，请稍后再试');
  });
  return (assets ?? []).map(({ uri, fileName, mimeType }) => ({
    uri,
    fileName: fileName ?? undefined,
    mimeType: mimeType ?? undefined,
  }));
}
