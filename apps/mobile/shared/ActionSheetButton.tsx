/*
 * Draws one full-width action row, an icon followed by its text, and hands the touch on to
 * `onPress`. `danger` switches surface, icon and text together to the palette's danger colours, so
 * the three can't disagree.
 */
import { StyleSheet } from 'react-native';
import { usePalette } from './ColorScheme';
import { Icon, type IconName } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { radius, spacing } from './theme';

interface ActionSheetButtonProps {
  icon: IconName;
  /**
   * Serves as the visible text and as the label given to `Touchable`.
   */
  label: string;
  danger?: boolean;
  onPress: () => void;
}

/** One of the things that can be done, in a sheet that offers several. */
export function ActionSheetButton({ icon, label, danger, onPress }: ActionSheetButtonProps) {
  const palette = usePalette();
  return (
    <Touchable
      label={label}
      onPress={onPress}
      style={[styles.row, { backgroundColor: danger ? palette.dangerSoft : palette.soft }]}
    >
      <Icon name={icon} size={20} color={danger ? palette.dangerText : palette.brandText} />
      <Text tone={danger ? 'dangerText' : 'text'}>{label}</Text>
    </Touchable>
  );
}

/**
 * The gap between rows is each row's own bottom margin, so the last row leaves one too.
 */
const styles = StyleSheet.create({
  row: {
    height: 52,
    marginBottom: spacing.sm,
    paddingHorizontal: spacing.lg,
    borderRadius: radius.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
});
