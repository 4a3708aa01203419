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
}

/** The phone's camera and photo library. Who thinks better of it gets no photos. */
export const picker = {
  /** Asks the person if need be. The camera doesn't open without. */
  mayUseCamera: async (): Promise<boolean> => (await requestCameraPermissionsAsync()).granted,

  async takePhoto({ quality }: PhotoOptions): Promise<Photo[]> {
    return photos(await launchCameraAsync({ mediaTypes: ['images'], quality }));
  },

  async choosePhotos({ quality, limit }: PhotoOptions & { limit: number }): Promise<Photo[]> {
    const several = limit > 1 && {
      allowsMultipleSelection: true,
      selectionLimit: limit,
      orderedSelection: true,
    };
    return photos(await launchImageLibraryAsync({ mediaTypes: ['images'], quality, ...several }));
  },
};

const photos = ({ assets }: ImagePickerResult): Photo[] =>
  (assets ?? []).map(({ uri, fileName, mimeType }) => ({
    uri,
    fileName: fileName ?? undefined,
    mimeType: mimeType ?? undefined,
  }));
