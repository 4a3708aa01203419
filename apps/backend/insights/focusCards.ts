/*
 * Writes and shows the card for a direction that somebody put in their own words. Writing checks
 * that there are enough days, spends one of the day's uses, judges the label against the records,
 * and stores the card with the focus under the period's range. Showing judges nothing anew: it
 * takes the stored card, adds the label and key of today's focus, and compares the record marks to
 * tell whether the card is out of date.
 */
import type { CustomFocusCardResult, HealthRiskCard } from '@velmora/client';
import { recogniseAtOnce } from '../analysis/plannedOutcome';
import { healthFocuses, type StoredFocus } from '../body/healthFocuses';
import { conditionsOf } from '../body/healthProfile';
import { foodsInText } from '../food/foodsInText';
import type { PersonalContext } from '../server/context';
import { refuse } from '../server/refusal';
import type { Stored } from '../server/store';
import { spend } from './allowance';
import { focusFindings, isAboutRecords, isLowBloodValue, WISHES_LESS } from './focusFindings';
import { hasEnoughDays, type Period } from './period';
import { haveChanged, marksOf } from './recordMarks';
import { FOR_DOCTOR, riskCard } from './riskCard';

/** The card of a direction in the person's own words, as it was last written for this period. */
export function shownCard(
  { id, label, cards }: Stored<StoredFocus>,
  period: Period,
): HealthRiskCard | undefined {
  const written = cards?.[period.range];
  return (
    written && {
      ...written.card,
      key: `custom:${id}`,
      focus_id: id,
      title: label,
      focus_label: label,
      is_custom: true,
      generated_date: written.date,
      needs_refresh: haveChanged(written.marks, period),
    }
  );
}

export function writeFocusCard(
  context: PersonalContext,
  period: Period,
  focusId: string,
): CustomFocusCardResult {
  const focus = context.own(healthFocuses).need(focusId);
  // This comes before the allowance is spent, so a period that is too short costs none of the
  // day's uses.
  if (!hasEnoughDays(period)) throw refuse(400, '连续记录两天后才能生成 AI 关注卡片。');
  const left = spend(context, 'focus_card', '今天的 AI 关注卡片次数已用完，明天再来更新吧。');
  const card = recogniseAtOnce(context, 'focus_card', () => cardOn(context, period, focus.label));
  const written = { card, date: context.today(), marks: marksOf(period) };
  // The cards of other ranges are carried over, so writing the week's card leaves the month's in
  // place.
  const stored = context.own(healthFocuses).put({
    ...focus,
    cards: { ...focus.cards, [period.range]: written },
  });
  return {
    card: shownCard(stored, period),
    custom_focus_daily_limit: left.daily_limit,
    custom_focus_used_today: left.used_today,
    custom_focus_remaining_today: left.remaining_today,
  };
}

/**
 * The lookahead keeps lean meat out: "瘦身" matches, "多吃瘦肉" doesn't.
 */
const SLIMMING = /减[肥脂重]|瘦(?!肉)/;

function cardOn(context: PersonalContext, period: Period, label: string) {
  // Whoever mustn't lose weight gets no judgement of a slimming wish. With no findings, the card
  // takes the neutral score and the words of eatFirst.
  const isHarmful = SLIMMING.test(label) && !conditionsOf(context).mayLoseWeight;
  const findings = isHarmful ? [] : focusFindings(context, period, label);
  return riskCard(findings, isHarmful ? eatFirst(label) : withoutFindings(context, label));
}

const eatFirst = (label: string) => ({
  brief: '现在先吃够',
  summary: `按你现在的身体情况，「${label}」先放一放。`,
  action: '三餐吃够、换着花样吃就好。',
});

function withoutFindings(context: PersonalContext, label: string) {
  // This has to come before the questions about food, which would otherwise answer "低血糖" with
  // general diet advice.
  if (isLowBloodValue(label)) {
    return {
      brief: '原因要由医生来查',
      summary: `「${label}」的原因从饮食记录里看不出来。`,
      action: '三餐按时吃，别空腹运动。常头晕、发抖或出冷汗，去看医生。',
    };
  }
  const { unknown, mayLoseWeight } = conditionsOf(context);
  const isAboutFood = isAboutRecords(label) || foodsInText(label).length > 0;
  if (isAboutFood && unknown.length) return FOR_DOCTOR;
  if (isAboutFood && !mayLoseWeight && WISHES_LESS.test(label)) return eatFirst(label);
  // Without a brief of its own, this leaves riskCard's default brief standing.
  return {
    summary: `最近的记录里没有和「${label}」有关的内容，暂时按中性处理。`,
    action: '写出具体的食物或营养素，例如“少喝奶茶”“补钙”，就能从记录里看出来。',
  };
}
