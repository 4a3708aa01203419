/*
 * Gathers all that an analysis needs, which is pictures, mode, note, meal and timing, and submits
 * it. What the person changes goes through one function into one state, and the choices are worked
 * out anew from it at each render. The strict mode swaps the ordinary photos for the precision
 * pictures and their details, and the same swap decides what is submitted. Once a task exists,
 * this screen is replaced by the one that waits for it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SHOW_DEBUG_LOGIN } from '../shared/config';
import { writeAnalysisEngine, writeSuggestRatioPreference } from '../shared/food/analysisPreferences';
import { OtherDayNotice } from '../shared/food/OtherDayNotice';
import { useMealMeant } from '../shared/food/useMealMeant';
import { FormScroll } from '../shared/forms/FormScroll';
import { scrollEndsTyping } from '../shared/forms/scrollEndsTyping';
import { TextField } from '../shared/forms/TextField';
import type { ScreenProps } from '../shared/navigation/routes';
import { useOwnPlace } from '../shared/navigation/useOwnPlace';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { Afterwards } from '../shared/views/Afterwards';
import { AppButton } from '../shared/views/AppButton';
import { BottomBar, bottomBarRoom } from '../shared/views/BottomBar';
import { Card } from '../shared/views/Card';
import { spacing } from '../shared/views/theme';
import {
  captureChoices,
  captureObstacle,
  sessionChoices,
  submitLabel,
  type CaptureChoices,
} from './capture/captureModel';
import { useCapturePreferences } from './capture/captureQueries';
import { CardHead } from './capture/CardHead';
import { helpTopics } from './capture/helpTopics';
import { MealCard } from './capture/MealCard';
import { ModeCard } from './capture/ModeCard';
import { OptionsCard } from './capture/OptionsCard';
import { PhotoCard } from './capture/PhotoCard';
import { TipBar } from './capture/TipBar';
import { useHeldPlace } from './capture/useHeldPlace';
import { useNoteInView } from './capture/useNoteInView';
import { usePhotos } from './capture/usePhotos';
import { useSubmission } from './capture/useSubmission';
import { PrecisionPictures } from './precision/PrecisionPictures';
import { ReferenceCard } from './precision/ReferenceCard';
import { usePrecisionCapture } from './precision/usePrecisionCapture';
import { SampleResults } from './samples/SampleResults';

export default function AnalyzeScreen({ route, navigation }: ScreenProps<'Analyze'>) {
  // The parameters may be missing altogether. What isn't taken out by name here stays in entry and
  // serves the photos, the session and the precision capture.
  const { source, precisionSessionId = '', ...entry } = route.params ?? {};
  const { date, mealType } = useMealMeant(route.params);
  // An empty id means that no session is being continued, and every later check relies on that, so
  // blanks around it are cut off first.
  const sessionId = precisionSessionId.trim();
  const ownPlace = useOwnPlace();
  const { alert } = useAppDialog();
  const { photos, tookOne, addPhotos, removePhoto } = usePhotos({
    first: source,
    taken: entry.photos,
    meal: { date: entry.date, mealType: entry.mealType },
  });
  // Holds only what differs from the defaults, not a full set of choices. In a session it starts
  // with that session's own options, read once when the screen first appears.
  const [chosen, setChosen] = useState<Partial<CaptureChoices>>(() =>
    sessionId ? sessionChoices(entry.precisionOptions, entry.precisionTold) : {},
  );
  // The route's meal type stands first, so that one picked on the page overrides it. Preferences
  // are passed in at each render and not copied into the state.
  const choices = captureChoices({ mealType, ...chosen }, useCapturePreferences());
  const precision = usePrecisionCapture(entry, photos);
  const strict = choices.baseMode === 'strict';
  // Pictures and details must switch together: both follow strict, so precision details never go
  // along with ordinary photos. The button's label, its obstacle and the submission all read this
  // one object.
  const capture = {
    photos: strict ? precision.pictures : photos,
    choices,
    date,
    precision: strict ? precision.details : undefined,
    sessionId,
    references: entry.referenceObjects,
  };
  // The percentage of the video work counts only in strict mode, as elsewhere that work has no
  // part in what is submitted.
  const submit = submitLabel(capture, strict ? precision.video.work?.percent : undefined);
  // Replacing takes the filled form out of the way, so going back from the waiting screen doesn't
  // lead to it again.
  const submission = useSubmission(capture, (task) => ownPlace.replace('AnalyzeLoading', task));
  const { page, onNoteLayout, onWriting, keyboardShown } = useNoteInView();
  const modes = useHeldPlace(page, strict);

  // Every card hands its changes in here, mostly one field at a time. A field that is absent from
  // the changes keeps its value.
  const choose = (changes: Partial<CaptureChoices>) => {
    // Stops before anything is stored, so a refused switch leaves mode, pictures and remembered
    // preferences untouched. Choosing strict again, or changing other fields, still goes through
    // in a session.
    if (sessionId && changes.baseMode && changes.baseMode !== 'strict') {
      return alert('正在继续精准会话', '重拍会继续当前精准估计，本轮不能切换为其他模式。');
    }
    // Asks about the change and not the present mode, so typing a note in strict mode doesn't set
    // this off.
    if (changes.baseMode === 'strict') precision.takeOver();
    // Has to come before the state changes: the pictures above the mode card are about to be
    // swapped for others of a different height, and the card's place is to be held from where it
    // stands now.
    if (changes.baseMode) modes.hold();
    setChosen((before) => ({ ...before, ...changes }));
    // Only these two are remembered. If that fails they still hold for this meal.
    if (changes.engine) writeAnalysisEngine(changes.engine).catch(() => {});
    // Compared with undefined because false is a choice too, and switching the suggestion off has
    // to be remembered as well.
    if (changes.suggestRatio !== undefined) writeSuggestRatioPreference(changes.suggestRatio).catch(() => {});
  };

  return (
    <View style={styles.screen}>
      <FormScroll
        ref={page}
        keyboardDismissMode={scrollEndsTyping}
        onScroll={modes.onScroll}
        scrollEventThrottle={16}
        style={styles.screen}
        contentContainerStyle={styles.page}
      >
        <OtherDayNotice date={date} />
        <TipBar topic={strict && precision.way === 'video' ? helpTopics.video : helpTopics.photos} />
        {strict ? (
          <PrecisionPictures
            precision={precision}
            askedFor={sessionId ? (entry.precisionRetakeRoles ?? []) : undefined}
          />
        ) : (
          <PhotoCard
            photos={photos}
            onAdd={addPhotos}
            onRemove={removePhoto}
            withCamera={tookOne}
            outlined={choices.multiView}
          />
        )}
        <View ref={modes.place}>
          <ModeCard choices={choices} onChoose={choose} />
        </View>
        <Afterwards>
          <OptionsCard choices={choices} onChoose={choose} inSession={sessionId !== ''} />
          <Card onLayout={onNoteLayout} style={styles.note}>
            <CardHead title="文字补充" help={helpTopics.note} />
            <TextField
              multiline
              maxLength={200}
              aria-label="文字补充"
              placeholder="例如：这是学校食堂的大份，额外加了辣油，用的是 500ml 便当盒..."
              value={choices.note}
              onChangeText={(note) => choose({ note })}
              onFocus={() => onWriting(true)}
              onBlur={() => onWriting(false)}
            />
          </Card>
          {strict ? <ReferenceCard precision={precision} inSession={sessionId !== ''} /> : null}
          <MealCard
            mealType={choices.mealType}
            onMealType={(meal) => choose({ mealType: meal })}
            activityTiming={choices.activityTiming}
            onActivityTiming={(activityTiming) => choose({ activityTiming })}
          />
          {SHOW_DEBUG_LOGIN ? <SampleResults mealType={choices.mealType} date={date} /> : null}
        </Afterwards>
      </FormScroll>
      {keyboardShown ? null : (
        <BottomBar
          link={{
            label: '查看识别记录',
            icon: 'history',
            // Navigates and doesn't replace, so the form with its photos and note stays beneath
            // the history.
            onPress: () => navigation.navigate('AnalyzeHistory'),
          }}
        >
          <AppButton
            tall
            spoken="提交食物分析"
            label={submit}
            state={submit}
            busy={submission.running}
            disabled={captureObstacle(capture.photos, capture.precision) !== undefined}
            onPress={submission.start}
            style={styles.submit}
          />
        </BottomBar>
      )}
    </View>
  );
}

/**
 * The page ends with room for the bottom bar and a gap besides, so the last card can be scrolled
 * clear of it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: {
    paddingHorizontal: spacing.lg,
    paddingTop: spacing.md,
    paddingBottom: bottomBarRoom + spacing.lg,
    gap: spacing.md,
  },
  note: { padding: spacing.xl, gap: spacing.md },
  submit: { flex: 1 },
});
