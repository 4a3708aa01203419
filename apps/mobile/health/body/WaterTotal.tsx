/*
 * Shows what was drunk on a day as a number, a bar and a glass. Nothing is computed here: the
 * three figures must fit together, as the sentence goes by missing and both pictures go by
 * progress.
 */
import { StyleSheet, View } from 'react-native';
import { Bar } from '../../shared/views/Bar';
import { Card } from '../../shared/views/Card';
import { Figure } from '../../shared/views/Figure';
import { Text } from '../../shared/views/Text';
import { colors, spacing } from '../../shared/views/theme';
import { WaterGlass } from './WaterGlass';

interface WaterTotalProps {
  total: number;
  /** Up to the goal. */
  missing: number;
  /** Percent */
  progress: number;
}

export function WaterTotal({ total, missing, progress }: WaterTotalProps) {
  // From 10000 on the figure shrinks from 60 to 40 to leave room for the glass.
  return (
    <Card style={styles.card}>
      <View style={styles.words}>
        <Figure size={60} value={total} unit="ml" style={total > 9999 && styles.long} />
        <Bar thick progress={progress} color={colors.blue} style={styles.bar} />
        <Text size="sm" tone="textSecondary">
          {missing > 0 ? `距离目标还差 ${missing}ml` : '这一天已达到喝水目标'}
        </Text>
      </View>
      <WaterGlass progress={progress} />
    </Card>
  );
}

/**
 * minWidth 0 lets the words be narrower than their content, so a long figure doesn't push the
 * glass aside.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl, flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  words: { flex: 1, minWidth: 0 },
  long: { fontSize: 40 },
  bar: { marginTop: spacing.lg, marginBottom: spacing.sm, marginRight: spacing.sm },
});
