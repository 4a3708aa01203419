/*
 * Sends local pictures and videos to the backend and brings its differing answers into one form. A
 * call fills in a missing file name and type, hands the file to the core with its own failure text
 * and then reads the answer. A picture must yield an address and a video enough key frames;
 * otherwise the call rejects although the upload itself went through. The answer for a pet's
 * avatar is passed on unread.
 */
import { normalizeNumber } from '@velmora/domain';
import type { CaptureView } from '@velmora/domain/records/analysisRequest';
import type { Pet } from '@velmora/domain/records/pet';
import type { TwoSpellings } from '@velmora/domain/records/twoSpellings';
import type { ApiCore, LocalFile } from './core';
import type { UploadName } from './routes';

/**
 * The address may arrive as image_url, imageUrl or url.
 */
type UploadedImage = TwoSpellings<{ image_url: string }> & { url?: string };

/** A short video as an analysis takes it: by its key frames. */
export interface AnalyzeVideoUpload {
  capture_protocol: typeof KEY_FRAMES;
  video_id: string;
  duration_ms: number;
  width: number;
  height: number;
  size_bytes: number;
  keyframes: CaptureView[];
}

/**
 * The answer before readVideo: fields in either spelling, and frames that may lack any of their
 * parts.
 */
type VideoAnswer = TwoSpellings<Omit<AnalyzeVideoUpload, 'keyframes'>> & {
  keyframes?: Partial<CaptureView>[];
};

export interface UploadRoutes {
  'POST /api/upload-analyze-image-file': { upload: {}; answer: UploadedImage };
  'POST /api/upload-analyze-video-file': { upload: {}; answer: VideoAnswer };
  'POST /api/campus-food-collection/images': { upload: {}; answer: UploadedImage };
  'POST /api/community/posts/upload-image': { upload: {}; answer: UploadedImage };
  'POST /api/feedback/upload-image': { upload: {}; answer: UploadedImage };
  'POST /api/pet/pixel-avatar': { upload: { name: string }; answer: { pet?: Pet } };
}

export interface ImageUpload extends LocalFile {
  /** Told how many percent are on their way. */
  onProgress?: (percent: number) => void;
}

/**
 * The routes that imageUpload can serve, as they need no form fields and answer with an
 * UploadedImage. A new upload route that differs in either has to be excluded here.
 */
type ImageUploadName = Exclude<
  UploadName,
  'POST /api/pet/pixel-avatar' | 'POST /api/upload-analyze-video-file'
>;

const KEY_FRAMES = 'video_keyframes_v1';

export const uploadOperations = (core: ApiCore) => {
  // Route, fallback name and failure text are fixed once for each kind of picture; the file and
  // onProgress come with each call.
  const imageUpload =
    (name: ImageUploadName, fileName: string, failure: string) =>
    async ({ onProgress, ...file }: ImageUpload) => {
      const answer = await core.upload(name, {
        file: named(file, fileName),
        fields: {},
        failure,
        onProgress,
      });
      // With || an empty text gives way to the next name: imageUrl '' and url 'a.jpg' give
      // 'a.jpg', where ?? would stop at ''.
      const imageUrl = String(answer?.imageUrl || answer?.image_url || answer?.url || '').trim();
      if (!imageUrl) throw new Error('服务器未返回图片地址');
      return { imageUrl };
    };

  return {
    /** For every picture that has no upload of its own below. */
    uploadAnalyzeImageFile: imageUpload('POST /api/upload-analyze-image-file', 'food.jpg', '上传图片失败'),
    uploadCampusFoodImageFile: imageUpload(
      'POST /api/campus-food-collection/images',
      'campus-food.jpg',
      '上传菜品照片失败',
    ),
    uploadCirclePostImageFile: imageUpload(
      'POST /api/community/posts/upload-image',
      'circle-post.jpg',
      '上传动态图片失败',
    ),
    uploadFeedbackImageFile: imageUpload(
      'POST /api/feedback/upload-image',
      'feedback.jpg',
      '上传反馈图片失败',
    ),

    /** Progress ends at 100 when the backend has found enough to see in the video. */
    async uploadAnalyzeVideoFile({
      onProgress,
      ...file
    }: LocalFile & { onProgress?: (percent: number) => void }) {
      // Waits up to three minutes, six times as long as the picture uploads.
      const answer = await core.upload('POST /api/upload-analyze-video-file', {
        file: named(file, 'food-video.mp4', 'video/mp4'),
        fields: {},
        failure: '视频处理失败',
        timeoutMs: 180_000,
        onProgress,
      });
      // Throws when there are too few frames, so it has to come before 100 is reported.
      const video = readVideo(answer);
      onProgress?.(100);
      return video;
    },

    async customizePetPixelAvatarFile({ petName, ...file }: LocalFile & { petName: string }) {
      const name = petName.trim();
      // Spreading splits the name by code points, so '🐧' counts as 1 where length gives 2. The
      // check stands before an upload that may take two minutes.
      if (!name || [...name].length > 12) throw new Error('宠物名字需为 1–12 个字');
      return core.upload('POST /api/pet/pixel-avatar', {
        file: named(file, 'pet-avatar.jpg'),
        fields: { name },
        failure: '生成像素分身失败',
        timeoutMs: 120_000,
      });
    },
  };
};

function readVideo(answer: VideoAnswer): AnalyzeVideoUpload {
  // Addresses are trimmed before the filter, so ' ' is dropped like a missing one. No list at all
  // counts as no frames.
  const keyframes = (answer.keyframes ?? [])
    .map(({ role, image_url, timestamp_ms }) => ({
      role,
      image_url: String(image_url ?? '').trim(),
      timestamp_ms: normalizeNumber(timestamp_ms),
    }))
    .filter((frame) => frame.image_url);
  const protocol = answer.capture_protocol ?? answer.captureProtocol;
  // Only frames that passed the filter count: '1.jpg', '2.jpg', ' ' and null leave two, one too
  // few. A missing or different protocol is refused with the same message.
  if (protocol !== KEY_FRAMES || keyframes.length < 3) {
    throw new Error('视频处理失败：服务端未返回足够关键帧');
  }
  // The snake_case spelling wins where both are there. A missing measure becomes 0 and a missing
  // id '', and neither makes the video fail.
  return {
    capture_protocol: KEY_FRAMES,
    video_id: String(answer.video_id ?? answer.videoId ?? '').trim(),
    duration_ms: normalizeNumber(answer.duration_ms ?? answer.durationMs),
    width: normalizeNumber(answer.width),
    height: normalizeNumber(answer.height),
    size_bytes: normalizeNumber(answer.size_bytes ?? answer.sizeBytes),
    keyframes,
  };
}

/**
 * Copies just these three fields, so nothing else that came along in the file is passed on. An
 * empty name or type takes the default like a missing one.
 */
function named(file: LocalFile, fileName: string, mimeType = 'image/jpeg'): LocalFile {
  return {
    fileUri: file.fileUri,
    fileName: file.fileName || fileName,
    mimeType: file.mimeType || mimeType,
  };
}
