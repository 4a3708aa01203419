/*
 * Draws the post above its comments, from its author down to the row of actions. Head, words and
 * pictures need no more than a feed entry and appear at once. Foods, nutrition, micronutrients and
 * actions wait until the post is whole. Until then their place is taken by bones, or by a failure
 * with a retry button. Taps are handed up through the callbacks, so no state is kept here.
 */
import { StyleSheet, View } from 'react-native';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { IconButton } from '../../shared/views/IconButton';
import { Bone, Loading } from '../../shared/views/LoadStates';
import { RefreshFailed } from '../../shared/views/RefreshFailed';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { commentCount, type FeedEntry } from '../feedEntry';
import { LikeButton } from '../LikeButton';
import { PostFoods } from './PostFoods';
import { buildPostFoodEntries } from './postFoods';
import { PostHead } from './PostHead';
import { PostMicronutrients } from './PostMicronutrients';
import { communityDetailTitle, postBody, postPictures } from './postModel';
import { PostNutrition } from './PostNutrition';
import { PostPictures } from './PostPictures';

interface PostContentProps {
  /**
   * May be partial, so whatever is drawn outside the whole branch must cope with what a feed entry
   * holds.
   */
  post: FeedEntry;
  /** Else only what stands at its top is known. */
  whole: boolean;
  /** Why the rest didn't arrive. */
  failure: Error | null;
  /**
   * Runs from the failure box, which appears while the post is not whole.
   */
  onRetry: () => unknown;
  onComment: () => void;
  /**
   * The button for it sits in the whole branch, so the actions can't be opened on a partial post.
   */
  onMore: () => void;
}

/** The post itself, above its comments. */
export function PostContent({ post, whole, failure, onRetry, onComment, onMore }: PostContentProps) {
  const palette = usePalette();
  // Title and body may each be empty. With both empty the block around them is left out as well,
  // or the content's gap would show twice around nothing.
  const title = communityDetailTitle(post);
  const body = postBody(post);
  // The same count goes into the visible text and the spoken label, so the two can't differ.
  const comments = commentCount(post);
  // whole is tested before failure: when a complete post fails to refresh, its foods and actions
  // stay, and the failure box is not drawn. The bones are for the case where neither holds.
  return (
    <View style={[styles.post, { borderColor: palette.line }]}>
      <PostHead post={post} />
      <View style={styles.content}>
        {title || body ? (
          <View style={styles.words}>
            {title ? (
              <Text size="lg" role="heading" selectable>
                {title}
              </Text>
            ) : null}
            {body ? (
              <Text tone="textSecondary" selectable>
                {body}
              </Text>
            ) : null}
          </View>
        ) : null}
        <PostPictures pictures={postPictures(post)} />
        {whole ? (
          <>
            <PostFoods foods={buildPostFoodEntries(post)} />
            <PostNutrition post={post} />
            <PostMicronutrients post={post} />
            <View style={styles.actions}>
              <LikeButton counted entry={post} />
              <Touchable
                label={`发表评论，当前 ${comments} 条评论`}
                onPress={onComment}
                style={styles.comment}
              >
                <Icon name="chat" size={20} color={palette.textSecondary} />
                <Text size="sm" tone="textSecondary">{`评论 ${comments}`}</Text>
              </Touchable>
              <View style={styles.space} />
              <IconButton
                icon="dots-three-bold"
                label="更多动态操作"
                size={20}
                color={palette.textSecondary}
                onPress={onMore}
                style={styles.more}
              />
            </View>
          </>
        ) : failure ? (
          <View style={styles.rest}>
            <RefreshFailed
              title="评论没有加载出来"
              text={userFacingErrorMessage(failure)}
              spoken="重新加载动态详情"
              onRetry={onRetry}
            />
          </View>
        ) : (
          <Loading label="正在获取动态详情" style={styles.rest}>
            <Bone style={{ width: '56%' }} />
            <Bone style={{ width: '82%' }} />
          </Loading>
        )}
      </View>
    </View>
  );
}

/**
 * The empty space view takes the free width of the action row and so pushes the button with the
 * three dots to the right edge.
 */
const styles = StyleSheet.create({
  post: { borderBottomWidth: StyleSheet.hairlineWidth, marginBottom: spacing.sm },
  content: { marginTop: spacing.sm, gap: spacing.md },
  words: { gap: 2 },
  rest: { gap: spacing.sm, paddingVertical: spacing.sm },
  actions: { height: 44, flexDirection: 'row', gap: spacing.xl },
  comment: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  space: { flex: 1 },
  // Its sign ends where the cards end.
  more: { marginRight: -12 },
});
