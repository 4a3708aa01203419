import { eatenPercent, eatenTotals } from './eatenFood';
import type { AnalysisTask } from './records/analysisTask';
import type { FoodRecordSaveRequest } from './records/foodRecord';

/** Whoever had a meal analysed again has told how much of each food they ate; else it is all of it. */
export function withToldShares(meal: FoodRecordSaveRequest, { result }: AnalysisTask): FoodRecordSaveRequest {
  const items = meal.items.map((item, index) => {
    const ratio = eatenPercent(result?.items?.[index]?.ratio);
    return { ...item, ratio, intake: (item.weight * ratio) / 100 };
  });
  // The analysis adds up whole portions.
  return items.some(({ ratio }) => ratio < 100)
    ? { ...meal, items, ...eatenTotals(items) }
    : { ...meal, items };
}
