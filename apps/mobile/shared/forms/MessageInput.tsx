import type { ReactNode, Ref } from 'react';
import {
  ActivityIndicator,
  Platform,
  StyleSheet,
  TextInput,
  View,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { endsWord } from '../device/composing';
import { useColorScheme, usePalette } from '../views/ColorScheme';
import { Icon, type IconName } from '../views/Icon';
import { Text } from '../views/Text';
import { smallestTyped, systemFace } from '../views/theme';
import { Touchable } from '../views/Touchable';

export interface MessageInputProps {
  value: string;
  onChange: (text: string) => void;
  onSend: () => void;
  placeholder?: string;
  /** What a screen reader says for the field and for the button. */
  label: string;
  sendLabel?: string;
  maxLength?: number;
  sending?: boolean;
  /** There is something to send; by default any word. */
  ready?: boolean;
  icon?: IconName;
  /** Stands in place of the round one. */
  button?: ReactNode;
  /** One line, which the keyboard's own key sends. */
  short?: boolean;
  /** A long placeholder is cut off. It would make the field higher until something is typed. */
  shortHint?: boolean;
  /** That key sends several lines, too, and one goes on writing. */
  keySends?: boolean;
  onFocus?: () => void;
  ref?: Ref<TextInput>;
}

/** A field that grows with its text and the button that sends it, laid into a row. */
export function MessageInput({
  value,
  onChange,
  onSend,
  placeholder = '说点什么…',
  label,
  sendLabel = '发送',
  maxLength,
  sending,
  ready = Boolean(value.trim()),
  icon = 'send',
  button,
  short,
  keySends,
  shortHint,
  onFocus,
  ref,
}: MessageInputProps) {
  const palette = usePalette();
  const { isDark } = useColorScheme();
  return (
    <>
      <View style={styles.place}>
        <TextInput
          ref={ref}
          aria-label={label}
          value={value}
          onChangeText={onChange}
          placeholder={placeholder}
          maxLength={maxLength}
          {...(short
            ? // Browsers know only `blurOnSubmit`.
              {
                returnKeyType: 'send',
                submitBehavior: 'submit',
                blurOnSubmit: false,
                onSubmitEditing: onSend,
              }
            : { multiline: true, numberOfLines: Platform.OS === 'web' ? begunLines(value) : undefined })}
          {...(keySends && { returnKeyType: 'send', submitBehavior: 'submit', ...sendingKey(onSend) })}
          onFocus={onFocus}
          allowFontScaling={false}
          maxFontSizeMultiplier={1}
          placeholderTextColor={shortHint ? 'transparent' : palette.hint}
          selectionColor={palette.brand}
          keyboardAppearance={isDark ? 'dark' : 'light'}
          style={[
            styles.field,
            shortHint && !value && styles.oneLine,
            { color: palette.text, backgroundColor: palette.card, borderColor: palette.line },
          ]}
        />
        {shortHint && !value ? (
          <Text tone="hint" numberOfLines={1} aria-hidden style={styles.hint}>
            {placeholder}
          </Text>
        ) : null}
      </View>
      {button ?? (
        <Touchable
          label={sendLabel}
          aria-busy={sending}
          disabled={!ready || sending}
          onPress={onSend}
          style={[styles.send, { backgroundColor: ready ? palette.brand : palette.track }]}
        >
          {sending ? (
            <ActivityIndicator size="small" color="#ffffff" />
          ) : (
            <Icon name={icon} size={20} color={ready ? '#ffffff' : palette.hint} />
          )}
        </Touchable>
      )}
    </>
  );
}

/** An older browser makes the field no higher by itself. For phones it would be the most that can be seen. */
const begunLines = (text: string) => Math.min(4, text.split('\n').length);

/** A browser knows no such key: there a field of several lines would take it as a new line. */
function sendingKey(onSend: () => void): TextInputProps {
  if (Platform.OS !== 'web') return { onSubmitEditing: onSend };
  return {
    onKeyPress(event) {
      const pressed = event.nativeEvent as unknown as KeyboardEvent;
      // While Chinese is being typed, the key only ends the word.
      if (pressed.key !== 'Enter' || pressed.shiftKey || endsWord(pressed)) return;
      event.preventDefault();
      onSend();
    },
  };
}

const styles = StyleSheet.create({
  place: { flex: 1, minWidth: 0 },
  hint: { position: 'absolute', left: 17, right: 16, top: 11, pointerEvents: 'none' },
  oneLine: { height: 44 },
  field: {
    minHeight: 44,
    maxHeight: 110,
    borderWidth: 1,
    borderRadius: 22,
    paddingHorizontal: 16,
    paddingVertical: 10,
    fontFamily: systemFace,
    fontSize: smallestTyped ?? 15,
    lineHeight: 22,
    outlineStyle: 'solid',
    outlineWidth: 0,
    // Newer browsers let a field grow with its text.
    fieldSizing: 'content',
  } as TextStyle,
  send: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
