/*
 * Heads a chat with the other person's picture and name, says whether messages can pass, and holds
 * the control for blocking. It keeps no state: status and actions come in as one Blocking object,
 * which ChatHead reads for its line of text and spreads into BlockControl.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '../../shared/people/Avatar';
import { AppButton } from '../../shared/views/AppButton';
import { Badge } from '../../shared/views/Badge';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import type { Blocking } from './useBlocking';

interface ChatHeadProps {
  person: { name: string; avatar?: string };
  blocking: Blocking;
}

/** With whom one talks, and the way to end it. */
export function ChatHead({ person, blocking }: ChatHeadProps) {
  const palette = usePalette();
  // A block from either side counts. As long as there is no status this is false, and the usual
  // line is shown.
  const apart = Boolean(blocking.status?.blocked_either);
  return (
    <View style={[styles.head, { borderColor: palette.divider }]}>
      <Avatar onGreen size={32} picture={person.avatar} name={person.name} />
      <View style={styles.words}>
        <Text strong numberOfLines={1}>
          {person.name}
        </Text>
        <Text size="xs" tone="textSecondary">
          {apart ? '当前无法互发消息' : '私信对话'}
        </Text>
      </View>
      <BlockControl name={person.name} {...blocking} />
    </View>
  );
}

/**
 * Picks one of three controls from the status. Without a status the empty default fails both
 * checks, so the button to block is offered.
 */
function BlockControl({ name, status = {}, busy, block, unblock }: Blocking & { name: string }) {
  const { dangerText } = usePalette();
  // Asked first, so that when both sides have blocked each other the viewer can still lift their
  // own block. The check below would otherwise leave them with a mere badge.
  if (status.is_blocked_by_me) {
    return <AppButton small variant="secondary" label="解除拉黑" busy={busy} onPress={unblock} />;
  }
  // Only a block that isn't known to be the viewer's own gets this far, so there is nothing to
  // press.
  if (status.has_blocked_me || status.blocked_either) return <Badge large icon="prohibit" label="无法发送" />;
  return (
    <Touchable label={`拉黑${name}`} disabled={busy} onPress={block} style={styles.block}>
      <Icon name="prohibit" size={16} color={dangerText} />
      <Text size="sm" tone="dangerText">
        拉黑
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  head: {
    minHeight: 60,
    paddingHorizontal: spacing.lg,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  words: { flex: 1 },
  block: { height: 44, flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
});
