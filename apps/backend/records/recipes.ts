/*
 * Keeps people's recipes and turns one into a meal record on request. What comes in passes `read`,
 * which checks the fields and works out totals from new foods; creating and changing then only
 * merge the result with defaults or with what is stored. A recipe's totals may differ from the sum
 * of its foods, while `saveFoodRecord` counts only foods. So using a recipe first scales the
 * nutrients of its foods to the stored totals, then saves the meal, and last counts the use.
 */
import type {
  FoodRecordItemPayload,
  FoodRecordTotals,
  MealType,
  Recipe,
  RecipePayload,
} from '@velmora/client';
import { totalsOf } from '@velmora/domain/eatenFood';
import { picture } from '../server/addresses';
import type { PersonalContext } from '../server/context';
import { flag, list, number, optional, readFields, text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { collection } from '../server/store';
import { readMealType, saveFoodRecord } from './foodRecords';
import { eatenNutrients, readItem } from './recordItems';

type StoredRecipe = Omit<Recipe, 'id' | 'user_id' | 'items'> &
  FoodRecordTotals & { recipe_name: string; items: FoodRecordItemPayload[]; created_at: string };

type GivenRecipe = Omit<RecipePayload, 'items'> & { items?: FoodRecordItemPayload[] };

export const recipes = collection<StoredRecipe>('recipes', { missing: '这个食谱不存在或已被删除' });

/**
 * The upper bound equals the one that `readItem` sets for a single food, so a given total that
 * `itemsWithTotals` puts on one food stays within it.
 */
const amount = (value: unknown) => number(value, { least: 0, most: 1_000_000 });

/** A blank text empties its field. */
const readers = {
  recipe_name: (value: unknown) => text(value, '请输入食谱名称，最多 100 字', 100),
  description: (value: unknown) => optional(value, (note) => text(note)) ?? '',
  image_path: (value: unknown) => optional(value, picture),
  items: (value: unknown) => list(value, readItem, 100),
  total_calories: amount,
  total_protein: amount,
  total_carbs: amount,
  total_fat: amount,
  total_weight_grams: amount,
  tags: (value: unknown) => list(value, (tag) => text(tag, '标签最多 30 字', 30), 20),
  meal_type: readMealType,
  is_favorite: flag,
};

/** New foods bring their totals, unless the person has corrected them. */
function read(given: Unchecked<GivenRecipe>) {
  const fields: GivenRecipe = readFields(given, readers);
  // The order lets given totals win over computed ones. Without foods in the request nothing is
  // computed, so a mere change of name brings no totals along.
  return { ...(fields.items && totalsOf(fields.items)), ...fields };
}

/** Those kept last come first. */
export function recipesOf(context: PersonalContext, wanted: { meal_type?: unknown; is_favorite?: unknown }) {
  const meal_type = optional(wanted.meal_type, readMealType);
  const is_favorite = optional(wanted.is_favorite, flag);
  // `false` is a filter too, for recipes that aren't favorites, hence the comparison with
  // undefined.
  const where = { ...(meal_type && { meal_type }), ...(is_favorite !== undefined && { is_favorite }) };
  return context.own(recipes).list({ where }).reverse();
}

export function createRecipe(context: PersonalContext, given: Unchecked<RecipePayload>) {
  const { recipe_name, items = [], ...fields } = read(given);
  // A change may leave the name out, a new recipe may not.
  if (!recipe_name) throw refuse(400, '请输入食谱名称');
  // Computed totals and defaults stand before the given fields, so that a recipe without foods can
  // still have totals, and `is_favorite: false` holds.
  return context.own(recipes).put({
    ...totalsOf(items),
    is_favorite: true,
    use_count: 0,
    ...fields,
    recipe_name,
    items,
    created_at: context.now.toISOString(),
  });
}

export function changeRecipe(context: PersonalContext, id: string, given: Unchecked<RecipePayload>) {
  // New foods replace the stored totals, even corrected ones, unless the request brings totals as
  // well.
  return context.own(recipes).put({ ...context.own(recipes).need(id), ...read(given) });
}

/** Records it as a meal of today. */
export function useRecipe(
  context: PersonalContext,
  id: string,
  { meal_type, entry_type }: { meal_type?: unknown; entry_type?: unknown },
) {
  const used = context.own(recipes).need(id);
  // No date is passed, so the meal counts for today. It is saved before the use is counted: a
  // refused meal type leaves `use_count` as it was.
  const record = saveFoodRecord(context, {
    meal_type: meal_type as MealType,
    entry_type: entry_type ?? 'favorite_recipe',
    description: used.recipe_name,
    image_path: used.image_path,
    items: itemsWithTotals(used),
  });
  const last_used_at = context.now.toISOString();
  context.own(recipes).put({ ...used, use_count: (used.use_count ?? 0) + 1, last_used_at });
  return record;
}

/** People may correct the totals of a recipe without touching its foods, or keep one without any. */
function itemsWithTotals(used: StoredRecipe): FoodRecordItemPayload[] {
  const weight = used.total_weight_grams;
  // A meal needs at least one food, so a recipe without any becomes a single food of its whole
  // weight, eaten entirely.
  const items = used.items.length
    ? used.items
    : [{ name: used.recipe_name, weight, ratio: 100, intake: weight, nutrients: {} }];
  const eaten = eatenNutrients({ items });
  return items.map((item, index) => {
    // A copy, because `useRecipe` writes the recipe back afterwards and its foods must keep their
    // own amounts.
    const nutrients = { ...item.nutrients };
    for (const macro of ['calories', 'protein', 'carbs', 'fat'] as const) {
      const total = used[`total_${macro}`];
      // Each food keeps its share: with 300 and 100 kcal eaten whole and a total of 500, they
      // become 375 and 125. Where nothing was eaten there is no share to scale, so the first food
      // takes the whole total.
      if (eaten[macro]) nutrients[macro] = ((nutrients[macro] ?? 0) * total) / eaten[macro];
      else if (index === 0) nutrients[macro] = total;
    }
    return { ...item, nutrients };
  });
}
