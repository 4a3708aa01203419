/*
 * Gathers a day's figures from several answers into one flat object for the poster, and turns them
 * into texts and a bar width. Only the date and the meals are required; the builder fills in what
 * it can when the other sources are missing. Optional figures stay undefined until the text
 * helpers write them as '--', so a real 0 can still be told from an unknown one.
 */
import type { BodyMetricsSummary, FoodRecord, HomeDashboard } from '@velmora/client';
import { clamp, isCalendarDay, normalizeNumber, numberIn } from '@velmora/domain';
import { amountText } from '../../shared/amountTexts';
import { waterDayOn } from '../../shared/body/bodyRecords';
import { buildInviteLink } from '../../shared/navigation/linkQuery';

interface PosterIdentity {
  nickname: string;
  avatar: string;
  inviteCode: string;
}

interface Macro {
  current: number;
  /** 0 where there is none. */
  target: number;
}

/** What the poster of a day tells. What no answer held is missing, for 0 would say that it was nothing. */
export interface DailySummaryPosterData {
  date: string;
  intakeCurrent: number;
  /**
   * 0 where there is none, which leaves the bar empty instead of dividing by 0.
   */
  intakeTarget: number;
  macros: { protein: Macro; carbs: Macro; fat: Macro };
  waterCurrentMl?: number;
  waterGoalMl: number;
  exerciseKcal?: number;
  streakDays?: number;
  greenDays?: number;
  nickname: string;
  avatar: string;
  qrValue: string;
}

interface PosterSources {
  date: string;
  records: FoodRecord[];
  dashboard?: HomeDashboard;
  body?: BodyMetricsSummary;
  identity?: PosterIdentity;
}

export function buildDailySummaryPosterData({
  date,
  records,
  dashboard,
  body,
  identity: { nickname, avatar, inviteCode } = { nickname: '', avatar: '', inviteCode: '' },
}: PosterSources): DailySummaryPosterData {
  // Adds up one total over the day's meals; a meal that lacks it counts as 0, so 500.5 and a
  // missing value give 500.5.
  const sumOf = (total: 'total_calories' | 'total_protein' | 'total_carbs' | 'total_fat') =>
    records.reduce((sum, record) => sum + normalizeNumber(record[total]), 0);
  const intake = dashboard?.intakeData;
  // The dashboard's figure wins even when it is 0, since `??` passes over only null and undefined.
  // The meals can replace a missing amount but not a missing target.
  const macro = (name: 'protein' | 'carbs' | 'fat'): Macro => ({
    current: numberIn(intake?.macros?.[name]?.current) ?? sumOf(`total_${name}`),
    target: normalizeNumber(intake?.macros?.[name]?.target),
  });
  // An entry for the day gives its total. Without one, a list that is there means 0, even when
  // empty, because an empty array is truthy; no list leaves the amount undefined.
  const water = waterDayOn(date, body);
  return {
    date,
    intakeCurrent: numberIn(intake?.current) ?? sumOf('total_calories'),
    intakeTarget: normalizeNumber(intake?.target),
    macros: { protein: macro('protein'), carbs: macro('carbs'), fat: macro('fat') },
    // Days without a drink aren't listed.
    waterCurrentMl: numberIn(water?.total) ?? (body?.water_daily && 0),
    waterGoalMl: normalizeNumber(body?.water_goal_ml),
    exerciseKcal: numberIn(dashboard?.exerciseBurnedKcal),
    streakDays: numberIn(dashboard?.achievement?.streak_days),
    greenDays: numberIn(dashboard?.achievement?.green_days),
    nickname,
    avatar,
    qrValue: buildInviteLink(inviteCode),
  };
}

export const UNKNOWN = '--';

export const figureText = (value: number | undefined) => (value === undefined ? UNKNOWN : amountText(value));

/**
 * Whole days, rounded down and not below 0: 12.7 reads '12' and -1 reads '0'.
 */
export const daysText = (value: number | undefined) =>
  value === undefined ? UNKNOWN : String(Math.max(0, Math.floor(value)));

/** How far the day's bar is filled, in percent. */
export const intakeProgress = ({ intakeCurrent, intakeTarget }: DailySummaryPosterData) =>
  intakeTarget > 0 ? clamp((intakeCurrent / intakeTarget) * 100, 0, 100) : 0;

/** '2026年3月5日' and '星期四' */
export function posterDate(date: string) {
  // Whatever isn't a calendar day is returned unchanged. Otherwise the weekday is read at local
  // noon, because a bare date would be parsed as UTC and could fall on the day before.
  // '2026-03-05' gives `getDay()` 4, which picks '四'.
  if (!isCalendarDay(date)) return { day: date };
  const [year, month, day] = date.split('-').map(Number);
  const weekday = '日一二三四五六'[new Date(`${date}T12:00:00`).getDay()];
  return { day: `${year}年${month}月${day}日`, weekday: `星期${weekday}` };
}
