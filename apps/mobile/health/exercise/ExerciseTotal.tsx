/*
 * Shows the energy burned on a day in large figures, with the number of logs beside it. Both are
 * derived from the logs on each render, so they follow the list when it is refetched.
 */
import type { ExerciseLog } from '@velmora/client';
import { toWhole } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { useColorScheme } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { EXERCISE_ORANGE, exerciseSoft } from './exerciseColors';

/** Without logs nothing is known yet, which isn't 0. */
export function ExerciseTotal({ day, logs }: { day: string; logs?: ExerciseLog[] }) {
  const { isDark } = useColorScheme();
  // Each log is made whole before adding, as on its own card, so the total matches the figures
  // listed below it. An empty list gives 0, which ?? keeps, while absent logs give '--'. From
  // 10000 on the smaller type is used; an undefined total becomes NaN there and fails that
  // comparison.
  const energy = logs?.reduce((sum, log) => sum + toWhole(log.calories_burned), 0);
  return (
    <Card style={styles.card}>
      <View style={styles.words}>
        <Text size="sm" tone="textSecondary">{`${day}运动消耗`}</Text>
        <Figure size={60} value={energy ?? '--'} unit="kcal" style={Number(energy) > 9999 && styles.long} />
      </View>
      <View style={styles.end}>
        <View style={[styles.disc, { backgroundColor: exerciseSoft(isDark).fill }]}>
          <Icon name="run" size={24} color={EXERCISE_ORANGE} />
        </View>
        <Text size="sm" tone="textSecondary">
          {logs ? `${logs.length} 次记录` : ' '}
        </Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  words: { flex: 1, gap: spacing.sm },
  long: { fontSize: 44 },
  end: { alignItems: 'flex-end', gap: spacing.md },
  disc: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
