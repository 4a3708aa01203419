import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Card } from '../shared/views/Card';
import { Figure } from '../shared/views/Figure';
import { Bone } from '../shared/views/LoadStates';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { amountText } from '../shared/amountTexts';

interface DaySummaryProps {
  loading: boolean;
  /** Each is missing until it is known. */
  energy?: number;
  target?: number;
  count?: number;
}

export function DaySummary({ loading, energy, target, count }: DaySummaryProps) {
  const figures = [
    { label: '总摄入', value: energy, unit: 'kcal' },
    { label: '目标', value: target, unit: 'kcal' },
    { label: '记录数', value: count, unit: '条' },
  ];
  const narrow = useWindowDimensions().width < 375;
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
          {value === undefined && loading ? (
            <Bone style={styles.bone} />
          ) : (
            <Figure
              // The decimals stand with the meals below.
              value={value === undefined ? '--' : Math.round(value)}
              tone={value === undefined ? 'hint' : 'text'}
              unit={unit}
              size={narrow ? 18 : 22}
              style={styles.figure}
            />
          )}
        </Card>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm, marginTop: spacing.md },
  card: { flex: 1, padding: spacing.md, paddingBottom: 9 },
  figure: { marginTop: 3 },
  bone: { height: 18, marginTop: 8, marginBottom: 5, width: '70%' },
});
