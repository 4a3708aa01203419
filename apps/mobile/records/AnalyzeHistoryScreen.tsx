/*
 * Shows the searchable history of analysis tasks, with sheets for acting on one of them. Typed
 * text becomes the search after a pause, the search drives the history query, and its items become
 * the lines of the list. Choosing an action either runs it directly or swaps the menu for a second
 * sheet that asks for a meal or a name. With no lines to show, a plain scroll view takes the place
 * of the list and tells whether it is loading, failed or empty.
 */
import type { AnalyzeHistoryTask as Task } from '@velmora/client';
import { useEffect, useRef, useState } from 'react';
import {
  ActivityIndicator,
  FlatList,
  ScrollView,
  StyleSheet,
  View,
  type ScrollViewProps,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { userFacingErrorMessage } from '../shared/errorTexts';
import { usePalette } from '../shared/views/ColorScheme';
import { Refresh } from '../shared/views/Refresh';
import { RefreshFailed } from '../shared/views/RefreshFailed';
import { spacing } from '../shared/views/theme';
import { DiscardLink } from './DiscardLink';
import { FavouriteSheet } from './FavouriteSheet';
import { HistoryCard } from './HistoryCard';
import { historyLines, isUnrecorded } from './historyModel';
import { useHistory } from './historyQueries';
import { HistorySearch } from './HistorySearch';
import { NoHistory } from './NoHistory';
import { QuickRecordSheet } from './QuickRecordSheet';
import { TaskActionsSheet, type TaskAction } from './TaskActionsSheet';
import { useTaskActions } from './useTaskActions';

/**
 * Each keystroke restarts this wait, so a word typed quickly causes one search rather than one for
 * each letter.
 */
const AFTER_TYPING_MS = 300;
const UNREACHABLE = '网络或服务暂时不可用，请稍后重试';

export default function AnalyzeHistoryScreen() {
  const insets = useSafeAreaInsets();
  const palette = usePalette();
  const [typed, setTyped] = useState('');
  const [search, setSearch] = useState('');
  const history = useHistory(search);
  const actions = useTaskActions(history.refresh);
  // One state for three sheets, so at most one of them has a task. The record and keep sheets
  // close on confirmation only if the action returns something truthy; otherwise they stay open.
  const [sheet, setSheet] = useState<{ for: 'actions' | 'record' | 'keep'; task: Task }>();
  const list = useRef<FlatList>(null);

  useEffect(() => {
    const timer = setTimeout(() => setSearch(typed.trim()), AFTER_TYPING_MS);
    return () => clearTimeout(timer);
  }, [typed]);

  // Stays undefined until there are items, which differs from an empty list: only the latter can
  // make the screen load on by itself.
  const tasks = history.items && historyLines(history.items);
  // Covers only the lines loaded so far. The link's count and the tasks handed to discard come
  // from this same array, so they agree.
  const unrecorded = tasks?.filter(isUnrecorded) ?? [];
  const problem = history.error && userFacingErrorMessage(history.error, UNREACHABLE);

  // After everything that was loaded has been deleted, there is no end to scroll to.
  const loadsOn = tasks?.length === 0 && history.hasMore && !problem;
  const { loadMore } = history;
  // With no lines the FlatList isn't mounted, so its onEndReached can't ask for the next page. A
  // problem turns loadsOn off, which keeps a failing load from being asked for again here.
  useEffect(() => {
    if (loadsOn) loadMore();
  }, [loadsOn, loadMore]);

  const taskOf = (layer: 'actions' | 'record' | 'keep') => (sheet?.for === layer ? sheet.task : undefined);
  const showActions = (task: Task) => setSheet({ for: 'actions', task });
  const close = () => setSheet(undefined);
  // Recording and keeping need one more answer, so they move on to their own sheet; the other
  // actions close the menu and start at once.
  const begin = (action: TaskAction, task: Task) => {
    if (action !== 'record' && action !== 'keep') {
      close();
      return actions[action](task);
    }
    // The action's word is passed along with the task. If the task isn't complete, the menu closes
    // and no second sheet opens.
    const isComplete = actions.isComplete(task, action === 'record' ? '记录' : '收藏');
    setSheet(isComplete ? { for: action, task } : undefined);
  };
  // Searches without waiting for the typing pause; the timer that is still due sets the same text
  // again and changes nothing. When the trimmed text is already the search, as with 'rice ' after
  // 'rice', setting it would load nothing, so the history is refreshed instead.
  const searchFor = (text: string) => {
    setTyped(text);
    setSearch(text.trim());
    if (text.trim() === search) history.refresh();
  };

  // Shared by the list and the empty state, so pulling down refreshes in both. Taps are handled
  // while the keyboard is open, so a card can be opened right after typing.
  const page: ScrollViewProps = {
    refreshControl: <Refresh refreshing={history.refreshing} onRefresh={history.refresh} />,
    keyboardShouldPersistTaps: 'handled',
    showsVerticalScrollIndicator: false,
    contentContainerStyle: [styles.list, { paddingBottom: insets.bottom + 32 }],
  };

  return (
    <View style={styles.screen}>
      <HistorySearch
        text={typed}
        loading={history.loading && tasks !== undefined}
        onChange={(text) => {
          setTyped(text);
          // Other results are about to come, and an old scroll position would mean nothing in
          // them. The ref is null while the empty state is shown.
          list.current?.scrollToOffset({ offset: 0, animated: false });
        }}
        onSubmit={() => searchFor(typed)}
        onClear={() => searchFor('')}
      />
      {problem && tasks?.length ? (
        <View style={styles.problem}>
          <RefreshFailed text={problem} spoken="重新加载识别记录" onRetry={history.refresh} />
        </View>
      ) : null}
      {tasks?.length ? (
        <FlatList
          ref={list}
          data={tasks}
          keyExtractor={({ id }) => id}
          renderItem={({ item: task }) => (
            <HistoryCard task={task} busy={actions.isBusy(task)} onOpen={actions.open} onMore={showActions} />
          )}
          ItemSeparatorComponent={Gap}
          ListHeaderComponent={
            unrecorded.length ? (
              <DiscardLink
                count={unrecorded.length}
                busy={actions.running.discard}
                onPress={() => actions.discard(unrecorded)}
              />
            ) : null
          }
          ListFooterComponent={
            history.loadingMore ? (
              <ActivityIndicator
                aria-label="正在加载更多识别记录"
                color={palette.brand}
                style={styles.loadingMore}
              />
            ) : null
          }
          // With the usual 21 screens of rows each step of a fling draws more than a hundred of them anew.
          windowSize={5}
          onEndReached={history.loadMore}
          onEndReachedThreshold={0.5}
          {...page}
        />
      ) : (
        <ScrollView {...page}>
          <NoHistory
            loading={history.loading || loadsOn}
            problem={problem}
            searched={search !== ''}
            onRetry={history.refresh}
          />
        </ScrollView>
      )}
      <TaskActionsSheet
        task={taskOf('actions')}
        busy={sheet !== undefined && actions.isBusy(sheet.task)}
        running={actions.running}
        onClose={close}
        onSelect={begin}
      />
      <QuickRecordSheet
        task={taskOf('record')}
        onClose={close}
        onConfirm={(task, mealType) => actions.record(task, mealType) && close()}
      />
      <FavouriteSheet
        task={taskOf('keep')}
        onClose={close}
        onConfirm={(task, name) => actions.keep(task, name) && close()}
      />
    </View>
  );
}

/**
 * Defined outside the screen, so the list gets the same component on each render and doesn't mount
 * its separators anew.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  problem: { marginHorizontal: spacing.lg, marginTop: spacing.md },
  list: { paddingHorizontal: spacing.lg, paddingTop: spacing.sm },
  gap: { height: spacing.md },
  loadingMore: { marginTop: spacing.xl },
});
