/*
 * Looks up which engine to propose and sends a told meal off for analysis. submit reads the ratio
 * preference, posts the request, reports back through onSubmitted and then opens the loading
 * screen with the new task's id. If posting fails, neither of the last two steps happens.
 */
import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import type { MealType } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { readEngineForWords, readSuggestRatioPreference } from '../../shared/food/analysisPreferences';
import type { NutritionEngine } from '../../shared/food/nutritionEngines';
import { useSaving } from '../../shared/forms/useSaving';
import { textRequest, type ToldMeal } from './toldMeal';

/** The way in which nutrients were worked out last time, also for photos. */
export function useLastEngine(): NutritionEngine {
  // With a gcTime of 0 the value is dropped once unused, so a later visit reads the stored engine
  // again.
  const { data } = useQuery({
    queryKey: ['text record', 'engine'],
    queryFn: readEngineForWords,
    gcTime: 0,
    refetchOnWindowFocus: false,
  });
  // Stands in while the read is under way, and also if it fails.
  return data ?? 'ai_direct';
}

interface Settled {
  mealType: MealType;
  engine: NutritionEngine;
  date: string;
}

/** Has a told meal analysed and leads to where its analysis is followed. */
export function useTextSubmission(onSubmitted: (meal: ToldMeal) => void) {
  const navigation = useNavigation();
  const { busy, run } = useSaving('提交失败');
  return {
    submitting: busy,
    submit: (meal: ToldMeal, settled: Settled) =>
      run(async () => {
        // A preference that can't be read counts as true and doesn't hold up the meal.
        const suggestRatio = await readSuggestRatioPreference().catch(() => true);
        const { task_id } = await apiClient.submitTextTask(textRequest(meal, { ...settled, suggestRatio }));
        onSubmitted(meal);
        const { mealType, date } = settled;
        navigation.navigate('AnalyzeLoading', { taskId: task_id, mealType, date, taskType: 'food_text' });
      }),
  };
}
