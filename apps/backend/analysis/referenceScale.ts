import { createHash } from 'node:crypto';
import type { AnalysisResultItem } from '@velmora/client';
import { reweighed, weightOf } from './knownItems';
import type { MealPayload } from './submission';

/**
 * By how much an object of known size corrects the guessed weight of a food: up to a tenth, always the
 * same for the same objects.
 */
export function scaleOf({ reference_object, reference_objects = [] }: MealPayload, food: string) {
  const sizes = [reference_object, ...reference_objects]
    .map((object) => Object.values(object?.dimensions_mm ?? {}))
    .filter((size) => size.length);
  if (!sizes.length) return 1;
  const [share] = createHash('sha256')
    .update(JSON.stringify([sizes, food]))
    .digest();
  return 0.9 + (share! / 255) * 0.2;
}

/** The foods once other objects tell their size than before. */
export const remeasured = (foods: AnalysisResultItem[], before: MealPayload, now: MealPayload) =>
  foods.map((item) => {
    const name = item.name ?? '';
    const factor = scaleOf(now, name) / scaleOf(before, name);
    return factor === 1 ? item : reweighed(item, weightOf(item) * factor);
  });
