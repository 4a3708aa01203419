import { StyleSheet, useWindowDimensions, type StyleProp, type TextStyle } from 'react-native';
import { Text, type TextTone } from './Text';
import { figureFont } from './theme';

const sizes = {
  60: { lineHeight: 56, letterSpacing: -0.5, unit: 15 },
  32: { lineHeight: 38, letterSpacing: 0, unit: 15 },
  22: { lineHeight: 28, letterSpacing: 0, unit: 13 },
  18: { lineHeight: 24, letterSpacing: 0, unit: 13 },
  15: { lineHeight: 22, letterSpacing: 0, unit: 11 },
  13: { lineHeight: 20, letterSpacing: 0, unit: 13 },
} as const;

/** All figures have room on a screen this wide. On narrower ones they get smaller with it, as a cut one is a wrong one. */
const WIDE_ENOUGH = 345;

interface FigureProps {
  value: string | number;
  unit?: string;
  size?: keyof typeof sizes;
  tone?: TextTone;
  style?: StyleProp<TextStyle>;
}

/** A standing figure with its unit one step smaller and grey. A long one shrinks before it would wrap. */
export function Figure({ value, unit, size = 22, tone = 'text', style }: FigureProps) {
  const { width } = useWindowDimensions();
  const scale = Math.min(1, width / WIDE_ENOUGH);
  const { unit: unitSize, ...line } = sizes[size];
  const text = String(value);
  const shrunk = size >= 32 && text.length > 5 ? Math.round((size * 5) / text.length) : size;
  const { fontSize = shrunk, lineHeight = line.lineHeight } = StyleSheet.flatten(style) ?? {};
  const fontFamily = size === 60 ? figureFont.medium : figureFont.strong;
  return (
    <Text
      tone={tone}
      numberOfLines={1}
      adjustsFontSizeToFit={scale < 1}
      style={[line, { fontFamily }, style, inLine(fontSize * scale, lineHeight)]}
    >
      {text}
      {unit ? (
        <Text
          tone="textSecondary"
          style={{ fontSize: unitSize * scale, fontFamily: figureFont.regular, letterSpacing: 0 }}
        >
          {`${size === 60 ? '\u2009\u2009' : '\u2009'}${unit}`}
        </Text>
      ) : null}
    </Text>
  );
}

/** Phones cut a face that is higher than its line, so the line grows, and takes no more room for it. */
function inLine(fontSize: number, room: number): TextStyle {
  const lineHeight = Math.max(room, Math.ceil(fontSize * 1.2));
  return lineHeight > room
    ? { fontSize, lineHeight, marginVertical: (room - lineHeight) / 2 }
    : { fontSize, lineHeight };
}
