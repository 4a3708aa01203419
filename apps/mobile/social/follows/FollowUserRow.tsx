/*
 * Draws one person of a follow list with a button that follows or unfollows them. The button's
 * look comes from the state handed in, not from the row, so a tap shows once `useFollowToggle` has
 * written the shared states.
 */
import type { FollowUser } from '@velmora/client';
import { AppButton } from '../../shared/views/AppButton';
import { Text } from '../../shared/views/Text';
import { PersonCard } from '../PersonCard';
import type { useFeedback } from '../useFeedback';
import { followDisplayName, type FollowListOwner, followUserId } from './followModel';
import { useFollowToggle } from './followQueries';

interface FollowUserRowProps {
  user: FollowUser;
  list: FollowListOwner;
  /** Missing until it is known. */
  following?: boolean;
  /**
   * The follow states leave the viewer out, so `following` would stay undefined here and the
   * button busy for good; a plain word takes its place.
   */
  isMe: boolean;
  feedback: ReturnType<typeof useFeedback>;
}

export function FollowUserRow({ user, list, following, isMe, feedback }: FollowUserRowProps) {
  const name = followDisplayName(user);
  const { sending, follow } = useFollowToggle(list, user, feedback);
  // Unknown is kept apart from not following: the button is busy then too, as `!undefined` would
  // ask for a follow.
  const spoken =
    following === undefined ? `正在确认与${name}的关注状态` : `${following ? '取消关注' : '关注'}${name}`;
  return (
    <PersonCard
      userId={followUserId(user)}
      name={name}
      picture={user.avatar}
      line={list.type === 'followers' ? '关注者' : '已关注的用户'}
      spoken={`查看${name}的个人主页`}
    >
      {isMe ? (
        <Text size="sm" tone="textSecondary" style={styles.self}>
          自己
        </Text>
      ) : (
        <AppButton
          small
          variant={following ? 'plain' : 'primary'}
          label={following ? '已关注' : '关注'}
          spoken={spoken}
          busy={sending || following === undefined}
          onPress={() => follow(!following)}
          style={styles.button}
        />
      )}
    </PersonCard>
  );
}

/**
 * The fixed width keeps the button from jumping between its shorter and its longer label.
 */
const styles = { self: { paddingHorizontal: 8 }, button: { width: 76 } } as const;
