/*
 * Shows what one can do with somebody else's page, depending on who has blocked whom. Without a
 * block there are buttons to follow, write and block; otherwise one can unblock or sees just a
 * line of text. The work itself is done in usePersonActions, which gets the page and its reload.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { HeadButton } from './HeadButton';
import type { PersonPage } from './personModel';
import { usePersonActions } from './usePersonActions';

interface PersonActionsProps {
  userId: string;
  page: PersonPage;
  reload: () => Promise<unknown>;
}

export function PersonActions({ userId, page, reload }: PersonActionsProps) {
  const navigation = useNavigation();
  // Following has its own flag, so its spinner leaves the block button usable, and the other way
  // round.
  const { busy, following, toggleFollow, block, unblock } = usePersonActions(userId, page, reload);
  const { nickname, is_following } = page.profile;
  // Has to come before the check for either side: when both have blocked each other, one must
  // still be able to lift one's own block.
  if (page.block?.is_blocked_by_me) {
    return (
      <View style={styles.row}>
        <HeadButton label="解除拉黑" busy={busy} onPress={unblock} style={styles.wide} />
      </View>
    );
  }
  if (page.block?.blocked_either) {
    return (
      <Text size="sm" style={styles.hidden}>
        内容不可见
      </Text>
    );
  }
  return (
    <View style={styles.row}>
      <HeadButton
        main={!is_following}
        label={is_following ? '已关注' : '+ 关注'}
        spoken={is_following ? '取消关注' : '关注用户'}
        busy={following}
        onPress={toggleFollow}
        style={styles.wide}
      />
      <HeadButton
        label="私信"
        spoken="发送私信"
        onPress={() => navigation.navigate('PrivateChat', { userId, nickname })}
        style={styles.wide}
      />
      <HeadButton label="拉黑" spoken="拉黑用户" busy={busy} onPress={block} style={styles.narrow} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginTop: spacing.lg, flexDirection: 'row', gap: spacing.sm },
  wide: { flex: 5 },
  narrow: { flex: 3 },
  hidden: { marginTop: spacing.lg, color: 'rgba(255, 255, 255, 0.86)' },
});
