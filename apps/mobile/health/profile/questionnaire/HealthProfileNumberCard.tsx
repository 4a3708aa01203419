/*
 * Lets one number be typed in a field or chosen on a ruler, both reporting through the same
 * `onChange` as text. The parent owns that text; the ruler is set from it whenever it is a number
 * within the limits.
 */
import { decimalText, digitsText } from '@velmora/domain';
import { StyleSheet } from 'react-native';
import { FigureField } from '../../../shared/forms/FigureField';
import { useLast } from '../../../shared/useLast';
import { Card } from '../../../shared/views/Card';
import { Text } from '../../../shared/views/Text';
import { spacing } from '../../../shared/views/theme';
import { Ruler } from '../../Ruler';

interface HealthProfileNumberCardProps {
  value: string;
  unit: string;
  min: number;
  max: number;
  /** A body is measured to the tenth, an age isn't. */
  decimal?: boolean;
  /** Between two marks of the ruler. */
  step?: number;
  onChange: (text: string) => void;
}

export function HealthProfileNumberCard({
  value,
  unit,
  min,
  max,
  decimal,
  step,
  onChange,
}: HealthProfileNumberCardProps) {
  // `Number('')` would be 0, so an empty text is turned into NaN, which fails both comparisons
  // below and counts as no number.
  const number = Number(value || NaN);
  // While something impossible is typed the ruler rests where it was.
  const measured = useLast(number >= min && number <= max ? number : undefined);
  return (
    <Card style={styles.card}>
      <FigureField
        large
        label={`${unit}输入，范围 ${min} 到 ${max}`}
        value={value}
        unit={unit}
        placeholder={String(min)}
        keyboardType={decimal ? 'decimal-pad' : 'number-pad'}
        selectTextOnFocus
        onChangeText={(text) => {
          // Up to three digits, a point and one more digit get through: "58." passes so that
          // "58.6" can follow, while "58.65" and "1234" are dropped and the old value stays. The
          // limits aren't checked here, so with 1 to 100 the parent can still receive "360".
          const typed = decimal ? decimalText(text) : digitsText(text);
          if (/^\d{0,3}(\.\d?)?$/.test(typed)) onChange(typed);
        }}
      />
      <Ruler
        value={measured ?? min}
        step={step}
        least={min}
        most={max}
        resting={!value}
        onChange={(chosen) => onChange(String(chosen))}
      />
      <Text size="sm" tone="textSecondary">{`${min} - ${max}`}</Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingHorizontal: spacing.xl, paddingVertical: 28, gap: spacing.lg },
});
