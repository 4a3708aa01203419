/*
 * Shows one recorded intake with its name, serving and time, and a button to delete it. The card
 * deletes nothing itself: `onDelete` reports the press, and the parent answers through `busy` and
 * `locked`.
 */
import type { SupplementIntake } from '@velmora/client';
import { clockTime } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { readTime } from '../../shared/dateTexts';
import { servingText } from '../../shared/supplements/supplementTexts';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';

interface IntakeCardProps {
  intake: SupplementIntake;
  /**
   * This very intake is being deleted; `locked` is for the others meanwhile.
   */
  busy: boolean;
  /** Another one is being deleted. */
  locked: boolean;
  onDelete: () => void;
}

export function IntakeCard({ intake, busy, locked, onDelete }: IntakeCardProps) {
  const { dangerSoft } = usePalette();
  // A missing name becomes an empty string, so the button's spoken text never contains
  // "undefined". That text includes the name because the visible label is the same on each card.
  const { supplement_name = '', servings, serving_label } = intake;
  // If no time can be read, the second part is dropped before joining, and the serving stands
  // alone without a trailing dot.
  const time = readTime(intake.taken_at);
  return (
    <Card style={styles.card}>
      <View style={styles.words}>
        <Text strong numberOfLines={2}>
          {supplement_name}
        </Text>
        <Text size="sm" tone="textSecondary">
          {[servingText(servings, serving_label), time && clockTime(time)].filter(Boolean).join(' · ')}
        </Text>
      </View>
      <AppButton
        small
        variant="plainDanger"
        label="删除"
        spoken={`删除${supplement_name}记录`}
        icon={(color) => <Icon name="trash" size={16} color={color} />}
        busy={busy}
        disabled={locked}
        onPress={onDelete}
        style={[styles.button, { backgroundColor: dangerSoft }]}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, padding: spacing.lg },
  words: { flex: 1 },
  button: { width: 84 },
});
