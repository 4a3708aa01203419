import { File } from 'expo-file-system';

export interface VideoCompression {
  /** Pixels of the longer side. */
  longestSide: number;
  /** Bits a second. */
  bitrate: number;
}

export const videoFiles = {
  /** 0 for a file that isn't there. */
  async bytesIn(uri: string): Promise<number> {
    const file = new File(uri);
    return file.exists ? (file.size ?? 0) : 0;
  },

  /** Gives a new file; the share that is done goes from 0 to 1. */
  async compress(
    uri: string,
    { longestSide, bitrate }: VideoCompression,
    onProgress: (share: number) => void,
  ): Promise<string> {
    const { Video } = await import('react-native-compressor').catch(() => {
      // Its native part is missing, as in the app that only shows others during development.
      throw new Error('当前安装包不能压缩视频，请选择 8MB 以内的视频');
    });
    const manual = {
      compressionMethod: 'manual',
      minimumFileSizeForCompress: 0,
      progressDivider: 2,
    } as const;
    return Video.compress(uri, { ...manual, maxSize: longestSide, bitrate }, onProgress);
  },
};
