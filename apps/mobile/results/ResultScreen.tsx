/*
 * Shows the foods recognised in a meal and lets the person correct, share, keep or record them.
 * The outer screen picks a key, and the review below it holds the state. Edits to foods go through
 * the list from useMealItems, and the totals, the cards, the warning about open sizes and the
 * saved record are all taken from that list. Recording has two steps: an open size stops it first,
 * then a sheet asks for the meal type and its answer is saved with the list. Corrections and the
 * precision session are handed the same edited list, so they start from what the person sees.
 */
import type { EatingMood } from '@velmora/client';
import { MEAL_TYPES } from '@velmora/domain';
import { isRecorded } from '@velmora/domain/isRecorded';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MealSheet } from '../shared/food/MealSheet';
import { OtherDayNotice } from '../shared/food/OtherDayNotice';
import { useMealMeant } from '../shared/food/useMealMeant';
import { FormScroll } from '../shared/forms/FormScroll';
import { useLeaveGuard } from '../shared/forms/useLeaveGuard';
import type { ScreenProps } from '../shared/navigation/routes';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { Afterwards } from '../shared/views/Afterwards';
import { AppButton } from '../shared/views/AppButton';
import { BottomBar, bottomBarRoom } from '../shared/views/BottomBar';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { SpokenText } from '../shared/views/SpokenText';
import { radius, spacing } from '../shared/views/theme';
import { analysisMode } from './analysisMode';
import { CorrectionCard } from './corrections/CorrectionCard';
import { CorrectionSheet } from './corrections/CorrectionSheet';
import { useCorrection } from './corrections/useCorrection';
import { EatingMoodPicker } from './EatingMoodPicker';
import { draftOf, newFood, type FoodDraft } from './foodDraft';
import { FoodEditorSheet } from './FoodEditorSheet';
import { FoodListHead } from './FoodListHead';
import { InsightCard } from './InsightCard';
import { leaveQuestion } from './leaveQuestion';
import { MealPhotos } from './MealPhotos';
import { ModeRow } from './ModeRow';
import { NoFoods } from './NoFoods';
import { photoInsights } from './photoInsights';
import { PrecisionCard } from './precision/PrecisionCard';
import { usePrecisionSession } from './precision/usePrecisionSession';
import { QuickShareSheet } from './QuickShareSheet';
import { ResultItemCard } from './ResultItemCard';
import { mealPhotos, totalsOf, waitsForSize } from './resultModel';
import { sizeObstacle } from './saveRequests';
import { TotalsCard } from './TotalsCard';
import { useHealthProfilePrompt } from './useHealthProfilePrompt';
import { useKeeping } from './useKeeping';
import { useMealItems } from './useMealItems';
import { useRecording } from './useRecording';

/** Another task is another meal, with nothing left of the one before. */
export default function ResultScreen(props: ScreenProps<'Result'>) {
  const { id, result } = props.route.params.task;
  // A changed key makes React drop the state of the review and mount it afresh. It joins the
  // task's id and the number of foods in its result, such as "t1 3", so the same task coming back
  // with a different number of foods also starts over. A result without items counts as 0.
  return <MealReview key={`${id} ${result?.items?.length ?? 0}`} {...props} />;
}

