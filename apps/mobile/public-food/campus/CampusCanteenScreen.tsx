/*
 * Lets signed-in users browse campus dishes by place, keyword and order. The filters live in one
 * object: the query receives it whole, and its result is then narrowed to the chosen place before
 * it reaches the list. The head and the directory sheet change those filters, while opening,
 * recording and adding a dish lead elsewhere. The level being picked is kept apart from the
 * filters, since it merely says whether the sheet is open and for what.
 */
import { useNavigation } from '@react-navigation/native';
import type { PublicFoodItem } from '@velmora/client';
import { useState } from 'react';
import { FlatList, Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scrollEndsTyping } from '../../shared/forms/scrollEndsTyping';
import { useFailureAlert } from '../../shared/forms/useFailureAlert';
import { useFields } from '../../shared/forms/useFields';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { useAuth } from '../../shared/session/AuthProvider';
import { GuestInvitation } from '../../shared/session/GuestInvitation';
import { EmptyList, LoadFailed } from '../../shared/views/LoadStates';
import { Refresh } from '../../shared/views/Refresh';
import { spacing } from '../../shared/views/theme';
import { usePull } from '../../shared/views/usePull';
import { AddButton } from '../AddButton';
import { Floating } from '../Floating';
import { PublicFoodSkeletonList } from '../PublicFoodSkeletonList';
import { useScrollingDown } from '../useScrollingDown';
import { BatchButton } from './BatchButton';
import { CampusDishCard } from './CampusDishCard';
import { CanteenHead } from './CanteenHead';
import { dishesAt, type CampusSort } from './canteenModel';
import { choose, refusalOf, type DiningChoice, type DiningLevel } from './diningChoice';
import { DirectorySheet } from './DirectorySheet';
import { useCanteenDishes } from './useCanteenDishes';
import { useDishRecording } from './useDishRecording';

export default function CampusCanteenScreen() {
  const { isAuthenticated } = useAuth();
  return isAuthenticated ? <Canteens /> : <GuestInvitation text="登录后看看校园食堂今天吃什么" />;
}

/**
 * The two texts differ on purpose: `keyword` follows the input field, and `search` is the trimmed
 * text last submitted.
 */
interface Filters {
  choice: DiningChoice;
  /** As typed; it counts once somebody searches. */
  keyword: string;
  search: string;
  sort: CampusSort;
}

/**
 * Also the state that clearing returns to, except that the chosen type of place is kept.
 */
const everything: Filters = { choice: { type: 'university' }, keyword: '', search: '', sort: 'hot' };
const FAILED = '获取校园食堂失败';

/**
 * Titles of the directory sheet, by the level being picked.
 */
const levelTitles = {
  location: '选择地点',
  site: '选择校区/园区',
  canteen: '选择食堂',
  floor: '选择楼层',
  window: '选择窗口',
};

function Canteens() {
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const { alert } = useAppDialog();
  const record = useDishRecording();
  const [filters, change] = useFields(everything);
  const { scrollingDown, onScroll } = useScrollingDown();
  // Undefined keeps the directory sheet closed; a level opens it for that level.
  const [level, setLevel] = useState<DiningLevel>();
  const { choice, keyword, search, sort } = filters;

  const query = useCanteenDishes(filters);
  const { data, error, isFetching, refetch } = query;
  const pull = usePull(refetch);
  useFailureAlert(FAILED, query);
  // Missing data counts as an empty list here, so the head and the list's empty state must tell
  // loading from empty by other means.
  const dishes = dishesAt(data ?? [], choice);

  // A level can depend on an earlier choice. If `refusalOf` returns a reason, it is shown as a
  // warning and the sheet stays closed.
  function openLevel(next: DiningLevel) {
    Keyboard.dismiss();
    const refusal = refusalOf(choice, next);
    if (refusal) alert(refusal, undefined, 'warning');
    else setLevel(next);
  }
  // The trimmed keyword becomes the search. With " rice " typed and "rice" already searched, the
  // filters would not change, so the query is refetched instead and the tap still has an effect.
  function searchDishes() {
    Keyboard.dismiss();
    if (keyword.trim() === search) refetch();
    else change({ search: keyword.trim() });
  }
  const open = (dish: PublicFoodItem) =>
    navigation.navigate('PublicFoodDetail', { itemId: dish.id, isCampus: true });
  const share = () => navigation.navigate('PublicFoodShare', { mode: 'campus' });
  // Text typed but not yet searched counts too, so it can be cleared as well. The type and the
  // sort order don't count on their own.
  const isFiltered = Boolean(choice.location || keyword || search);

  // The head gets `undefined` for the dishes until there is data or a settled failure, so it can
  // tell "not known yet" from "none". Changing the type replaces the whole choice, because a
  // location picked under one type has no place under another. Clearing also resets the order to
  // `hot`. An empty list shows the skeleton during any fetch, including a retry.
  return (
    <View style={styles.screen}>
      <FlatList
        data={dishes}
        keyExtractor={({ id }) => id}
        initialNumToRender={4}
        windowSize={7}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={scrollEndsTyping}
        onScroll={onScroll}
        scrollEventThrottle={50}
        showsVerticalScrollIndicator={false}
        refreshControl={<Refresh {...pull} />}
        contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + 88 }]}
        ListHeaderComponent={
          <CanteenHead
            choice={choice}
            keyword={keyword}
            sort={sort}
            dishes={data || (error && !isFetching) ? dishes : undefined}
            onAdd={share}
            onOpenLevel={openLevel}
            onType={(type) => change({ choice: { type } })}
            onKeyword={(text) => change({ keyword: text })}
            onSearch={searchDishes}
            onSort={(next) => change({ sort: next })}
            onClear={isFiltered ? () => change({ ...everything, choice: { type: choice.type } }) : undefined}
            onOpen={open}
          />
        }
        ListEmptyComponent={
          isFetching ? (
            <PublicFoodSkeletonList />
          ) : error ? (
            <LoadFailed title={FAILED} error={error} onRetry={refetch} />
          ) : (
            <EmptyList
              text="暂无校园食堂数据"
              hint="快来上传第一份食堂菜品吧"
              action={{ label: '去上传', onPress: share }}
            />
          )
        }
        renderItem={({ item: dish }) => (
          <CampusDishCard
            dish={dish}
            place={choice.location?.name}
            onPress={() => open(dish)}
            onRecord={() => record(dish)}
          />
        )}
      />
      <Floating away={scrollingDown}>
        <BatchButton onPress={() => navigation.navigate('CampusFoodCollector')} />
        <AddButton label="补充校园菜品" onPress={share} />
      </Floating>
      <DirectorySheet
        level={level}
        choice={choice}
        titles={levelTitles}
        failed="获取地点目录失败"
        onPick={(picked, entry) => {
          // Closes the sheet after each pick; a further level has to be opened from the head
          // again.
          setLevel(undefined);
          // `choose` works out the new choice from the current one, the level picked and the
          // entry, and the result replaces the old choice as a whole.
          change({ choice: choose(choice, picked, entry) });
        }}
        onClose={() => setLevel(undefined)}
      />
    </View>
  );
}

/**
 * The bottom padding set here is overridden in the list, which adds the device's inset and room
 * for the floating buttons.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { padding: spacing.lg, paddingTop: spacing.md, gap: spacing.md },
});
