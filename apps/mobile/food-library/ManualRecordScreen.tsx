/*
 * Runs the page on which a meal is assembled from known foods and saved. Category and search
 * select the visible foods, a tap adds one to the picks, and the picks drive the totals, the tags
 * card, the bottom bar and the review sheet. A food described by label has its own form state,
 * whose unfinished content counts for the leave guard together with the picks. Saving can start
 * from the bar or the sheet and takes the same path, which locks the picks while it runs.
 */
import type { MealType } from '@velmora/client';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useMealMeant } from '../shared/food/useMealMeant';
import { useUsualMeal } from '../shared/food/useUsualMeal';
import { ChipRow } from '../shared/forms/ChipRow';
import { FormScroll } from '../shared/forms/FormScroll';
import { useFields } from '../shared/forms/useFields';
import { useLeaveGuard } from '../shared/forms/useLeaveGuard';
import type { ScreenProps } from '../shared/navigation/routes';
import { bottomBarRoom } from '../shared/views/BottomBar';
import { HeaderLink } from '../shared/views/HeaderLink';
import { Refresh } from '../shared/views/Refresh';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { usePull } from '../shared/views/usePull';
import { CUSTOM } from './catalogue';
import { FoodList } from './FoodList';
import { isCampusFood } from './manualFood';
import { MealTagsCard } from './MealTagsCard';
import { PickedBar } from './PickedBar';
import { manualFoodTotals } from './pickedFoods';
import { PickedFoodsSheet } from './PickedFoodsSheet';
import { useLabelFood } from './useLabelFood';
import { useMealSaving, type MealTags } from './useMealSaving';
import { usePickedFoods } from './usePickedFoods';
import { useVisibleFoods } from './useVisibleFoods';
import { WorkspaceCard } from './WorkspaceCard';

