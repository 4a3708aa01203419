/*
 * Presents a suggested calorie target with its reason and two buttons, to apply or to decline it.
 * It keeps no state and saves nothing: the answer goes to the parent through onApply or onDecline.
 */
import type { NutritionTarget } from '@velmora/client';
import { normalizeNumber } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../../shared/views/AppButton';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

interface CalibrationCardProps {
  suggestion: NonNullable<NutritionTarget['calibration_suggestion']>;
  onApply: (kcal: number) => void;
  onDecline: () => void;
}

export function CalibrationCard({ suggestion, onApply, onDecline }: CalibrationCardProps) {
  const palette = usePalette();
  // Rounded only for the heading: 1850.4 reads as 1850, but onApply receives 1850.4, so any
  // rounding of the target is up to the receiver. A value of 0 or less is never applied; the
  // button then does nothing.
  const kcal = normalizeNumber(suggestion.suggested_kcal);
  return (
    <View style={[styles.card, { backgroundColor: palette.selected }]}>
      <Text strong>{`建议调整到 ${Math.round(kcal)} kcal`}</Text>
      <Text size="sm" tone="textSecondary">
        {suggestion.reason || '根据最近 14 天饮食和体重变化，建议小幅调整基础目标。'}
      </Text>
      <View style={styles.buttons}>
        <Touchable label="暂不调整" onPress={onDecline} style={[styles.button, styles.quiet]}>
          <Text size="sm" tone="textSecondary">
            暂不调整
          </Text>
        </Touchable>
        <AppButton
          label="应用建议"
          variant="ghost"
          onPress={() => kcal > 0 && onApply(kcal)}
          style={[styles.button, { backgroundColor: palette.card }]}
        />
      </View>
    </View>
  );
}

/**
 * Both buttons take flex 1 and so share the width equally, whatever their labels.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.lg, borderRadius: radius.lg, marginBottom: spacing.lg },
  buttons: { flexDirection: 'row', marginTop: spacing.md, gap: spacing.sm },
  button: { flex: 1 },
  quiet: { alignItems: 'center', justifyContent: 'center' },
});
