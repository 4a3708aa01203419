/*
 * Keeps the foods that people describe by hand, each in the collection of its owner, and lists
 * them again. What comes in is unchecked, so every field that is stored passes a reader first,
 * which limits its length or range. Saving can also offer the food to the public, which happens
 * after it is stored because the offer carries its id.
 */
import type { ManualFoodItem, ManualFoodRoutes, Nutrients } from '@velmora/client';
import { normalizeNumber } from '@velmora/domain';
import { offerManualFood } from '../publicFood/sharing';
import { readPictures } from '../records/pictures';
import type { PersonalContext } from '../server/context';
import { flag, number, optional, text, type Unchecked } from '../server/readers';
import { collection } from '../server/store';
import { GRAMS } from './servings';

/** Foods that people have described themselves. */
const customFoods = collection<Omit<ManualFoodItem, 'id'> & { title: string }>('custom_foods');

type Body = ManualFoodRoutes['POST /api/manual-food/custom']['body'];

/** A second food of the same name replaces the first. */
export function saveCustomFood(context: PersonalContext, given: Unchecked<Body>) {
  const title = text(given.title, '请输入食物名称，最多 100 字', 100);
  // A missing value counts as 0. For the default weight 0 then turns into 100 grams.
  const amount = (value: unknown) =>
    number(value ?? 0, { least: 0, most: 1_000_000, refusal: '营养数值有误，请检查后重试' });
  // Passing on the id of a food with the same title makes this an update; without one the id is
  // undefined. The owner's user_id is taken off before the food is returned.
  const { user_id: _, ...food } = context.own(customFoods).put({
    id: context.own(customFoods).find({ title })?.id,
    title,
    source: 'custom',
    source_label: '自定义',
    default_weight_grams: amount(given.default_weight_grams) || 100,
    ...GRAMS,
    total_calories: amount(given.total_calories),
    total_protein: amount(given.total_protein),
    total_carbs: amount(given.total_carbs),
    total_fat: amount(given.total_fat),
    nutrients_per_100g: readAmounts(given.nutrients_per_100g),
    extra_nutrients: readAmounts(given.extra_nutrients),
    portion_label: optional(given.portion_label, (label) => text(label, '份量名称最多 30 字', 30)),
    recommend_reason: optional(given.recommend_reason, (reason) => text(reason, '推荐理由最多 200 字', 200)),
    ...readPictures(given.image_path, given.image_paths),
  });
  const saved = { ...food, source_id: food.id };
  if (optional(given.share_to_public, flag)) offerManualFood(context, saved);
  return saved;
}

/** Newest first. */
export function customFoodsOf(context: PersonalContext): ManualFoodItem[] {
  // The reversal relies on the store listing the oldest first.
  return context
    .own(customFoods)
    .list()
    .reverse()
    .map((food) => ({ ...food, source_id: food.id }));
}

function readAmounts(value: unknown): Nutrients {
  // Null or nothing gives an empty record, and entries after the first hundred are dropped without
  // a refusal.
  const entries = Object.entries(value ?? {}).slice(0, 100);
  // A negative amount is raised to 0 here, while the totals of the food go through a reader with
  // limits.
  return Object.fromEntries(entries.map(([name, amount]) => [name, Math.max(0, normalizeNumber(amount))]));
}
