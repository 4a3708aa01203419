import type { Nutrients, PackagedCandidate } from '@velmora/client';
import { normalizeNumber, numberIn } from '@velmora/domain';
import { waterOf } from '@velmora/domain/eatenFood';
import { energyOf } from '@velmora/domain/energy';
import { nutrientsOf, toPlainGrams, type ResultItem } from './resultModel';

const MOST_SHOWN = 4;

/** A size in which a recognised package is sold. */
export interface PackageSize {
  name?: string;
  /** Its content as printed: '250ml'. */
  content?: string;
  /** Missing when nothing tells how much is in it. */
  grams?: number;
  per100g: Nutrients;
  foodId?: string;
}

export const packageSizes = ({ provenance }: ResultItem) =>
  (provenance.packaged_candidates ?? []).slice(0, MOST_SHOWN).map(readSize);

function readSize(candidate: PackagedCandidate): PackageSize {
  const content = firstAmount(candidate, 'net_content_value', 'netContentValue');
  const netGrams = firstAmount(candidate, 'net_weight_g', 'netWeightG');
  const unit = firstText(candidate, 'net_content_unit', 'netContentUnit') ?? 'g';
  // A millilitre counts as a gram.
  const printed = content
    ? `${toPlainGrams(content)}${unit}`
    : netGrams
      ? `${toPlainGrams(netGrams)}g`
      : undefined;
  const contentGrams = content && /^(kg|l)$/i.test(unit) ? content * 1000 : content;
  return {
    name: firstText(candidate, 'display_name', 'displayName', 'name'),
    content: firstText(candidate, 'net_content_label', 'netContentLabel') ?? printed,
    grams: netGrams ?? contentGrams,
    per100g: per100gOf(candidate),
    foodId: firstText(candidate, 'packaged_food_id', 'id'),
  };
}

/** The figures stand in a record of their own, or beside the candidate's other fields. */
function per100gOf(candidate: PackagedCandidate): Nutrients {
  const given = [candidate.unit_nutrition_per_100g, candidate.unitNutritionPer100g].find(
    (value) => typeof value === 'object' && value !== null,
  ) as Nutrients | undefined;
  const source = given ?? candidate;
  const amount = (name: string) => firstAmount(source, name, `${name}_per_100g`, `${name}Per100g`) ?? 0;
  const [protein, carbs, fat] = [amount('protein'), amount('carbs'), amount('fat')];
  const calories = amount('calories') || firstAmount(source, 'kcal_per_100g');
  return {
    ...given,
    calories: calories ?? energyOf(protein, carbs, fat),
    protein,
    carbs,
    fat,
    fiber: amount('fiber'),
    sugar: amount('sugar'),
  };
}

/** The food as this size of the package; nothing when the size doesn't tell its content. */
export function withSize(item: ResultItem, size: PackageSize): ResultItem | undefined {
  if (!size.grams) return undefined;
  const grams = toPlainGrams(size.grams);
  // Labels don't tell how much of a drink is water; the analysis does.
  const water = waterOf({ nutrients: nutrientsOf(item, grams) });
  const amounts = Object.entries(size.per100g).map(([name, amount]) => [
    name,
    (normalizeNumber(amount) * grams) / 100,
  ]);
  return {
    ...item,
    name: size.name || item.name || '包装食品',
    weight: grams,
    baseWeight: grams,
    baseNutrients: { waterMl: water, water_ml: water, ...Object.fromEntries(amounts) },
    provenance: {
      ...item.provenance,
      packaged_food_id: size.foodId ?? item.provenance.packaged_food_id,
      package_match_status: 'matched',
      package_weight_applied: true,
      package_weight_source: 'packaged_food_library',
      package_weight_reason: size.content ? `已选择包装规格 ${size.content}` : '已选择包装库候选规格',
    },
  };
}

/** A weight that somebody entered settles which size a package has. */
export function weighedByHand(item: ResultItem): ResultItem {
  const { provenance } = item;
  if (!provenance.packaged_candidates?.length) return item;
  return {
    ...item,
    provenance: {
      ...provenance,
      package_weight_applied: true,
      package_weight_source: 'manual',
      package_weight_reason: '手动填写重量',
    },
  };
}

function firstText(record: Record<string, unknown>, ...names: string[]) {
  return (
    names
      .map((name) => String(record[name] || '').trim())
      // What one part of the service writes for a missing value.
      .find((text) => text && text !== '<nil>')
  );
}

function firstAmount(record: Record<string, unknown>, ...names: string[]) {
  return names.map((name) => numberIn(record[name])).find((amount) => amount !== undefined && amount > 0);
}
