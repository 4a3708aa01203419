/*
 * Sends a meal's photos and choices off for analysis. A ref follows the capture of the latest
 * render, so the upload loop and the request work with what is on the screen by then. Missing
 * photos are uploaded one after another, the capture is checked for obstacles, and a precision
 * session is continued or a new task submitted. The task's id then goes to onSubmitted. The ref is
 * emptied on unmounting, which stops the steps that follow.
 */
import type { AnalysisReferenceObject } from '@velmora/client';
import { useEffect, useRef } from 'react';
import { apiClient } from '../../shared/apiClient';
import type { Photo } from '../../shared/device/picker';
import { useSaving } from '../../shared/forms/useSaving';
import type { Routes } from '../../shared/navigation/routes';
import { uploadPhoto } from '../../shared/photos/uploadPhoto';
import type { PrecisionCapture } from '../precision/precisionRequest';
import { analysisRequest, captureObstacle, type CaptureChoices } from './captureModel';

interface Capture {
  photos: Photo[];
  choices: CaptureChoices;
  date: string;
  precision?: PrecisionCapture;
  /** The precision session that goes on with these pictures. */
  sessionId?: string;
  references?: AnalysisReferenceObject[];
}

const isUploaded = ({ uri }: Photo) => /^https?:\/\//i.test(uri);

/**
 * Uploads the photos and has them analysed, as the screen shows them by then: the person may go on
 * choosing meanwhile. What was uploaded stays so when something fails. Ends with the screen.
 */
export function useSubmission(capture: Capture, onSubmitted: (task: Routes['AnalyzeLoading']) => void) {
  const shown = useRef<Capture>(undefined);
  // Without a dependency list this runs after every render: the cleanup empties the ref and the
  // effect fills it again at once. It stays empty only when the screen has gone.
  useEffect(() => {
    shown.current = capture;
    return () => {
      shown.current = undefined;
    };
  });
  // Maps a photo's local uri to its uploaded address. It outlives a failed attempt, so the next
  // start uploads only what is still missing.
  const uploaded = useRef(new Map<string, string>());
  const { busy, run } = useSaving('分析失败');

  async function submit() {
    const missing = () =>
      shown.current?.photos.find((photo) => !isUploaded(photo) && !uploaded.current.has(photo.uri));
    // Asked anew after each upload: with a and b held and c added while a uploads, the loop takes
    // a, b, c.
    for (let photo = missing(); photo; photo = missing()) {
      const address = await uploadPhoto(photo, `food-${uploaded.current.size + 1}.jpg`);
      uploaded.current.set(photo.uri, address);
    }
    if (!shown.current) return;
    const { photos, choices, date, precision, sessionId, references } = shown.current;
    const obstacle = captureObstacle(photos, precision);
    if (obstacle) throw new Error(obstacle);
    // Photos that already had a web address never entered the map and keep their own uri.
    const imageUrls = photos.map(({ uri }) => uploaded.current.get(uri) ?? uri);
    // execution_mode is split off because only a new task is sent it.
    const { execution_mode, ...request } = {
      ...analysisRequest(choices, { date, imageUrls, precision }),
      reference_objects: references?.length ? references : undefined,
    };
    const { task_id: taskId } = sessionId
      ? await apiClient.continuePrecisionSession(sessionId, { source_type: 'image', ...request })
      : await apiClient.submitAnalyzeTask({ ...request, execution_mode });
    if (!shown.current) return;
    onSubmitted({
      taskId,
      imageUri: photos[0]?.uri,
      imageUris: photos.map(({ uri }) => uri),
      mealType: choices.mealType,
      date,
      taskType: 'food',
      executionMode: sessionId ? 'strict' : execution_mode,
    });
  }

  return {
    running: busy,
    start: () =>
      run(() =>
        submit().catch((error) => {
          // Whoever has left isn't told of it on another page.
          if (shown.current) throw error;
        }),
      ),
  };
}
