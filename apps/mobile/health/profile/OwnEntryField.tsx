/*
 * Draws one text field that serves both for adding an entry and for renaming one. The text and the
 * choice between the two live in the entries object, so this field and any buttons given the same
 * object work together. The keyboard's done key and the button beside the field both call save.
 */
import { StyleSheet, View } from 'react-native';
import { TextField } from '../../shared/forms/TextField';
import { usePalette } from '../../shared/views/ColorScheme';
import { IconButton } from '../../shared/views/IconButton';
import { radius, spacing } from '../../shared/views/theme';
import type { useOwnEntries } from './useOwnEntries';

interface OwnEntryFieldProps {
  entries: ReturnType<typeof useOwnEntries>;
  placeholder: string;
  /** What a screen reader says for the button while nothing is being renamed. */
  addLabel: string;
}

/** Where an entry gets its name. */
export function OwnEntryField({ entries, placeholder, addLabel }: OwnEntryFieldProps) {
  const palette = usePalette();
  // While renamed is set, the plus turns into a check, the button's label changes, and a cross
  // appears inside the field that calls end.
  const { noun, renamed } = entries;
  // submitBehavior "submit" keeps the field focused after done, so the next entry can be typed
  // straight away.
  return (
    <View style={styles.row}>
      <TextField
        aria-label={`自定义${noun}名称`}
        placeholder={placeholder}
        value={entries.text}
        maxLength={40}
        returnKeyType="done"
        submitBehavior="submit"
        onChangeText={entries.setText}
        onSubmitEditing={entries.save}
        after={
          renamed ? (
            <IconButton
              icon="close"
              label={`取消编辑${noun}`}
              size={16}
              onPress={entries.end}
              style={styles.cancel}
            />
          ) : null
        }
        style={styles.field}
      />
      <IconButton
        icon={renamed ? 'check' : 'plus'}
        label={renamed ? `保存${noun}修改` : addLabel}
        size={20}
        color={palette.brandText}
        onPress={entries.save}
        style={[styles.save, { borderColor: palette.line, backgroundColor: palette.card }]}
      />
    </View>
  );
}

/**
 * The field takes the width that the fixed 48-point button leaves.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm },
  field: { flex: 1 },
  cancel: { marginRight: -14 },
  save: { width: 48, height: 48, borderRadius: radius.md, borderWidth: 1 },
});
