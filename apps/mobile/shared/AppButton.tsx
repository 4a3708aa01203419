/*
 * Draws a button in one of several looks, with an optional icon before its label. The variant
 * picks a pair of colours from a table built for the current palette; the background goes to the
 * touchable, the other colour to the icon and the label. While it loads, a spinner takes the place
 * of both and touches are off.
 */
import { ActivityIndicator, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import type { ReactNode } from 'react';
import { usePalette } from './ColorScheme';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { colors, radius, type Palette } from './theme';

/**
 * A function, because some looks need the palette of the moment. The others take fixed colours and
 * stay the same in both schemes. The keys are also the allowed values of `variant`, so a new entry
 * here is at once a new variant.
 */
const looks = (palette: Palette) => ({
  primary: { backgroundColor: colors.brand, color: '#ffffff' },
  secondary: { backgroundColor: colors.brandSoft, color: colors.brandDark },
  ghost: { backgroundColor: 'transparent', color: colors.brandDark },
  danger: { backgroundColor: colors.danger, color: '#ffffff' },
  /** For what stands beside the main action, in the colours of the page. */
  plain: { backgroundColor: palette.soft, color: palette.text },
  plainDanger: { backgroundColor: palette.soft, color: palette.danger },
});

export interface AppButtonProps {
  label: string;
  /** What a screen reader says where the label alone is too short to tell. */
  spoken?: string;
  onPress?: () => void;
  /**
   * Disables the button by itself, whatever `disabled` says; the spoken label stays although the
   * visible one is gone.
   */
  loading?: boolean;
  disabled?: boolean;
  variant?: keyof ReturnType<typeof looks>;
  /** 48 high, for the button that closes a sheet or a form. */
  tall?: boolean;
  /**
   * Gets the label's colour, so that the icon matches it in any variant.
   */
  icon?: (color: string) => ReactNode;
  /**
   * Applied last, so it wins over the height, the padding and even the variant's background.
   */
  style?: StyleProp<ViewStyle>;
}

export function AppButton({
  label,
  spoken = label,
  onPress,
  loading,
  disabled,
  variant = 'primary',
  tall,
  icon,
  style,
}: AppButtonProps) {
  const { backgroundColor, color } = looks(usePalette())[variant];
  return (
    <Touchable
      label={spoken}
      onPress={onPress}
      disabled={loading || disabled}
      aria-busy={loading}
      style={[styles.button, tall && styles.tall, { backgroundColor }, style]}
    >
      {loading ? (
        <ActivityIndicator size="small" color={color === '#ffffff' ? color : colors.brand} />
      ) : (
        <>
          {icon?.(color)}
          <Text numberOfLines={1} style={[styles.label, { color }]}>
            {label}
          </Text>
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 42,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: radius.md,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  tall: { minHeight: 48 },
  label: { fontSize: 14, lineHeight: 20, fontWeight: '700' },
});
