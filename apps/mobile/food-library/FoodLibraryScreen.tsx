/*
 * Runs the food library: all foods, one's own, search results and a form for a new food, all
 * within one FlatList. The tab picks which list from useLibraryLists is sorted into cards; for
 * create the list is empty and the form stands in its header. A search, the form's hook and new
 * route params can each switch the tab. A card opens the detail screen or hands its food to the
 * meal record, and a touched draft is reported to the leave guard.
 */
import type { ManualFoodItem } from '@velmora/client';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SearchField } from '../shared/forms/SearchField';
import { useLeaveGuard } from '../shared/forms/useLeaveGuard';
import type { ScreenProps } from '../shared/navigation/routes';
import { AppButton } from '../shared/views/AppButton';
import { Icon } from '../shared/views/Icon';
import { LineTabs } from '../shared/views/LineTabs';
import { Refresh } from '../shared/views/Refresh';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { usePull } from '../shared/views/usePull';
import { FoodLibraryCard } from './FoodLibraryCard';
import { isTouched } from './libraryFood';
import { LibraryFoodForm } from './LibraryFoodForm';
import { cardsOf, SORTS, tabNamed, type LibraryTab, type SortKey } from './libraryList';
import { NoLibraryFoods } from './NoLibraryFoods';
import { useLibraryFood } from './useLibraryFood';
import { useLibraryLists } from './useLibraryLists';

export default function FoodLibraryScreen({ route, navigation }: ScreenProps<'FoodLibrary'>) {
  const insets = useSafeAreaInsets();
  const [tab, setTab] = useAskedTab(route.params);
  const [sort, setSort] = useState<SortKey>('latest');
  const [text, setText] = useState('');
  const lists = useLibraryLists();
  const pull = usePull(lists.reload);
  // The draft is held here and not in LibraryFoodForm, so it outlasts a change of tab, which
  // unmounts the form.
  const form = useLibraryFood(() => setTab('custom'));
  useLeaveGuard({
    unsaved: isTouched(form.draft),
    busy: form.saving,
    title: '放弃这个自定义食物？',
    message: '已填写的内容不会保留。',
    confirmText: '放弃',
    cancelText: '继续编辑',
  });

  // Undefined means the list has not come in, which the empty view shows as loading; an empty
  // array means there is nothing in it. The create tab gets an empty array and so never counts as
  // loading.
  const foods = tab === 'create' ? [] : lists[tab];
  const cards = foods && cardsOf(foods, sort);
  // Outer spaces are cut, so text of spaces alone counts as an empty search and leads to the all
  // tab. The tab change goes along as a callback, which leaves its moment to lists.search.
  const search = () => {
    if (text.trim()) return lists.search(text.trim(), () => setTab('results'));
    return lists.search('', () => setTab('all'));
  };
  // The item goes along, so the detail screen can draw it without a lookup. An id of 42 is sent as
  // "42", and 0 is kept too, since only undefined is left out.
  const open = (item: ManualFoodItem) =>
    navigation.navigate('FoodLibraryDetail', {
      item,
      itemId: item.id === undefined ? undefined : String(item.id),
    });
  // The meal that lies open takes the food; another one is begun only where there is none.
  const record = (quickItem: ManualFoodItem) =>
    navigation.navigate('ManualRecord', { quickItem }, { pop: true, merge: true });

  // An element, not a component made here: a new component type on each render would remount the
  // header, and the search field would lose its focus while typing.
  const head = (
    <View style={styles.head}>
      <SearchField
        withButton
        placeholder="搜索商家名称或食物"
        value={text}
        busy={lists.searching}
        onChange={setText}
        onSearch={search}
      />
      {tab === 'create' ? (
        <View style={styles.form}>
          <LibraryFoodForm
            draft={form.draft}
            saving={form.saving}
            onChange={form.change}
            onSave={form.save}
            onClose={() => setTab(lists.custom?.length ? 'custom' : 'all')}
          />
        </View>
      ) : (
        <>
          <LineTabs options={SORTS} selected={sort} onSelect={setSort}>
            <AppButton
              small
              variant="ghost"
              label="新建"
              icon={(color) => <Icon name="plus-bold" size={14} color={color} />}
              onPress={() => setTab('create')}
              style={styles.create}
            />
          </LineTabs>
          <View style={styles.title}>
            <Text size="lg" role="heading">
              {titles[tab]}
            </Text>
            <Text size="sm" tone="textSecondary" numberOfLines={1} style={styles.line}>
              {lineOf(tab, lists)}
            </Text>
          </View>
        </>
      )}
    </View>
  );

  // These tabs stand outside the list and stay put while the search field and cards scroll. A list
  // that has not come in has no count, which differs from a count of 0.
  return (
    <View style={styles.screen}>
      <LineTabs
        wide
        options={[
          { key: 'all', label: '全部', count: lists.all?.length },
          { key: 'custom', label: '我的', count: lists.custom?.length },
          { key: 'results', label: '搜索', count: lists.results?.length },
          { key: 'create', label: '新建' },
        ]}
        selected={tab}
        onSelect={setTab}
      />
      <FlatList
        data={cards}
        // Lists may hold a food twice: once as eaten, once as the table knows it.
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => (
          <FoodLibraryCard
            item={item}
            latest={sort === 'latest' && index === 0}
            onOpen={() => open(item)}
            onRecord={() => record(item)}
          />
        )}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={head}
        ListEmptyComponent={
          tab === 'create' ? null : (
            <NoLibraryFoods
              tab={tab}
              loading={!foods}
              error={foods ? null : lists.errors[tab]}
              onRetry={lists.reload}
              onTab={setTab}
            />
          )
        }
        refreshControl={<Refresh {...pull} />}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + 32 }]}
      />
    </View>
  );
}

