/*
 * Leads the user through the health profile one step at a time and saves a draft at each move
 * forward. What was entered gathers in `given` and `typed`, while `shownAnswers` lays `given` over
 * the stored profile and the proposals for display. Going on saves first and then shows the next
 * step; the last step hands everything to `useFinish`. Notes and report have views of their own,
 * and the other steps go through `StepContent`.
 */
import { useNavigation } from '@react-navigation/native';
import type { HealthProfile } from '@velmora/client';
import { useState, type ComponentProps } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFields } from '../../../shared/forms/useFields';
import { useSaving } from '../../../shared/forms/useSaving';
import { useAppDialog } from '../../../shared/overlays/DialogProvider';
import { TapShield } from '../../../shared/overlays/TapShield';
import { Refresh } from '../../../shared/views/Refresh';
import { spacing } from '../../../shared/views/theme';
import { withTyped } from '../choices';
import { useDailyTargets, useProfileUpdate } from '../profileQueries';
import { changesOf, shownAnswers, type Answers } from './answers';
import { HealthProfileStepHeader } from './HealthProfileStepHeader';
import { CampusLink, NotesStep } from './NotesStep';
import { ReportStep } from './ReportStep';
import { StepContent } from './StepContent';
import { StepFooter } from './StepFooter';
import { StepProgress } from './StepProgress';
import { resumedStep, steps, type Step } from './steps';
import type { TypedTargets } from './targets';
import { useFinish } from './useFinish';
import type { useReportPages } from './useReportPages';

interface QuestionnaireProps {
  profile: HealthProfile;
  report: ReturnType<typeof useReportPages>;
  pull: ComponentProps<typeof Refresh>;
}

/**
 * The daily targets are asked for from the notes step onwards, so they are also at hand on the
 * report step, where `useFinish` takes them.
 */
const TARGETS_ASKED = steps.findIndex(({ key }) => key === 'notes');

export function Questionnaire({ profile, report, pull }: QuestionnaireProps) {
  const navigation = useNavigation();
  const { alert } = useAppDialog();
  const update = useProfileUpdate();
  // Worked out once, on mounting; a profile refreshed later doesn't move the user to another step.
  const [index, setIndex] = useState(() => resumedStep(profile));
  // Holds only what was entered or passed in this visit. Stored values and proposals are in
  // `shown`, so the two must not be swapped when saving.
  const [given, answer] = useFields<Answers>({});
  const [typed, typeTargets] = useFields<TypedTargets>({});
  const { data: targets } = useDailyTargets(index >= TARGETS_ASKED);
  const draft = useSaving('保存草稿失败');
  const finish = useFinish({ profile, given, typed, targets, pages: report.urls });

  // The index has to stay within `steps`: the last step offers no next, and the first no back.
  const step = steps[index]!;
  const { isAnswered }: Step = step;
  const head = { title: step.title, subtitle: step.subtitle };
  const shown = shownAnswers(given, profile);
  const busy = draft.busy || finish.busy || report.busy;

  // Sends only what differs from the profile. The stored step counts from 1, so index 2 is kept as
  // 3.
  const keepDraft = (answers: Answers, at: number) =>
    update({
      ...changesOf(answers, profile),
      onboarding_status: 'pending',
      onboarding_draft_step: at + 1,
    });
  // The order matters: if the save fails, the lines after it don't run, and the user stays on this
  // step with the answers as they were.
  const next = () =>
    draft.run(async () => {
      // What was proposed here has been seen, and counts from now on.
      const { medical, allergies } = shown;
      // Text typed into the own-entry field but never added is taken in here, so that going on
      // doesn't lose it.
      const settled = {
        ...shown,
        medical: medical && withTyped(medical),
        allergies: allergies && withTyped(allergies),
      };
      // Only the fields this step asks for are passed. Without that limit, a weight proposed as
      // "60" would be saved as an answer before its step was ever seen.
      const passed = Object.fromEntries(step.asks.map((field) => [field, settled[field]]));
      // `given` doesn't hold `passed` yet, so the two are merged by hand for this save.
      await keepDraft({ ...given, ...passed }, index + 1);
      answer(passed);
      setIndex(index + 1);
    });
  const later = () =>
    draft.run(async () => {
      // Saves `given` alone, without the proposals on screen, and keeps the current step as the
      // one to resume.
      await keepDraft(given, index);
      await alert('已保存', '当前进度已保存，可稍后继续填写。', 'success');
      // The page may have been left while it saved.
      if (navigation.isFocused()) navigation.navigate('MainTabs', { screen: 'HomeTab' });
    });

  const isLast = step.key === 'report';
  const saveLabel = report.urls.length ? '确认并开启分析' : '以后再说，直接完成';
  // The key on the scroll view makes React build it anew for each step, so a new question starts
  // at the top and not where the last one was scrolled to.
  return (
    <View style={styles.page}>
      <ScrollView
        key={step.key}
        style={styles.page}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        refreshControl={<Refresh {...pull} />}
      >
        <StepProgress step={index + 1} total={steps.length} />
        {step.key === 'notes' ? <CampusLink /> : null}
        {step.key === 'report' ? (
          <ReportStep {...head} urls={report.urls} busy={busy} onPick={report.add} />
        ) : (
          <HealthProfileStepHeader {...head} />
        )}
        {step.key === 'notes' ? (
          <NotesStep
            notes={shown.notes}
            onNotes={(notes) => answer({ notes })}
            targets={targets}
            typed={typed}
            onTargets={typeTargets}
          />
        ) : null}
        {step.key === 'notes' || step.key === 'report' ? null : (
          <StepContent step={step.key} answers={shown} onAnswer={answer} />
        )}
      </ScrollView>
      <StepFooter
        busy={busy}
        main={
          isLast
            ? { label: saveLabel, onPress: finish.save }
            : { label: '下一步 ›', disabled: isAnswered && !isAnswered(shown), onPress: next }
        }
        onBack={index > 0 ? () => setIndex(index - 1) : undefined}
        onLater={isLast ? undefined : later}
      />
      <TapShield key={index} whole />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: spacing.lg, gap: spacing.lg },
});
