import type { ExtractedPackagedProduct, PackagedFoodInput } from '@velmora/client';
import { camelCase, normalizeNumber, numberIn, toHundredth } from '@velmora/domain';
import { labelAmount, LABEL_NUTRIENTS, numberProblems, type LabelNutrient } from './labelFields';

/** What is printed in words, under the names of the request. */
export const TEXT_FIELDS = [
  { key: 'productName', stored: 'product_name', label: '商品名称', placeholder: '例如 玉米薄脆' },
  { key: 'displayName', stored: 'display_name', label: '展示名称', placeholder: '可不填' },
  { key: 'brand', stored: 'brand', label: '品牌', placeholder: '品牌名' },
  { key: 'flavorText', stored: 'flavor_text', label: '口味', placeholder: '麻辣 / 原味' },
  { key: 'packageCategory', stored: 'package_category', label: '品类', placeholder: '饼干 / 膨化食品' },
  { key: 'specText', stored: 'spec_text', label: '规格', placeholder: '25g*4袋' },
  { key: 'barcode', stored: 'barcode', label: '条形码', placeholder: '可选' },
] as const;

type Weight = 'netWeightG' | 'servingWeightG' | 'nutritionBasis';
type FormText = (typeof TEXT_FIELDS)[number]['key'] | 'ingredientsText';
export type FormNumber = Weight | LabelNutrient;

/** Every value as it was typed. The nutrients are those of so many grams as the basis says. */
export type PackagedFoodForm = Record<FormText | FormNumber, string>;

const NUTRIENT_KEYS = LABEL_NUTRIENTS.map(({ key }) => key);
const NUMBERS: FormNumber[] = ['netWeightG', 'servingWeightG', 'nutritionBasis', ...NUTRIENT_KEYS];

const noNutrients = Object.fromEntries(NUTRIENT_KEYS.map((key) => [key, ''])) as Record<
  LabelNutrient,
  string
>;

export const EMPTY_FORM: PackagedFoodForm = {
  ...noNutrients,
  productName: '',
  displayName: '',
  brand: '',
  flavorText: '',
  packageCategory: '',
  specText: '',
  barcode: '',
  ingredientsText: '',
  netWeightG: '',
  servingWeightG: '',
  nutritionBasis: '100',
};

/** What a recognised product says; what it doesn't tell stays as it was typed. */
export function fieldsOf(product: ExtractedPackagedProduct): Partial<PackagedFoodForm> {
  const texts = [...TEXT_FIELDS, { key: 'ingredientsText', stored: 'ingredients_text' } as const].flatMap(
    ({ key, stored }) => (product[stored]?.trim() ? [[key, product[stored]]] : []),
  );
  const { net_weight_g, net_content_value, serving_weight_g } = product;
  const netWeight = normalizeNumber(net_weight_g) || net_content_value;
  return {
    ...Object.fromEntries(texts),
    ...((net_weight_g ?? net_content_value) != null && { netWeightG: labelAmount(netWeight) }),
    ...(serving_weight_g != null && { servingWeightG: labelAmount(serving_weight_g) }),
    ...nutrientsOf(product),
  };
}

/** Per 100 g. A product without any figure leaves the typed ones alone. */
function nutrientsOf({ unit_nutrition_per_100g: unit, ...product }: ExtractedPackagedProduct) {
  const found = [
    LABEL_NUTRIENTS.map(({ key }) => [key, unit?.[key]] as const),
    LABEL_NUTRIENTS.map(({ key, stored }) => [key, product[stored]] as const),
  ].find((amounts) => amounts.some(([, amount]) => amount != null));
  if (!found) return {};
  const texts = found.map(([key, amount]) => [key, labelAmount(amount)]);
  return { ...(Object.fromEntries(texts) as typeof noNutrients), nutritionBasis: '100' };
}

/** By field, what is wrong with its number. An empty basis is 100 g. */
export const formProblems = (form: PackagedFoodForm) =>
  numberProblems({ ...form, nutritionBasis: form.nutritionBasis.trim() || '100' }, NUMBERS);

export const isReady = ({ productName, netWeightG }: PackagedFoodForm, pictures: string[]) =>
  Boolean(productName.trim() && pictures.length && numberIn(netWeightG));

/** For a form without problems. What was read from the photos goes with the product that came of it. */
export function packagedFoodInput(
  form: PackagedFoodForm,
  sourceImageUrls: string[],
  product?: ExtractedPackagedProduct,
): PackagedFoodInput {
  // No label speaks of less than a gram.
  const basis = Math.max(1, numberIn(form.nutritionBasis) ?? 100);
  const per100g = LABEL_NUTRIENTS.map(({ key, stored }) => [
    camelCase(stored),
    toHundredth((normalizeNumber(form[key]) * 100) / basis),
  ]);
  const { productName, displayName, brand, flavorText, packageCategory, specText, barcode, ingredientsText } =
    form;
  return {
    productName,
    displayName,
    brand,
    flavorText,
    packageCategory,
    specText,
    barcode,
    ingredientsText,
    sourceImageUrls,
    ocrRawText: product?.ocr_raw_text,
    extractConfidence: product?.extract_confidence,
    fieldConfidence: product?.field_confidence,
    rawLabelPayload: product?.raw_label_payload,
    conversionStatus: product?.conversion_status || 'converted',
    ingestMethod: product ? 'user_capture_ocr' : 'app_manual',
    reviewStatus: 'pending',
    nutritionBasisUnit: `${basis}g`,
    netWeightG: numberIn(form.netWeightG),
    servingWeightG: numberIn(form.servingWeightG) || numberIn(form.netWeightG),
    ...Object.fromEntries(per100g),
  };
}
