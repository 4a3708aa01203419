import type { FoodRecordItem } from '@velmora/client';
import { fullLabel, MICRONUTRIENTS } from '@velmora/domain';
import { eatenAmount } from '@velmora/domain/eatenFood';
import type { NutrientKey } from '../food/nutrients';

/** A good third of what a day should hold. */
const MUCH: Partial<Record<NutrientKey, number>> = {
  protein: 25,
  fiber: 9,
  calciumMg: 280,
  ironMg: 5,
  vitaminCMg: 40,
};

const labels = new Map<string, string>([
  ['protein', '蛋白质'],
  ...MICRONUTRIENTS.map(({ key, label }) => [key, fullLabel(label)] as const),
]);

/** What a meal is rich in, told from its foods alone: anybody may read it, whatever ails the eater. */
export function strengthsOf(items: FoodRecordItem[] = []) {
  const rich = Object.entries(MUCH).filter(
    ([key, much]) => items.reduce((sum, item) => sum + eatenAmount(item, key), 0) >= much,
  );
  if (!rich.length) return undefined;
  return `富含${rich
    .slice(0, 3)
    .map(([key]) => labels.get(key))
    .join('、')}。`;
}
