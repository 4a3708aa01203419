/*
 * Turns a library item into an editable label and the edited label into a correction proposal. The
 * library stores nutrients per 100g with energy in kcal, whereas the form shows them for the
 * printed basis and unit, so formFromItem scales one way and correctionInput the other. Between
 * the two, correctionProblems checks the typed text, and its result must be empty before a
 * proposal is built.
 */
import type {
  PackagedFoodCorrectionInput,
  PackagedFoodCorrectionReason,
  PackagedFoodItem,
} from '@velmora/client';
import { camelCase, KJ_PER_KCAL, normalizeNumber, numberIn } from '@velmora/domain';
import { labelAmount, numberProblems, USUAL_NUTRIENTS } from './labelFields';

/** The first is what most corrections are about. */
export const CORRECTION_REASONS: { value: PackagedFoodCorrectionReason; label: string }[] = [
  { value: 'nutrition_wrong', label: '营养有误' },
  { value: 'name_wrong', label: '名称有误' },
  { value: 'spec_wrong', label: '规格有误' },
  { value: 'barcode_wrong', label: '条码有误' },
  { value: 'duplicate', label: '重复商品' },
  { value: 'other', label: '其他问题' },
];

/**
 * Form key to stored field. This fills the form; correctionInput names the texts one by one, so a
 * text added here has to be added there too.
 */
const TEXTS = {
  brand: 'brand',
  productName: 'product_name',
  specText: 'spec_text',
  barcode: 'barcode',
  flavorText: 'flavor_text',
  packageCategory: 'package_category',
  ingredientsText: 'ingredients_text',
} as const;

type CorrectionText = keyof typeof TEXTS;
/**
 * Follows the list of usual nutrients, so one added there becomes a form field and is converted
 * both ways.
 */
type Nutrient = (typeof USUAL_NUTRIENTS)[number]['key'];
export type CorrectionNumber = 'netWeightG' | 'servingWeightG' | 'nutritionBasis' | Nutrient;

/** A label as it is printed, every value as typed. */
interface PackagedCorrectionForm extends Record<CorrectionText | CorrectionNumber, string> {
  /** Of the energy as it is typed: another unit doesn't change the figure. */
  energyUnit: 'kcal' | 'kj';
}

const NUMBERS: CorrectionNumber[] = [
  'netWeightG',
  'servingWeightG',
  'nutritionBasis',
  ...USUAL_NUTRIENTS.map(({ key }) => key),
];

/** '35g' and 'per_35g' give 35. */
const basisOf = ({ nutrition_basis_unit }: PackagedFoodItem) =>
  Number(/\d+(\.\d+)?/.exec(nutrition_basis_unit ?? '')?.[0]) || 100;

/**
 * How many of the unit make one kcal: formFromItem multiplies by it and correctionInput divides.
 */
const energyFactor = (unit: PackagedCorrectionForm['energyUnit']) => (unit === 'kj' ? KJ_PER_KCAL : 1);

/**
 * Missing texts become empty strings, so every field has a value to show.
 */
export function formFromItem(item: PackagedFoodItem): PackagedCorrectionForm {
  const basis = basisOf(item);
  // Nothing but 'kj', after trimming and in any case, counts as kilojoules; a missing unit means
  // kcal.
  const energyUnit = item.energy_unit_raw?.trim().toLowerCase() === 'kj' ? 'kj' : 'kcal';
  const texts = Object.entries(TEXTS).map(([key, stored]) => [key, item[stored]?.trim() ?? '']);
  // From per 100g to the printed basis: 10 g of protein at a basis of 35 shows as 3.5. The energy
  // factor applies to calories alone.
  const nutrients = USUAL_NUTRIENTS.map(({ key, stored }) => {
    const factor = key === 'calories' ? energyFactor(energyUnit) : 1;
    return [key, labelAmount((normalizeNumber(item[stored]) * factor * basis) / 100)];
  });
  return {
    ...(Object.fromEntries([...texts, ...nutrients]) as Record<CorrectionText | Nutrient, string>),
    netWeightG: labelAmount(item.net_weight_g),
    servingWeightG: labelAmount(item.serving_weight_g),
    nutritionBasis: String(basis),
    energyUnit,
  };
}

export interface Objection {
  reasonType: PackagedFoodCorrectionReason;
  comment: string;
}

/** By field, what keeps the proposal from being sent. */
export function correctionProblems(
  form: PackagedCorrectionForm,
  { reasonType, comment }: Objection,
  evidence: string[],
): Partial<Record<CorrectionNumber | 'productName' | 'evidence' | 'comment', string>> {
  // A rule that holds spreads false, which adds no key, so an empty object means that the proposal
  // can be sent.
  return {
    ...(!form.productName.trim() && { productName: '请填写商品名称' }),
    ...numberProblems(form, NUMBERS),
    ...(!evidence.length && { evidence: '请至少保留或补充 1 张证据图' }),
    ...(reasonType === 'other' && !comment.trim() && { comment: '选择“其他问题”时请补充说明' }),
  };
}

/** For a form without problems. What it has no field for stays as the library has it. */
export function correctionInput(
  item: PackagedFoodItem,
  form: PackagedCorrectionForm,
  { reasonType, comment }: Objection,
  sourceImageUrls: string[],
): PackagedFoodCorrectionInput {
  const { energyUnit, productName } = form;
  // Has to be above zero, because every typed amount is divided by it.
  const basis = Number(form.nutritionBasis);
  // Starts with all stored per-100g amounts, including those the form doesn't show, so that a
  // proposal doesn't lose them.
  const kept = Object.entries(item).filter(([field]) => field.endsWith('_per_100g'));
  // Undoes the scaling of formFromItem: 175 kcal at a basis of 35 gives 175 * 100 / 35 = 500.
  const typed = USUAL_NUTRIENTS.map(({ key, stored }) => {
    const factor = key === 'calories' ? energyFactor(energyUnit) : 1;
    return [stored, ((normalizeNumber(form[key]) / factor) * 100) / basis] as const;
  });
  const netWeightG = numberIn(form.netWeightG);
  // Typed amounts follow the kept ones and replace those of the same field. An empty or zero
  // serving weight falls back to the net weight, so a 70 g packet counts as one serving of 70 g.
  return {
    ...Object.fromEntries([...kept, ...typed].map(([field, amount]) => [camelCase(field), amount])),
    packagedFoodId: item.id,
    reasonType,
    comment,
    brand: form.brand.trim() || undefined,
    productName,
    displayName: productName,
    specText: form.specText.trim() || undefined,
    barcode: form.barcode.trim() || undefined,
    flavorText: form.flavorText.trim() || undefined,
    packageCategory: form.packageCategory.trim() || undefined,
    ingredientsText: form.ingredientsText.trim() || undefined,
    sourceImageUrls,
    nutritionBasisUnit: `${basis}g`,
    energyUnitRaw: energyUnit,
    conversionStatus: 'converted',
    reviewStatus: 'pending',
    netWeightG,
    servingWeightG: numberIn(form.servingWeightG) || netWeightG,
    ingestMethod: 'user_correction_submission',
    rawLabelPayload: {
      nutrition_basis: { type: 'per_weight', value: basis, unit: 'g' },
      entry_source: 'packaged_food_correction',
    },
  };
}
