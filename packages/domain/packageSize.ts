import type { FoodProvenance } from './records/foodRecord';

/** The photo shows a package whose size has to be told. Until then nobody knows what is in it. */
export function waitsForPackageSize(food: FoodProvenance) {
  const status = String(food.package_match_status ?? '')
    .trim()
    .toLowerCase();
  return (
    Boolean(food.packaged_candidates?.length) &&
    food.package_weight_applied !== true &&
    (status === 'packaged_needs_confirmation' || status === 'multiple_candidates')
  );
}
