/*
 * Shows the results of a search, either entries or people, in a list that loads further pages at
 * its end. ContentResults and UserResults each pick a query, a card and the place a press leads
 * to, and hand these to Results. That one decides between placeholder, failure, empty state and
 * list, so both kinds behave alike.
 */
import { useNavigation } from '@react-navigation/native';
import type { CommunitySearchUserHit } from '@velmora/client';
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scrollEndsTyping } from '../../shared/forms/scrollEndsTyping';
import type { usePages } from '../../shared/queries';
import { useNeedsUser } from '../../shared/session/useNeedsUser';
import { ListEnd } from '../../shared/views/ListEnd';
import { Loading } from '../../shared/views/LoadStates';
import { PageFailed } from '../../shared/views/PageFailed';
import { spacing } from '../../shared/views/theme';
import { FeedSkeleton } from '../feed/FeedSkeleton';
import type { FeedEntry } from '../feedEntry';
import { ContentCard } from './ContentCard';
import { SearchEmptyState } from './SearchEmptyState';
import { type Search, useFoundEntries, useFoundPeople } from './searchQueries';
import { UserCard } from './UserCard';

const SEARCHING = '正在搜索';

export function ContentResults({ search, onOnlyPeople }: { search: Search; onOnlyPeople: () => void }) {
  const navigation = useNavigation();
  const needsUser = useNeedsUser('CommunityTab');
  // An entry without a target id can't be opened, and a press on it does nothing.
  const open = ({ target_id: targetId, target_type: targetType }: FeedEntry) =>
    targetId && navigation.navigate('CommunityFeedDetail', { targetId, targetType });
  return (
    <Results
      pages={useFoundEntries(search, onOnlyPeople)}
      nothing={`未找到匹配「${search.keyword}」的动态内容`}
      bones={
        <View style={styles.list}>
          <FeedSkeleton label={SEARCHING} />
        </View>
      }
      renderItem={(entry) => <ContentCard entry={entry} needsUser={needsUser} onPress={() => open(entry)} />}
    />
  );
}

export function UserResults({ search }: { search: Search }) {
  const navigation = useNavigation();
  // One's own profile is opened without a userId, anybody else's with it.
  const open = ({ id, is_self }: CommunitySearchUserHit) =>
    navigation.navigate('ProfileSettings', is_self ? undefined : { userId: id });
  return (
    <Results
      pages={useFoundPeople(search)}
      nothing={`未找到匹配「${search.keyword}」的用户`}
      renderItem={(person) => <UserCard item={person} onPress={() => open(person)} />}
    />
  );
}

interface ResultsProps<Item> {
  /**
   * Tied to what usePages returns for this kind of item, so a change there is checked here too.
   */
  pages: ReturnType<typeof usePages<Item>>;
  nothing: string;
  /**
   * What stands in while the first page is loading; without it a plain loading sign is shown.
   */
  bones?: ReactElement;
  renderItem: (item: Item) => ReactElement;
}

/**
 * The id is required because the list uses it as the key of each row.
 */
function Results<Item extends { id: string }>({
  pages,
  nothing,
  bones = <Loading label={SEARCHING} />,
  renderItem,
}: ResultsProps<Item>) {
  const insets = useSafeAreaInsets();
  // An empty result is still an array and goes on to the list, which then shows the empty state.
  // The failure page comes only when there are no items at all; an error with items already there
  // leaves them on screen.
  if (!pages.items) {
    return pages.error ? <PageFailed title="搜索失败" error={pages.error} onRetry={pages.refresh} /> : bones;
  }
  // The footer is left out of an empty list, where the empty state says enough. Taps on cards are
  // still handled while the keyboard is up.
  return (
    <FlatList
      data={pages.items}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => renderItem(item)}
      ItemSeparatorComponent={Gap}
      ListEmptyComponent={<SearchEmptyState icon="close" title={nothing} text="尝试其他关键词" />}
      ListFooterComponent={pages.items.length ? <ListEnd pages={pages} /> : null}
      onEndReached={pages.loadMore}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={scrollEndsTyping}
      contentContainerStyle={[styles.list, { paddingBottom: insets.bottom + spacing.xl }]}
    />
  );
}

/**
 * Defined outside Results so that it stays the same component on every render; one created inline
 * would be mounted anew each time.
 */
const Gap = () => <View style={styles.gap} />;

/**
 * The same padding surrounds the skeleton and the list, so the cards take the place of their
 * placeholders without a jump at the sides or the top.
 */
const styles = StyleSheet.create({
  list: { padding: spacing.lg },
  gap: { height: spacing.md },
});
