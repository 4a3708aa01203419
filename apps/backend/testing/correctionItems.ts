import type { AnalysisTask, AnalyzeCorrectionItem } from '@velmora/client';

/** The foods of a result as the person sees them in a list, with what they have changed there. */
export const correctionItems = (
  { result }: AnalysisTask,
  changes: Record<number, Partial<AnalyzeCorrectionItem>> = {},
) =>
  result!.items!.map((item, index): AnalyzeCorrectionItem => ({
    name: item.name!,
    weight: item.estimatedWeightGrams!,
    originalWeight: item.originalWeightGrams!,
    calorie: item.nutrients!.calories!,
    protein: 0,
    carbs: 0,
    fat: 0,
    waterMl: 0,
    nutrients: item.nutrients!,
    sourceName: item.name,
    sourceItemId: item.itemId,
    nameEdited: false,
    weightEdited: false,
    nutritionEdited: false,
    ...changes[index],
  }));
