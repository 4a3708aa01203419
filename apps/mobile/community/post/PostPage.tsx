/*
 * Lays out a post with its comments in a scrolling list and a field for writing at the bottom.
 * useCommenting holds the draft, the comment being answered and the state of sending and deleting;
 * this page connects it to the rows and the field. Pulling, retrying and commenting share the one
 * reload from the caller. After sending, a flag makes the list scroll to its end once the new
 * content has been laid out.
 */
import type { CommunityComment } from '@velmora/client';
import { useRef, useState } from 'react';
import { FlatList, type ScrollView, StyleSheet, type TextInput } from 'react-native';
import { KeyboardSpace } from '../../shared/forms/KeyboardSpace';
import { BottomBar, bottomBarRoom } from '../../shared/views/BottomBar';
import { Refresh } from '../../shared/views/Refresh';
import { Spoken } from '../../shared/views/SpokenText';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { usePull } from '../../shared/views/usePull';
import { CommentField } from '../CommentField';
import type { FeedEntry } from '../feedEntry';
import { PostActionSheet } from './PostActionSheet';
import { PostComment } from './PostComment';
import { PostContent } from './PostContent';
import { useCommenting } from './useCommenting';

interface PostPageProps {
  post: FeedEntry;
  /** Else it is what a feed knows: its foods and comments are on their way. */
  whole: boolean;
  /** Why they didn't arrive. */
  failure: Error | null;
  reload: () => Promise<unknown>;
}

export function PostPage({ post, whole, failure, reload }: PostPageProps) {
  const pull = usePull(reload);
  const input = useRef<TextInput>(null);
  const list = useRef<FlatList>(null);
  // A ref, since raising it must not redraw the page. It is read when the content next changes
  // size.
  const showEnd = useRef(false);
  const [managing, setManaging] = useState(false);
  // Takes reload as well, the same function that serves the pull and the retry.
  const comments = useCommenting(post, reload);
  // deleting is compared with each comment's id, so just the row being removed is blocked. Where
  // mayDelete refuses, the row gets no onDelete and so offers no deletion.
  const { reply, deleting, mayDelete } = comments;
  // Undefined while nobody is answered. An answered comment without a nickname still gives 用户, so
  // the field keeps showing that this is a reply and how to cancel it.
  const to = reply && (reply.nickname || '用户');

  const write = (answered?: CommunityComment) => {
    // Called without a comment, write clears the reply target, so the comment button and the empty
    // list begin a comment of their own rather than continue a reply.
    comments.replyTo(answered);
    input.current?.focus();
  };
  // Until the post is whole the list gets no rows and no empty text, because a feed entry can't
  // tell that there are no comments.
  return (
    <>
      <FlatList
        ref={list}
        onContentSizeChange={() => {
          // Content also changes size for other reasons, such as the post filling in. Without this
          // test each of them would throw the reader to the end.
          if (!showEnd.current) return;
          // Lowered before scrolling, so one sent comment moves the list once.
          showEnd.current = false;
          // The list itself only guesses where its end is, until the new comment has been measured.
          (list.current?.getScrollResponder() as unknown as ScrollView)?.scrollToEnd();
        }}
        data={whole ? (post.comments ?? []) : []}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        refreshControl={<Refresh {...pull} />}
        contentContainerStyle={styles.page}
        ListHeaderComponent={
          <PostContent
            post={post}
            whole={whole}
            failure={failure}
            onRetry={reload}
            onComment={() => write()}
            onMore={() => setManaging(true)}
          />
        }
        ListEmptyComponent={
          whole ? (
            <Touchable label="还没有评论，发表评论" onPress={() => write()} style={styles.none}>
              <Text tone="textSecondary">还没有评论，来抢沙发</Text>
            </Touchable>
          ) : null
        }
        renderItem={({ item }) => (
          <PostComment
            comment={item}
            deleting={deleting === item.id}
            onReply={() => write(item)}
            onDelete={mayDelete(item) ? () => comments.remove(item) : undefined}
          />
        )}
      />
      <Spoken text={comments.sent && `评论已发送：${comments.sent}`} />
      <BottomBar>
        <CommentField
          ref={input}
          to={
            to
              ? { text: `回复 ${to}`, closeLabel: '取消回复', onClose: () => comments.replyTo(undefined) }
              : undefined
          }
          label={to ? `回复 ${to}` : undefined}
          placeholder={to ? `回复 ${to}...` : '说点什么...'}
          value={comments.text}
          onChange={comments.write}
          sending={comments.sending}
          onSend={() =>
            comments.send(() => {
              // Only marks the wish to scroll. The list can't reach the new comment before it has
              // been laid out.
              showEnd.current = true;
            })
          }
        />
      </BottomBar>
      <KeyboardSpace />
      <PostActionSheet post={post} visible={managing} onClose={() => setManaging(false)} />
    </>
  );
}

/**
 * The bottom padding lets the last comment scroll clear of the bar with the field.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: spacing.lg, paddingTop: spacing.md, paddingBottom: bottomBarRoom },
  none: { minHeight: 64, alignItems: 'center', justifyContent: 'center' },
});
