import type { AnalyzeVideoUpload } from '@velmora/client';

export const MAX_ANALYZE_VIDEO_SIZE_BYTES = 8 * 1024 * 1024;
const MIN_ANALYZE_VIDEO_DURATION_MS = 2000;
export const MAX_ANALYZE_VIDEO_DURATION_MS = 12_000;
/** A camera stops a moment after its limit. */
const LATE_MS = 250;

/** Why a video of this length can't be used. */
export function lengthObstacle(durationMs = 0) {
  if (durationMs < MIN_ANALYZE_VIDEO_DURATION_MS) {
    return { title: '视频太短', message: '请至少录制 2 秒，让每种食物都有清楚画面。' };
  }
  if (durationMs > MAX_ANALYZE_VIDEO_DURATION_MS + LATE_MS) {
    return { title: '视频太长', message: '视频最长支持 12 秒，请缩短后重试。' };
  }
  return undefined;
}

/** Three to five of them, in order, each with its picture. */
export const isVideoKeyframeCaptureComplete = (keyframes: AnalyzeVideoUpload['keyframes']) =>
  keyframes.length >= 3 &&
  keyframes.length <= 5 &&
  keyframes.every(
    ({ role, image_url }, index) => role === `video_keyframe_${index + 1}` && image_url.trim() !== '',
  );
