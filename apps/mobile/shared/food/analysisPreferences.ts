import { keyValueStore } from '../device/keyValueStore';
import { knownEngine, type NutritionEngine } from './nutritionEngines';

// These belong to the device, whoever is signed in.
const ANALYSIS_ENGINE_STORAGE_KEY = 'mobile_analysis_engine_v1';
const SUGGEST_RATIO_STORAGE_KEY = 'analyzeSuggestRatioEnabled';
const AUTO_RECORD = 'analyze_auto_record_preference_v1';

/** Undefined when none was chosen, or one that no longer exists. */
export const readAnalysisEngine = async () =>
  knownEngine(await keyValueStore.get(ANALYSIS_ENGINE_STORAGE_KEY));

/** For meals told in words an old choice, the food table alone, lives on as the one nearest to it. */
export async function readEngineForWords(): Promise<NutritionEngine> {
  const stored = await keyValueStore.get(ANALYSIS_ENGINE_STORAGE_KEY);
  return stored === 'db_first' ? 'db_candidates_ai' : (knownEngine(stored) ?? 'ai_direct');
}

export const writeAnalysisEngine = (engine: NutritionEngine) =>
  keyValueStore.set(ANALYSIS_ENGINE_STORAGE_KEY, engine);

/** Whether an analysis also suggests how much of the food was eaten. */
export async function readSuggestRatioPreference() {
  const stored = await keyValueStore.get(SUGGEST_RATIO_STORAGE_KEY);
  return stored !== 'false' && stored !== '0';
}

export const writeSuggestRatioPreference = (enabled: boolean) =>
  keyValueStore.set(SUGGEST_RATIO_STORAGE_KEY, String(enabled));

/** Whether recognised meals go into the diary by themselves, unless decided otherwise for one of them. */
export const readAutoRecordPreference = async () => (await keyValueStore.get(AUTO_RECORD)) === 'true';

export const writeAutoRecordPreference = (enabled: boolean) =>
  keyValueStore.set(AUTO_RECORD, String(enabled));
