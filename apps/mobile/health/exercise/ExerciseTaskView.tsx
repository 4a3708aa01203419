/*
 * Shows how the analysis of a sent exercise is going: its description, a status badge, a line of
 * explanation and a link to refresh. The wording and whether the task still runs come from
 * taskTexts, the colours from the status and the colour scheme. The card doesn't poll by itself;
 * the parent tells it when polling is under way and handles the refresh.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { useColorScheme, usePalette } from '../../shared/views/ColorScheme';
import { SpokenText } from '../../shared/views/SpokenText';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { EXERCISE_ORANGE, exerciseSoft } from './exerciseColors';
import { taskTexts, type ExerciseTaskCard } from './exerciseTask';

interface ExerciseTaskViewProps {
  task: ExerciseTaskCard;
  /**
   * Turns the spinner on even when the status no longer counts as running, and blocks the refresh
   * link so that a second request isn't started from here meanwhile.
   */
  polling: boolean;
  onRefresh: () => void;
}

export function ExerciseTaskView({ task, polling, onRefresh }: ExerciseTaskViewProps) {
  const palette = usePalette();
  const { isDark } = useColorScheme();
  // Both texts and the runs flag derive from the status alone, so they can't contradict each
  // other.
  const { label, line, runs } = taskTexts(task.status);
  const failed = task.status === 'failed';
  // A failure takes the danger colours, which the palette already fits to the scheme. Other states
  // use the exercise colours and have to be told whether it is dark.
  const badge = failed ? { fill: palette.dangerSoft, ink: palette.dangerText } : exerciseSoft(isDark);
  return (
    <Card style={[styles.card, failed && { borderColor: palette.overLine }]}>
      <View style={styles.head}>
        <Text strong numberOfLines={2} style={styles.grow}>
          {task.desc}
        </Text>
        <View style={[styles.badge, { backgroundColor: badge.fill }]}>
          <Text size="xs" style={{ color: badge.ink }}>
            {label}
          </Text>
        </View>
      </View>
      <View style={[styles.line, { borderColor: palette.divider }]}>
        {runs || polling ? <ActivityIndicator size="small" color={EXERCISE_ORANGE} /> : null}
        <SpokenText role="status" size="sm" tone="textSecondary" style={styles.grow}>
          {line}
        </SpokenText>
      </View>
      {task.errorMessage ? (
        <SpokenText size="sm" tone="over">
          {task.errorMessage}
        </SpokenText>
      ) : null}
      <Touchable label="刷新运动分析结果" disabled={polling} onPress={onRefresh} style={styles.refresh}>
        <Text size="sm" tone="brandText">
          刷新结果
        </Text>
      </Touchable>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl, paddingBottom: spacing.sm },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingBottom: spacing.md },
  grow: { flex: 1 },
  badge: { height: 24, borderRadius: 12, paddingHorizontal: 10, justifyContent: 'center' },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    paddingTop: spacing.md,
  },
  refresh: { alignSelf: 'flex-end', height: 44, justifyContent: 'center' },
});
