import { numberIn, toHundredth } from '@velmora/domain';

/** What the forms can copy from a nutrition table, under the names by which records, products and requests carry it. */
export const LABEL_NUTRIENTS = [
  { key: 'calories', stored: 'kcal_per_100g', label: '热量', unit: 'kcal' },
  { key: 'protein', stored: 'protein_per_100g', label: '蛋白质', unit: 'g' },
  { key: 'carbs', stored: 'carbs_per_100g', label: '碳水', unit: 'g' },
  { key: 'fat', stored: 'fat_per_100g', label: '脂肪', unit: 'g' },
  { key: 'fiber', stored: 'fiber_per_100g', label: '膳食纤维', unit: 'g' },
  { key: 'sugar', stored: 'sugar_per_100g', label: '糖', unit: 'g' },
  { key: 'sodiumMg', stored: 'sodium_mg_per_100g', label: '钠', unit: 'mg' },
  { key: 'saturatedFat', stored: 'saturated_fat_per_100g', label: '饱和脂肪', unit: 'g' },
  { key: 'cholesterolMg', stored: 'cholesterol_mg_per_100g', label: '胆固醇', unit: 'mg' },
  { key: 'potassiumMg', stored: 'potassium_mg_per_100g', label: '钾', unit: 'mg' },
  { key: 'calciumMg', stored: 'calcium_mg_per_100g', label: '钙', unit: 'mg' },
  { key: 'ironMg', stored: 'iron_mg_per_100g', label: '铁', unit: 'mg' },
] as const;

export type LabelNutrient = (typeof LABEL_NUTRIENTS)[number]['key'];

/** Those that every label has; the others are opened when they are needed. */
export const USUAL_NUTRIENTS = LABEL_NUTRIENTS.slice(0, 7);
export const FURTHER_NUTRIENTS = LABEL_NUTRIENTS.slice(7);

/** An amount as it stands in a field; nothing where there is none. */
export function labelAmount(value: unknown) {
  const amount = numberIn(value);
  return amount && amount > 0 ? String(toHundredth(amount)) : '';
}

/** What is wrong with a typed number. */
function numberProblem(field: string, text: string) {
  const value = numberIn(text);
  if (field === 'netWeightG') return value && value > 0 ? undefined : '请填写大于 0 的净含量';
  if (field === 'nutritionBasis') return value && value > 0 ? undefined : '营养口径必须大于 0';
  if (!text.trim()) return undefined;
  return value !== undefined && value >= 0 ? undefined : '请输入 0 或正数';
}

export function numberProblems<Field extends string>(
  form: Record<Field, string>,
  fields: readonly Field[],
): Partial<Record<Field, string>> {
  const found = fields.map((field) => [field, numberProblem(field, form[field])]);
  return Object.fromEntries(found.filter(([, problem]) => problem));
}
