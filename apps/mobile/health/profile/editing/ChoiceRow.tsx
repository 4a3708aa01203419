/*
 * Draws a single pressable row with a tick mark, as a checkbox or, with `radio` set, as a radio
 * button. The row keeps no state: `on` comes in from the caller, and a press does nothing but call
 * `onPress`, so the mark moves once the caller passes a new `on`. Extra buttons come in as
 * children and sit beside the pressable part.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../../shared/views/ColorScheme';
import { Icon } from '../../../shared/views/Icon';
import { Text } from '../../../shared/views/Text';
import { spacing } from '../../../shared/views/theme';
import { Touchable } from '../../../shared/views/Touchable';

interface ChoiceRowProps {
  label: string;
  on: boolean;
  /** One of several that exclude each other: its mark is round and stands at the end. */
  radio?: boolean;
  /**
   * Leaves out the divider above the row, so a list has lines between its rows but none on top.
   */
  first?: boolean;
  onPress: () => void;
  /** Buttons for the row itself. */
  children?: ReactNode;
}

export function ChoiceRow({ label, on, radio, first, onPress, children }: ChoiceRowProps) {
  const palette = usePalette();
  // Built once and then placed before the label for a checkbox or after it for a radio.
  const mark = (
    <View
      style={[
        styles.mark,
        radio && styles.round,
        on ? { backgroundColor: palette.brand, borderColor: palette.brand } : { borderColor: palette.handle },
      ]}
    >
      {on ? <Icon name="check-bold" size={12} color="#ffffff" /> : null}
    </View>
  );
  // The children stand outside the Touchable, so a press on one of them is not also a press on the
  // row.
  return (
    <View style={[styles.row, !first && [styles.line, { borderTopColor: palette.divider }]]}>
      <Touchable
        role={radio ? 'radio' : 'checkbox'}
        aria-checked={on}
        label={label}
        onPress={onPress}
        style={styles.choice}
      >
        {radio ? null : mark}
        <Text strong={on} numberOfLines={2} style={styles.label}>
          {label}
        </Text>
        {radio ? mark : null}
      </Touchable>
      {children}
    </View>
  );
}

/**
 * The radius of `round` is half the 22 of `mark`, which makes the square a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  line: { borderTopWidth: StyleSheet.hairlineWidth },
  choice: {
    flex: 1,
    minWidth: 0,
    minHeight: 46,
    paddingVertical: spacing.sm,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  label: { flex: 1, minWidth: 0 },
  mark: {
    width: 22,
    height: 22,
    borderRadius: 6,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  round: { borderRadius: 11 },
});
