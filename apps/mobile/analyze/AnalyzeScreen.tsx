import { inferDefaultMealTypeFromLocalTime } from '@velmora/domain';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppButton } from '../shared/AppButton';
import { BottomBar, bottomBarRoom } from '../shared/BottomBar';
import { Card } from '../shared/Card';
import { TextField } from '../shared/TextField';
import { writeAnalysisEngine, writeSuggestRatioPreference } from '../shared/analysisPreferences';
import type { ScreenProps } from '../shared/routes';
import { spacing } from '../shared/theme';
import { useOwnPlace } from '../shared/useOwnPlace';
import { CardHead } from './capture/CardHead';
import { MealCard } from './capture/MealCard';
import { ModeCard } from './capture/ModeCard';
import { PhotoCard } from './capture/PhotoCard';
import { SwitchRow } from './capture/SwitchRow';
import { TipBar } from './capture/TipBar';
import { captureChoices, type CaptureChoices, type ChosenForCapture } from './capture/captureModel';
import { useCapturePreferences, useSubmission } from './capture/captureQueries';
import { helpTopics } from './capture/helpTopics';
import { useNoteInView } from './capture/useNoteInView';
import { usePhotos } from './capture/usePhotos';

export default function AnalyzeScreen({ route, navigation }: ScreenProps<'Analyze'>) {
  const { source, mealType, date } = route.params ?? {};
  const ownPlace = useOwnPlace();
  const { photos, tookOne, addPhotos, removePhoto } = usePhotos(source);
  const [chosen, setChosen] = useState<ChosenForCapture>(() => ({
    mealType: mealType ?? inferDefaultMealTypeFromLocalTime(),
  }));
  const choices = captureChoices(chosen, useCapturePreferences());
  const submission = useSubmission({ photos, choices, date }, (task) =>
    ownPlace.replace('AnalyzeLoading', task),
  );
  const { page, onNoteLayout, keyboardShown } = useNoteInView();

  const choose = (changes: Partial<CaptureChoices>) => {
    setChosen((before) => ({ ...before, ...changes }));
    // Only these two are remembered. If that fails they still hold for this meal.
    if (changes.engine) writeAnalysisEngine(changes.engine).catch(() => {});
    if (changes.suggestRatio !== undefined) writeSuggestRatioPreference(changes.suggestRatio).catch(() => {});
  };

  return (
    <View style={styles.screen}>
      <ScrollView
        ref={page}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        automaticallyAdjustKeyboardInsets
        showsVerticalScrollIndicator={false}
        style={styles.screen}
        contentContainerStyle={styles.page}
      >
        <TipBar />
        <PhotoCard
          photos={photos}
          onAdd={addPhotos}
          onRemove={removePhoto}
          withCamera={tookOne}
          outlined={choices.multiView}
        />
        <ModeCard choices={choices} onChoose={choose} />
        <Card style={styles.switches}>
          <SwitchRow
            first
            title="联网校准"
            icon="globe"
            on={choices.webSearch}
            onChange={(webSearch) => choose({ webSearch })}
            help={helpTopics.webSearch}
          />
          <SwitchRow
            title="多视角辅助"
            icon="refresh"
            on={choices.multiView}
            onChange={(multiView) => choose({ multiView })}
            help={helpTopics.multiView}
          />
          <SwitchRow
            title="AI摄入比例"
            icon="sparkle"
            on={choices.suggestRatio}
            onChange={(suggestRatio) => choose({ suggestRatio })}
            help={helpTopics.suggestRatio}
          />
        </Card>
        <Card onLayout={onNoteLayout} style={styles.note}>
          <CardHead title="文字补充" help={helpTopics.note} />
          <TextField
            multiline
            maxLength={200}
            aria-label="文字补充"
            placeholder="例如：这是学校食堂的大份，额外加了辣油，用的是 500ml 便当盒..."
            value={choices.note}
            onChangeText={(note) => choose({ note })}
          />
        </Card>
        <MealCard
          mealType={choices.mealType}
          onMealType={(meal) => choose({ mealType: meal })}
          activityTiming={choices.activityTiming}
          onActivityTiming={(activityTiming) => choose({ activityTiming })}
        />
      </ScrollView>
      {keyboardShown ? null : (
        <BottomBar
          link={{
            label: '查看识别记录',
            icon: 'history',
            onPress: () => navigation.navigate('AnalyzeHistory'),
          }}
        >
          <AppButton
            tall
            spoken="提交食物分析"
            label={photos.length ? `分析 ${photos.length} 张` : '请先拍照或选图'}
            loading={submission.running}
            disabled={!photos.length}
            onPress={submission.start}
            style={styles.submit}
          />
        </BottomBar>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: {
    paddingHorizontal: spacing.lg,
    paddingTop: spacing.md,
    paddingBottom: bottomBarRoom + spacing.lg,
    gap: spacing.md,
  },
  switches: { paddingHorizontal: spacing.xl },
  note: { padding: spacing.xl, gap: spacing.md },
  submit: { flex: 1 },
});
