import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { usePalette } from './ColorScheme';
import { Text } from './Text';
import { colors, radius, type Palette } from './theme';
import { Touchable } from './Touchable';

const looks = (palette: Palette) => ({
  primary: { backgroundColor: palette.brand, color: '#ffffff' },
  secondary: { backgroundColor: palette.selected, color: palette.quietAction },
  ghost: { backgroundColor: 'transparent', color: palette.quietAction },
  danger: { backgroundColor: colors.danger, color: '#ffffff' },
  /** For what stands beside the main action, in the colours of the page. */
  plain: { backgroundColor: palette.soft, color: palette.text },
  /** Leads to something that can't be undone, and is asked about first. */
  softDanger: { backgroundColor: palette.dangerSoft, color: palette.dangerText },
  plainDanger: { backgroundColor: palette.soft, color: palette.danger },
});

export interface AppButtonProps {
  /** May be empty beside an icon that is `spoken`. */
  label: string;
  /** What a screen reader says where the label alone is too short to tell. */
  spoken?: string;
  /** What it says after that, for a label that changes with what the button would do, or tells why it can't. */
  state?: string;
  onPress?: () => void;
  busy?: boolean;
  disabled?: boolean;
  variant?: keyof ReturnType<typeof looks>;
  /** 48 high, for the button that closes a sheet or a form. */
  tall?: boolean;
  /** Round and 34 high, inside a row or beside a title. */
  small?: boolean;
  icon?: (color: string) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function AppButton({
  label,
  spoken = label,
  state,
  onPress,
  busy,
  disabled,
  variant = 'primary',
  tall,
  small,
  icon,
  style,
}: AppButtonProps) {
  const palette = usePalette();
  const { backgroundColor, color } = looks(palette)[variant];
  return (
    <Touchable
      label={spoken}
      spoken={state}
      onPress={onPress}
      disabled={busy || disabled}
      aria-busy={busy}
      hitSlop={small ? 5 : undefined}
      style={[styles.button, tall && styles.tall, small && styles.small, { backgroundColor }, style]}
    >
      {busy ? (
        <ActivityIndicator size="small" color={color === '#ffffff' ? color : palette.brand} />
      ) : (
        <>
          {icon?.(color)}
          {label ? (
            <Text numberOfLines={1} style={[styles.label, small && styles.smallLabel, { color }]}>
              {label}
            </Text>
          ) : null}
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
  small: { alignSelf: 'center', minHeight: 34, paddingVertical: 6, borderRadius: 17, gap: 5 },
  label: { fontSize: 14, lineHeight: 20, fontWeight: '700' },
  smallLabel: { fontSize: 13 },
});
