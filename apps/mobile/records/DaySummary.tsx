import { StyleSheet, View } from 'react-native';
import { Card } from '../shared/Card';
import { Figure } from '../shared/Figure';
import { Bone } from '../shared/LoadStates';
import { Text } from '../shared/Text';
import { spacing } from '../shared/theme';
import { amountText } from './foodItemModel';

interface DaySummaryProps {
  /** Each is missing until it is known. */
  energy?: number;
  target?: number;
  count?: number;
}

export function DaySummary({ energy, target, count }: DaySummaryProps) {
  const figures = [
    { label: '总摄入', value: energy, unit: 'kcal' },
    { label: '目标', value: target, unit: 'kcal' },
    { label: '记录数', value: count, unit: '条' },
  ];
  const [eaten, wanted] = [amountText(energy), amountText(target)];
  return (
    <View
      accessible
      role="group"
      aria-label={`总摄入 ${eaten} 千卡，目标 ${wanted} 千卡，记录 ${count ?? 0} 条`}
      style={styles.row}
    >
      {figures.map(({ label, value, unit }) => (
        <Card key={label} style={styles.card}>
          <Text size="sm" tone="textSecondary">
            {label}
          </Text>
          {value === undefined ? (
            <Bone style={styles.bone} />
          ) : (
            <Figure value={amountText(value)} unit={unit} />
          )}
        </Card>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm, marginTop: spacing.md },
  card: { flex: 1, padding: spacing.md },
  bone: { height: 18, marginVertical: 5, width: '70%' },
});
