import type { AnalysisTask } from '@velmora/client';
import { executionModeLabels } from '@velmora/domain/executionModes';
import { defaultAnalysisEngineForMode, knownEngine, nutritionEngines } from '../shared/food/nutritionEngines';

/** Also those that nobody can choose any more, or not yet. */
const MODES: Record<string, string> = {
  ...executionModeLabels,
  lite: '快速',
  standard_packaged_experiment: '零食库试验',
  gemini35_flash: '精准',
  gemini35_flash_grouped: '精准',
  experimental: '试验分析',
};

/** How a meal was looked at. A mode that this app doesn't know counts as the usual one. */
export function executionMode({ payload, result }: AnalysisTask) {
  const given = [payload?.execution_mode, payload?.executionMode, result?.execution_mode].find(
    (mode) => typeof mode === 'string',
  );
  return given !== undefined && Object.hasOwn(MODES, given) ? given : 'standard';
}

/** Where its nutrients come from. */
export const taskAnalysisEngine = (task: AnalysisTask) =>
  knownEngine(task.payload?.analysis_engine ?? task.result?.analysis_engine) ??
  defaultAnalysisEngineForMode(executionMode(task));

export const analysisMode = (task: AnalysisTask) => ({
  mode: MODES[executionMode(task)]!,
  engine: nutritionEngines.find(({ value }) => value === taskAnalysisEngine(task))!.label,
});
