/*
 * Lists the viewer's private conversations and opens the chat that is pressed. useConversations
 * supplies the items, their errors and the loading of further pages. Until there are items the
 * whole screen is a placeholder or a failure page; after that the list stays, and trouble is told
 * in the feedback line.
 */
import { useNavigation } from '@react-navigation/native';
import type { Conversation } from '@velmora/client';
import { FlatList, StyleSheet } from 'react-native';
import { ListEnd } from '../../shared/views/ListEnd';
import { EmptyList } from '../../shared/views/LoadStates';
import { PageFailed } from '../../shared/views/PageFailed';
import { Refresh } from '../../shared/views/Refresh';
import { spacing } from '../../shared/views/theme';
import { FeedbackLine, feedbackRoom } from '../FeedbackLine';
import { PersonBones } from '../PersonBones';
import { useFeedback } from '../useFeedback';
import { useConversations } from './conversationQueries';
import { ConversationRow } from './ConversationRow';
import { conversationName } from './conversationTexts';

export default function ConversationsScreen() {
  const navigation = useNavigation();
  const pages = useConversations();
  const { items, error, moreFailed } = pages;
  // Only an error beside a list already on screen goes to the feedback line. Without items the
  // failure page shows it, and for a failed further page the list's end receives pages. As a hook
  // it has to stay above the early returns.
  const feedback = useFeedback(items && !moreFailed ? error : undefined);

  // An empty array passes on to the list and its empty text; only missing items stop here.
  if (!items) {
    if (!error) return <PersonBones inset label="正在获取私信" />;
    const retry = { label: '重新加载' };
    return <PageFailed title="私信暂时没有加载出来" error={error} retry={retry} onRetry={pages.refresh} />;
  }

  const open = (conversation: Conversation) => {
    const { user_id: userId } = conversation;
    // A conversation without a user still has its row, keyed by position as in 'conversation-2',
    // but no chat can be opened for it.
    if (!userId) return feedback.tell('这条会话缺少用户信息，请刷新后重试。', true);
    navigation.navigate('PrivateChat', { userId, nickname: conversationName(conversation) });
  };
  // The next page is asked for when the end is within 0.35 of the list's visible height.
  return (
    <>
      <FlatList
        data={items}
        keyExtractor={({ user_id }, index) => user_id || `conversation-${index}`}
        renderItem={({ item }) => <ConversationRow conversation={item} onPress={() => open(item)} />}
        ListEmptyComponent={<EmptyList text="暂无私信" hint="有人给你发消息时会出现在这里" />}
        ListFooterComponent={items.length ? <ListEnd pages={pages} text="已显示全部会话" /> : null}
        onEndReached={pages.loadMore}
        onEndReachedThreshold={0.35}
        refreshControl={<Refresh refreshing={pages.refreshing} onRefresh={pages.refresh} />}
        contentContainerStyle={styles.list}
      />
      <FeedbackLine feedback={feedback.feedback} onClose={feedback.clear} />
    </>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: spacing.lg, paddingTop: spacing.md, paddingBottom: feedbackRoom, gap: 10 },
});
