import { useState, type ReactNode, type Ref } from 'react';
import {
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import { useColorScheme, usePalette } from './ColorScheme';
import { Text } from './Text';
import { figureFont, radius, systemFace } from './theme';

interface TextFieldProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInput>;
  /** Stands above the field, and is what a screen reader says. */
  label?: string;
  /** Replaces the hint below the field and turns its border red. */
  error?: string;
  hint?: string;
  /** Tells beside the label how much of `maxLength` is used. */
  counted?: boolean;
  /** So high a field for longer texts is at least. */
  lines?: number;
  before?: ReactNode;
  after?: ReactNode;
  /** A search inside a card is soft, without a line. A value at the end of a row has neither line nor paper. */
  look?: 'soft' | 'bare';
  /** A short value that stands in the middle as a figure, such as a time. */
  figure?: boolean;
  style?: StyleProp<ViewStyle>;
}

const LINE = 22;

export function TextField({
  ref,
  label,
  error,
  hint,
  counted,
  lines = 3,
  before,
  after,
  look,
  figure,
  style,
  onFocus,
  onBlur,
  ...props
}: TextFieldProps) {
  const palette = usePalette();
  const { isDark } = useColorScheme();
  const [focused, setFocused] = useState(false);
  const paper = look === 'bare' ? 'transparent' : look === 'soft' ? palette.soft : palette.card;
  const line = focused ? palette.brand : look ? paper : palette.line;
  const below = error || hint;
  return (
    <View style={style}>
      {label ? (
        <View style={styles.label}>
          <Text size="sm" tone="textSecondary">
            {label}
          </Text>
          {counted ? (
            <Text size="sm" tone="textSecondary">{`${props.value?.length ?? 0}/${props.maxLength}`}</Text>
          ) : null}
        </View>
      ) : null}
      <View
        style={[
          styles.field,
          props.multiline && [styles.multiline, { minHeight: lines * LINE + 24 }],
          look === 'bare' && styles.bare,
          { borderColor: error ? palette.over : line, backgroundColor: paper },
        ]}
      >
        {before}
        <TextInput
          aria-label={label ?? props.placeholder}
          {...props}
          ref={ref}
          allowFontScaling={false}
          maxFontSizeMultiplier={1}
          placeholderTextColor={palette.hint}
          selectionColor={palette.brand}
          keyboardAppearance={isDark ? 'dark' : 'light'}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
          style={[
            styles.input,
            props.multiline && [styles.multilineInput, { minHeight: lines * LINE }],
            look === 'bare' && styles.atEnd,
            figure && styles.figure,
            { color: palette.text },
          ]}
        />
        {after}
      </View>
      {below ? (
        <Text
          size="xs"
          tone={error ? 'over' : 'textSecondary'}
          role={error ? 'alert' : undefined}
          style={styles.below}
        >
          {below}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 6, flexDirection: 'row', justifyContent: 'space-between' },
  field: {
    height: 48,
    borderWidth: 1,
    borderRadius: radius.md,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
  },
  bare: { height: 44, paddingHorizontal: 8 },
  atEnd: { textAlign: 'right' },
  figure: { textAlign: 'center', fontFamily: figureFont.strong, fontSize: 22 },
  multiline: { height: undefined, alignItems: 'flex-start', paddingVertical: 12 },
  // Without the width a browser's input refuses to become narrower than twenty letters.
  input: {
    flex: 1,
    width: '100%',
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontFamily: systemFace,
    fontSize: 15,
    // With a browser's own style the ring is drawn whatever its width.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  multilineInput: { lineHeight: LINE, textAlignVertical: 'top' },
  below: { marginTop: 4 },
});
