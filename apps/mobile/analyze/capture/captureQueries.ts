import { useQuery } from '@tanstack/react-query';
import { todayKey } from '@velmora/domain';
import { useEffect, useRef } from 'react';
import { readAnalysisEngine, readSuggestRatioPreference } from '../../shared/analysisPreferences';
import { apiClient } from '../../shared/apiClient';
import type { Photo } from '../../shared/device/picker';
import type { Routes } from '../../shared/routes';
import { useSaving } from '../../shared/useSaving';
import { analysisRequest, type CaptureChoices, type CapturePreferences } from './captureModel';

// The file dialog and the camera take the focus too.
const once = { refetchOnWindowFocus: false };

/** What the phone remembers is there at once; the usual mode comes from the health profile. */
export function useCapturePreferences(): CapturePreferences | undefined {
  const remembered = useQuery({
    queryKey: ['analyze', 'remembered choices'],
    queryFn: async () => ({
      engine: await readAnalysisEngine(),
      suggestRatio: await readSuggestRatioPreference(),
    }),
    // They may have changed with the last meal.
    gcTime: 0,
    ...once,
  }).data;
  const executionMode = useQuery({
    queryKey: ['analyze', 'usual mode'],
    queryFn: async () => (await apiClient.getHealthProfile()).execution_mode ?? '',
    ...once,
  }).data;
  return remembered && { ...remembered, executionMode };
}

export interface Capture {
  photos: Photo[];
  choices: CaptureChoices;
  date?: string;
}

/**
 * Uploads the photos and has them analysed, as the screen shows them by then: the person may go on
 * choosing meanwhile. What was uploaded stays so when something fails. Ends with the screen.
 */
export function useSubmission(capture: Capture, onSubmitted: (task: Routes['AnalyzeLoading']) => void) {
  const shown = useRef<Capture>(undefined);
  useEffect(() => {
    shown.current = capture;
    return () => {
      shown.current = undefined;
    };
  });
  const uploaded = useRef(new Map<string, string>());
  const { busy, run } = useSaving('分析失败');

  async function submit() {
    const missing = () => shown.current?.photos.find(({ uri }) => !uploaded.current.has(uri));
    for (let photo = missing(); photo; photo = missing()) {
      const { uri: fileUri, fileName = `food-${uploaded.current.size + 1}.jpg`, mimeType } = photo;
      const { imageUrl } = await apiClient.uploadAnalyzeImageFile({ fileUri, fileName, mimeType });
      uploaded.current.set(fileUri, imageUrl);
    }
    if (!shown.current) return;
    const { photos, choices, date = todayKey() } = shown.current;
    if (!photos.length) throw new Error('请先拍照或选图');
    const imageUrls = photos.map(({ uri }) => uploaded.current.get(uri)!);
    const request = analysisRequest(choices, { date, imageUrls });
    const { task_id: taskId } = await apiClient.submitAnalyzeTask(request);
    if (!shown.current) return;
    onSubmitted({
      taskId,
      imageUri: photos[0]!.uri,
      imageUris: photos.map(({ uri }) => uri),
      mealType: choices.mealType,
      date,
      taskType: 'food',
      executionMode: request.execution_mode,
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
