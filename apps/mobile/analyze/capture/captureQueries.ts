import { useQuery } from '@tanstack/react-query';
import { apiClient } from '../../shared/apiClient';
import { readAnalysisEngine, readSuggestRatioPreference } from '../../shared/food/analysisPreferences';
import type { CapturePreferences } from './captureModel';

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
