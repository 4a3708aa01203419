import { snakeCase } from './camelCase';

/** Those that the app follows, in the order in which it shows them. Keys as food records carry them. */
export const MICRONUTRIENTS = [
  { key: 'fiber', label: '膳食纤维', unit: 'g', step: 1, defaultTarget: 25 },
  { key: 'sugar', label: '糖', unit: 'g', step: 1, defaultTarget: 50 },
  { key: 'saturatedFat', label: '饱和脂肪', unit: 'g', step: 1, defaultTarget: 20 },
  { key: 'cholesterolMg', label: '胆固醇', unit: 'mg', step: 50, defaultTarget: 300 },
  { key: 'sodiumMg', label: '钠', unit: 'mg', step: 50, defaultTarget: 2000 },
  { key: 'potassiumMg', label: '钾', unit: 'mg', step: 50, defaultTarget: 3500 },
  { key: 'calciumMg', label: '钙', unit: 'mg', step: 50, defaultTarget: 800 },
  { key: 'ironMg', label: '铁', unit: 'mg', step: 1, defaultTarget: 12 },
  { key: 'magnesiumMg', label: '镁', unit: 'mg', step: 50, defaultTarget: 330 },
  { key: 'zincMg', label: '锌', unit: 'mg', step: 1, defaultTarget: 12.5 },
  { key: 'vitaminARaeMcg', label: '维A', unit: 'mcg', step: 10, defaultTarget: 700 },
  { key: 'vitaminCMg', label: '维C', unit: 'mg', step: 10, defaultTarget: 100 },
  { key: 'vitaminDMcg', label: '维D', unit: 'mcg', step: 1, defaultTarget: 10 },
  { key: 'vitaminEMg', label: '维E', unit: 'mg', step: 5, defaultTarget: 14 },
  { key: 'vitaminKMcg', label: '维K', unit: 'mcg', step: 10, defaultTarget: 80 },
  { key: 'thiaminMg', label: '维B1', unit: 'mg', step: 0.1, defaultTarget: 1.4 },
  { key: 'riboflavinMg', label: '维B2', unit: 'mg', step: 0.1, defaultTarget: 1.4 },
  { key: 'niacinMg', label: '烟酸', unit: 'mg', step: 1, defaultTarget: 15 },
  { key: 'vitaminB6Mg', label: '维B6', unit: 'mg', step: 0.1, defaultTarget: 1.4 },
  { key: 'folateMcg', label: '叶酸', unit: 'mcg', step: 50, defaultTarget: 400 },
  { key: 'vitaminB12Mcg', label: '维B12', unit: 'mcg', step: 0.1, defaultTarget: 2.4 },
] as const;

/** Of these the target is the most that one should have. */
export const LIMITED_NUTRIENTS = ['sodiumMg', 'sugar', 'saturatedFat', 'cholesterolMg'] as const;

export type MicronutrientKey = (typeof MICRONUTRIENTS)[number]['key'];

/** '维A' as '维生素A', where there is room. */
export const fullLabel = (label: string) => label.replace(/^维(?=[A-Z])/, '维生素');

/** The field that holds its daily target: 'vitaminARaeMcg' gives 'vitamin_a_rae_mcg_target'. */
export function targetField(key: MicronutrientKey) {
  return `${snakeCase(key)}_target` as const;
}
