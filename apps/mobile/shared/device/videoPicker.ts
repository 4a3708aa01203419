import {
  CameraType,
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerControllerQualityType,
  type ImagePickerOptions,
  type ImagePickerResult,
} from 'expo-image-picker';

export interface Video {
  uri: string;
  /** Missing when the device doesn't tell. */
  durationMs?: number;
  bytes?: number;
  fileName?: string;
  mimeType?: string;
}

const options: ImagePickerOptions = {
  mediaTypes: ['videos'],
  videoQuality: UIImagePickerControllerQualityType.Medium,
};

/** The phone's camera and library once more, for one video. Who thinks better of it gets none. */
export const videoPicker = {
  record: ({ longestMs }: { longestMs: number }): Promise<Video | undefined> =>
    video(launchCameraAsync({ ...options, cameraType: CameraType.back, videoMaxDuration: longestMs / 1000 })),

  choose: (): Promise<Video | undefined> => video(launchImageLibraryAsync(options)),
};

async function video(picking: Promise<ImagePickerResult>): Promise<Video | undefined> {
  const { assets } = await picking.catch((failure) => {
    // Its own words are for developers.
    console.warn('[mobile] video picker failed', failure);
    throw new Error('相机或相册没有打开，请稍后再试');
  });
  const asset = assets?.[0];
  return (
    asset && {
      uri: asset.uri,
      durationMs: asset.duration ?? undefined,
      bytes: asset.fileSize || undefined,
      fileName: asset.fileName ?? undefined,
      mimeType: asset.mimeType ?? undefined,
    }
  );
}
