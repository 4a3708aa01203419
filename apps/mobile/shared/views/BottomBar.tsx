import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from '../forms/useKeyboardHeight';
import { usePalette } from './ColorScheme';
import { Icon, type IconName } from './Icon';
import { Text } from './Text';
import { spacing } from './theme';
import { Touchable } from './Touchable';

const CORNER = 18;

interface BottomBarProps {
  /** Buttons in one row, each 48 high (`tall`). */
  children: ReactNode;
  /** A quiet way out below them. */
  link?: { label: string; icon?: IconName; onPress: () => void };
}

/** The actions of a page, below its scroll view, whose content ends with `bottomBarRoom`. */
export function BottomBar({ children, link }: BottomBarProps) {
  const palette = usePalette();
  const insets = useSafeAreaInsets();
  // The system's own bar lies behind the keyboard.
  const below = useKeyboardHeight() ? 0 : insets.bottom;
  return (
    <View
      style={[
        styles.bar,
        {
          backgroundColor: palette.sheet,
          borderColor: palette.line,
          paddingBottom: Math.max(below, link ? spacing.xs : spacing.md),
        },
      ]}
    >
      <View style={styles.row}>{children}</View>
      {link ? (
        <Touchable label={link.label} onPress={link.onPress} hitSlop={{ bottom: 8 }} style={styles.link}>
          {link.icon ? <Icon name={link.icon} size={16} color={palette.textSecondary} /> : null}
          <Text size="sm" tone="textSecondary" numberOfLines={1}>
            {link.label}
          </Text>
        </Touchable>
      ) : null}
    </View>
  );
}

/** So much of the page lies behind the bar's round corners. */
export const bottomBarRoom = CORNER + spacing.lg;

const styles = StyleSheet.create({
  bar: {
    marginTop: -CORNER,
    marginHorizontal: -StyleSheet.hairlineWidth,
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    borderWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: 0,
    paddingHorizontal: spacing.lg,
    paddingTop: spacing.md,
  },
  row: { flexDirection: 'row', gap: spacing.md },
  link: {
    height: 40,
    alignSelf: 'center',
    paddingHorizontal: spacing.lg,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
});
