/*
 * Renders the weights, the energy unit and the label values of a correction, and keeps no state of
 * its own. Values and errors come from the shared correction state, and edits go back to it
 * through change and leave. Two small helpers bind a form key to the props that the weight fields
 * and the label table expect.
 */
import { StyleSheet, View } from 'react-native';
import { NutritionLabel } from '../../shared/food/NutritionLabel';
import { FieldGrid } from '../../shared/forms/FieldGrid';
import { NumberField } from '../../shared/forms/NumberField';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { Chip } from '../../shared/views/Chip';
import { Notice } from '../../shared/views/Notice';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import type { CorrectionNumber } from './correctionForm';
import { USUAL_NUTRIENTS } from './labelFields';
import type { CorrectionState } from './useCorrection';

/**
 * The unit is what the form stores, the label is what the chip shows, and spoken is its wording
 * for screen readers.
 */
const UNITS = [
  { unit: 'kcal', label: 'kcal', spoken: '千卡' },
  { unit: 'kj', label: 'kJ', spoken: '千焦' },
] as const;

/**
 * Needs the state made by the screen's single useCorrection call, so that these fields and the
 * submit button work on the same form.
 */
export function CorrectedNutrition({ state }: { state: CorrectionState }) {
  const { form, change, leave, problemOf, weightField } = state;
  // Spread into a NumberField, so the names must be that field's props. The key is limited to the
  // two weights.
  const weight = (key: 'netWeightG' | 'servingWeightG') => ({
    value: form[key],
    error: problemOf(key),
    // Hands over only the field that changed, and as text, so a half-typed number stays as it is.
    onChangeText: (text: string) => change({ [key]: text }),
    onBlur: () => leave(key),
  });
  // The same binding for NutritionLabel, which takes its cells as data and so uses onChange and
  // onLeave. The energy cell gets a label without a unit, because the chips above choose between
  // kcal and kJ; the others carry theirs in brackets.
  const cell = (key: CorrectionNumber, label: string, placeholder?: string) => ({
    key,
    label,
    placeholder,
    value: form[key],
    error: problemOf(key),
    onChange: (text: string) => change({ [key]: text }),
    onLeave: () => leave(key),
  });
  return (
    <Card style={styles.card}>
      <CardTitle title="营养数据" hint="营养值按包装标签的口径填写，提交时会统一换算为每 100g。" />
      <View style={styles.fields}>
        <FieldGrid>
          <NumberField
            ref={weightField}
            label="净含量(g) *"
            placeholder="例如：70"
            {...weight('netWeightG')}
          />
          <NumberField label="每份重量(g)" placeholder="例如：35" {...weight('servingWeightG')} />
        </FieldGrid>
        <View style={styles.units}>
          <Text size="sm" tone="textSecondary" style={styles.grow}>
            能量单位
          </Text>
          <View role="radiogroup" aria-label="能量单位" style={styles.chips}>
            {UNITS.map(({ unit, label, spoken }) => (
              <Chip
                radio
                ticked
                key={unit}
                label={label}
                spoken={spoken}
                on={form.energyUnit === unit}
                onPress={() => change({ energyUnit: unit })}
              />
            ))}
          </View>
        </View>
        <NutritionLabel
          basis={cell('nutritionBasis', '营养口径(g) *', '100')}
          cells={USUAL_NUTRIENTS.map(({ key, label, unit }) =>
            key === 'calories' ? cell(key, '能量', '按上面口径填写') : cell(key, `${label}(${unit})`),
          )}
        />
        <Notice text="如标签写“每份 35g”，营养口径填写 35；如果直接标每 100g，就填写 100。" />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  fields: { gap: spacing.md },
  units: { flexDirection: 'row', alignItems: 'center' },
  grow: { flex: 1 },
  chips: { flexDirection: 'row', gap: spacing.sm },
});
