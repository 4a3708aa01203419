/*
 * Draws the small link that deletes the unrecorded tasks in one go. It asks nothing and deletes
 * nothing itself: a press goes to `onPress`, and while `busy` is true the link is disabled and a
 * spinner takes the icon's place.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { Touchable } from '../shared/views/Touchable';

interface DiscardLinkProps {
  count: number;
  busy: boolean;
  onPress: () => void;
}

export function DiscardLink({ count, busy, onPress }: DiscardLinkProps) {
  const palette = usePalette();
  return (
    <Touchable
      label={`一键删除 ${count} 条未记录任务`}
      disabled={busy}
      aria-busy={busy}
      onPress={onPress}
      style={styles.link}
    >
      {busy ? (
        <ActivityIndicator size={16} color={palette.textSecondary} />
      ) : (
        <Icon name="trash" size={16} color={palette.textSecondary} />
      )}
      <Text size="sm" tone="textSecondary">
        一键删除未记录
      </Text>
    </Touchable>
  );
}

/**
 * The row is 44 high to be easy to hit although its text is small; the margin of -14 lets it reach
 * up into the space above.
 */
const styles = StyleSheet.create({
  link: {
    height: 44,
    marginTop: -14,
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
  },
});
