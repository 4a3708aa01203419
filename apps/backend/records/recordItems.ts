import type { FoodRecordItem, FoodRecordItemPayload, Nutrients } from '@velmora/client';
import { buildFoodRecordItemPayloadFromResultItem, camelCase, normalizeNumber } from '@velmora/domain';
import { eatenAmount } from '@velmora/domain/eatenFood';
import { nutrientsBy, type FoodNutrients } from '../food/nutrients';
import { list, optional, text } from '../server/readers';
import { refuse } from '../server/refusal';
import { readPictures } from './pictures';

const MOST = 1_000_000;

export function readItems(value: unknown) {
  const items = list(value, readItem, 100);
  if (!items.length) throw refuse(400, '请至少保留一项食物');
  return items;
}

export function readItem(value: unknown): FoodRecordItemPayload {
  if (typeof value !== 'object' || value === null) throw refuse(400, '食物信息有误，请检查后重试');
  const item = value as Record<string, unknown>;
  const name = optional(item.name, (given) => text(given, '食物名称过长，请缩短后重试', 200)) ?? '未命名食物';
  const amounts = readNutrients(item.nutrients);
  const payload = buildFoodRecordItemPayloadFromResultItem(
    { ...item, name, ratio: item.ratio ?? 100, intake: item.intake },
    amounts,
  );
  const { weight, nutrients } = payload;
  if ([weight, ...Object.values(nutrients)].some((amount) => amount > MOST)) {
    throw refuse(400, `「${name}」的数值过大，请检查后重试`);
  }
  return {
    ...payload,
    weight: Math.max(0, weight),
    ...readPictures(item.image_path, item.image_paths),
    ...pickedByHand(item),
  };
}

/**
 * Every nutrient under one key, as the food table names it, for some foods arrive with both
 * spellings. Sodium and water keep the other one too, with the same amount, because the app writes
 * and reads both.
 */
function readNutrients(value: unknown): Nutrients {
  const nutrients: Nutrients = {};
  for (const [name, given] of Object.entries(value ?? {}).slice(0, 200)) {
    const key = name.includes('_') ? camelCase(name) : name;
    // The other spelling may be there as a mere 0.
    nutrients[key] ||= Math.max(0, normalizeNumber(given));
  }
  return { ...nutrients, sodium_mg: nutrients.sodiumMg ?? 0 };
}

const PICKED_BY_HAND = [
  'manual_source',
  'manual_source_id',
  'manual_source_title',
  'manual_portion_label',
] as const;

function pickedByHand(item: Record<string, unknown>) {
  const found = PICKED_BY_HAND.map((field) => [field, optional(item[field], (value) => text(value))]);
  return Object.fromEntries(
    found.filter(([, value]) => value !== undefined),
  ) as Partial<FoodRecordItemPayload>;
}

/** What a person got of each nutrient. */
export function eatenNutrients({ items = [] }: { items?: FoodRecordItem[] }): FoodNutrients {
  return nutrientsBy((key) => items.reduce((sum, item) => sum + eatenAmount(item, key), 0));
}
