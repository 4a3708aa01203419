/*
 * Builds the payloads that store a reviewed meal, in the diary or as a favourite, and the messages
 * that tell why it can't be stored yet. Both payloads take items and totals from contentsOf, so
 * their numbers agree. The builders don't call the obstacle functions, so a caller has to ask
 * those first; undefined means that nothing stands in the way. A package that waits for its size
 * is listed among the items but missing from the totals.
 */
import type {
  AnalysisTask,
  EatingMood,
  FoodRecordItemPayload,
  FoodRecordSaveRequest,
  MealType,
} from '@velmora/client';
import { buildSaveFoodRecordRequestFromTask, UNNAMED_FOOD } from '@velmora/domain';
import { eatenGrams, waterOf } from '@velmora/domain/eatenFood';
import { favouriteMeal } from '../shared/food/favouriteMeal';
import { photosOf } from '../shared/photos/photosOf';
import {
  isComplete,
  itemsOfTask,
  nutrientsOf,
  textIn,
  totalsOf,
  waitsForSize,
  type ResultItem,
} from './resultModel';

/** A meal as it was reviewed. */
export interface ReviewedMeal {
  task: AnalysisTask;
  items: ResultItem[];
  date: string;
  mealType: MealType;
  mood?: EatingMood;
}

export type RecipeMeal = Pick<ReviewedMeal, 'task' | 'items'> & { mealType?: MealType };

/** What the diary is sent. */
export function recordRequest({ task, items, date, mealType, mood }: ReviewedMeal): FoodRecordSaveRequest {
  // The order matters: the request made from the task comes first, so the corrected items and
  // totals replace what it has under the same keys.
  return {
    ...buildSaveFoodRecordRequestFromTask(task, { mealType, date, entryType: 'food_image' }),
    ...contentsOf(items),
    description: descriptionOf(task, items),
    eating_mood: mood,
  };
}

export const recipeInput = ({ task, items, mealType }: RecipeMeal) =>
  favouriteMeal(contentsOf(items), {
    recipeName: recipeName(items),
    description: descriptionOf(task, items) ?? '食物分析已完成',
    imagePath: photosOf(task)[0],
    mealType,
  });

/** The analysis' words, as long as they tell of these foods: others read them above the shared meal. */
function descriptionOf(task: AnalysisTask, items: ResultItem[]) {
  const found = itemsOfTask(task).map(({ name }) => name.trim());
  const names = items.map(({ name }) => name.trim());
  // Names are compared in order, so renaming, adding, removing or moving a food gives up the
  // analysis' text, while a new weight or share keeps it. The result is undefined if the names
  // match but the analysis has no text.
  return names.join() === found.join() ? textIn(task.result?.description) : names.filter(Boolean).join('、');
}

/**
 * The cut to 30 comes after joining, so the last name may end midway.
 */
export const recipeName = (items: ResultItem[]) =>
  items
    .map(({ name }) => name.trim())
    .filter(Boolean)
    .slice(0, 3)
    .join('、')
    .slice(0, 30);

const contentsOf = (items: ResultItem[]) => ({ items: items.map(itemPayload), ...totalsOf(items) });

function itemPayload(item: ResultItem): FoodRecordItemPayload {
  const name = item.name.trim() || UNNAMED_FOOD;
  const nutrients = nutrientsOf(item);
  // Provenance is spread first, so the reviewed fields win over any of the same name. For a food
  // of the analysis the condition is false, and spreading false adds nothing. Nutrients belong to
  // the whole portion; the share shows in ratio and intake, and water can't exceed the portion's
  // weight.
  return {
    ...item.provenance,
    ...(item.sourceIndex === undefined && {
      manual_source: 'custom' as const,
      manual_source_title: name,
      manual_portion_label: `${item.weight}g`,
    }),
    name,
    weight: item.weight,
    ratio: item.ratio,
    intake: Math.round(eatenGrams(item)),
    water_ml: Math.min(waterOf({ nutrients }), item.weight),
    nutrients,
  };
}

const INCOMPLETE = '请确认每项食物都有名称、重量；手动新增项还需要填写每100g热量。';

export interface Obstacle {
  title: string;
  message: string;
}

/** Asked before the meal is chosen. */
export const sizeObstacle = (items: ResultItem[]): Obstacle | undefined =>
  items.some(waitsForSize)
    ? { title: '请先确认包装规格', message: '还有包装食品规格待选择，确认后才能记录。' }
    : undefined;

export const recordObstacle = (items: ResultItem[]): Obstacle | undefined =>
  items.every(isComplete) ? undefined : { title: '无法保存', message: INCOMPLETE };

export function recipeObstacle(items: ResultItem[]): Obstacle | undefined {
  // An empty list needs its own check, since neither `some` nor `every` below would object to it.
  if (!items.length) return { title: '无法收藏', message: '当前识别结果没有可收藏的食物明细。' };
  // Asked before completeness, so an open package gets the message that says what to choose.
  if (items.some(waitsForSize)) {
    return { title: '请先确认包装规格', message: '选择正确的包装规格后，才能计算总量并收藏餐食。' };
  }
  return items.every(isComplete) ? undefined : { title: '无法收藏', message: INCOMPLETE };
}
