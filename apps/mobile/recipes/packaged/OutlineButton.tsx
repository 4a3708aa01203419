/*
 * Wraps AppButton as a bordered button in the palette's card colour. A caller's props come after
 * the ghost variant and its style after the styles here, so both can override the defaults.
 */
import { StyleSheet } from 'react-native';
import { AppButton, type AppButtonProps } from '../../shared/views/AppButton';
import { usePalette } from '../../shared/views/ColorScheme';

/** One of several actions of equal weight, side by side. */
export function OutlineButton({ style, ...props }: AppButtonProps) {
  const palette = usePalette();
  return (
    <AppButton
      variant="ghost"
      {...props}
      style={[styles.button, { backgroundColor: palette.card, borderColor: palette.line }, style]}
    />
  );
}

/**
 * In a wrapping row three of these fit side by side: 3 × 30% leaves a tenth for gaps, and growing
 * fills what remains.
 */
const styles = StyleSheet.create({
  button: { flexGrow: 1, flexBasis: '30%', paddingHorizontal: 6, borderWidth: 1 },
});
