import type { DashboardTargets, DashboardTargetsUpdate } from '@velmora/client';
import { dailyTargetLimits, outsideLimit } from '@velmora/domain/dailyTargets';

/** In the order in which they are asked. */
export const targetFields = [
  { key: 'calorie_target', ...dailyTargetLimits.calories },
  { key: 'protein_target', ...dailyTargetLimits.protein },
  { key: 'carbs_target', ...dailyTargetLimits.carbs },
  { key: 'fat_target', ...dailyTargetLimits.fat },
] as const;

export type TypedTargets = Partial<Record<(typeof targetFields)[number]['key'], string>>;

/**
 * All of them once somebody has changed one, as they are kept together. An emptied field asks for nothing.
 * A text says what can't be a target.
 */
export function changedTargets(typed: TypedTargets, stored: DashboardTargets = {}) {
  const targets: Omit<DashboardTargetsUpdate, 'target_date'> = {};
  let changed = false;
  for (const field of targetFields) {
    const { key, least, most } = field;
    targets[key] = stored[key];
    const text = typed[key]?.trim();
    if (!text || text === String(stored[key])) continue;
    const value = Number(text);
    if (!(value >= least && value <= most)) return outsideLimit(field);
    targets[key] = value;
    changed = true;
  }
  return changed ? targets : undefined;
}
