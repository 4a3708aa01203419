/*
 * Asks for one hour of the day on a card of its own. The parent holds the text and gets each edit
 * after `digitsText`; two characters are the most an hour needs. The range isn't judged here, so
 * the receiver has to deal with a number above 23.
 */
import { digitsText } from '@velmora/domain';
import { StyleSheet } from 'react-native';
import { FigureField } from '../../../shared/forms/FigureField';
import { Card } from '../../../shared/views/Card';
import { Text } from '../../../shared/views/Text';
import { spacing } from '../../../shared/views/theme';

interface HealthProfileRoutineFieldProps {
  label: string;
  value: string;
  onChange: (text: string) => void;
}

export const HealthProfileRoutineField = ({ label, value, onChange }: HealthProfileRoutineFieldProps) => (
  <Card style={styles.card}>
    <Text size="sm" tone="textSecondary">
      {label}
    </Text>
    <FigureField
      large
      label={`${label}小时`}
      value={value}
      unit="点"
      keyboardType="number-pad"
      maxLength={2}
      selectTextOnFocus
      onChangeText={(text) => onChange(digitsText(text))}
    />
  </Card>
);

const styles = StyleSheet.create({
  card: { flex: 1, alignItems: 'center', paddingVertical: spacing.xl, gap: spacing.sm },
});
