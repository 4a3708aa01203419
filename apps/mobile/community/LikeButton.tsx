/*
 * Draws a heart with the entry's like count and, on a press, runs the toggle that useLike gives
 * for this entry. With `needsUser` the toggle is handed over instead of called, so that function
 * decides whether and when it runs.
 */
import { StyleSheet } from 'react-native';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { Touchable } from '../shared/views/Touchable';
import { useLike } from './entryQueries';
import type { FeedEntry } from './feedEntry';

interface LikeButtonProps {
  entry: FeedEntry;
  /** Does it for whoever is signed in, and leads others there. A page for users only needs none. */
  needsUser?: (action: () => void) => void;
  /** The label itself says how many there are. */
  counted?: boolean;
  disabled?: boolean;
}

export function LikeButton({ entry, needsUser, counted, disabled }: LikeButtonProps) {
  const palette = usePalette();
  const toggleLike = useLike(entry);
  // An entry without a count shows 0.
  const { liked, like_count = 0 } = entry;
  const color = liked ? palette.danger : palette.textSecondary;
  // Names what a press will do, not how things stand: a liked entry reads 取消点赞. With `counted` and
  // 3 likes the label becomes 取消点赞，当前 3 个赞, and `spoken` is left undefined.
  const label = liked ? '取消点赞' : '点赞';
  return (
    <Touchable
      spoken={counted ? undefined : `${like_count} 个赞`}
      label={counted ? `${label}，当前 ${like_count} 个赞` : label}
      disabled={disabled}
      hitSlop={{ left: 8 }}
      onPress={() => (needsUser ? needsUser(toggleLike) : toggleLike())}
      style={styles.button}
    >
      <Icon name={liked ? 'heart-fill' : 'heart'} size={20} color={color} />
      <Text size="sm" style={{ color }}>
        {like_count}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { height: 44, minWidth: 44, flexDirection: 'row', alignItems: 'center', gap: 7 },
});
