import { useId, useState, type ReactNode, type Ref } from 'react';
import {
  Platform,
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import { useSpoken } from '../device/useSpoken';
import { useColorScheme, usePalette } from '../views/ColorScheme';
import { Text } from '../views/Text';
import { figureFont, radius, smallestTyped, systemFace } from '../views/theme';

interface TextFieldProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInput>;
  /** Stands above the field, and is what a screen reader says. */
  label?: string;
  /** Replaces the hint below the field and turns its border red. */
  error?: string;
  hint?: string;
  /** Tells how much of `maxLength` is used: beside the label, or without one in the field's corner. */
  counted?: boolean;
  /** Says so beside the label. */
  required?: boolean;
  /**
   * Holds a few Chinese characters. An iPhone would count the letters of a word that is still being composed
   * towards `maxLength`, so there the text is cut when the field is left.
   */
  short?: boolean;
  /** The text that a page is about. */
  large?: boolean;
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

export function TextField({
  ref,
  label,
  error,
  hint,
  counted,
  required,
  short,
  large,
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
  const belowId = useId();
  useSpoken(error || undefined);
  const lineHeight = large ? 28 : 22;
  const count = counted ? `${props.value?.length ?? 0}/${props.maxLength}` : undefined;
  const cutLater = short && Platform.OS === 'ios' ? props.maxLength : undefined;
  const inCorner = count && !label;
  const mark = required ? '必填' : count;
  return (
    <View style={style}>
      {label ? (
        <View style={styles.label}>
          <Text size="sm" tone="textSecondary">
            {label}
          </Text>
          {mark ? (
            <Text size="sm" tone="textSecondary">
              {mark}
            </Text>
          ) : null}
        </View>
      ) : null}
      <View
        style={[
          styles.field,
          props.multiline && [styles.multiline, { minHeight: lines * lineHeight + 24 }],
          look === 'bare' && styles.bare,
          inCorner && styles.aboveCount,
          large && styles.large,
          { borderColor: error ? palette.over : line, backgroundColor: paper },
        ]}
      >
        {before}
        <TextInput
          aria-label={required ? `${label}，必填` : (label ?? props.placeholder)}
          {...props}
          // What stands below belongs to the field, also for who can't see where it stands.
          {...(Platform.OS === 'web'
            ? { 'aria-invalid': Boolean(error), 'aria-describedby': below ? belowId : undefined }
            : { accessibilityHint: error || props.accessibilityHint || hint })}
          maxLength={cutLater ? undefined : props.maxLength}
          ref={ref}
          // Browsers know only this.
          blurOnSubmit={props.submitBehavior === 'submit' ? false : undefined}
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
            if (cutLater && props.value) props.onChangeText?.(props.value.slice(0, cutLater));
            onBlur?.(event);
          }}
          style={[
            styles.input,
            props.multiline && [styles.multilineInput, { lineHeight, minHeight: lines * lineHeight }],
            look === 'bare' && styles.atEnd,
            large && styles.largeInput,
            figure && styles.figure,
            { color: palette.text },
          ]}
        />
        {after}
        {inCorner ? (
          <Text size="xs" tone="textSecondary" style={styles.count}>
            {count}
          </Text>
        ) : null}
      </View>
      {below ? (
        <Text
          id={belowId}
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
    fontSize: smallestTyped ?? 15,
    // With a browser's own style the ring is drawn whatever its width.
    outlineStyle: 'solid',
    outlineWidth: 0,
    // Phones end a long placeholder so by themselves; a browser cuts a character in two.
    ...(Platform.OS === 'web' ? { textOverflow: 'ellipsis' } : null),
  },
  multilineInput: { textAlignVertical: 'top' },
  large: { borderRadius: radius.lg },
  largeInput: { fontSize: 17 },
  aboveCount: { paddingBottom: 30 },
  count: { position: 'absolute', right: 14, bottom: 10 },
  below: { marginTop: 4 },
});
