import type { AnalysisTask } from './records/analysisTask';
import type { FoodRecordItemPayload } from './records/foodRecord';
import { eatenPercent } from './eatenFood';

/** Whoever had a meal analysed again has told how much of each food they ate; else it is all of it. */
export const withToldShares = (items: FoodRecordItemPayload[], { result }: AnalysisTask) =>
  items.map((item, index) => {
    const ratio = eatenPercent(result?.items?.[index]?.ratio);
    return { ...item, ratio, intake: (item.weight * ratio) / 100 };
  });