/** The tab that the page was opened for, each time it is opened, until another one is chosen. */
function useAskedTab(params: ScreenProps<'FoodLibrary'>['route']['params']) {
  // The params last acted on, compared by identity. A new params object applies its tab again even
  // if it names the same one, while a plain render leaves the chosen tab alone.
  const [followed, setFollowed] = useState(params);
  const [tab, setTab] = useState<LibraryTab>(() => tabNamed(params?.initialTab) ?? 'all');
  // Set during render and not in an effect, so React starts over before the old tab is shown;
  // storing params in the same step ends the loop. Params that name no known tab keep the current
  // one here, but give all on the first mount.
  if (params !== followed) {
    setFollowed(params);
    setTab(tabNamed(params?.initialTab) ?? tab);
  }
  return [tab, setTab] as const;
}

/**
 * Needs no entry for create, because the header reads it only in the branch for the other tabs.
 */
const titles = { all: '推荐食物', custom: '我的食物', results: '搜索结果' };

/**
 * The results line quotes searched from the lists, not the text in the field, so typing alone does
 * not change it. For one's own foods, three of them give "3 个自定义食物" and none gives the invitation
 * to describe one.
 */
function lineOf(tab: 'all' | 'custom' | 'results', { custom, searched }: ReturnType<typeof useLibraryLists>) {
  if (tab === 'all') return '标准食物、公共库和最近常用食物';
  if (tab === 'custom') return custom?.length ? `${custom.length} 个自定义食物` : '描述一次，以后直接记录';
  return searched ? `围绕“${searched}”展示匹配食物` : '输入关键词后查看搜索结果';
}

/**
 * Kept outside the screen so that the list gets the same component type on each render and does
 * not remount its gaps.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { paddingHorizontal: spacing.lg, paddingTop: spacing.md },
  head: { paddingBottom: spacing.md },
  form: { marginTop: spacing.md },
  // Its word ends where the cards end.
  create: { marginRight: -14 },
  title: { marginTop: spacing.lg, flexDirection: 'row', alignItems: 'baseline', gap: spacing.sm },
  line: { flex: 1 },
  gap: { height: spacing.md },
});
