/*
 * Lists the comments on a food with their replies, and offers writing, answering and deleting.
 * Data and the remove call come from the comments query passed in; writing is handed to the parent
 * through onWrite, which opens the composer. Replies are drawn with the same row as first
 * comments, told apart by the first comment they belong to.
 */
import type { PublicFoodComment } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { formatDateTime } from '../../shared/dateTexts';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { CommentRow } from '../../shared/people/CommentRow';
import { useUserId } from '../../shared/session/useUserId';
import { useNow } from '../../shared/useClock';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Bone, Loading, LoadFailed } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { commentAuthor, commentText, countComments, replyTarget, type ReplyTarget } from './commentsModel';
import type { useFoodComments } from './useFoodComments';

interface CommentsCardProps {
  comments: ReturnType<typeof useFoodComments>;
  /**
   * Called without a target for a new comment, with one for an answer.
   */
  onWrite: (reply?: ReplyTarget) => void;
}

export function CommentsCard({ comments, onWrite }: CommentsCardProps) {
  const palette = usePalette();
  const userId = useUserId();
  const { confirm } = useAppDialog();
  // Holds the id of the comment being deleted, so only its row shows progress.
  const { busyWith, run } = useSaving<string>('删除评论失败');
  const { data, error, refetch } = comments;

  async function remove({ id }: PublicFoodComment) {
    const sure = await confirm({
      title: '删除评论',
      message: '确定删除这条评论吗？',
      kind: 'danger',
      confirmText: '删除',
    });
    // The id is passed twice: to the request, and to run as the value busyWith takes meanwhile.
    if (sure) await run(() => comments.remove(id), id);
  }

  // One moment for all rows, so their times are worded against the same clock.
  const now = useNow();
  // For a reply, first is the comment that opens the thread; for that comment itself it is
  // undefined and the comment stands in as its own thread. Deleting is offered on the user's own
  // comments, and the check on userId rules out a match between two missing ids.
  const row = (comment: PublicFoodComment, first?: PublicFoodComment) => (
    <CommentRow
      key={comment.id}
      answer={first !== undefined}
      author={{ name: commentAuthor(comment), picture: comment.avatar }}
      text={commentText(comment, first)}
      time={formatDateTime(comment.created_at, now)}
      rating={comment.rating}
      onReply={() => onWrite(replyTarget(comment, first ?? comment))}
      onDelete={userId && comment.user_id === userId ? () => remove(comment) : undefined}
      deleting={busyWith === comment.id}
    />
  );
  // Data is tested before the error, so comments already loaded stay visible when a later fetch
  // fails. Replies follow their first comment in one flat list: a comment with two replies gives
  // three rows. Without data, an error offers a retry and anything else shows the loading bones.
  return (
    <Card style={styles.card}>
      <CardTitle title="评论">
        {data ? <Text size="sm" tone="textSecondary">{`${countComments(data)} 条`}</Text> : null}
      </CardTitle>
      <Touchable
        label="发表评论"
        onPress={() => onWrite()}
        style={[styles.prompt, { backgroundColor: palette.soft }]}
      >
        <Icon name="user" size={18} color={palette.hint} />
        <Text tone="hint">理性发言</Text>
      </Touchable>
      {data ? (
        data.length ? (
          data.flatMap((first) => [row(first), ...(first.replies ?? []).map((reply) => row(reply, first))])
        ) : (
          <Text size="sm" tone="textSecondary" style={styles.none}>
            暂无评论，快来抢沙发
          </Text>
        )
      ) : error ? (
        <LoadFailed title="评论没有加载出来" error={error} onRetry={refetch} />
      ) : (
        <Loading label="正在加载评论" style={styles.bones}>
          <View style={styles.bones}>
            <Bone style={{ width: '40%' }} />
            <Bone />
          </View>
        </Loading>
      )}
    </Card>
  );
}

/**
 * The prompt looks like a text field but is a button, its radius being half of its height.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl, paddingBottom: spacing.md },
  prompt: {
    height: 44,
    borderRadius: 22,
    paddingHorizontal: 14,
    marginBottom: spacing.sm,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  none: { textAlign: 'center', paddingVertical: spacing.xl },
  bones: { gap: spacing.sm, paddingVertical: spacing.sm },
});
