/*
 * Draws an icon on a small rounded square, both coloured by a named tone. In light mode the tone
 * gives the square and the sign. In the dark each square takes the palette's `soft`, and the tone
 * shows only in the sign.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useColorScheme, usePalette } from './ColorScheme';
import { Icon, type IconName } from './Icon';
import { radius } from './theme';

const tones = {
  green: { tile: '#ecfcf4', glyph: '#41a17a', glyphInDark: '#7dd3aa' },
  blue: { tile: '#ecf7fc', glyph: '#4c92b3', glyphInDark: '#86c5e0' },
  gold: { tile: '#faf5e8', glyph: '#987f42', glyphInDark: '#d9bd74' },
  purple: { tile: '#f3e8ff', glyph: '#7c68d8', glyphInDark: '#b3a6f0' },
  slate: { tile: '#f1f5f9', glyph: '#6b7280', glyphInDark: '#a3b0ab' },
};

/**
 * Taken from the table, so a new row there is a new tone that callers can name.
 */
export type TileTone = keyof typeof tones;

interface IconTileProps {
  icon: IconName;
  tone: TileTone;
  /** Of the sign; the tile is 28. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** The coloured square at the left of a row that leads somewhere. */
export function IconTile({ icon, tone, size = 20, style }: IconTileProps) {
  const palette = usePalette();
  // Asked apart from the palette: a `PaletteProvider` changes `soft` but not which glyph colour is
  // chosen.
  const { isDark } = useColorScheme();
  const { tile, glyph, glyphInDark } = tones[tone];
  return (
    <View style={[styles.tile, { backgroundColor: isDark ? palette.soft : tile }, style]}>
      <Icon name={icon} size={size} color={isDark ? glyphInDark : glyph} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { width: 28, height: 28, borderRadius: radius.sm, alignItems: 'center', justifyContent: 'center' },
});
