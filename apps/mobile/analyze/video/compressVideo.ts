/*
 * Brings a video under the size limit by trying the presets from large to small. One that already
 * fits comes back untouched, with no progress told. Otherwise each attempt starts from the
 * original, a failed one just leads on to the next, and the first result that fits ends the loop.
 */
import { clamp, normalizeNumber } from '@velmora/domain';
import { videoFiles, type VideoCompression } from '../../shared/device/videoFiles';
import { MAX_ANALYZE_VIDEO_SIZE_BYTES } from './videoModel';

/** From good to just good enough. */
const presets: VideoCompression[] = [
  { longestSide: 960, bitrate: 3_000_000 },
  { longestSide: 840, bitrate: 1_800_000 },
  { longestSide: 720, bitrate: 1_000_000 },
];

interface VideoFile {
  uri: string;
  size: number;
}

const fits = ({ size }: VideoFile) => size > 0 && size <= MAX_ANALYZE_VIDEO_SIZE_BYTES;

/** The first version that may be uploaded, else the smallest there is. */
export async function compressAnalyzeVideoToLimit(
  video: VideoFile,
  onProgress: (percent: number) => void = () => {},
): Promise<VideoFile> {
  if (video.uri && fits(video)) return video;
  let best: VideoFile | undefined;
  let failure: unknown;
  for (const [step, preset] of presets.entries()) {
    try {
      // Each preset owns a third of the progress: halfway through the second gives (1 + 0.5) / 3,
      // so 50.
      const uri = await videoFiles.compress(video.uri, preset, (share) =>
        onProgress(Math.round(((step + clamp(normalizeNumber(share), 0, 1)) / presets.length) * 100)),
      );
      const smaller = { uri, size: uri ? await videoFiles.bytesIn(uri) : 0 };
      if (!smaller.size) continue;
      if (!best || smaller.size < best.size) best = smaller;
      if (fits(smaller)) {
        onProgress(100);
        return smaller;
      }
    } catch (error) {
      failure = error;
    }
  }
  // None fitted, so the caller must check the size. An error is thrown only when no attempt gave a
  // file with a size.
  if (best) return best;
  throw failure instanceof Error ? failure : new Error('视频压缩失败');
}
