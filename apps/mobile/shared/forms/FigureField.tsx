import { useRef } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native';
import { useColorScheme, usePalette } from '../views/ColorScheme';
import { Text } from '../views/Text';
import { figureFont, smallestTyped } from '../views/theme';
import { Touchable } from '../views/Touchable';

interface FigureFieldProps extends Omit<TextInputProps, 'style'> {
  /** What a screen reader says. */
  label: string;
  value: string;
  unit: string;
  /** The one figure that a page is about. */
  large?: boolean;
}

const EXAMPLE = '#c3cdd6';

/** A standing figure that can be typed, as between the buttons of a `Stepper`. A long one shrinks. */
export function FigureField({ label, value, unit, large, placeholder = '0', ...props }: FigureFieldProps) {
  const palette = usePalette();
  const { isDark } = useColorScheme();
  const exampleColor = isDark ? palette.hint : EXAMPLE;
  const input = useRef<TextInput>(null);
  const isExample = large && !value;
  const fontSize = isExample
    ? 32
    : large
      ? Math.min(60, 300 / value.length)
      : Math.max(smallestTyped ?? 11, Math.min(18, 72 / value.length));
  const figure = [styles.figure, large && styles.largeFigure, { fontSize }];
  return (
    <Touchable
      accessible={false}
      role="none"
      tabIndex={-1}
      onPress={() => input.current?.focus()}
      style={[styles.field, large && styles.largeField]}
    >
      <View>
        {/* Gives the field the width of what is typed, so that the unit stands right behind it. */}
        <Text aria-hidden numberOfLines={1} style={[figure, styles.measure]}>
          {value || placeholder}
        </Text>
        <TextInput
          {...props}
          ref={input}
          value={value}
          placeholder={placeholder}
          aria-label={label}
          allowFontScaling={false}
          maxFontSizeMultiplier={1}
          placeholderTextColor={isExample ? exampleColor : palette.hint}
          selectionColor={palette.brand}
          keyboardAppearance={isDark ? 'dark' : 'light'}
          style={[StyleSheet.absoluteFill, figure, styles.input, { color: palette.text }]}
        />
      </View>
      <Text
        size={large ? 'md' : 'sm'}
        tone="textSecondary"
        style={[styles.unit, large && styles.largeUnit, isExample && { color: exampleColor }]}
      >
        {unit}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  field: {
    alignSelf: 'stretch',
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  // The room at both sides is the caret's.
  figure: { paddingHorizontal: 2, lineHeight: 24, fontFamily: figureFont.strong },
  // The face is a fifth higher than the figure; phones cut what a lower line leaves out.
  largeField: { height: 72, alignItems: 'flex-end' },
  largeFigure: { lineHeight: 72, paddingHorizontal: 4, fontFamily: figureFont.medium },
  largeUnit: { marginLeft: 4, marginBottom: 14 },
  measure: { opacity: 0 },
  input: {
    paddingVertical: 0,
    width: '100%',
    textAlign: 'center',
    // With a browser's own style the ring is drawn whatever its width, and covers the unit.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  unit: { marginLeft: 1, fontFamily: figureFont.regular },
});
