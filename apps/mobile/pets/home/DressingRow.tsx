import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColorScheme, usePalette } from '../../shared/ColorScheme';
import { Icon, type IconName } from '../../shared/Icon';
import { Text } from '../../shared/Text';
import { Touchable } from '../../shared/Touchable';
import { radius, spacing } from '../../shared/theme';

const tones = {
  purple: { tile: '#f3e8ff', glyph: '#7c68d8', glyphInDark: '#b3a6f0' },
  green: { tile: '#ecfcf4', glyph: '#41a17a', glyphInDark: '#7dd3aa' },
  gold: { tile: '#faf5e8', glyph: '#987f42', glyphInDark: '#d9bd74' },
};

interface DressingRowProps {
  icon: IconName;
  tone: keyof typeof tones;
  title: string;
  text: string;
  /** At the right end. */
  children: ReactNode;
  first?: boolean;
  label?: string;
  hint?: string;
  disabled?: boolean;
  /** Without it only what stands at the right end can be pressed. */
  onPress?: () => void;
}

export function DressingRow({
  icon,
  tone,
  title,
  text,
  children,
  first,
  label = title,
  hint,
  disabled,
  onPress,
}: DressingRowProps) {
  const palette = usePalette();
  const { isDark } = useColorScheme();
  const { tile, glyph, glyphInDark } = tones[tone];
  const content = (
    <>
      <View style={[styles.tile, { backgroundColor: isDark ? palette.soft : tile }]}>
        <Icon name={icon} size={18} color={isDark ? glyphInDark : glyph} />
      </View>
      <View
        style={[
          styles.rest,
          !first && { borderTopColor: palette.divider, borderTopWidth: StyleSheet.hairlineWidth },
        ]}
      >
        <View style={styles.words}>
          <Text>{title}</Text>
          <Text size="sm" tone="textSecondary">
            {text}
          </Text>
        </View>
        {children}
      </View>
    </>
  );
  return onPress ? (
    <Touchable
      label={label}
      accessibilityHint={hint}
      disabled={disabled}
      onPress={onPress}
      style={styles.row}
    >
      {content}
    </Touchable>
  ) : (
    <View style={styles.row}>{content}</View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingLeft: spacing.xl, gap: spacing.md },
  tile: {
    width: 28,
    height: 28,
    marginTop: 14,
    borderRadius: radius.sm,
    alignItems: 'center',
    justifyContent: 'center',
  },
  rest: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.lg,
    paddingVertical: 14,
    paddingRight: spacing.xl,
  },
  words: { flex: 1, gap: 2 },
});
