/*
 * Holds the rules of the standard food form: its fields, what is wrong with them, and how the
 * typed text becomes the values to send. The form stays text throughout, and is turned into
 * numbers after the checks have passed. It also maps a proposal's status to its badge.
 */
import type { FoodNutritionContribution, FoodNutritionValues } from '@velmora/client';
import { numberIn } from '@velmora/domain';
import type { BadgeTone } from '../../shared/views/Badge';
import type { IconName } from '../../shared/views/Icon';

/**
 * This order decides the order of the inputs, of the problems and of the jump to the first wrong
 * field. The constant assertion keeps the keys literal, so the types below follow the table.
 */
export const STANDARD_FOOD_NUTRIENT_FIELDS = [
  { key: 'kcal', label: '热量/100g', unit: 'kcal', placeholder: '例如 144' },
  { key: 'protein', label: '蛋白质/100g', unit: 'g', placeholder: '例如 13.3' },
  { key: 'carbs', label: '碳水/100g', unit: 'g', placeholder: '例如 2.8' },
  { key: 'fat', label: '脂肪/100g', unit: 'g', placeholder: '例如 8.8' },
] as const;

type StandardNutrient = (typeof STANDARD_FOOD_NUTRIENT_FIELDS)[number]['key'];
export type StandardFoodForm = Record<'name' | 'source' | StandardNutrient, string>;
/**
 * Problems know 'evidence' where the form has 'source', since photos can stand in for the text.
 */
export type StandardFoodField = 'name' | 'evidence' | StandardNutrient;

export const EMPTY_FOOD: StandardFoodForm = {
  name: '',
  kcal: '',
  protein: '',
  carbs: '',
  fat: '',
  source: '',
};

function nameProblem(name: string) {
  if (!name.trim()) return '请填写食物名称';
  // Spreading counts code points and not UTF-16 units: 100 egg emoji have a length of 200 but
  // count as 100 and pass.
  return [...name.trim()].length > 100 ? '食物名称不能超过 100 个字' : undefined;
}

/**
 * Text that isn't a number, such as '1g' or nothing, is caught before the ranges. Zero is then
 * refused for energy and accepted for the rest.
 */
function nutrientProblem(key: StandardNutrient, text: string) {
  const value = numberIn(text);
  if (value === undefined) return '请填写有效数字';
  if (key === 'kcal') return value > 0 ? undefined : '热量必须大于 0';
  return value >= 0 ? undefined : '请输入 0 或正数';
}

/** By field, in their order on the page, what keeps the proposal from being sent. */
export function foodProblems(
  form: StandardFoodForm,
  evidence: string[],
): Partial<Record<StandardFoodField, string>> {
  const proven = form.source.trim() || evidence.length;
  const found = [
    ['name', nameProblem(form.name)],
    ...STANDARD_FOOD_NUTRIENT_FIELDS.map(({ key }) => [key, nutrientProblem(key, form[key])]),
    ['evidence', proven ? undefined : '来源说明和证据图片至少填写一项'],
  ];
  // Fields without a problem are dropped, so an empty object means the form can be sent. The keys
  // keep the order of the list above.
  return Object.fromEntries(found.filter(([, problem]) => problem));
}

/** For a form without problems. */
export const foodValues = (
  { name, kcal, protein, carbs, fat, source }: StandardFoodForm,
  evidence: string[],
): FoodNutritionValues => ({
  canonical_name: name.trim(),
  kcal_per_100g: Number(kcal),
  protein_per_100g: Number(protein),
  carbs_per_100g: Number(carbs),
  fat_per_100g: Number(fat),
  source_text: source.trim(),
  evidence_image_paths: evidence,
});

const states: Record<string, { label: string; tone: BadgeTone; icon: IconName }> = {
  pending: { label: '待审核', tone: 'amber', icon: 'clock' },
  approved: { label: '已通过', tone: 'green', icon: 'check-circle' },
  rejected: { label: '已驳回', tone: 'red', icon: 'close-circle' },
};

/**
 * A missing status and an unknown one both end up as pending, the first by the default and the
 * second by the fallback.
 */
export const stateOf = ({ status = 'pending' }: FoodNutritionContribution) =>
  states[status] ?? states.pending!;
