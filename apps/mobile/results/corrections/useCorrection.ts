/*
 * Holds the words a person types about a wrong result and offers two ways to send them with the
 * edited meal. One starts a new analysis and moves on to its loading screen; the other sends
 * feedback and closes. Both use the same words, but each has its own busy state and failure title.
 */
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { useSaving } from '../../shared/forms/useSaving';
import { useOwnPlace } from '../../shared/navigation/useOwnPlace';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { photosOf } from '../../shared/photos/photosOf';
import { executionMode } from '../analysisMode';
import { isComplete } from '../resultModel';
import { correctionRequest, feedbackRequest, type EditedMeal } from './correctionModel';

/** Has a meal looked at again, or only tells what was wrong with it. */
export function useCorrection() {
  const { alert } = useAppDialog();
  const ownPlace = useOwnPlace();
  const analysing = useSaving('重新分析失败');
  const telling = useSaving('反馈失败');
  const [words, setWords] = useState('');

  return {
    words,
    setWords,
    analysing: analysing.busy,
    telling: telling.busy,

    analyse(meal: EditedMeal, imageUri: string | undefined, leave: () => void) {
      const { task, items, mealType, date } = meal;
      const photos = photosOf(task);
      // The length is tested separately because every() is true for an empty list.
      if (!items.length || !items.every(isComplete)) {
        const missing = '请保留至少一项食物，并确认名称、重量和手动新增项的热量填写完整。';
        return alert('无法纠错', missing, 'warning');
      }
      if (!photos.length) {
        return alert('缺少原图', '这条记录没有可重新分析的云端原图，请重新拍摄。', 'warning');
      }
      return analysing.run(async () => {
        // If this submission fails, the steps below don't run: no feedback is sent and the person
        // stays where they are, with the words kept.
        const { task_id: taskId } = await apiClient.submitAnalyzeTask(correctionRequest(meal, words));
        // The new analysis has begun, whether or not anybody learns why.
        apiClient.submitAnalysisFeedback(feedbackRequest(meal, words)).catch(() => {});
        leave();
        ownPlace.replace('AnalyzeLoading', {
          taskId,
          imageUri,
          imageUris: photos,
          mealType,
          date,
          taskType: 'food',
          executionMode: executionMode(task),
        });
      });
    },

    tell: (meal: EditedMeal, close: () => void) =>
      telling.run(async () => {
        // Awaited here, unlike in analyse, because the feedback is the whole purpose. A failure
        // skips closing and clearing, so the words can be sent again.
        await apiClient.submitAnalysisFeedback(feedbackRequest(meal, words));
        close();
        setWords('');
        alert('感谢反馈', '本次结果已记录，我们会用于改进后续识别。', 'success');
      }),
  };
}
