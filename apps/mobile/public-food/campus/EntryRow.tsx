/*
 * Draws one choosable row with a name, an optional hint and a check mark when it is on. It keeps
 * no state: the parent says which row is on and reacts to onPress. As the row has the role of a
 * radio, DirectorySheet and SchoolCard put it inside a radiogroup.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

interface EntryRowProps {
  name: string;
  /**
   * An empty string counts as no hint, so callers may pass a joined text that came out empty.
   */
  hint?: string;
  on: boolean;
  /** Has no line above it. */
  first: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** One entry of the dining directory, to be chosen. */
export function EntryRow({ name, hint, on, first, disabled, onPress }: EntryRowProps) {
  const palette = usePalette();
  return (
    <Touchable
      role="radio"
      aria-checked={on}
      label={name}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, !first && [styles.ruled, { borderColor: palette.divider }]]}
    >
      <View style={styles.words}>
        <Text strong={on} tone={on ? 'brandText' : 'text'}>
          {name}
        </Text>
        {hint ? (
          <Text size="sm" tone="textSecondary">
            {hint}
          </Text>
        ) : null}
      </View>
      {on ? <Icon name="check" size={18} color={palette.brandText} /> : null}
    </Touchable>
  );
}

/**
 * The least height of 52 equals that of the loading rows in DirectorySheet, which keeps one-line
 * rows in place when the data arrives.
 */
const styles = StyleSheet.create({
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', paddingVertical: spacing.sm },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth },
  words: { flex: 1 },
});
