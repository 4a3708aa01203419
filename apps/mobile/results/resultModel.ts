import type { AnalysisResultItem, AnalysisTask, FoodProvenance, Nutrients } from '@velmora/client';
import {
  buildFoodRecordItemPayloadFromAnalyzeItem,
  clamp,
  normalizeNumber,
  numberIn,
  toTenth,
  waitsForPackageSize,
} from '@velmora/domain';
import { eatenAmount, eatenTotals } from '@velmora/domain/eatenFood';
import { photosOf } from '../shared/photos/photosOf';

/** A food of the meal that is being reviewed. */
export interface ResultItem {
  id: string;
  /** Its place in the analysis; a food that somebody added has none. */
  sourceIndex?: number;
  name: string;
  /** Grams of the whole portion, as it now stands. */
  weight: number;
  /** Percent of the portion that was eaten. */
  ratio: number;
  /** Nutrients of `baseWeight` grams. Whatever is shown or saved is scaled from them, so steps to and fro lose nothing. */
  baseNutrients: Nutrients;
  baseWeight: number;
  /** How weight and values came about; it goes into the diary with the food. */
  provenance: FoodProvenance;
}

/** In the order in which they are shown. */
export const macros = [
  { key: 'protein', label: '蛋白质' },
  { key: 'carbs', label: '碳水' },
  { key: 'fat', label: '脂肪' },
] as const;

export const itemsOfTask = ({ result }: AnalysisTask) => (result?.items ?? []).map(itemOfSource);

function itemOfSource(source: AnalysisResultItem, sourceIndex: number): ResultItem {
  const { name, weight, ratio, intake, water_ml, nutrients, ...provenance } =
    buildFoodRecordItemPayloadFromAnalyzeItem(source);
  return {
    id: `source-${sourceIndex}`,
    sourceIndex,
    name,
    weight: Math.max(0, toPlainGrams(weight)),
    ratio: toldPercent(source, weight),
    baseNutrients: nutrients,
    baseWeight: weight,
    provenance,
  };
}

function toldPercent({ ratio, intake }: AnalysisResultItem, weight: number) {
  const eaten = numberIn(intake);
  const share = numberIn(ratio) ?? (eaten !== undefined && weight > 0 ? (eaten / weight) * 100 : 100);
  return toPercent(share);
}

/** Nothing for whatever isn't words. */
export const textIn = (value: unknown) => (typeof value === 'string' && value.trim()) || undefined;

export const toPercent = (value: number) => clamp(Math.round(value), 0, 100);

/** As people write grams: whole, or with one decimal when it says something. */
export const toPlainGrams = (grams: number) =>
  Math.abs(grams - Math.round(grams)) < 0.05 ? Math.round(grams) : toTenth(grams);

/** The nutrients of so many grams of a food. Without a known weight they can't follow, and stay. */
export function nutrientsOf({ baseNutrients, baseWeight, weight }: ResultItem, grams = weight): Nutrients {
  const factor = baseWeight > 0 ? grams / baseWeight : 1;
  const amounts = Object.entries(baseNutrients).map(([key, amount]) => [
    key,
    toTenth(normalizeNumber(amount) * factor),
  ]);
  return { calories: 0, protein: 0, carbs: 0, fat: 0, fiber: 0, sugar: 0, ...Object.fromEntries(amounts) };
}

/** The portion as the diary would hold it. */
const portionOf = (item: ResultItem) => ({
  weight: item.weight,
  ratio: item.ratio,
  nutrients: nutrientsOf(item),
});

/** What a food adds to the meal, by nutrient. */
export function eatenNutrients(item: ResultItem) {
  const portion = portionOf(item);
  return (nutrient: string) => eatenAmount(portion, nutrient);
}

/** Until its size is told, a package doesn't count. */
export const waitsForSize = ({ provenance }: ResultItem) => waitsForPackageSize(provenance);

export const totalsOf = (items: ResultItem[]) => totalsOfAll(items.filter((item) => !waitsForSize(item)));

/** Packages as well, where nobody is asked for their size. */
export const totalsOfAll = (items: ResultItem[]) => eatenTotals(items.map(portionOf));

/** A meal is kept only when all of its foods can be counted. */
export function isComplete({ name, weight, sourceIndex, baseNutrients }: ResultItem) {
  const known = sourceIndex !== undefined || normalizeNumber(baseNutrients.calories) > 0;
  return name.trim() !== '' && weight > 0 && known;
}

const LEAST_GRAMS = 1;

export const canBeLess = ({ weight }: ResultItem) => weight > LEAST_GRAMS;

export const weighing = (item: ResultItem, grams: number): ResultItem => ({
  ...item,
  weight: toPlainGrams(Math.max(LEAST_GRAMS, grams)),
});

export const heavier = (item: ResultItem, grams: number) => weighing(item, item.weight + grams);

/** Everybody at the table had the same. */
export const sharedAmong = (items: ResultItem[], people: number) =>
  items.map((item) => ({ ...item, ratio: toPercent(100 / people) }));

/** The share that the analysis proposes, with its reason. */
export function suggestedShare({ provenance }: ResultItem) {
  const percent = numberIn(provenance.suggested_ratio);
  if (percent === undefined || provenance.suggested_ratio_source !== 'ai') return undefined;
  return { percent: toPercent(percent), reason: textIn(provenance.suggested_ratio_reason) };
}

const WITH_INEDIBLE_PARTS =
  /[虾蟹贝蛤蛏蚝骨鱼橙橘]|鸡爪|凤爪|鸡翅|鸡腿|鸭脖|鸭掌|鸭翅|鸭腿|鹅胗|鹅翅|猪蹄|荔枝|龙眼|龙贡果|龙宫果|山竹|榴莲|柚子|香蕉|芒果|菠萝|玉米/;

/** Why the weight is less than what lies on the plate. */
export function ediblePartNote({ name, weight, provenance }: ResultItem) {
  const given = numberIn(provenance.edible_portion_ratio) ?? 0;
  const percent = given <= 1 ? given * 100 : given;
  if (percent > 0 && percent < 99) {
    const gross = numberIn(provenance.gross_weight_grams) || weight;
    const reason = textIn(provenance.edible_portion_reason);
    return `可食部 ${Math.round(percent)}%，原始约 ${Math.round(gross)}g，计入 ${Math.round(weight)}g${reason ? `：${reason}` : ''}`;
  }
  return WITH_INEDIBLE_PARTS.test(name)
    ? '重量按可食部估算：去壳、去骨、去皮或去核部分未计入营养。'
    : undefined;
}

/** The photo on the device is the first one that was uploaded, and is there without loading. */
export function mealPhotos(task: AnalysisTask, imageUri?: string) {
  const uploaded = photosOf(task);
  const local = textIn(imageUri);
  return local ? [local, ...uploaded.slice(1).filter((uri) => uri !== local)] : uploaded;
}
