/*
 * Shows the notifications of the chosen tab page by page, under a head with the unread count and
 * the tabs. `useNotifications` owns the pages, the counts and the read marks; the screen hands
 * presses to it and passes its state on to the views. A row without a target and a failed attempt
 * to mark all are told in the feedback line that is rendered after the list.
 */
import { useNavigation } from '@react-navigation/native';
import type { CommunityNotification } from '@velmora/client';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useOneAtATime } from '../../shared/forms/useSaving';
import { Card } from '../../shared/views/Card';
import { LineTabs } from '../../shared/views/LineTabs';
import { ListEnd } from '../../shared/views/ListEnd';
import { EmptyList, LoadFailed } from '../../shared/views/LoadStates';
import { Refresh } from '../../shared/views/Refresh';
import { spacing } from '../../shared/views/theme';
import { FeedbackLine, feedbackRoom } from '../FeedbackLine';
import { PersonBones } from '../PersonBones';
import { useFeedback } from '../useFeedback';
import { NotificationCard } from './NotificationCard';
import { NotificationsHead } from './NotificationsHead';
import { type NotificationTab, notificationTarget } from './notificationTexts';
import { useNotifications } from './useNotifications';

/**
 * Holds one text for each tab, so a tab added to `NotificationTab` needs one here too.
 */
const emptyTexts = { all: '暂无互动消息', like: '暂无点赞', comment: '暂无评论' };

export default function NotificationsScreen() {
  const navigation = useNavigation();
  const [tab, setTab] = useState<NotificationTab>('all');
  // Given no reload error, so the line carries only what this screen tells it.
  const feedback = useFeedback(undefined);
  const pages = useNotifications(tab);
  // `items` being undefined or empty tells the cases of an empty list apart: an empty array shows
  // the text for the tab, undefined with an error the retry card, and undefined alone the
  // placeholder.
  const { items, error, counts } = pages;
  const marking = useOneAtATime((reason) => feedback.tellFailure('标记已读失败', reason));

  // Without a target the row stays unread, because the function returns before `markRead`.
  // Otherwise the mark is sent without being waited for, so navigation doesn't depend on the
  // network; if the request fails, nothing is said and the row stays unread.
  const open = (notification: CommunityNotification) => {
    const target = notificationTarget(notification);
    if (!target) return feedback.tell('这条互动消息缺少可跳转的动态信息', true);
    feedback.clear();
    if (!notification.is_read) pages.markRead(notification);
    navigation.navigate('CommunityFeedDetail', target);
  };
  return (
    <>
      <FlatList
        data={items ?? []}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <NotificationCard
            notification={item}
            onOpen={() => open(item)}
            onOpenActor={(userId) => navigation.navigate('ProfileSettings', { userId })}
          />
        )}
        ListHeaderComponent={
          <View style={styles.head}>
            <NotificationsHead
              unread={counts.unread}
              marking={marking.busy}
              onMarkAll={() => {
                // Takes away what an earlier action said, so an old failure doesn't stand there
                // during the new attempt.
                feedback.clear();
                // This `markAll` takes no delay, so the rows change as soon as the backend has
                // answered. The marking that follows a first page waits three seconds more.
                marking.run(pages.markAll);
              }}
            />
            <LineTabs
              wide
              options={[
                { key: 'all', label: '全部' },
                { key: 'like', label: '点赞', ...countOf(counts.likes) },
                { key: 'comment', label: '评论', ...countOf(counts.comments) },
              ]}
              selected={tab}
              onSelect={setTab}
            />
          </View>
        }
        ListEmptyComponent={
          items ? (
            <EmptyList
              text={emptyTexts[tab]}
              hint={tab === 'all' ? '有人点赞、评论或回复你时，会出现在这里' : '切换到“全部”查看所有互动'}
            />
          ) : error ? (
            <Card>
              <LoadFailed
                title="互动消息加载失败"
                error={error}
                retry={{ label: '重新加载', spoken: '重新加载互动消息' }}
                onRetry={pages.refresh}
              />
            </Card>
          ) : (
            <PersonBones label="正在获取互动消息" />
          )
        }
        ListFooterComponent={items?.length ? <ListEnd pages={pages} /> : null}
        onEndReached={pages.loadMore}
        onEndReachedThreshold={0.35}
        refreshControl={<Refresh refreshing={pages.refreshing} onRefresh={pages.refresh} />}
        contentContainerStyle={styles.list}
      />
      <FeedbackLine feedback={feedback.feedback} onClose={feedback.clear} />
    </>
  );
}

/**
 * Made to be spread into a tab option: spreading undefined adds nothing, so a count of 0 shows no
 * number. 99 stays as it is, while 120 is shown as '99+' and still spoken as '120 条'.
 */
const countOf = (count: number) =>
  count > 0 ? { count: count > 99 ? '99+' : count, spoken: `${count} 条` } : undefined;

const styles = StyleSheet.create({
  list: { padding: spacing.lg, paddingBottom: feedbackRoom, gap: spacing.md },
  head: { gap: spacing.sm },
});
