/*
 * Shows one exercise log as a card with its picture, name, burned energy, duration and the
 * reasoning of the analysis. It keeps no state: the parent says whether this log is being deleted
 * and carries out the deletion when the link is pressed. The picture and the reasoning take no
 * room when the log has none.
 */
import type { ExerciseLog } from '@velmora/client';
import { toWhole } from '@velmora/domain';
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { exerciseName } from '../../shared/body/bodyRecords';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { DeleteLink } from '../DeleteLink';

interface ExerciseLogCardProps {
  log: ExerciseLog;
  /**
   * ExercisePage works this out by comparing ids, so a deletion shows on the card it belongs to.
   */
  deleting: boolean;
  /**
   * Receives a name for the confirmation question. It is made with '这条运动' as a second argument, so
   * it can differ from the name on the card.
   */
  onDelete: (name: string) => void;
}

export function ExerciseLogCard({ log, deleting, onDelete }: ExerciseLogCardProps) {
  const { soft, divider } = usePalette();
  // Used for both the heading and the delete link, so the link is announced with the name that is
  // shown.
  const name = exerciseName(log);
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        {log.image_url ? (
          <Image
            source={{ uri: log.image_url }}
            contentFit="cover"
            accessibilityLabel=""
            style={[styles.picture, { backgroundColor: soft }]}
          />
        ) : null}
        <Text strong numberOfLines={3} style={styles.name}>
          {name}
        </Text>
        <DeleteLink what={name} busy={deleting} onPress={() => onDelete(exerciseName(log, '这条运动'))} />
      </View>
      <View style={[styles.figures, { borderColor: divider }]}>
        <Figure value={toWhole(log.calories_burned)} unit="kcal" />
        <Figure value={toWhole(log.duration_min)} unit="分钟" />
      </View>
      {log.ai_reasoning ? (
        <Text size="sm" tone="textSecondary">
          {log.ai_reasoning}
        </Text>
      ) : null}
    </Card>
  );
}

/**
 * The name takes the width left between picture and link, and wraps to at most three lines.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl, paddingTop: spacing.md },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingBottom: spacing.xs },
  picture: { width: 56, height: 56, borderRadius: radius.md },
  name: { flex: 1, paddingVertical: spacing.sm },
  figures: {
    flexDirection: 'row',
    gap: spacing.lg,
    borderTopWidth: StyleSheet.hairlineWidth,
    paddingTop: spacing.md,
    paddingBottom: spacing.xs,
  },
});
