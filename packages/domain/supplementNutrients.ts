import { fullLabel, MICRONUTRIENTS } from './micronutrients';

/** The nutrients of a label that count towards the day's, under the names that labels use: '维生素C', not '维C'. */
export const SUPPLEMENT_NUTRIENT_OPTIONS = MICRONUTRIENTS.map(({ key, label, unit }) => ({
  key,
  label: fullLabel(label),
  unit,
}));

/** Tells ingredients apart however people write them: 'Omega-3 / DHA' gives 'omega_3_dha'. */
export const componentCode = (text: string) =>
  text
    .trim()
    .toLowerCase()
    .replace(/[\s/-]+/g, '_');
