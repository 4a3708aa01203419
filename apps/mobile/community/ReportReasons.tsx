/*
 * Shows the reasons for a report as a radio group and hands the chosen one to the parent. Rows and
 * wordings come from one table, where `words` picks the short or the full text. No choice is kept
 * here: a press calls `onChoose`, and the mark moves once the parent passes the new `chosen` back.
 */
import type { ReportReason } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../shared/views/ColorScheme';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';

/** In the order shown; on a person's page in more words than over the feed. */
const REASONS: Record<ReportReason, { short: string; full: string }> = {
  spam: { short: '垃圾广告', full: '广告或垃圾信息' },
  inappropriate: { short: '不适宜内容', full: '不友善或不当内容' },
  false_information: { short: '虚假信息', full: '虚假信息' },
  harassment: { short: '骚扰攻击', full: '骚扰或人身攻击' },
  other: { short: '其他原因', full: '其他' },
};

interface ReportReasonsProps {
  words: 'short' | 'full';
  /**
   * Left undefined it equals no row, so the group begins without a mark.
   */
  chosen?: ReportReason;
  onChoose: (reason: ReportReason) => void;
  disabled?: boolean;
}

/**
 * Object.keys follows the order in which the table is written, so moving a line there moves the
 * row on screen. The cast is needed because Object.keys is typed as plain strings.
 */
export const ReportReasons = ({ words, chosen, onChoose, disabled }: ReportReasonsProps) => (
  <View role="radiogroup" aria-label="举报原因">
    {(Object.keys(REASONS) as ReportReason[]).map((reason) => (
      <Reason
        key={reason}
        label={REASONS[reason][words]}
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

/**
 * The radii are half the sides, 10 of 20 and 5 of 10, which makes ring and dot round; a new size
 * needs a new radius.
 */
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
