/*
 * Draws the bottom row of a card: like, comment and, at the far end, the button for managing the
 * entry or for more actions. The row keeps no state; comment and manage go straight to the card's
 * handlers, while the like button gets `needsUser` to ask for itself.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { Touchable } from '../../shared/views/Touchable';
import { commentCount, type FeedEntry } from '../feedEntry';
import { LikeButton } from '../LikeButton';
import type { CardHandlers } from './CommunityFeedCard';

interface FeedCardActionsProps {
  entry: FeedEntry;
  handlers: CardHandlers;
  /**
   * Turns off liking and managing. Commenting stays possible.
   */
  busy: boolean;
}

export function FeedCardActions({ entry, handlers, busy }: FeedCardActionsProps) {
  const palette = usePalette();
  // The same number the comment preview puts on its button, so the two agree on one card.
  const comments = commentCount(entry);
  return (
    <View style={styles.row}>
      <LikeButton entry={entry} needsUser={handlers.needsUser} disabled={busy} />
      <Touchable
        label={`评论，当前${comments}条`}
        onPress={() => handlers.onComment(entry)}
        style={styles.action}
      >
        <Icon name="chat" size={20} color={palette.textSecondary} />
        <Text size="sm" tone="textSecondary">{`评论 ${comments}`}</Text>
      </Touchable>
      <View style={styles.space} />
      <Touchable
        label={entry.is_mine ? '管理动态' : '更多操作'}
        disabled={busy}
        onPress={() => handlers.onManage(entry)}
        style={styles.manage}
      >
        <Icon
          name={entry.is_mine ? 'pencil' : 'dots-three-bold'}
          size={entry.is_mine ? 18 : 20}
          color={palette.textSecondary}
        />
      </Touchable>
    </View>
  );
}

/**
 * `space` takes the free width and so pushes the last button to the edge.
 */
const styles = StyleSheet.create({
  row: { height: 44, marginTop: 4, flexDirection: 'row', gap: 20 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  space: { flex: 1 },
  // Its sign ends where the pictures end.
  manage: { width: 44, marginRight: -2, alignItems: 'flex-end', justifyContent: 'center' },
});
