/*
 * Draws a small pill with one line of text. A tone names two palette entries, one for the fill and
 * one for the text, and they are looked up at render, so a badge follows the colour scheme.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from './ColorScheme';
import { Text } from './Text';
import type { Palette } from './theme';

/**
 * Holds palette keys, not colours. `as const` keeps them as exact names, and `satisfies` makes a
 * misspelt key a compile error.
 */
const tones = {
  grey: { fill: 'soft', ink: 'textSecondary' },
  green: { fill: 'selected', ink: 'brandText' },
  amber: { fill: 'warm', ink: 'warmText' },
  red: { fill: 'dangerSoft', ink: 'dangerText' },
} as const satisfies Record<string, { fill: keyof Palette; ink: keyof Palette }>;

/** A word about the thing beside it: where it comes from, or how it stands. */
export function Badge({ label, tone = 'grey' }: { label: string; tone?: keyof typeof tones }) {
  const palette = usePalette();
  const { fill, ink } = tones[tone];
  return (
    <View style={[styles.badge, { backgroundColor: palette[fill] }]}>
      <Text size="xs" tone={ink} numberOfLines={1}>
        {label}
      </Text>
    </View>
  );
}

/**
 * The radius is half the height, which rounds the ends fully. Without `flexShrink: 0` a long text
 * in the same row could squeeze the badge.
 */
const styles = StyleSheet.create({
  badge: { height: 20, borderRadius: 10, paddingHorizontal: 8, justifyContent: 'center', flexShrink: 0 },
});
