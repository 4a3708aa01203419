/*
 * Turns the foods of a hand-picked meal into rows for the post, each with a library item behind
 * it. Control starts in buildPostFoodEntries, which returns nothing for other kinds of entry and
 * hands each food to entryOf. That asks postFoodSource where the food came from and drops it when
 * there is no answer. Amounts take two steps: scaled brings the nutrients to 100 g, then inPortion
 * brings them to the weight of the portion.
 */
import type { CommunityFeedFood, ManualFoodItem, Nutrients } from '@velmora/client';
import { normalizeNumber, numberIn } from '@velmora/domain';
import { shortSourceName } from '../../shared/food/foodSources';
import { photosOf } from '../../shared/photos/photosOf';
import type { FeedEntry } from '../feedEntry';

/** A food of a meal that was picked by hand, with what the food library shows of it. */
export interface PostFoodEntry {
  displayName: string;
  sourceLabel: string;
  /** Without it the library has no page for the food. */
  sourceId: string;
  imageUrl: string;
  calories: number;
  detailItem: ManualFoodItem;
}

const text = (value: unknown) => String(value ?? '').trim();

/**
 * The order decides: a manual source wins over a packaged food, and that over a library match. The
 * id may come back empty when only the origin text matched, and undefined makes entryOf leave the
 * food out.
 */
function postFoodSource(food: CommunityFeedFood) {
  const [name, origin] = [text(food.name), text(food.nutrition_source).toLowerCase()];
  if (text(food.manual_source)) {
    return {
      source: text(food.manual_source),
      sourceId: text(food.manual_source_id),
      sourceTitle: text(food.manual_source_title) || name,
    };
  }
  const packagedId = text(food.packaged_food_id);
  if (packagedId || origin.includes('packaged')) {
    return { source: 'packaged_food', sourceId: packagedId, sourceTitle: name };
  }
  const matchedId = text(food.matched_food_id);
  const isDatabase = text(food.nutrition_source_category).toLowerCase() === 'database';
  // An id is enough by itself; without one, the origin counts only together with the category
  // 'database'.
  if (matchedId || (isDatabase && origin.includes('library'))) {
    return { source: 'nutrition_library', sourceId: matchedId, sourceTitle: name };
  }
  return undefined;
}

/** Other people needn't know that somebody's food is one of their own. */
const labelsHere = new Map([
  ['nutrition_library', '常用食物'],
  ['custom', ''],
]);

/**
 * Takes the first weight above zero in the order given. The 100 at the end keeps the division by
 * it in entryOf from ever being one by zero.
 */
const firstWeight = (...grams: unknown[]) => grams.map(normalizeNumber).find((known) => known > 0) ?? 100;

/** '半份 150g' names its weight. */
const weightIn = (label: string) => normalizeNumber(/([\d.]+)\s*(?:g|克|ml|毫升)/i.exec(label)?.[1]);

function entryOf(food: CommunityFeedFood): PostFoodEntry | undefined {
  const found = postFoodSource(food);
  if (!found) return undefined;
  const { source, sourceId, sourceTitle } = found;
  const title = sourceTitle || '食物';
  // The empty label of 'custom' has to survive, so ?? and not || follows the lookup; with ||
  // shortSourceName would be asked for it after all.
  const sourceLabel = text(food.source_label) || (labelsHere.get(source) ?? shortSourceName(source) ?? '');
  const images = photosOf(food);
  const portion = text(food.manual_portion_label);
  // A weight named in the label goes first: '半份 150g' gives 150 whatever intake and weight say.
  // Here intake comes before weight, while for the nutrients below it is the other way round.
  const grams = weightIn(portion) || firstWeight(food.intake, food.weight);

  // What was eaten may be a part of what the nutrients are told for.
  const per100 = scaled(food.nutrients, 100 / firstWeight(food.weight, food.intake));
  // With a weight of 200, an intake of 100, no weight in the label and 300 kcal, per100 holds 300
  // * 100 / 200 = 150, and the portion of 100 g has 150 kcal. A nutrient that isn't known counts
  // as 0 here.
  const inPortion = (key: string) => ((per100[key] ?? 0) * grams) / 100;
  return {
    displayName: title,
    sourceLabel,
    sourceId,
    imageUrl: images[0] ?? '',
    calories: normalizeNumber(food.nutrients?.calories),
    detailItem: {
      id: sourceId || undefined,
      source_id: sourceId || undefined,
      source,
      source_label: sourceLabel,
      title,
      name: title,
      default_weight_grams: grams,
      total_calories: inPortion('calories'),
      total_protein: inPortion('protein'),
      total_carbs: inPortion('carbs'),
      total_fat: inPortion('fat'),
      portion_label: portion || `${Math.round(grams)}g`,
      recommend_reason: '来自动态中的食物库记录',
      image_path: images[0],
      image_paths: images,
      nutrients_per_100g: per100,
      extra_nutrients: per100,
    },
  };
}

/**
 * A value that numberIn can't read is left out instead of becoming 0, so the result holds known
 * nutrients only.
 */
function scaled(nutrients: Nutrients = {}, by: number): Nutrients {
  const known = Object.entries(nutrients).flatMap(([key, value]) => {
    const amount = numberIn(value);
    return amount === undefined ? [] : [[key, amount * by] as const];
  });
  return Object.fromEntries(known);
}

/** Only of meals that were put together from the library: of others nobody said what exactly was eaten. */
export function buildPostFoodEntries({ target_type, record }: FeedEntry): PostFoodEntry[] {
  if (target_type === 'circle_post' || target_type === 'exercise_log' || !isPicked(record)) return [];
  // The empty array stands for a food without a source; flatMap makes it vanish from the list.
  return (record.items ?? []).flatMap((food) => entryOf(food) ?? []);
}

/**
 * A given entry_type settles it alone. Only without one does the description count: it must begin
 * with '手动记录' and a colon of either width, and neither a task nor a recipe may be named.
 */
function isPicked({ entry_type, source_task_id, recipe_id, description }: FeedEntry['record']) {
  const type = text(entry_type);
  if (type) return type === 'food_library' || type === 'public_food_library';
  return !source_task_id && !recipe_id && /^手动记录[：:]/.test(text(description));
}
