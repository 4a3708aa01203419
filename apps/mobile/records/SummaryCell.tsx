import { StyleSheet, View } from 'react-native';
import { amountText } from '../shared/amountTexts';
import { Figure } from '../shared/views/Figure';
import { Text } from '../shared/views/Text';

interface SummaryCellProps {
  label: string;
  value: unknown;
  unit: string;
  /** The one that leads. */
  highlight?: boolean;
}

export function SummaryCell({ label, value, unit, highlight }: SummaryCellProps) {
  const amount = amountText(value);
  return (
    <View accessible role="group" aria-label={`${label} ${amount} ${unit}`}>
      <Text size="xs" tone="textSecondary" numberOfLines={1}>
        {label}
      </Text>
      <Figure
        value={amount}
        // Half typed, an amount can be longer than any meal's; it must not be cut off.
        size={highlight && amount.length < 7 ? 22 : 18}
        tone={highlight ? 'brand' : 'text'}
        style={styles.figure}
      />
      <Text size="xs" tone="textSecondary">
        {unit}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ figure: { lineHeight: 24 } });
