/*
 * Draws a round plus button in the bottom right corner, above the safe area. It shows no words, so
 * the label is what tells a screen reader what gets added.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';

interface AddButtonProps {
  label: string;
  onPress: () => void;
  /** Where it stands on a page whose end isn't free. */
  style?: StyleProp<ViewStyle>;
}

/** Floats over the end of a list to which one can add. */
export function AddButton({ label, onPress, style }: AddButtonProps) {
  const palette = usePalette();
  const insets = useSafeAreaInsets();
  // The caller's style comes last and can override the place: a bottom given there replaces the
  // inset plus spacing.lg worked out here.
  return (
    <Touchable
      label={label}
      onPress={onPress}
      style={[styles.button, { bottom: insets.bottom + spacing.lg, backgroundColor: palette.brand }, style]}
    >
      <Icon name="plus" size={26} color="#ffffff" />
    </Touchable>
  );
}

/**
 * Absolute, so the button takes no room in the page; a radius of 26 makes the 52 square a circle.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: spacing.lg,
    width: 52,
    height: 52,
    borderRadius: 26,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 6px 16px rgba(47, 125, 95, 0.28)',
  },
});
