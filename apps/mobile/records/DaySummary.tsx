/*
 * Draws the day's energy, target and number of records above a bar of how much of the target is
 * used. The parent hands in the numbers and nothing is kept here. The card is a single accessible
 * element, so its label repeats the three figures as one sentence. `Total` decides for each figure
 * whether a placeholder, a dash or the number stands there.
 */
import { StyleSheet, View } from 'react-native';
import { amountText } from '../shared/amountTexts';
import { Bar } from '../shared/views/Bar';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Figure } from '../shared/views/Figure';
import { Bone } from '../shared/views/LoadStates';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';

interface DaySummaryProps {
  loading: boolean;
  /** Each is missing until it is known. */
  energy?: number;
  target?: number;
  count?: number;
}

/** What the day's meals come to, and how that stands to the target. */
export function DaySummary({ loading, energy, target, count }: DaySummaryProps) {
  const palette = usePalette();
  const [eaten, wanted] = [amountText(energy), amountText(target)];
  // Both sides are rounded, as in the figures above the bar, so the colour agrees with what can be
  // read: 2000.4 against 2000 is 2000 > 2000 and not over, while 2000.5 becomes 2001 and is. A
  // missing target counts as Infinity, which nothing exceeds.
  const isOver = Math.round(energy ?? 0) > Math.round(target ?? Infinity);
  return (
    <Card
      accessible
      role="group"
      aria-label={`总摄入 ${eaten} 千卡，目标 ${wanted} 千卡，记录 ${count ?? 0} 条`}
      style={styles.card}
    >
      <View style={styles.figures}>
        <View style={styles.first}>
          <Total leads label="总摄入" value={energy} unit="kcal" loading={loading} />
        </View>
        <Total label="目标" value={target} unit="kcal" loading={loading} />
        <Total label="记录数" value={count} unit="条" loading={loading} />
      </View>
      <Bar
        thick
        progress={((energy ?? 0) / (target || Infinity)) * 100}
        color={isOver ? palette.over : palette.brand}
      />
    </Card>
  );
}

interface TotalProps {
  label: string;
  value?: number;
  unit: string;
  loading: boolean;
  leads?: boolean;
}

/**
 * A known value stays up while loading goes on; the bone is for a value that is still undefined.
 * Once loading has ended without one, '--' is shown in a paler tone. 0 is a value and is shown as
 * 0.
 */
function Total({ label, value, unit, loading, leads }: TotalProps) {
  return (
    <View>
      <Text size="sm" tone="textSecondary">
        {label}
      </Text>
      {value === undefined && loading ? (
        <Bone style={leads ? styles.leadingBone : styles.bone} />
      ) : (
        <Figure
          // The decimals stand with the meals below.
          value={value === undefined ? '--' : Math.round(value)}
          tone={value === undefined ? 'hint' : 'text'}
          unit={unit}
          size={leads ? 32 : 18}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: spacing.md,
    paddingHorizontal: spacing.xl,
    paddingTop: spacing.lg,
    paddingBottom: spacing.xl,
  },
  figures: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.xl, marginBottom: spacing.md },
  first: { flex: 1 },
  leadingBone: { width: 96, height: 26, marginVertical: 6 },
  bone: { width: 48, height: 16, marginVertical: 4 },
});
