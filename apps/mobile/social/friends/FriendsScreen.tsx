/*
 * Shows friends, requests and blocked people in one list, a tab at a time. useFriendLists brings
 * the data, rowsOf turns the open tab and the query into rows, and each row's card gets the shared
 * actions. A row picked for managing opens FriendMenu, whose choice goes to actions.ask;
 * ConfirmSheet works from the same actions object. Results are told through useFeedback, which
 * therefore has to be called before useFriendActions.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scrollEndsTyping } from '../../shared/forms/scrollEndsTyping';
import type { ScreenProps } from '../../shared/navigation/routes';
import { markFriendRequestsBadgeSeen } from '../../shared/session/profileBadge';
import { HeaderLink } from '../../shared/views/HeaderLink';
import { PageFailed } from '../../shared/views/PageFailed';
import { Refresh } from '../../shared/views/Refresh';
import { usePull } from '../../shared/views/usePull';
import { columnInset } from '../columnInset';
import { FeedbackLine, feedbackRoom } from '../FeedbackLine';
import { PersonBones } from '../PersonBones';
import { useFeedback } from '../useFeedback';
import { ConfirmSheet } from './ConfirmSheet';
import { FriendMenu } from './FriendMenu';
import { FriendRowCard } from './FriendRowCard';
import { FriendsHead } from './FriendsHead';
import { type FriendRow, type FriendTab, rowsOf, tabNamed } from './friendsModel';
import { useFriendLists } from './friendsQueries';
import { NoFriendRows } from './NoFriendRows';
import { useFriendActions } from './useFriendActions';

export default function FriendsScreen({ navigation, route }: ScreenProps<'Friends'>) {
  const insets = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const { data: lists, error, refetch } = useFriendLists();
  const pull = usePull(refetch);
  // The error is passed on only when there are lists to keep showing. If the first load fails,
  // `lists && error` is undefined and PageFailed tells of it instead.
  const feedback = useFeedback(lists && error);
  const actions = useFriendActions(feedback);
  // The route is read once, when the screen mounts. A missing or unknown name opens the friends
  // tab.
  const [tab, setTab] = useState(() => tabNamed(route.params?.initialTab));
  const [query, setQuery] = useState('');
  const [managed, setManaged] = useState<FriendRow>();

  // Undefined until the lists have loaded, so nothing is marked as seen before there are requests
  // to look at. If marking fails, the page carries on without a message.
  const received = lists?.received;
  useFocusEffect(() => {
    // The tabs tell how many there are, whichever of them is open.
    if (received) markFriendRequestsBadgeSeen(received).catch(() => {});
  });
  // A layout effect runs before the screen is painted, so the header doesn't first appear without
  // its link.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <HeaderLink label="邀请" spoken="邀请好友" onPress={() => navigation.navigate('InviteFriends')} />
      ),
    });
  }, [navigation]);

  // A message about the tab being left shouldn't stand over another one. The query is dropped too,
  // as only friends can be searched; pressing the friends tab while it is open keeps it.
  const selectTab = (next: FriendTab) => {
    setTab(next);
    feedback.clear();
    if (next !== 'friends') setQuery('');
  };
  // Without lists this is empty, so FlatList shows its empty component: the bones while loading,
  // NoFriendRows afterwards. The head gets `lists && rows.length`, which keeps "not known yet"
  // apart from 0.
  const rows = lists ? rowsOf(tab, lists, query) : [];
  // PageFailed replaces the list only when there is an error and nothing was ever loaded; after a
  // failed refresh the old rows stay. The list's bottom padding includes feedbackRoom, to keep the
  // last row clear of the FeedbackLine.
  return (
    <View style={styles.screen}>
      {lists || !error ? (
        <FlatList
          data={rows}
          keyExtractor={({ key }) => key}
          initialNumToRender={12}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode={scrollEndsTyping}
          showsVerticalScrollIndicator={false}
          refreshControl={<Refresh {...pull} />}
          contentContainerStyle={{
            paddingHorizontal: columnInset(width),
            paddingBottom: insets.bottom + feedbackRoom,
          }}
          ListHeaderComponent={
            <FriendsHead
              lists={lists}
              tab={tab}
              onTab={selectTab}
              query={query}
              onQuery={setQuery}
              listed={lists && rows.length}
              refreshing={pull.refreshing}
              onRefresh={pull.onRefresh}
            />
          }
          ListEmptyComponent={
            lists ? (
              <NoFriendRows tab={tab} searched={Boolean(query.trim())} />
            ) : (
              <PersonBones label="正在获取好友数据" />
            )
          }
          renderItem={({ item }) => <FriendRowCard row={item} actions={actions} onManage={setManaged} />}
          ItemSeparatorComponent={Gap}
        />
      ) : (
        <PageFailed
          title="好友数据暂时没有加载出来"
          error={error}
          retry={{ label: '重新加载', spoken: '重新加载好友数据' }}
          onRetry={refetch}
        />
      )}
      <FeedbackLine feedback={feedback.feedback} onClose={feedback.clear} />
      <FriendMenu friend={managed} onClose={() => setManaged(undefined)} onSelect={actions.ask} />
      <ConfirmSheet actions={actions} />
    </View>
  );
}

/**
 * Defined outside the screen so that it stays the same component type; one made during rendering
 * would remount every separator each time.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  gap: { height: 10 },
});
