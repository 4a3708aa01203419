/*
 * Shows the recorded foods as one scrolling list in up to three sections, below a head with the
 * counts and a preview. One query supplies both the counts and the foods, so the summary, the
 * preview and the rows are drawn from the same answer. Pulling, the retry buttons and a status
 * change are handed the same refetch, which replaces that answer as a whole. Sections, preview and
 * error text are derived anew on render; the screen's own state is just whether the handled
 * section is open. Adding a food and opening one both navigate to the edit form.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { FoodExpiryItem } from '@velmora/client';
import { useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import type { ScreenProps } from '../../shared/navigation/routes';
import { markFoodExpiryBadgeSeen } from '../../shared/session/profileBadge';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { EmptyList, Loading, LoadFailed, RowBones } from '../../shared/views/LoadStates';
import { Refresh } from '../../shared/views/Refresh';
import { RefreshFailed } from '../../shared/views/RefreshFailed';
import { SectionTitle } from '../../shared/views/SectionTitle';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { usePull } from '../../shared/views/usePull';
import { ExpiryItemCard } from './ExpiryItemCard';
import { expirySections, mostUrgent } from './expiryModel';
import { ExpiryPreview } from './ExpiryPreview';
import { UNREACHABLE, useExpiryLists } from './expiryQueries';
import { ExpirySummary } from './ExpirySummary';
import { useStatusChange } from './useStatusChange';

export default function ExpiryScreen({ navigation }: ScreenProps<'Expiry'>) {
  const insets = useSafeAreaInsets();
  // `lists` is undefined until the first answer and may still hold the previous one when a later
  // fetch fails, so `error` and `lists` can both be set.
  const { data: lists, error, isFetching, refetch } = useExpiryLists();
  const pull = usePull(refetch);
  // `busyWith` marks the one card whose food is being changed, while `busy` locks the whole list
  // of cards for that time.
  const status = useStatusChange(refetch);
  const [expanded, setExpanded] = useState(false);
  useFocusEffect(() => {
    // A failure is dropped on purpose: nothing on this screen depends on the mark, and without the
    // catch it would surface as an unhandled rejection.
    markFoodExpiryBadgeSeen().catch(() => {});
  });

  const add = () => navigation.navigate('ExpiryEdit');
  // Passes the food as listed here along with its id, whereas `add` passes no parameters; that is
  // how the two visits to the same route differ.
  const open = (item: FoodExpiryItem) => navigation.navigate('ExpiryEdit', { itemId: item.id, item });
  const { urgent, fresh, handled } = expirySections(lists?.items ?? []);
  // `count` stands apart from `data` because the closed handled section has no rows but must keep
  // its title, or it could never be opened. With 2 urgent, 0 fresh and 4 handled foods, the filter
  // keeps urgent and handled, the latter with `data` empty and `count` 4. Filtering by
  // `data.length` would lose it. A section without rows still counts for the list through its
  // header, so handled foods alone don't bring up the empty state.
  const sections = [
    { key: 'urgent', title: '优先处理', data: urgent, count: urgent.length },
    { key: 'fresh', title: '保鲜中', data: fresh, count: fresh.length },
    { key: 'handled', title: '已处理', data: expanded ? handled : [], count: handled.length },
  ].filter(({ count }) => count);
  // Foods in the preview aren't taken out of the sections, so an urgent one can be seen in both
  // places.
  const preview = lists ? mostUrgent(lists) : [];
  // Held back while a fetch runs, so that a retry clears the old message at once. After a failure
  // with `lists` present, the message stands above the kept rows; without `lists` it fills the
  // empty list, and during a retry the loading bones take its place.
  const problem = error && !isFetching ? userFacingErrorMessage(error, UNREACHABLE) : undefined;

  return (
    <SectionList
      sections={sections}
      keyExtractor={({ id }) => id}
      // What fills a usual fridge, so that all sections are there at once.
      initialNumToRender={20}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + 32 }]}
      refreshControl={<Refresh {...pull} />}
      ListHeaderComponent={
        <>
          <Head onAdd={add} />
          <ExpirySummary lists={lists} />
          {preview.length ? <ExpiryPreview items={preview} onOpen={open} /> : null}
          {problem && lists ? (
            <View style={styles.below}>
              <RefreshFailed
                title="刷新失败，已保留当前内容"
                text={problem}
                spoken="重新刷新保质期"
                onRetry={refetch}
              />
            </View>
          ) : null}
        </>
      }
      ListEmptyComponent={
        lists ? (
          <Card style={styles.below}>
            <EmptyList
              text="还没有记录食物保质期"
              hint="先把家里的牛奶、水果、剩菜记进来，快到期时这里会提醒你。"
              action={{ label: '添加第一项', spoken: '添加第一项保质期提醒', onPress: add }}
            />
          </Card>
        ) : problem ? (
          <Card style={styles.below}>
            <LoadFailed
              title="加载失败"
              hint={problem}
              error={error}
              retry={{ label: '重试', spoken: '重新加载保质期记录' }}
              onRetry={refetch}
            />
          </Card>
        ) : (
          <Loading label="正在加载保质期记录" style={styles.below}>
            <RowBones />
            <RowBones />
          </Loading>
        )
      }
      renderSectionHeader={({ section: { key, title, count } }) =>
        key === 'handled' ? (
          <HandledTitle count={count} expanded={expanded} onToggle={() => setExpanded(!expanded)} />
        ) : (
          <SectionTitle text={title} />
        )
      }
      renderItem={({ item }) => (
        <ExpiryItemCard
          item={item}
          busy={status.busyWith === item.id}
          locked={status.busy}
          onOpen={() => open(item)}
          onStatus={(next) => status.change(item, next)}
        />
      )}
      ItemSeparatorComponent={Gap}
    />
  );
}

function Head({ onAdd }: { onAdd: () => void }) {
  return (
    <View style={styles.head}>
      <View style={styles.grow}>
        <Text size="sm" tone="textSecondary">
          我的食物管理
        </Text>
        <Text size="xl" role="heading">
          保质期提醒
        </Text>
      </View>
      <AppButton
        label="新增"
        spoken="新增保质期提醒"
        icon={(color) => <Icon name="plus-bold" size={14} color={color} />}
        onPress={onAdd}
        style={styles.add}
      />
    </View>
  );
}

interface HandledTitleProps {
  count: number;
  expanded: boolean;
  onToggle: () => void;
}

/**
 * The count has to come in as a prop, since the section's `data` is empty while closed. The label
 * for screen readers carries the count, and `aria-expanded` tells the state that sighted users get
 * from the word and the caret.
 */
function HandledTitle({ count, expanded, onToggle }: HandledTitleProps) {
  const { hint } = usePalette();
  return (
    <Touchable
      label={`已处理，共 ${count} 项`}
      aria-expanded={expanded}
      onPress={onToggle}
      style={styles.handled}
    >
      <Text size="lg" style={styles.grow}>{`已处理 (${count})`}</Text>
      <Text size="sm" tone="textSecondary">
        {expanded ? '收起' : '展开'}
      </Text>
      <Icon name={expanded ? 'caret-up-bold' : 'caret-down-bold'} size={12} color={hint} />
    </Touchable>
  );
}

/**
 * Defined outside the screen so that it stays the same component between renders; one created
 * inline would be mounted anew each time.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  page: { paddingHorizontal: spacing.lg, paddingTop: spacing.md },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, marginBottom: spacing.lg },
  grow: { flex: 1 },
  add: { borderRadius: 22, minHeight: 44, paddingHorizontal: 16 },
  below: { marginTop: spacing.md, gap: spacing.md },
  // As far from what lies above and below as the other titles, with room for the finger.
  handled: { height: 44, marginTop: 22, marginBottom: 2, flexDirection: 'row', alignItems: 'center', gap: 4 },
  gap: { height: spacing.md },
});
