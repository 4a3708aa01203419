/*
 * Keeps the note and reference objects with which a strict analysis goes on, and offers two ways
 * onward. goOn continues the session with the note and the meal as known so far, then puts the
 * loading screen of the new task in place of the current one. takeAgain opens the camera with the
 * same session id and the references. The session id is derived from the given task.
 */
import { useNavigation } from '@react-navigation/native';
import type { AnalysisTask } from '@velmora/client';
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { toldBefore } from '../../shared/food/toldBefore';
import { useSaving } from '../../shared/forms/useSaving';
import { useOwnPlace } from '../../shared/navigation/useOwnPlace';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { knownSoFar, precisionSession, type EditedMeal } from '../corrections/correctionModel';
import { referencesOfTask } from './references';

/** The strict look at a meal can go on after its result, with a note, objects of known size or new photos. */
export function usePrecisionSession(task: AnalysisTask) {
  const navigation = useNavigation();
  const ownPlace = useOwnPlace();
  const { alert } = useAppDialog();
  const { busy, run } = useSaving('继续分析失败');
  const [note, setNote] = useState('');
  // The initializer runs on the first render only; another task passed in later doesn't refill the
  // list.
  const [references, setReferences] = useState(() => referencesOfTask(task));
  const sessionId = precisionSession(task);

  return {
    exists: sessionId !== '',
    note,
    setNote,
    references,
    setReferences,
    busy,

    goOn(meal: EditedMeal, imageUri: string | undefined, leave: () => void) {
      // A note of mere blanks counts as none. With neither a note nor a reference the warning is
      // shown and no request is made.
      if (!note.trim() && !references.length) {
        const missing = '请描述需要进一步确认的食物或重量，或先重拍带参考物的照片。';
        return alert('请补充信息', missing, 'warning');
      }
      return run(async () => {
        const { task_id: taskId } = await apiClient.continuePrecisionSession(sessionId, {
          source_type: 'image',
          additionalContext: note.trim() || undefined,
          ...knownSoFar(meal),
        });
        // This comes after the awaited request, so a rejected one skips both leaving and the
        // change of screen, and the typed note stays.
        leave();
        const { mealType, date } = meal;
        ownPlace.replace('AnalyzeLoading', {
          taskId,
          imageUri,
          mealType,
          date,
          taskType: 'food',
          executionMode: 'strict',
        });
      });
    },

    /** Lies above the result, which stays as it is. */
    takeAgain: ({ mealType, date }: EditedMeal) =>
      navigation.navigate('Analyze', {
        source: 'camera',
        mealType,
        date,
        precisionSessionId: sessionId,
        precisionTold: toldBefore(task),
        referenceObjects: references,
      }),
  };
}

/**
 * Derived from the hook, so the prop type of PrecisionCard follows whatever is returned above.
 */
export type PrecisionSession = ReturnType<typeof usePrecisionSession>;
