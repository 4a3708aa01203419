import { useNavigation } from '@react-navigation/native';
import type { Conversation } from '@velmora/client';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ListEnd } from '../../shared/ListEnd';
import { EmptyList, LoadFailed, Loading } from '../../shared/LoadStates';
import { Notice } from '../../shared/Notice';
import { Refresh } from '../../shared/Refresh';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { spacing } from '../../shared/theme';
import { ConversationRow } from './ConversationRow';
import { useConversations } from './conversationQueries';
import { conversationName } from './conversationTexts';

export default function ConversationsScreen() {
  const navigation = useNavigation();
  const pages = useConversations();
  const { items, error, moreFailed } = pages;
  const [closed, setClosed] = useState<unknown>();
  const [unknown, setUnknown] = useState(false);

  if (!items) {
    if (!error) return <Loading label="正在获取私信" />;
    const retry = { label: '重新加载' };
    return <LoadFailed title="私信暂时没有加载出来" error={error} retry={retry} onRetry={pages.refresh} />;
  }

  const open = (conversation: Conversation) => {
    const { user_id: userId } = conversation;
    setUnknown(!userId);
    if (userId) navigation.navigate('PrivateChat', { userId, nickname: conversationName(conversation) });
  };
  const refreshFailed = error && !moreFailed && error !== closed;
  return (
    <>
      {unknown || refreshFailed ? (
        <View style={styles.notice}>
          <Notice
            warns
            text={
              unknown ? '这条会话缺少用户信息，请刷新后重试。' : `刷新失败：${userFacingErrorMessage(error)}`
            }
            onClose={() => {
              setUnknown(false);
              setClosed(error);
            }}
          />
        </View>
      ) : null}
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
    </>
  );
}

const styles = StyleSheet.create({
  notice: { paddingHorizontal: spacing.lg, paddingTop: spacing.md },
  list: { padding: spacing.lg, gap: spacing.md },
});
