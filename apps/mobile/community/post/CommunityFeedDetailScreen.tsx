/*
 * Opens one community post for a signed-in user and shows a guest an invitation instead. The
 * route's type and id go to usePost, and what it returns decides between the post page, grey bones
 * and a failure page. A post known in part is already drawn by PostPage, which is told through
 * whole and failure how the rest is faring.
 */
import type { FeedTargetType } from '@velmora/client';
import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTellFailure } from '../../shared/forms/useTellFailure';
import type { ScreenProps } from '../../shared/navigation/routes';
import { useAuth } from '../../shared/session/AuthProvider';
import { GuestInvitation } from '../../shared/session/GuestInvitation';
import { useLast } from '../../shared/useLast';
import { Bone, Loading } from '../../shared/views/LoadStates';
import { PageFailed } from '../../shared/views/PageFailed';
import { radius, spacing } from '../../shared/views/theme';
import { PostPage } from './PostPage';
import { usePost } from './postQueries';

export default function CommunityFeedDetailScreen({ route }: ScreenProps<'CommunityFeedDetail'>) {
  const { isAuthenticated } = useAuth();
  const { targetId, targetType } = route.params;
  // usePost is called inside Post, so nothing is asked for while a guest looks at the invitation.
  return isAuthenticated ? (
    // Another post has nothing of what was written or opened here.
    <Post
      key={`${targetType}:${targetId}`}
      id={targetId}
      type={(targetType as FeedTargetType) || 'food_record'}
    />
  ) : (
    <GuestInvitation text="登录后可以查看动态" />
  );
}

function Post({ type, id }: { type: FeedTargetType; id: string }) {
  const { data, isPlaceholderData, isSuccess, error, isFetching, refetch } = usePost(type, id);
  // What the feed knew of it stays when the rest can't be loaded.
  const known = useLast(data ?? undefined);
  // A null answer means there is no such post and wipes out the remembered one, while undefined
  // merely means no data at the moment and leaves it standing.
  const post = data === null ? undefined : known;
  // Placeholder data also counts as success, so isSuccess alone would pass off the feed's partial
  // post as complete.
  const whole = isSuccess && !isPlaceholderData;
  const tellFailure = useTellFailure();
  // When the post loads anew by itself, on return, a failure is no news.
  const reload = async () => {
    // The failure is read from the result, since refetch resolves even when loading failed.
    const failed = (await refetch()).error;
    if (failed) tellFailure('获取动态详情失败', failed);
  };
  // The page itself opens at once; what is known of the post is drawn right after.
  const opened = useDeferredValue(true, false);
  // On the first render opened is false, so a partial post waits for the deferred render, but a
  // whole one is drawn at once. While loading runs the old error is withheld, which lets
  // PostContent show bones again during a retry.
  if (post && (opened || whole))
    return <PostPage post={post} whole={whole} failure={isFetching ? null : error} reload={reload} />;
  if (isFetching) return <PostBones />;
  // With an error the user can try again. Without one there is nothing to retry, and the hint says
  // the post may be gone.
  return (
    <PageFailed
      icon="chat"
      title="未找到对应动态"
      error={error}
      hint={error ? undefined : '它可能已被删除'}
      onRetry={error ? refetch : undefined}
    />
  );
}

const PostBones = () => (
  <Loading label="正在获取动态详情" style={styles.bones}>
    <View style={styles.head}>
      <Bone style={styles.avatar} />
      <View style={styles.lines}>
        <Bone style={{ width: '34%' }} />
        <Bone style={{ width: '46%' }} />
      </View>
    </View>
    <View style={styles.content}>
      <Bone style={{ width: '82%' }} />
      <Bone style={{ width: '56%' }} />
      <Bone style={styles.picture} />
    </View>
  </Loading>
);

const styles = StyleSheet.create({
  bones: { paddingHorizontal: spacing.lg, paddingVertical: spacing.md, gap: spacing.md },
  head: { flexDirection: 'row', gap: spacing.md },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  lines: { flex: 1, justifyContent: 'center', gap: spacing.sm },
  content: { gap: spacing.md },
  picture: { height: 'auto', aspectRatio: 1.2, borderRadius: radius.md },
});
