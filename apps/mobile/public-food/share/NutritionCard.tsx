/*
 * Shows the four nutrition figures twice, as rounded cells and as editable fields, both read from
 * the same form values. Typing stores the text itself; the cells normalise and round it on each
 * render, so rounding never gets into the form.
 */
import { normalizeNumber, toTenth } from '@velmora/domain';
import { FieldGrid } from '../../shared/forms/FieldGrid';
import { NumberField } from '../../shared/forms/NumberField';
import { Text } from '../../shared/views/Text';
import { NutrientCells } from '../detail/PublicFoodNutrientCell';
import { FormCard } from './FormCard';
import type { FormPartProps } from './formPart';

/**
 * Each key is also the name of a form field, used both to read the value and to build the patch.
 * Calories of 12.6 show as 13 in the cell, while the field keeps its decimals.
 */
const FIGURES = [
  { key: 'calories', label: '热量 kcal', rounded: Math.round },
  { key: 'protein', label: '蛋白质 g', rounded: toTenth },
  { key: 'carbs', label: '碳水 g', rounded: toTenth },
  { key: 'fat', label: '脂肪 g', rounded: toTenth },
] as const;

export function NutritionCard({ form, onChange }: FormPartProps) {
  return (
    <FormCard title="营养信息">
      <NutrientCells
        cells={FIGURES.map(({ key, label, rounded }) => ({
          label,
          value: String(rounded(normalizeNumber(form[key]))),
        }))}
      />
      <Text size="sm" tone="textSecondary">
        营养数据会随识别结果带入；如为空，可手动补充。
      </Text>
      <FieldGrid>
        {FIGURES.map(({ key, label }) => (
          <NumberField
            key={key}
            label={label}
            value={form[key]}
            onChangeText={(text) => onChange({ [key]: text })}
          />
        ))}
      </FieldGrid>
    </FormCard>
  );
}
