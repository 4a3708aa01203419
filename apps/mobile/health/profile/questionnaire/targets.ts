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
 * Only what somebody changed: the others go on following the profile. An emptied field asks for nothing.
 * A text says what can't be a target.
 */
export function changedTargets(typed: TypedTargets, stored: DashboardTargets = {}) {
  const changes: Omit<DashboardTargetsUpdate, 'target_date'> = {};
  for (const field of targetFields) {
    const text = typed[field.key]?.trim();
    if (!text || text === String(stored[field.key])) continue;
    const value = Number(text);
    if (!(value >= field.least && value <= field.most)) return outsideLimit(field);
    changes[field.key] = value;
  }
  return changes;
}
