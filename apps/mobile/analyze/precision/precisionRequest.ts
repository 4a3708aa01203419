/*
 * Builds the part of an analysis request that belongs to precision mode, and tells what is still
 * missing before it can be sent. precisionFields does not check for completeness itself, so
 * precisionObstacle has to come first; it returns a text for the person, or undefined when the
 * capture is ready.
 */
import type { AnalyzeSubmitRequest, AnalyzeVideoUpload } from '@velmora/client';
import type { Photo } from '../../shared/device/picker';
import { isVideoKeyframeCaptureComplete } from '../video/videoModel';
import { angles, isSamePhoto } from './angles';
import { buildPrecisionReferenceObject, type ReferenceForm } from './referenceModel';

/** What a strict look at a meal needs beside its pictures. */
export interface PrecisionCapture {
  isVideo: boolean;
  /** What became of the video. */
  video?: AnalyzeVideoUpload;
  reference: ReferenceForm;
}

interface PrecisionSwitches {
  interactive: boolean;
  separate: boolean;
  webSearch: boolean;
}

/**
 * Addresses are matched to angles by position, so imageUrls must keep the order from above, then
 * slanted. An absent address becomes an empty string.
 */
export const precisionFields = (
  { interactive, separate, webSearch }: PrecisionSwitches,
  imageUrls: string[],
  { isVideo, video, reference }: PrecisionCapture,
): Partial<AnalyzeSubmitRequest> => ({
  precision_options: { interactive, separate, web_search: webSearch },
  reference_object: buildPrecisionReferenceObject(reference),
  ...(isVideo && video
    ? videoFields(video)
    : {
        capture_protocol: 'dual_angle_v1',
        capture_views: angles.map(({ role }, index) => ({ role, image_url: imageUrls[index] ?? '' })),
      }),
});

/**
 * The key frames move out to capture_views, and what remains of the upload describes the video.
 */
const videoFields = ({ capture_protocol, keyframes, ...video }: AnalyzeVideoUpload) => ({
  capture_protocol,
  capture_views: keyframes,
  video_capture: { ...video, source_retained: false as const },
});

/** What still has to be done before the pictures can be looked at. */
export function precisionObstacle({ isVideo, video }: PrecisionCapture, pictures: Photo[]) {
  if (isVideo) {
    return video && isVideoKeyframeCaptureComplete(video.keyframes) ? undefined : '请先录制环绕短视频';
  }
  // Two photos are not enough: the same one given twice is also turned down.
  const [above, aside] = pictures;
  return above && aside && !isSamePhoto(above, aside) ? undefined : '请补齐两个拍摄角度';
}
