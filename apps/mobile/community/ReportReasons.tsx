import type { ReportReason } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../shared/views/ColorScheme';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';

interface ReportReasonsProps {
  /** With their labels, in the order shown. */
  reasons: Record<ReportReason, string>;
  chosen?: ReportReason;
  onChoose: (reason: ReportReason) => void;
  disabled?: boolean;
}

export const ReportReasons = ({ reasons, chosen, onChoose, disabled }: ReportReasonsProps) => (
  <View role="radiogroup" aria-label="举报原因">
    {(Object.keys(reasons) as ReportReason[]).map((reason) => (
      <Reason
        key={reason}
        label={reasons[reason]}
        on={reason === chosen}
        disabled={disabled}
        onPress={() => onChoose(reason)}
      />
    ))}
  </View>
);

interface ReasonProps {
  label: string;
  on: boolean;
  disabled?: boolean;
  onPress: () => void;
}

function Reason({ label, on, disabled, onPress }: ReasonProps) {
  const palette = usePalette();
  return (
    <Touchable
      role="radio"
      aria-checked={on}
      label={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.reason, on && { backgroundColor: palette.selected }]}
    >
      <View style={[styles.ring, { borderColor: on ? palette.brand : palette.hint }]}>
        {on ? <View style={[styles.dot, { backgroundColor: palette.brand }]} /> : null}
      </View>
      <Text strong={on}>{label}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  reason: {
    height: 48,
    paddingHorizontal: spacing.md,
    borderRadius: radius.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
