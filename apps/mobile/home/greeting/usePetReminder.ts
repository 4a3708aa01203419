/*
 * Feeds the companion's reminder from two queries and acts on a tap. The status query polls while
 * something is being recognized, and its news takes precedence. The meal question's query waits
 * until the status was fetched without news; its answer true means that the question may show. The
 * answers cached under PROMPT are shared state: a tap or leaving the screen sets them to false,
 * which takes the question away.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import type { AnalyzeTaskStatusCount, PetSummary } from '@velmora/client';
import { useEffect } from 'react';
import { apiClient } from '../../shared/apiClient';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { useScreenQuery } from '../../shared/queries';
import { useAuth } from '../../shared/session/AuthProvider';
import { hasSeenHomePetMealPrompt, markHomePetMealPromptSeen } from '../homePreferences';
import { analysisReminder, mealReminder, taskDestination } from './petReminderModel';

const POLL_MS = 5000;
const STATUS = ['home', 'analysis status'];
const PROMPT = ['home', 'meal prompt'];

interface PetReminderOptions {
  userId: string;
  date: string;
  picked?: string;
  petHidden: boolean;
  mealPrompt: PetSummary['meal_prompt'];
  /** A meal was written into the diary without anybody's doing. */
  onAutoRecorded: () => void;
}

/** Follows running analyses; when none has news, the companion may ask about a meal, once. */
export function usePetReminder({
  userId,
  date,
  picked,
  petHidden,
  mealPrompt,
  onAutoRecorded,
}: PetReminderOptions) {
  const { isAuthenticated } = useAuth();
  const client = useQueryClient();
  const openTask = useOpenTask(picked);
  const navigation = useNavigation();

  const status = useScreenQuery({
    queryKey: STATUS,
    queryFn: async () => {
      // Read before the request, while the cache still holds the previous answer.
      const before = client.getQueryData<AnalyzeTaskStatusCount>(STATUS);
      const now = await apiClient.getAnalyzeTaskStatusCount();
      // The first load has nothing to compare with and so reports nothing; later, a changed id
      // does.
      if (before && before.latest_auto_recorded_task_id !== now.latest_auto_recorded_task_id)
        onAutoRecorded();
      return now;
    },
    // A missing count becomes NaN, which isn't above zero, so polling stops.
    refetchInterval: ({ state }) => (Number(state.data?.recognizing) > 0 ? POLL_MS : false),
    enabled: isAuthenticated,
  });
  const news = isAuthenticated ? analysisReminder(status.data) : undefined;

  const mealType = mealPrompt?.meal_type ?? '';
  const promptKey = [...PROMPT, userId, date, mealType];
  const asks = useScreenQuery({
    queryKey: promptKey,
    // Marked as seen before it shows. The cached true then keeps the question up, as staleTime
    // Infinity prevents a stale refetch that would find its own mark.
    queryFn: async () => {
      if (await hasSeenHomePetMealPrompt(userId, date, mealType)) return false;
      await markHomePetMealPromptSeen(userId, date, mealType).catch(() => {});
      return true;
    },
    staleTime: Infinity,
    enabled: status.isFetched && !news && !petHidden && Boolean(userId && mealPrompt),
  });
  useAskingOncePerVisit();

  // petHidden is checked again because a cached true outlasts a disabled query.
  const reminder = news ?? (asks.data && !petHidden ? mealReminder(mealPrompt) : undefined);
  const open = () => {
    if (reminder?.kind === 'meal') {
      client.setQueryData(promptKey, false);
      navigation.navigate('PetChat', { starterQuestion: reminder.starterQuestion });
    } else if (reminder?.kind === 'recognizing') {
      // analysisReminder sets a taskId on each recognizing reminder, which the assertion relies
      // on.
      openTask(reminder.taskId!);
    } else {
      // Navigation doesn't wait for the mark, and a failed one is ignored.
      apiClient.markAnalyzeHistorySeen().catch(() => {});
      navigation.navigate('AnalyzeHistory');
    }
  };
  return { reminder, open };
}

/** Whoever comes back has read the question. */
function useAskingOncePerVisit() {
  const client = useQueryClient();
  const seen = useIsFocused();
  useEffect(() => {
    if (!seen) client.setQueriesData({ queryKey: PROMPT }, false);
  }, [client, seen]);
}

function useOpenTask(picked?: string) {
  const navigation = useNavigation();
  const { alert } = useAppDialog();
  return async (taskId: string) => {
    try {
      const page = taskDestination(await apiClient.getAnalyzeTask(taskId), picked);
      navigation.navigate(...page);
      // Only pages that show a result mark the history as seen; a task still loading leaves it
      // alone.
      if (['TextResult', 'PrecisionConfirm', 'Result'].includes(page[0])) {
        apiClient.markAnalyzeHistorySeen().catch(() => {});
      }
    } catch (failure) {
      alert('暂时无法打开识别结果', userFacingErrorMessage(failure), 'warning');
    }
  };
}
