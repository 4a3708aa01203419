export type NutritionEngine = 'ai_direct' | 'ai_then_db_exact' | 'db_candidates_ai';

/** The ways in which the foods of an analysis get their nutrients. */
export const nutritionEngines: readonly { value: NutritionEngine; label: string; description: string }[] = [
  { value: 'ai_direct', label: 'AI估算', description: '速度最快，完整理解描述，不套标准食物库' },
  {
    value: 'ai_then_db_exact',
    label: '标准库校准',
    description: '速度较慢；精确命中时营养和微量元素更稳定',
  },
  {
    value: 'db_candidates_ai',
    label: '数据库候选',
    description: '速度较慢；AI复核候选，微量元素通常更准确',
  },
];

/** As it was stored or sent, maybe long ago; undefined for one that no longer exists. */
export function knownEngine(given: unknown): NutritionEngine | undefined {
  if (given === 'legacy_direct') return 'ai_direct';
  return nutritionEngines.find(({ value }) => value === given)?.value;
}

export const defaultAnalysisEngineForMode = (executionMode: string): NutritionEngine =>
  executionMode.startsWith('strict') ? 'db_candidates_ai' : 'ai_direct';
