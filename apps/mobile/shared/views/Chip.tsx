import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions } from 'react-native';
import { usePalette } from './ColorScheme';
import { Icon } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface ChipProps {
  label: string;
  /** What a screen reader says where the label alone is too short to tell. */
  spoken?: string;
  /** What a tap does, for a screen reader. */
  hint?: string;
  on?: boolean;
  /** One of several, of which one can be chosen. */
  radio?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  icon?: ReactNode;
  /** It opens a list to choose from. */
  menu?: boolean;
  /** It shows or hides something on the page. */
  expanded?: boolean;
  /** Its work runs: a spinner stands in place of its words. */
  busy?: boolean;
  /** A tick marks it while it is on. */
  ticked?: boolean;
  /** Shares its row equally with the other chips. */
  grow?: boolean;
}

export function Chip({
  label,
  spoken = label,
  hint,
  on = false,
  radio,
  onPress,
  disabled,
  icon,
  menu,
  expanded,
  busy,
  ticked,
  grow,
}: ChipProps) {
  const palette = usePalette();
  const tight = useWindowDimensions().width < 375 && grow;
  return (
    <Touchable
      label={spoken}
      accessibilityHint={hint}
      {...(radio
        ? { role: 'radio', 'aria-checked': on }
        : expanded === undefined
          ? { 'aria-pressed': on }
          : { 'aria-expanded': expanded })}
      aria-busy={busy}
      onPress={onPress}
      disabled={disabled || busy}
      hitSlop={6}
      style={[
        styles.chip,
        grow && styles.grow,
        on
          ? { backgroundColor: palette.selected, borderColor: palette.brand }
          : { backgroundColor: palette.card, borderColor: palette.line },
      ]}
    >
      {busy ? (
        <ActivityIndicator size="small" color={palette.brand} style={styles.spinner} />
      ) : (
        <>
          {ticked && on ? <Icon name="check" size={14} color={palette.brandText} /> : icon}
          <Text
            size="sm"
            strong={on}
            tone={on ? 'brandText' : 'text'}
            numberOfLines={1}
            style={tight && styles.tight}
          >
            {label}
          </Text>
          {menu ? (
            <Icon name="caret-down" size={14} color={on ? palette.brandText : palette.textSecondary} />
          ) : null}
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    height: 32,
    paddingHorizontal: 14,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
  },
  spinner: { minWidth: 40 },
  tight: { fontSize: 12 },
  grow: { flex: 1, paddingHorizontal: 0, justifyContent: 'center' },
});
