/*
 * Draws a full row that acts as a button, with an icon, a label on one line and a caret at its
 * end. The label is both shown and given to the touch area, so a text cut off on screen is still
 * passed on whole.
 */
import { StyleSheet } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon, type IconName } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

interface FieldButtonProps {
  label: string;
  icon: IconName;
  /**
   * Also takes the caret away, so that the row no longer looks as if it led somewhere.
   */
  disabled?: boolean;
  onPress: () => void;
}

/** A soft row as high as a field that leads somewhere else. */
export function FieldButton({ label, icon, disabled, onPress }: FieldButtonProps) {
  const palette = usePalette();
  return (
    <Touchable
      label={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, { backgroundColor: palette.soft }]}
    >
      <Icon name={icon} size={20} color={palette.textSecondary} />
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      {disabled ? null : <Icon name="caret-right-bold" size={12} color={palette.hint} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 48,
    borderRadius: radius.md,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  label: { flex: 1 },
});
