/*
 * Draws a small rounded label, with an icon before the text if one is given. Its tone names a fill
 * and an ink by palette key, and both are looked up in the current palette at each render.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from './ColorScheme';
import { Icon, type IconName } from './Icon';
import { Text } from './Text';
import type { Palette } from './theme';

/**
 * `as const` keeps the key names literal so that they can index the palette, while `satisfies`
 * rejects a name that the palette lacks.
 */
const tones = {
  grey: { fill: 'soft', ink: 'textSecondary' },
  green: { fill: 'selected', ink: 'brandText' },
  amber: { fill: 'warm', ink: 'warmText' },
  red: { fill: 'dangerSoft', ink: 'dangerText' },
} as const satisfies Record<string, { fill: keyof Palette; ink: keyof Palette }>;

export type BadgeTone = keyof typeof tones;

interface BadgeProps {
  label: string;
  tone?: BadgeTone;
  /** Beside the title of a card or a page. */
  large?: boolean;
  icon?: IconName;
}

/** A word about the thing beside it: where it comes from, or how it stands. */
export function Badge({ label, tone = 'grey', large, icon }: BadgeProps) {
  const palette = usePalette();
  const { fill, ink } = tones[tone];
  return (
    <View style={[styles.badge, large && styles.large, { backgroundColor: palette[fill] }]}>
      {icon ? <Icon name={icon} size={14} color={palette[ink]} /> : null}
      <Text size={large ? 'sm' : 'xs'} tone={ink} numberOfLines={1}>
        {label}
      </Text>
    </View>
  );
}

/**
 * Each radius is half the height, 10 of 20 and 13 of 26, which keeps the ends fully round; change
 * them together.
 */
const styles = StyleSheet.create({
  badge: {
    height: 20,
    borderRadius: 10,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    flexShrink: 0,
  },
  large: { height: 26, borderRadius: 13, paddingHorizontal: 10 },
});