/** A recognised meal is reviewed, corrected and saved. */
function MealReview({ route }: ScreenProps<'Result'>) {
  const { task, imageUri, mealType } = route.params;
  const { date } = useMealMeant(route.params);
  const palette = usePalette();
  const { alert } = useAppDialog();
  // Holds the foods as they were found beside the foods as they now stand; the leave guard below
  // needs both.
  const meal = useMealItems(task);
  const { recording, recorded, record } = useRecording();
  // Once kept is set, the button's label changes and it is dimmed. What is kept carries the
  // route's meal type as it came, so unlike a record it may have none.
  const { keeping, kept, keep } = useKeeping();
  const correction = useCorrection();
  const session = usePrecisionSession(task);
  const [mood, setMood] = useState<EatingMood>();
  // One value for three sheets, so no two of them can be open together. The food editor isn't
  // among them: it depends on the draft below.
  const [sheet, setSheet] = useState<'meal' | 'share' | 'correction'>();
  const [draft, setDraft] = useState<FoodDraft>();

  const { items } = meal;
  const photos = mealPhotos(task, imageUri);
  // These foods are left out of the total, which is why the page shows their number in a warning
  // while it isn't 0.
  const waiting = items.filter(waitsForSize).length;
  const closeSheet = () => setSheet(undefined);
  // Also called from inside the correction sheet, so whichever sheet is open is closed before the
  // editor gets its draft.
  const addFood = () => {
    closeSheet();
    setDraft(newFood);
  };
  // What the meal sheet suggests. A missing type or one that MEAL_TYPES doesn't have becomes
  // lunch, so the sheet starts from a type it knows.
  const usualMeal = MEAL_TYPES.find((known) => known === mealType) ?? 'lunch';
  // What the correction and the precision session work on, built anew on each render so that it
  // has the latest foods. A meal type from the route is passed on even if MEAL_TYPES lacks it; the
  // fallback is for a missing one.
  const edited = { task, items, date, mealType: mealType ?? usualMeal, references: session.references };

  // The foods are compared by identity with the list last recorded, or with the one found if
  // nothing was recorded yet. Words for a correction and the session's note count as unsaved too,
  // but blanks alone don't. The function that comes back is handed to the two analyses that can
  // lead away from this screen.
  const leave = useLeaveGuard({
    unsaved: items !== (recorded ?? meal.found) || (correction.words + session.note).trim() !== '',
    busy: recording || correction.analysing || session.busy,
    ...leaveQuestion(recorded !== undefined || isRecorded(task)),
  });

  useHealthProfilePrompt();

  const chooseMeal = () => {
    // Checked before the meal sheet opens, so nobody chooses a meal type for a record that can't
    // be saved yet. The button is disabled for an empty list, so there is at least one food here.
    const obstacle = sizeObstacle(items);
    if (obstacle) alert(obstacle.title, obstacle.message, 'warning');
    else setSheet('meal');
  };

  return (
    <View style={styles.page}>
      <FormScroll contentContainerStyle={{ paddingBottom: bottomBarRoom }}>
        <MealPhotos photos={photos} />
        <View style={styles.content}>
          <ModeRow {...analysisMode(task)} canShare={photos.length > 0} />
          <TotalsCard totals={totalsOf(items)} />
          <OtherDayNotice date={date} />
          {waiting ? (
            <View style={[styles.waiting, { backgroundColor: palette.warm }]}>
              <Icon name="warning" size={18} color={palette.fat} />
              <SpokenText size="sm" style={styles.waitingText}>
                {`${waiting} 个包装食品规格待确认，暂未计入总热量`}
              </SpokenText>
            </View>
          ) : null}
          <InsightCard title="AI 饮食分析" insights={photoInsights(task.result)} />
          <Afterwards>
            <FoodListHead count={items.length} onShare={() => setSheet('share')} />
            {items.length ? null : <NoFoods onAdd={addFood} />}
            {items.map((item) => (
              <ResultItemCard
                key={item.id}
                item={item}
                onChange={(change) => meal.change(item.id, change)}
                onChooseSize={(size) => meal.chooseSize(item, size)}
                onEdit={() => setDraft(draftOf(item))}
                onRemove={() => meal.remove(item)}
              />
            ))}
            {session.exists ? (
              <PrecisionCard
                session={session}
                onRetake={() => session.takeAgain(edited)}
                onGoOn={() => session.goOn(edited, imageUri, leave)}
              />
            ) : null}
            <EatingMoodPicker value={mood} onChange={setMood} />
            <CorrectionCard onPress={() => setSheet('correction')} />
          </Afterwards>
        </View>
      </FormScroll>
      <BottomBar link={{ label: '识别有误？点击纠错', onPress: () => setSheet('correction') }}>
        <AppButton
          tall
          label={kept ? '已收藏' : '收藏餐食'}
          variant="secondary"
          busy={keeping}
          onPress={() => keep({ task, items, mealType })}
          style={[styles.keep, kept && styles.kept]}
        />
        <AppButton
          tall
          label="记录"
          spoken={recording ? '正在保存饮食记录' : '记录'}
          busy={recording}
          disabled={!items.length}
          onPress={chooseMeal}
          style={styles.record}
        />
      </BottomBar>

      <MealSheet
        visible={sheet === 'meal'}
        title="选择餐次"
        usual={usualMeal}
        confirm={{ label: '保存记录' }}
        onClose={closeSheet}
        onConfirm={(chosen) => {
          closeSheet();
          // The type chosen in the sheet is saved, not the one the route came with. The mood is
          // optional and stays undefined if none was picked.
          record({ task, items, date, mealType: chosen, mood });
        }}
      />
      <QuickShareSheet
        visible={sheet === 'share'}
        onClose={closeSheet}
        onShare={(people) => {
          closeSheet();
          meal.shareAmong(people);
        }}
      />
      <CorrectionSheet
        visible={sheet === 'correction'}
        items={items}
        words={correction.words}
        onWords={correction.setWords}
        analysing={correction.analysing}
        telling={correction.telling}
        onClose={closeSheet}
        onAddFood={addFood}
        onAnalyse={() => correction.analyse(edited, imageUri, leave)}
        onTell={() => correction.tell(edited, closeSheet)}
      />
      <FoodEditorSheet
        draft={draft}
        items={items}
        onClose={() => setDraft(undefined)}
        onSave={(finished) => {
          setDraft(undefined);
          // The draft is cleared first, which takes it from the editor; the finished food comes as
          // an argument and doesn't depend on it.
          meal.keepDraft(finished);
        }}
      />
    </View>
  );
}

/**
 * The negative top margin pulls the cards up over the lower part of the photos. In the bottom bar
 * the record button gets 1.5 parts of the width to the keep button's 1.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { marginTop: -92, paddingHorizontal: spacing.lg, gap: spacing.md },
  waiting: {
    minHeight: 40,
    paddingHorizontal: spacing.lg,
    paddingVertical: 10,
    borderRadius: radius.lg,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
  },
  waitingText: { flex: 1 },
  keep: { flex: 1 },
  kept: { opacity: 0.6 },
  record: { flex: 1.5 },
});
