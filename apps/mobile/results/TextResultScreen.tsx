/*
 * Reviews the foods found in a meal told in words, then records them. Like the photo review it
 * keeps one edited list beside the list as found, and the totals and cards are drawn from the
 * edited one. Confirming opens the meal sheet, and its answer starts the recording with functions
 * made for told meals. After a recording, feedback is drawn from the difference to the found foods
 * and sent in the background.
 */
import type { EatingMood } from '@velmora/client';
import { MEAL_TYPE_LABELS, normalizeMealType } from '@velmora/domain';
import { isRecorded } from '@velmora/domain/isRecorded';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '../shared/apiClient';
import { MealSheet } from '../shared/food/MealSheet';
import { OtherDayNotice } from '../shared/food/OtherDayNotice';
import { useMealMeant } from '../shared/food/useMealMeant';
import { FormScroll } from '../shared/forms/FormScroll';
import { useLeaveGuard } from '../shared/forms/useLeaveGuard';
import type { ScreenProps } from '../shared/navigation/routes';
import { Afterwards } from '../shared/views/Afterwards';
import { AppButton } from '../shared/views/AppButton';
import { BottomBar, bottomBarRoom } from '../shared/views/BottomBar';
import { Card } from '../shared/views/Card';
import { EmptyList } from '../shared/views/LoadStates';
import { SectionTitle } from '../shared/views/SectionTitle';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { EatingMoodPicker } from './EatingMoodPicker';
import { InsightCard } from './InsightCard';
import { leaveQuestion } from './leaveQuestion';
import { totalsOfAll } from './resultModel';
import { NotebookPage, notebookShown } from './text/NotebookPage';
import { TextEditorSheet, type EditedText } from './text/TextEditorSheet';
import { textInsights } from './text/textInsights';
import { TextItemCard } from './text/TextItemCard';
import { itemsOfText, withText } from './text/toldFoods';
import { feedbackOn, textObstacle, textRecordRequest } from './text/toldMealSaving';
import { TotalsCard } from './TotalsCard';
import { useMealItems } from './useMealItems';
import { useRecording } from './useRecording';

/** Another task is another meal, with nothing left of the one before. */
export default function TextResultScreen(props: ScreenProps<'TextResult'>) {
  // A new id makes React mount the review afresh, so edits, mood and open sheets of the former
  // task are gone.
  return <TextReview key={props.route.params.task.id} {...props} />;
}

/** A meal that was told in words is reviewed, corrected and saved. */
function TextReview({ route }: ScreenProps<'TextResult'>) {
  // The route's meal type is just a suggestion: it is normalised for the sheet, with lunch if
  // nothing comes of that, and the type confirmed there is the one saved.
  const { task, mealType } = route.params;
  const { date } = useMealMeant(route.params);
  // The second argument tells the shared hook how to read foods from a told meal.
  const { items, found, change } = useMealItems(task, itemsOfText);
  const [mood, setMood] = useState<EatingMood>();
  const [choosing, setChoosing] = useState(false);
  // The food and the field being edited, or undefined while no text is.
  const [edited, setEdited] = useState<EditedText>();
  // The obstacle and the request replace what the hook uses for a photographed meal, where it is
  // called without arguments.
  const { recording, recorded, record } = useRecording({
    obstacle: textObstacle,
    request: textRecordRequest,
    onRecorded(meal) {
      // The recorded meal is compared with the foods as found, not with an earlier edit. Without a
      // result there is nothing to send.
      const feedback = feedbackOn(meal, found);
      // The person has what they came for, whether this arrives or not.
      if (feedback) apiClient.submitAnalysisFeedback(feedback).catch(() => {});
    },
  });

  // After a recording the recorded list becomes the baseline, so leaving is free until the next
  // edit. The question also depends on whether the meal has been recorded, either just now or
  // before this screen opened.
  useLeaveGuard({
    unsaved: items !== (recorded ?? found),
    busy: recording,
    ...leaveQuestion(recorded !== undefined || isRecorded(task)),
  });

  // The card is left out if none of the insights has any text.
  const insights = textInsights(task);
  return (
    <View style={styles.page}>
      <FormScroll contentContainerStyle={{ paddingBottom: bottomBarRoom }}>
        <NotebookPage />
        <View style={styles.content}>
          <TotalsCard tall totals={totalsOfAll(items)} />
          <OtherDayNotice date={date} />
          {insights.some(({ text }) => text) ? <InsightCard title="AI 饮食透视" insights={insights} /> : null}
          <Afterwards>
            <EatingMoodPicker value={mood} onChange={setMood} />
            <View style={styles.head}>
              <SectionTitle text="包含成分">
                <Text size="sm" tone="textSecondary">{`共 ${items.length} 项`}</Text>
              </SectionTitle>
            </View>
            {items.length ? null : (
              <Card>
                <EmptyList text="没有识别到食物" hint="返回文字记录页补充更具体的食物名称和份量后再试。" />
              </Card>
            )}
            {items.map((item) => (
              <TextItemCard
                key={item.id}
                item={item}
                onChange={(next) => change(item.id, next)}
                onEdit={(field) => setEdited({ item, field })}
              />
            ))}
          </Afterwards>
        </View>
      </FormScroll>
      <BottomBar>
        <AppButton
          tall
          label="确认记录"
          spoken={recording ? '正在保存饮食记录' : '确认记录'}
          busy={recording}
          disabled={!items.length}
          onPress={() => setChoosing(true)}
          style={styles.record}
        />
      </BottomBar>

      <MealSheet
        visible={choosing}
        title="选择餐次"
        usual={normalizeMealType(mealType) ?? 'lunch'}
        confirm={{ label: '确认保存', spoken: (chosen) => `确认保存到${MEAL_TYPE_LABELS[chosen]}` }}
        onClose={() => setChoosing(false)}
        onConfirm={(chosen) => {
          setChoosing(false);
          // An empty list can't get here, because the button that opens the sheet is disabled for
          // it.
          record({ task, items, date, mealType: chosen, mood });
        }}
      />
      <TextEditorSheet
        edited={edited}
        onClose={() => setEdited(undefined)}
        onSave={({ item, field }, text) => {
          setEdited(undefined);
          // The item from the editor dates from when it was opened, so only its id is used. The
          // text is put into the latest state of that food, which keeps any change made to it
          // since.
          change(item.id, (latest) => withText(latest, field, text));
        }}
      />
    </View>
  );
}

/**
 * The cards begin at notebookShown from the top, which leaves that much of the notebook page in
 * view above them.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { marginTop: notebookShown, paddingHorizontal: spacing.lg, gap: spacing.md },
  // The space between cards already counts on both sides.
  head: { marginVertical: -spacing.md },
  record: { flex: 1 },
});
