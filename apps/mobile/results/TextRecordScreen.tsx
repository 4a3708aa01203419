/*
 * Collects a meal told in words and submits it for analysis. The answers live in one form object
 * that starts as nothingTold. While it has no meal type or engine, the usual meal and the last
 * engine stand in without being written into it. Submitting hands over the form together with the
 * values in force, since the form alone may lack them. The leave guard compares the form with a
 * baseline whose setter the submission hook holds. A description that isn't blank is the one
 * answer the button waits for.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { writeAnalysisEngine } from '../shared/food/analysisPreferences';
import { ACTIVITY_TIMINGS, DIET_GOALS } from '../shared/food/mealContext';
import { MealGrid } from '../shared/food/MealGrid';
import { OtherDayNotice } from '../shared/food/OtherDayNotice';
import { useMealMeant } from '../shared/food/useMealMeant';
import { useUsualMeal } from '../shared/food/useUsualMeal';
import { FormScroll } from '../shared/forms/FormScroll';
import { scrollEndsTyping } from '../shared/forms/scrollEndsTyping';
import { TextField } from '../shared/forms/TextField';
import { useFields } from '../shared/forms/useFields';
import { useLeaveGuard } from '../shared/forms/useLeaveGuard';
import type { ScreenProps } from '../shared/navigation/routes';
import { useToday } from '../shared/useClock';
import { AppButton } from '../shared/views/AppButton';
import { BottomBar, bottomBarRoom } from '../shared/views/BottomBar';
import { SectionTitle } from '../shared/views/SectionTitle';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { ChoiceSection } from './text/ChoiceSection';
import { DescriptionSection } from './text/DescriptionSection';
import { EngineCards } from './text/EngineCards';
import { nothingTold, type ToldMeal } from './text/toldMeal';
import { useLastEngine, useTextSubmission } from './text/useTextSubmission';

/** A meal told in words. */
export default function TextRecordScreen({ route }: ScreenProps<'TextRecord'>) {
  const { params } = route;
  // Decides whether the notice about another day is drawn. Its wrapper has a bottom margin of 28,
  // which would leave a gap on today's page if it were always there.
  const today = useToday();
  const meant = useMealMeant(params);
  const { date } = meant;
  const [meal, change] = useFields<ToldMeal>(nothingTold);
  // Starts as the very object the form starts with, so an untouched form has nothing unsaved. The
  // guard compares by identity, not field by field.
  const [submitted, setSubmitted] = useState(meal);
  const { submitting, submit } = useTextSubmission(setSubmitted);

  // The flag is true when the route names no meal type. The route may have no params at all, hence
  // the optional access.
  const usualMeal = useUsualMeal(meant, !params?.mealType);
  const lastEngine = useLastEngine();
  // The defaults apply while a field is undefined, so a choice by the person wins. As they aren't
  // stored in the form, a default that changes later shows up at once and doesn't make the form
  // look edited.
  const { mealType = usualMeal, engine = lastEngine } = meal;

  useLeaveGuard({
    unsaved: meal !== submitted,
    busy: submitting,
    title: '放弃这次文字记录？',
    message: '已填写的食物、份量和选项不会保留。',
    confirmText: '放弃记录',
    cancelText: '继续填写',
  });

  return (
    <View style={styles.screen}>
      <FormScroll keyboardDismissMode={scrollEndsTyping} contentContainerStyle={styles.page}>
        {date === today ? null : (
          <View style={styles.notice}>
            <OtherDayNotice date={date} />
          </View>
        )}
        <DescriptionSection value={meal.description} onChange={(description) => change({ description })} />

        <SectionTitle text="补充份量（可选）" />
        <TextField
          multiline
          counted
          lines={2}
          maxLength={200}
          aria-label="补充份量"
          accessibilityHint="可选，最多二百个字符"
          placeholder="例如：200g；或一碗、半份"
          value={meal.amount}
          onChangeText={(amount) => change({ amount })}
        />

        <SectionTitle text="营养计算方式" />
        <EngineCards
          selected={engine}
          onSelect={(chosen) => {
            // The form changes before the write begins, so the selected card doesn't wait for
            // storage.
            change({ engine: chosen });
            // If it can't be remembered it still holds for this meal.
            writeAnalysisEngine(chosen).catch(() => {});
          }}
        />
        <Text size="xs" tone="textSecondary" style={styles.engineHint}>
          默认使用速度最快的 AI
          估算；另外两种数据库方式会慢一些，但命中兼容数据时结果更稳定，微量元素通常也更准确。
        </Text>

        <SectionTitle text="选择餐次" />
        <MealGrid selected={mealType} onSelect={(chosen) => change({ mealType: chosen })} />

        <ChoiceSection
          title="饮食目标"
          options={DIET_GOALS}
          value={meal.dietGoal}
          onChange={(dietGoal) => change({ dietGoal })}
        />
        <ChoiceSection
          title="运动时机"
          options={ACTIVITY_TIMINGS}
          value={meal.activityTiming}
          onChange={(activityTiming) => change({ activityTiming })}
        />
      </FormScroll>
      <BottomBar>
        <AppButton
          tall
          label="开始分析"
          spoken={submitting ? '正在提交文字分析' : '开始分析'}
          busy={submitting}
          disabled={!meal.description.trim()}
          onPress={() => submit(meal, { mealType, engine, date })}
          style={styles.submit}
        />
      </BottomBar>
    </View>
  );
}

/**
 * The bottom padding includes the room of the bar, so that the last choices can be scrolled clear
 * of it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { paddingHorizontal: spacing.lg, paddingTop: spacing.xl, paddingBottom: bottomBarRoom + spacing.lg },
  notice: { marginBottom: 28 },
  engineHint: { marginTop: spacing.sm },
  submit: { flex: 1 },
});
