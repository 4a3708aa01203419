/*
 * Carries a circle post between the backend's record, the form with its typed texts and the input
 * that is sent. Amounts stay strings while they are edited, so something half typed such as '.'
 * survives, and become numbers only on the way out. One list of nutrients drives the types, the
 * empty form, the checks and the result, so a nutrient is added or changed there.
 */
import type { CirclePostInput, CirclePostNutrition, CommunityFeedRecord } from '@velmora/client';
import { numberIn } from '@velmora/domain';

/**
 * These limits hold for what can be entered and also cut what is read back from a stored draft.
 */
export const IMAGES = 3;
export const TITLE_LENGTH = 120;
export const BODY_LENGTH = 2000;

/** In the order in which they are asked for. */
export const CIRCLE_POST_NUTRITION_FIELDS = [
  { key: 'total_calories', label: '热量', unit: 'kcal', most: 20_000 },
  { key: 'total_protein', label: '蛋白质', unit: 'g', most: 2000 },
  { key: 'total_carbs', label: '碳水', unit: 'g', most: 5000 },
  { key: 'total_fat', label: '脂肪', unit: 'g', most: 2000 },
  { key: 'fiber', label: '膳食纤维', unit: 'g', most: 2000 },
  { key: 'sugar', label: '糖分', unit: 'g', most: 2000 },
  { key: 'sodium_mg', label: '钠', unit: 'mg', most: 50_000 },
  { key: 'total_weight_grams', label: '总重量', unit: 'g', most: 50_000 },
] as const satisfies { key: keyof CirclePostNutrition; label: string; unit: string; most: number }[];

/**
 * `as const` keeps each key a literal, which the types here are built from; `satisfies` still
 * checks the keys against the client's type.
 */
type Field = (typeof CIRCLE_POST_NUTRITION_FIELDS)[number];
export type NutritionKey = Field['key'];
type NutritionTexts = Record<NutritionKey, string>;

/** What is written, as typed. */
export interface CirclePostForm {
  title: string;
  body: string;
  nutritionEnabled: boolean;
  nutrition: NutritionTexts;
}

/** The form together with the addresses of its pictures, as it is stored. */
export interface StoredPostForm extends CirclePostForm {
  images: string[];
}

/**
 * Asks for a text for each listed key, so a form has all of them and the fields get a string,
 * never undefined.
 */
export const nutritionTexts = (textOf: (key: NutritionKey) => string) =>
  Object.fromEntries(CIRCLE_POST_NUTRITION_FIELDS.map(({ key }) => [key, textOf(key)])) as NutritionTexts;

export const emptyPost: StoredPostForm = {
  title: '',
  body: '',
  images: [],
  nutritionEnabled: false,
  nutrition: nutritionTexts(() => ''),
};

/**
 * Anything but a string becomes '', which imageList then filters out. It filters before it cuts,
 * so blanks take up no place: '/a', ' ', '/b', '/c', '/d' gives '/a', '/b', '/c'.
 */
const stringField = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

/** The addresses in a list from outside. */
export const imageList = (list: unknown[]) => list.map(stringField).filter(Boolean).slice(0, IMAGES);

/** A published post, to be edited. */
export function postFormOf(record: Partial<CommunityFeedRecord> = {}): StoredPostForm {
  const { title, body, description, image_paths, image_urls, nutrition: nested } = record;
  const nutrition = nutritionTexts((key) => {
    // An amount on the record itself goes before the nested one: 12.5 outside and 9 inside gives
    // '12.5'. Only null and undefined fall through, so a 0 outside stands. Negative amounts and
    // what is no number leave the field blank.
    const amount = numberIn(record[key] ?? nested?.[key]);
    return amount !== undefined && amount >= 0 ? String(amount) : '';
  });
  // An empty body gives way to `description`, and of the two picture lists the first that is an
  // array is taken. Nutrition is switched on by any text that isn't empty, '0' included.
  return {
    title: stringField(title),
    body: stringField(body || description),
    images: imageList([image_paths, image_urls].find(Array.isArray) ?? []),
    nutritionEnabled: Object.values(nutrition).some(Boolean),
    nutrition,
  };
}

export function nutritionError({ label, unit, most }: Field, text: string) {
  // Blank is no mistake, as each nutrient may be left out.
  if (!text.trim()) return undefined;
  const amount = Number(text);
  // Written as a negation so that NaN is caught too, for which every comparison is false. '-1' and
  // 'Infinity' also end here.
  if (!(amount >= 0 && Number.isFinite(amount))) return `请输入有效的${label}数值`;
  return amount > most ? `${label}不能超过 ${most}${unit}` : undefined;
}

/**
 * Amounts hidden by the switch don't hold up publishing, because postInput leaves them out as
 * well.
 */
export const hasWrongNutrition = ({ nutritionEnabled, nutrition }: CirclePostForm) =>
  nutritionEnabled &&
  CIRCLE_POST_NUTRITION_FIELDS.some((field) => nutritionError(field, nutrition[field.key]));

/** Only what was filled in; nothing when that is nothing. */
export function buildNutritionInput(texts: NutritionTexts): CirclePostNutrition | undefined {
  // An empty array makes flatMap skip the nutrient. Only undefined counts as not filled in, so 0
  // is kept: '586', '.' and '0' leave two amounts, 586 and 0.
  const filled = CIRCLE_POST_NUTRITION_FIELDS.flatMap(({ key }) => {
    const amount = numberIn(texts[key]);
    return amount === undefined ? [] : [[key, amount] as const];
  });
  return filled.length ? Object.fromEntries(filled) : undefined;
}

/**
 * Trims only here, when the post is sent, so blanks at the ends don't vanish while someone types.
 */
export const postInput = (form: CirclePostForm, imageUrls: string[]): CirclePostInput => ({
  title: form.title.trim(),
  body: form.body.trim(),
  imageUrls,
  nutrition: form.nutritionEnabled ? buildNutritionInput(form.nutrition) : undefined,
});
