import type { Ref } from 'react';
import {
  Platform,
  StyleSheet,
  Text as PlatformText,
  type TextProps as PlatformTextProps,
  type TextStyle,
} from 'react-native';
import { usePalette } from './ColorScheme';
import { systemFace, type Palette } from './theme';

const inBrowser = Platform.OS === 'web';

// Browsers draw what stands in a style sheet with less work than what each text brings along.
const sizes = StyleSheet.create({
  xl: { fontSize: 22, lineHeight: 30, fontWeight: '600' },
  lg: { fontSize: 17, lineHeight: 24, fontWeight: '600' },
  md: { fontSize: 15, lineHeight: 22 },
  sm: { fontSize: 13, lineHeight: 20 },
  xs: { fontSize: 11, lineHeight: 16 },
});

export type TextTone = {
  [Role in keyof Palette]: Role;
}[keyof Palette];

export interface TextProps extends PlatformTextProps {
  ref?: Ref<PlatformText>;
  size?: keyof typeof sizes;
  strong?: boolean;
  tone?: TextTone;
  /** Of a heading, for a browser's screen reader. By default what is smaller than a page's title stands below it. */
  level?: 1 | 2;
}

/** All text of the app. It keeps its size when the system's font size changes. */
export function Text({
  size = 'md',
  strong,
  tone = 'text',
  level = size === 'xl' ? 1 : 2,
  style,
  ...props
}: TextProps) {
  const palette = usePalette();
  return (
    <PlatformText
      {...props}
      {...(inBrowser && props.role === 'heading' ? { 'aria-level': level } : null)}
      allowFontScaling={false}
      maxFontSizeMultiplier={1}
      // No character stands alone on the last line.
      lineBreakStrategyIOS="push-out"
      textBreakStrategy="balanced"
      style={[styles.face, sizes[size], { color: palette[tone] }, strong && styles.strong, style]}
    />
  );
}

/** For a narrow text: where no character may stand alone on the last line, Safari takes a line more than it needs. */
export const fewestLines = (inBrowser ? { textWrapStyle: 'auto' } : undefined) as TextStyle | undefined;

const styles = StyleSheet.create({
  // Browsers let no text get narrower than its longest word, which would push away what stands beside it.
  face: {
    fontFamily: systemFace,
    minWidth: 0,
    ...(inBrowser ? { textWrapStyle: 'pretty' } : null),
  },
  strong: { fontWeight: '600' },
});