/** A meal put together from known foods, without a photo and without an analysis. */
export default function ManualRecordScreen({ route, navigation }: ScreenProps<'ManualRecord'>) {
  const { params } = route;
  const insets = useSafeAreaInsets();
  // The route sets only the starting category; afterwards the tabs and the label form decide.
  const [category, setCategory] = useState(() => firstCategory(params?.sourceChannel));
  const [search, setSearch] = useState('');
  const meant = useMealMeant(params);
  // The state stays undefined until the user picks a date, and until then the date from
  // `useMealMeant` is used on each render.
  const [date = meant.date, setDate] = useState<string>();
  // Worked out once from the parameters the page was mounted with, and kept through later renders.
  const [entryType] = useState(() => entryTypeOf(params));
  const [tags, changeTags] = useFields<MealTags>({ dietGoal: 'none', activityTiming: 'none' });
  const [reviewing, setReviewing] = useState(false);
  // The flag is true only if the route named no meal. The chosen date is passed in, so the
  // suggestion is made for that day and not for the one first meant.
  const usualMeal = useUsualMeal({ ...meant, date }, !params?.mealType);
  // A suggested meal may still change between renders, but once the user picks one, the state is
  // defined and the suggestion no longer counts.
  const [mealType = usualMeal, setMealType] = useState<MealType>();

  const { saving, save } = useMealSaving();
  // Needs `saving` from the hook above, so that the picks are locked while the meal built from
  // them is being sent.
  const foods = usePickedFoods({ locked: saving });
  const visible = useVisibleFoods(category, search);
  const pull = usePull(visible.refresh);
  // When the label form calls back, the list switches to the custom category. The search has to be
  // emptied too, because search text hides the category tabs and would keep narrowing the list.
  const form = useLabelFood(() => {
    setCategory(CUSTOM.key);
    setSearch('');
  });
  // An empty list removes the tags card and the bottom bar, and the page then pads its end by the
  // safe area instead of by the room for the bar.
  const { picked } = foods;
  // Two kinds of state matter here: content that would be lost on leaving, and work in progress,
  // which includes completing the label form and uploading its picture.
  useLeaveGuard({
    unsaved: picked.length > 0 || form.unsaved,
    busy: saving || form.completing || form.uploading,
    title: '放弃这次手动记录？',
    message: '已选择的食物和未完成的自定义内容不会保留。',
    confirmText: '放弃记录',
    cancelText: '继续编辑',
  });

  // Each time the page is opened with a food, also when it lay open already.
  const [taken, setTaken] = useState<typeof params>();
  // Runs during render and compares by identity, so a new parameters object is handled once and
  // later renders with the same one are skipped. Parameters that are undefined at mount equal the
  // initial state, and nothing happens.
  if (params !== taken) {
    // Must be set along with the add: without it the condition would hold again on the rerender,
    // and the food would be added over and over.
    setTaken(params);
    if (params?.quickItem) foods.add(params.quickItem);
  }

  // A layout effect puts the link into the header before the screen is painted, so it doesn't pop
  // in afterwards.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <HeaderLink label="食物库" onPress={() => navigation.navigate('FoodLibrary')} />,
    });
  }, [navigation]);

  // Tags are spread into the record beside meal, date and entry type. The callback empties the
  // picks first, which also ends their part in the leave guard, and then closes the sheet, in case
  // saving was started there.
  const saveMeal = () =>
    save({ picked, mealType, date, entryType, ...tags }, () => {
      foods.clear();
      setReviewing(false);
    });
  // Shared by the workspace card and the empty search result, so both start the form with the
  // trimmed search text as its argument.
  const describe = () => form.begin(search.trim());

  return (
    <View style={styles.screen}>
      <FormScroll
        refreshControl={<Refresh {...pull} />}
        style={styles.screen}
        contentContainerStyle={[
          styles.page,
          { paddingBottom: picked.length ? bottomBarRoom : insets.bottom + spacing.xl },
        ]}
      >
        <WorkspaceCard
          summary={visible.list.summary}
          calories={manualFoodTotals(picked).calories}
          mealType={mealType}
          onMealType={setMealType}
          date={date}
          onDate={setDate}
          search={search}
          searching={visible.searching}
          onSearch={setSearch}
          form={form}
          onDescribe={describe}
        />
        {search.trim() ? null : (
          <View style={styles.tabs}>
            <ChipRow
              ticked
              label="食物分类"
              options={visible.tabs}
              selected={category}
              onSelect={setCategory}
            />
          </View>
        )}
        <View style={styles.head}>
          <Text size="lg" role="heading">
            {visible.list.title}
          </Text>
          <Text size="sm" tone="textSecondary" numberOfLines={1}>
            {visible.list.line}
          </Text>
        </View>
        <FoodList
          list={visible.list}
          isPicked={(key) => picked.some((food) => food.key === key)}
          onPick={foods.add}
          onDescribe={describe}
        />
        {picked.length ? <MealTagsCard tags={tags} onChange={changeTags} /> : null}
      </FormScroll>
      {picked.length ? (
        <PickedBar picked={picked} saving={saving} onOpen={() => setReviewing(true)} onSave={saveMeal} />
      ) : null}
      <PickedFoodsSheet
        visible={reviewing}
        foods={foods}
        saving={saving}
        onSave={saveMeal}
        onClose={() => setReviewing(false)}
      />
    </View>
  );
}

type Params = ScreenProps<'ManualRecord'>['route']['params'];

/**
 * A missing or empty channel and "recommended" all give "common"; another channel, such as
 * "campus", is used as the category unchanged.
 */
const firstCategory = (channel?: string) => (!channel || channel === 'recommended' ? 'common' : channel);

/**
 * Either sign is enough: the "campus" channel, or a quick item that `isCampusFood` accepts even
 * when the channel is something else. Without parameters the result is "food_library".
 */
const entryTypeOf = (params: Params) =>
  params?.sourceChannel === 'campus' || (params?.quickItem && isCampusFood(params.quickItem))
    ? 'public_food_library'
    : 'food_library';

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { padding: spacing.lg, paddingTop: spacing.md },
  tabs: { marginTop: 14, marginBottom: -6 },
  head: { marginTop: spacing.xl, marginBottom: spacing.md },
});
