/*
 * Lists exercise logs, each with its delete button. It holds no state: the parent supplies the
 * logs, names the one being deleted and does the work in onDelete. While a deletion runs, its row
 * fades and the buttons of all rows are disabled.
 */
import type { ExerciseLog } from '@velmora/client';
import { toWhole } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { exerciseName } from '../../shared/body/bodyRecords';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { trendExerciseDate } from './trendDays';
import { TrendDelete } from './TrendDelete';
import { formatTrendDay } from './trendTexts';

interface RecentExerciseProps {
  /**
   * Shown in the given order and without a limit; an empty list gives a sentence instead.
   */
  logs: ExerciseLog[];
  /** The id of the log that is being deleted. */
  deleting?: string;
  /**
   * Gets the whole log, because the parent needs its date and name besides the id.
   */
  onDelete: (log: ExerciseLog) => void;
}

export function RecentExercise({ logs, deleting, onDelete }: RecentExerciseProps) {
  const { divider } = usePalette();
  return (
    <Card style={styles.card}>
      <CardTitle title="最近运动" />
      {logs.length ? null : <Text tone="textSecondary">还没有运动记录</Text>}
      {logs.map((log, index) => {
        const name = exerciseName(log);
        // Without the first check, a log that has no id would look busy while nothing is being
        // deleted, since undefined equals undefined.
        const busy = deleting !== undefined && deleting === log.id;
        const minutes = toWhole(log.duration_min);
        // The index serves as key where the id is missing or empty. The dividing line is the top
        // border of each row but the first, so none hangs below the last.
        return (
          <View
            key={log.id || index}
            style={[
              styles.row,
              index > 0 && { borderColor: divider, borderTopWidth: 0.5 },
              busy && styles.busy,
            ]}
          >
            <View style={styles.words}>
              <Text numberOfLines={2}>{name}</Text>
              <Text size="sm" tone="textSecondary">
                {`${formatTrendDay(trendExerciseDate(log))} · ${minutes} 分钟`}
              </Text>
              {log.ai_reasoning ? (
                <Text size="sm" tone="textSecondary" numberOfLines={2}>
                  {log.ai_reasoning}
                </Text>
              ) : null}
            </View>
            <View style={styles.end}>
              <Figure size={18} value={toWhole(log.calories_burned)} unit="kcal" />
              <TrendDelete
                kind="exercise"
                label={`删除运动记录 ${name}`}
                busy={busy}
                disabled={deleting !== undefined}
                onPress={() => onDelete(log)}
              />
            </View>
          </View>
        );
      })}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingVertical: spacing.md },
  words: { flex: 1 },
  end: { alignItems: 'flex-end', gap: 2 },
  busy: { opacity: 0.5 },
});
