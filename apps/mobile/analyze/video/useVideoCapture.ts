/*
 * Takes a video from the picker to its key frames: choose, check the length, compress, upload.
 * `choose` and `retry` both end in `prepare`, and their tasks run inside `alone`, which lets one
 * run at a time, reports a failure and clears the progress. Leaving the page doesn't stop an
 * upload under way; it only keeps a failure from being told.
 */
import type { AnalyzeVideoUpload } from '@velmora/client';
import { useEffect, useRef, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { picker } from '../../shared/device/picker';
import { videoFiles } from '../../shared/device/videoFiles';
import { videoPicker, type Video } from '../../shared/device/videoPicker';
import { useTellFailure } from '../../shared/forms/useTellFailure';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import type { PhotoSource } from '../../shared/photos/usePhotoPicker';
import { compressAnalyzeVideoToLimit } from './compressVideo';
import { lengthObstacle, MAX_ANALYZE_VIDEO_DURATION_MS, MAX_ANALYZE_VIDEO_SIZE_BYTES } from './videoModel';

interface VideoWork {
  stage: 'compressing' | 'uploading';
  percent: number;
}

/** One short video and the key frames that the backend finds in it. */
export function useVideoCapture() {
  const { alert } = useAppDialog();
  const tellFailure = useTellFailure();
  const [video, setVideo] = useState<Video>();
  const [upload, setUpload] = useState<AnalyzeVideoUpload>();
  const [work, setWork] = useState<VideoWork>();
  // A second tap may come before the buttons show that the first is at work.
  const busy = useRef(false);
  const isHere = useIsHere();

  // Throws when something fails and leaves the telling to `alone`. The old key frames go first, so
  // that they don't stay beside a new video.
  async function prepare(chosen: Video) {
    setUpload(undefined);
    const at = (stage: VideoWork['stage']) => (percent: number) => setWork({ stage, percent });
    at('compressing')(1);
    const { uri } = chosen;
    const size = chosen.bytes || (await videoFiles.bytesIn(uri));
    if (!size) throw new Error('无法读取视频大小，请重新选择');
    const small = await compressAnalyzeVideoToLimit({ uri, size }, at('compressing'));
    // The compressor returns its smallest result even when none fits, so the limit is checked
    // again here.
    if (!small.size || small.size > MAX_ANALYZE_VIDEO_SIZE_BYTES) {
      throw new Error('视频压缩后仍超过 8MB，请缩短后重试');
    }
    // What was compressed is no longer the iPhone's MOV that it was. Without a name it goes out as MP4.
    const { fileName, mimeType } = small.uri === uri ? chosen : {};
    // Trying again then starts from the smaller file.
    setVideo({ ...chosen, uri: small.uri, bytes: small.size, fileName, mimeType });
    at('uploading')(1);
    const result = await apiClient.uploadAnalyzeVideoFile({
      fileUri: small.uri,
      fileName,
      mimeType,
      onProgress: at('uploading'),
    });
    setUpload(result);
    AccessibilityInfo.announceForAccessibility(`已提取 ${result.keyframes.length} 个关键帧`);
  }

  /** Whoever has left the page isn't told on another one what went wrong. */
  async function alone(task: () => Promise<unknown>, failed: string, fallback: string) {
    if (busy.current) return;
    busy.current = true;
    try {
      await task();
    } catch (error) {
      if (isHere()) tellFailure(failed, error, fallback);
    }
    busy.current = false;
    setWork(undefined);
  }

  const process = (chosen: Video) => alone(() => prepare(chosen), '视频处理失败', '请重新录制或选择视频。');

  // Picking and processing are two runs of `alone`, one after the other: started inside the first,
  // the second would find `busy` set and return at once. `chosen` stays undefined when the camera
  // is refused or picking fails.
  async function choose(source: PhotoSource) {
    let chosen: Video | undefined;
    await alone(
      async () => {
        if (source === 'library') chosen = await videoPicker.choose();
        else if (await picker.mayUseCamera()) {
          chosen = await videoPicker.record({ longestMs: MAX_ANALYZE_VIDEO_DURATION_MS });
        } else alert('需要相机权限', '请允许使用相机录制食物短视频。', 'warning');
      },
      '选择视频失败',
      '请重新录制或从相册选择。',
    );
    if (!chosen || !isHere()) return;
    // Checked before anything is stored, so a refused video leaves the earlier one and its key
    // frames in place. A missing duration counts as 0 and is too short.
    const obstacle = lengthObstacle(chosen.durationMs);
    if (obstacle) return alert(obstacle.title, obstacle.message, 'warning');
    setVideo(chosen);
    await process(chosen);
  }

  return {
    video,
    upload,
    work,
    choose,
    retry: () => video && process(video),
    remove() {
      if (busy.current) return;
      setVideo(undefined);
      setUpload(undefined);
    },
  };
}

export type VideoCapture = ReturnType<typeof useVideoCapture>;

/**
 * The ref is set in the effect and not by its initial value, so that it becomes true again if
 * React runs the effect anew after its cleanup.
 */
function useIsHere() {
  const here = useRef(false);
  useEffect(() => {
    here.current = true;
    return () => {
      here.current = false;
    };
  }, []);
  return () => here.current;
}
