/*
 * Asks the questions of a precision round and sends the answers to continue its session. Choices,
 * typed text and the note share one state, the reference object has another, and both go into one
 * request. Submitting stops at the first question without an answer and scrolls to it; the other
 * button goes on with what is known. Once the server returns a task, the loading screen takes this
 * one's place.
 */
import type { MealType, PrecisionReferenceObject } from '@velmora/client';
import { useRef, useState } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { TextField } from '../../shared/forms/TextField';
import { useFields } from '../../shared/forms/useFields';
import { useLeaveGuard } from '../../shared/forms/useLeaveGuard';
import { useSaving } from '../../shared/forms/useSaving';
import { useOwnPlace } from '../../shared/navigation/useOwnPlace';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { spacing } from '../../shared/views/theme';
import { ReferenceFields } from '../precision/ReferenceFields';
import { referenceFormOf } from '../precision/referenceModel';
import { QuestionCard } from './QuestionCard';
import { RoundHead } from './RoundHead';
import { answerTo, confirmationRequest, type PrecisionRound, type RoundAnswers } from './roundModel';
import { RoundPage } from './RoundPage';

interface QuestionRoundProps {
  round: PrecisionRound;
  /**
   * Not part of the request; it is only passed on to the loading screen.
   */
  meal: { mealType?: MealType; date?: string };
  /** What lay beside the food in the round before. */
  stored?: PrecisionReferenceObject;
}

/** Asks what changes the result most, and goes on with the answers. */
export function QuestionRound({ round, meal, stored }: QuestionRoundProps) {
  const ownPlace = useOwnPlace();
  const { busy, run } = useSaving('提交精准确认失败', '请检查网络后重试。');
  // chosen and typed are keyed by question id, so a question can hold a picked option and a text
  // at once.
  const [answers, change] = useFields<RoundAnswers>({ chosen: {}, typed: {}, note: '' });
  // Starts from the stored reference, so its details needn't be filled in again each round.
  const [reference, changeReference] = useFields(() => referenceFormOf(stored));
  // Id of the question that stopped the last submission. It stays set after the person answers, so
  // the card also asks answerTo, and the complaint goes with the first valid answer.
  const [missing, setMissing] = useState<string>();
  const page = useRef<ScrollView>(null);
  // Top of each question card by question id. A ref will do, because the positions are read only
  // on scrolling and needn't cause a render.
  const tops = useRef<Record<string, number>>({});

  // Text made of spaces alone doesn't count as unsaved.
  const leave = useLeaveGuard({
    unsaved: [answers.note, ...Object.values(answers.typed)].some((text) => text.trim()),
    busy,
    title: '离开这一页？',
    message: '这一轮的回答还没有提交，离开后需要重新填写。',
    confirmText: '离开',
    cancelText: '继续填写',
  });

  const goOn = (withUncertainty: boolean) => {
    // With two questions of which only the first is answered, the second is found here: it is
    // marked, the page scrolls to it and nothing is sent. Going on with uncertainty skips the
    // search.
    const open = withUncertainty
      ? undefined
      : round.questions.find((question) => !answerTo(question, answers));
    // Also clears an earlier complaint when nothing is open any more.
    setMissing(open?.id);
    if (open) {
      // Stops a little above the card, so it doesn't stick to the upper edge. A card not yet
      // measured counts as 0, and the page goes to its top.
      page.current?.scrollTo({ y: (tops.current[open.id] ?? 0) - spacing.md });
      return;
    }
    run(async () => {
      const request = confirmationRequest(round, answers, reference, withUncertainty);
      const { task_id: taskId } = await apiClient.continuePrecisionSession(round.sessionId, request);
      // The typed text is still in the state here, so the guard is released before the screen is
      // replaced. After a failed request this isn't reached, and the answers stay.
      leave();
      ownPlace.replace('AnalyzeLoading', { taskId, ...meal, taskType: 'food', executionMode: 'strict' });
    });
  };

  return (
    <RoundPage
      ref={page}
      actions={
        <>
          <AppButton
            tall
            label="按当前信息继续估算"
            variant="secondary"
            disabled={busy}
            onPress={() => goOn(true)}
            style={styles.without}
          />
          <AppButton
            tall
            label="提交确认并继续"
            busy={busy}
            onPress={() => goOn(false)}
            style={styles.submit}
          />
        </>
      }
    >
      <RoundHead
        round={round}
        title="确认几个关键信息"
        hint="只确认会明显影响食物身份或重量的内容，本轮最多 3 题。"
      />
      {round.questions.map((question, index) => (
        <QuestionCard
          key={question.id}
          onLayout={({ nativeEvent }) => {
            // Measured from the card's parent, the content of the scroll view. That is why goOn
            // can scroll to it directly, and why another view around the card would make it wrong.
            tops.current[question.id] = nativeEvent.layout.y;
          }}
          number={index + 1}
          question={question}
          chosen={answers.chosen[question.id]}
          typed={answers.typed[question.id]}
          missing={missing === question.id && !answerTo(question, answers)}
          onChoose={(value) => change({ chosen: { ...answers.chosen, [question.id]: value } })}
          onType={(text) => change({ typed: { ...answers.typed, [question.id]: text } })}
        />
      ))}
      <Card style={styles.card}>
        <CardTitle title="参考物与补充说明" />
        <ReferenceFields
          form={reference}
          onChange={changeReference}
          withoutOne="可继续分析，但结果会标记为尺度不足。"
          note={{ label: '摆放位置（可选）', placeholder: '例如：在盘子右下角，与食物同一平面' }}
        />
        <TextField
          label="其他补充（可选）"
          placeholder="例如：熟重、去骨、少油或隐藏配料"
          maxLength={160}
          value={answers.note}
          onChangeText={(note) => change({ note })}
          style={styles.note}
        />
      </Card>
    </RoundPage>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  note: { marginTop: spacing.lg },
  // On the narrowest phones each is as wide as its words.
  without: { flexGrow: 1, paddingHorizontal: 4 },
  submit: { flexGrow: 1, paddingHorizontal: 4 },
});
