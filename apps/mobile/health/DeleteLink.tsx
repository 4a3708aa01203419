/*
 * Draws a small delete button for one row of a list. While busy it swaps the trash icon for a
 * spinner and takes no presses.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { Touchable } from '../shared/views/Touchable';

interface DeleteLinkProps {
  /** Tells the rows of a list apart for a screen reader. */
  what: string;
  /**
   * Set by the caller around its own request; the link keeps no state and asks nothing before it
   * calls onPress.
   */
  busy: boolean;
  onPress: () => void;
}

export function DeleteLink({ what, busy, onPress }: DeleteLinkProps) {
  const palette = usePalette();
  return (
    <Touchable label={`删除 ${what}`} disabled={busy} aria-busy={busy} onPress={onPress} style={styles.link}>
      {busy ? (
        <ActivityIndicator size="small" color={palette.danger} />
      ) : (
        <Icon name="trash" size={16} color={palette.textSecondary} />
      )}
      <Text size="sm" tone="textSecondary">
        删除
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 5 },
});
