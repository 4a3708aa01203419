/*
 * Lists a person's entries page by page, with placeholders at first and a text when there are
 * none. More are loaded by a button, not by scrolling; while they load, after a failure or at the
 * end, ListEnd takes the button's place. One report sheet serves all entries.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../../shared/views/AppButton';
import { ListEnd } from '../../shared/views/ListEnd';
import { EmptyList, Loading, LoadFailed } from '../../shared/views/LoadStates';
import { spacing } from '../../shared/views/theme';
import type { FeedEntry } from '../feedEntry';
import { ReportSheet } from '../ReportSheet';
import { EntryBones } from './EntryBones';
import { PersonEntryCard } from './PersonEntryCard';
import { usePersonFeed } from './personQueries';

interface PersonEntriesProps {
  userId: string;
  isOwn: boolean;
}

export function PersonEntries({ userId, isOwn }: PersonEntriesProps) {
  const feed = usePersonFeed(userId, isOwn);
  // The entry to report, handed to the sheet; closing clears it again. Own entries get no handler
  // and so no menu.
  const [reported, setReported] = useState<FeedEntry>();
  if (!feed.items) {
    // A failure fills the view just while there are no items, so a list already loaded is not lost
    // to a failed refresh.
    if (feed.error && !feed.loading) return <LoadFailed error={feed.error} onRetry={feed.refresh} />;
    return (
      <Loading label="正在加载动态">
        <EntryBones />
      </Loading>
    );
  }
  if (!feed.items.length) return <EmptyList text="暂无动态" />;
  return (
    <>
      {feed.items.map((entry) => (
        <PersonEntryCard
          key={entry.id}
          entry={entry}
          onReport={isOwn ? undefined : () => setReported(entry)}
        />
      ))}
      {feed.hasMore && !feed.loadingMore && !feed.moreFailed ? (
        <View style={styles.more}>
          <AppButton variant="plain" label="加载更多" spoken="加载更多动态" onPress={feed.loadMore} />
        </View>
      ) : (
        <ListEnd pages={feed} />
      )}
      <ReportSheet entry={reported} place="person" onClose={() => setReported(undefined)} />
    </>
  );
}

const styles = StyleSheet.create({ more: { marginTop: spacing.md, alignItems: 'center' } });
