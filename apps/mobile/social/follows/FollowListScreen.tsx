/*
 * Shows one user's followers or those they follow. `useFollowList` delivers the people and, apart
 * from them, the follow states by id; each row gets its state from there and reports through the
 * one feedback that the screen shares with its rows. Before there are items, the screen shows
 * either placeholders or a failed page with a retry. Once items exist, even an empty list, they
 * stay and an error is told in the line over the list's end.
 */
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '../../shared/navigation/routes';
import { useUserId } from '../../shared/session/useUserId';
import { ListEnd } from '../../shared/views/ListEnd';
import { EmptyList } from '../../shared/views/LoadStates';
import { PageFailed } from '../../shared/views/PageFailed';
import { Refresh } from '../../shared/views/Refresh';
import { columnInset } from '../columnInset';
import { FeedbackLine, feedbackRoom } from '../FeedbackLine';
import { PersonBones } from '../PersonBones';
import { useFeedback } from '../useFeedback';
import { followListTitle, followUserId } from './followModel';
import { useFollowList } from './followQueries';
import { FollowUserRow } from './FollowUserRow';

export default function FollowListScreen({ route }: ScreenProps<'FollowList'>) {
  // Opened without parameters, this is a list of followers with an empty owner id, which the
  // loader refuses with an error instead of asking the backend.
  const { type = 'followers', userId = '' } = route.params ?? {};
  const insets = useSafeAreaInsets();
  // Read on each render so that the column follows the window: at 1000 wide the inset is (1000 -
  // 680) / 2 = 160, below 760 it is the usual spacing.
  const { width } = useWindowDimensions();
  // The id goes into the query keys and is compared with the viewer's, so it is trimmed once here.
  // A stray space would otherwise make a second cache entry and hide that the list is one's own.
  const list = { type, ownerId: userId.trim() };
  const viewerId = useUserId();
  const { items, error, states, ...pages } = useFollowList(list);
  // What the list's end says about a further page needn't be said above it.
  const feedback = useFeedback(items && !pages.moreFailed ? error : undefined);
  const title = followListTitle(type);
  return (
    <View style={styles.screen}>
      {items ? (
        <FlatList
          data={items}
          keyExtractor={followUserId}
          initialNumToRender={12}
          showsVerticalScrollIndicator={false}
          refreshControl={<Refresh refreshing={pages.refreshing} onRefresh={pages.refresh} />}
          onEndReached={pages.loadMore}
          onEndReachedThreshold={0.35}
          contentContainerStyle={{
            paddingTop: 12,
            paddingHorizontal: columnInset(width),
            paddingBottom: insets.bottom + feedbackRoom,
          }}
          ListEmptyComponent={
            <View style={styles.alone}>
              <EmptyList
                text={`暂无${title}`}
                hint={type === 'followers' ? '有人关注后会显示在这里' : '关注感兴趣的食友后会显示在这里'}
              />
            </View>
          }
          ListFooterComponent={items.length ? <ListEnd pages={pages} /> : null}
          renderItem={({ item }) => (
            <FollowUserRow
              user={item}
              list={list}
              following={states[followUserId(item)]}
              isMe={followUserId(item) === viewerId}
              feedback={feedback}
            />
          )}
          ItemSeparatorComponent={Gap}
        />
      ) : error ? (
        <PageFailed
          title={`暂时无法获取${title}`}
          error={error}
          retry={{ label: '重试', spoken: `重新获取${title}` }}
          onRetry={pages.refresh}
        />
      ) : (
        <PersonBones inset label={`正在获取${title}`} />
      )}
      <FeedbackLine feedback={feedback.feedback} onClose={feedback.clear} />
    </View>
  );
}

/**
 * Defined outside the screen so that it stays the same component between renders; one made anew
 * inside would have its separators mounted again each time.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  alone: { paddingTop: 96 },
  gap: { height: 10 },
});
