/*
 * A controlled search field: the text lives with the caller, who gets each change through
 * `onChange`. A search starts from the keyboard's search key or, if asked for, from a button
 * beside the field, and both call the same `onSearch`. The sign in front tells whether a search is
 * running.
 */
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { AppButton } from '../views/AppButton';
import { usePalette } from '../views/ColorScheme';
import { Icon } from '../views/Icon';
import { IconButton } from '../views/IconButton';
import { spacing } from '../views/theme';
import { TextField } from './TextField';

interface SearchFieldProps {
  value: string;
  onChange: (text: string) => void;
  /** Empties the search; without it the text alone is emptied. */
  onClear?: () => void;
  /**
   * Gets no text passed to it on purpose; the caller searches for the `value` it already holds.
   */
  onSearch?: () => void;
  placeholder: string;
  /** What a screen reader says. */
  label?: string;
  hint?: string;
  /**
   * Puts a spinner in the magnifier's place and disables the button "搜索"; typing goes on.
   */
  busy?: boolean;
  /** A button "搜索" beside the field, where typing alone finds nothing. */
  withButton?: boolean;
  /** Without a line, inside a card. */
  soft?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Without `onClear`, the clear button calls `onChange('')`, and without a label the placeholder is
 * read out.
 */
export function SearchField({
  value,
  onChange,
  onClear = () => onChange(''),
  onSearch,
  placeholder,
  label = placeholder,
  hint,
  busy,
  withButton,
  soft,
  style,
}: SearchFieldProps) {
  const palette = usePalette();
  // The clear button depends on the trimmed text, so a field holding only spaces shows none.
  return (
    <View style={[styles.row, style]}>
      <TextField
        aria-label={label}
        accessibilityHint={hint}
        placeholder={placeholder}
        returnKeyType="search"
        look={soft ? 'soft' : undefined}
        value={value}
        onChangeText={onChange}
        onSubmitEditing={onSearch}
        before={
          busy ? (
            <ActivityIndicator size={18} color={palette.brand} style={styles.sign} />
          ) : (
            <Icon name="magnifier" size={18} color={palette.hint} style={styles.sign} />
          )
        }
        after={
          value.trim() ? (
            <IconButton
              icon="close-circle-fill"
              label="清除搜索关键词"
              onPress={onClear}
              style={styles.clear}
            />
          ) : null
        }
        style={styles.field}
      />
      {withButton ? (
        <AppButton
          tall
          label="搜索"
          variant="secondary"
          disabled={busy}
          onPress={onSearch}
          style={[styles.button, { backgroundColor: palette.card, borderColor: palette.line }]}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm },
  field: { flex: 1 },
  // Quiet fill is lost on the tint at the top of a page.
  button: { borderWidth: 1 },
  sign: { marginRight: spacing.sm },
  clear: { marginRight: -13 },
});
