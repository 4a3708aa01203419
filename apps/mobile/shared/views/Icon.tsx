import { Text, type ColorValue, type StyleProp, type TextStyle } from 'react-native';
import { ICON_MAP, iconGlyphs } from './iconGlyphs';

export type IconName = keyof typeof iconGlyphs;

interface GlyphProps {
  size?: number;
  color?: ColorValue;
  style?: StyleProp<TextStyle>;
}

interface IconProps extends GlyphProps {
  name: IconName;
}

/** Stands beside text in a row, not inside the text: there it would sit too high. */
export function Icon({ name, size = 20, ...look }: IconProps) {
  return <Glyph glyph={iconGlyphs[name]} size={size} {...look} />;
}

interface IconfontTextProps extends GlyphProps {
  className: string;
}

/** An icon by its class name, such as "iconfont icon-shouye"; nothing when there is no such icon. */
export function IconfontText({ className, size = 16, ...look }: IconfontTextProps) {
  const name = className.split(/\s+/).find((piece) => piece.startsWith('icon-'));
  const glyph = name && Object.hasOwn(ICON_MAP, name) ? ICON_MAP[name] : undefined;
  return glyph ? <Glyph glyph={glyph} size={size} {...look} /> : null;
}

/** Icons only accompany words, so screen readers pass over them. */
function Glyph({ glyph, size, color, style }: GlyphProps & { glyph: string; size: number }) {
  return (
    <Text
      allowFontScaling={false}
      selectable={false}
      accessible={false}
      aria-hidden
      style={[fixed, { fontSize: size, lineHeight: size, width: size, color }, style]}
    >
      {glyph}
    </Text>
  );
}

const fixed: TextStyle = {
  fontFamily: 'iconfont',
  // Inside bold text the face would be thickened artificially.
  fontWeight: 'normal',
  fontStyle: 'normal',
  includeFontPadding: false,
  flexShrink: 0,
};
