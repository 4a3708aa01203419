import { useIsFocused } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { useQueryClient } from '@tanstack/react-query';
import { useState, type ReactElement } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { WAITING } from '../../shared/people/waitingCounts';
import { ListEnd } from '../../shared/views/ListEnd';
import { EmptyList, LoadFailed } from '../../shared/views/LoadStates';
import { Refresh } from '../../shared/views/Refresh';
import { RefreshFailed } from '../../shared/views/RefreshFailed';
import { spacing } from '../../shared/views/theme';
import type { FeedEntry } from '../feedEntry';
import { CommunityFeedCard, type CardHandlers } from './CommunityFeedCard';
import { FeedSkeleton } from './FeedSkeleton';
import { Still } from './Still';
import { RANKING } from './tabQueries';
import type { useFeed } from './useFeed';
import { usePlaceInList } from './usePlaceInList';
import { useReadingOrder } from './useReadingOrder';

/** So much is scrolled by whoever reads the entries. */
const HEAD = 320;

interface FeedListProps {
  feed: ReturnType<typeof useFeed>;
  handlers: CardHandlers;
  /** The entry that is being deleted. */
  busyId?: string;
  head: ReactElement;
}

export function FeedList({ feed, handlers, busyId, head }: FeedListProps) {
  const insets = useSafeAreaInsets();
  const client = useQueryClient();
  const { items, error, moreFailed } = feed;
  const failed = error && !moreFailed;
  const { list, remember } = usePlaceInList<FeedEntry>();
  const settle = useReadingOrder(list, items);
  const [reading, setReading] = useState(false);
  // In a browser a covered list has no height, so it would take its rows for tiny and draw many more.
  const covered = !useIsFocused() && Platform.OS === 'web';
  return (
    <Still still={covered}>
      <FlashList
        ref={list}
        // What is new moves nothing that is being read; at the top of the page it is to be seen.
        maintainVisibleContentPosition={{ disabled: !reading }}
        onScroll={({ nativeEvent }) => {
          setReading(nativeEvent.contentOffset.y > HEAD);
          remember();
          settle();
        }}
        data={items}
        extraData={busyId}
        keyExtractor={({ id }) => id}
        // Rows of one kind are built alike, so one takes over from another with little to change.
        getItemType={({ target_type }) => target_type}
        renderItem={({ item }) => (
          <CommunityFeedCard entry={item} handlers={handlers} busy={item.id === busyId} />
        )}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={
          <>
            {head}
            {failed && items?.length ? (
              <View style={styles.notice}>
                <RefreshFailed
                  text={userFacingErrorMessage(error)}
                  spoken="重新刷新动态"
                  onRetry={feed.refresh}
                />
              </View>
            ) : null}
          </>
        }
        ListEmptyComponent={
          failed ? (
            <LoadFailed
              title="动态加载失败"
              error={error}
              retry={{ label: '重新加载' }}
              onRetry={feed.refresh}
            />
          ) : items ? (
            <EmptyList text="暂无公开动态" hint="记录一餐后会出现在这里。" />
          ) : (
            <FeedSkeleton />
          )
        }
        ListFooterComponent={items?.length ? <ListEnd pages={feed} text="已经到底啦" /> : null}
        onEndReached={feed.loadMore}
        onEndReachedThreshold={0.8}
        refreshControl={
          <Refresh
            withoutHeader
            refreshing={feed.refreshing}
            onRefresh={() => {
              client.invalidateQueries({ queryKey: RANKING });
              client.invalidateQueries({ queryKey: WAITING });
              feed.refresh();
            }}
          />
        }
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{
          paddingHorizontal: spacing.lg,
          paddingTop: Math.max(insets.top + 8, 20),
          // The tab bar floats over the end of the page.
          paddingBottom: insets.bottom + 116,
        }}
      />
    </Still>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  gap: { height: spacing.md },
  notice: { paddingBottom: spacing.md },
});
