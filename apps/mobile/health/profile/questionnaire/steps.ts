/*
 * Lays out the questionnaire as one ordered list, where each step names the answers it asks for
 * and may carry a check that must pass before going on. Positions in that list are what the
 * resumed step is counted in, so reordering or inserting steps changes where a stored draft is
 * picked up. Completeness runs the same checks again, but only for the steps the daily targets
 * depend on.
 */
import type { HealthProfile } from '@velmora/client';
import { clamp } from '@velmora/domain';
import { birthdayFromAge } from '../birthday';
import { bodyFigure } from '../profileFields';
import { routineHour } from '../routineHours';
import type { Answers } from './answers';

export interface Step {
  key: string;
  title: string;
  subtitle: string;
  /** What is asked here. */
  asks: (keyof Answers)[];
  /** Without it the step may be passed as it is. */
  isAnswered?: (answers: Answers) => boolean;
}

export const steps = [
  {
    key: 'gender',
    title: '基础信息',
    subtitle: '选择你的性别，让我们更了解你。',
    asks: ['gender'],
    isAnswered: ({ gender }) => Boolean(gender),
  },
  {
    key: 'age',
    title: '基础信息',
    subtitle: '选择你的年龄，让我们更了解你。',
    asks: ['age'],
    // The answer is judged by the parser that also makes the stored value, so whatever passes here
    // can be turned into a birthday later.
    isAnswered: ({ age }) => birthdayFromAge(age) !== undefined,
  },
  {
    key: 'height',
    title: '身体数据',
    subtitle: '你的身高是多少？',
    asks: ['height'],
    isAnswered: ({ height }) => bodyFigure('height', height) !== undefined,
  },
  {
    key: 'weight',
    title: '身体数据',
    subtitle: '你的体重是多少？',
    asks: ['weight'],
    isAnswered: ({ weight }) => bodyFigure('weight', weight) !== undefined,
  },
  {
    key: 'goal',
    title: '健康目标',
    subtitle: '你希望达到什么样的身体状态？',
    asks: ['goal'],
    isAnswered: ({ goal }) => Boolean(goal),
  },
  {
    key: 'activity',
    title: '日常活动',
    subtitle: '不算专门健身，你平时的一天更接近哪种状态？',
    asks: ['activity'],
    isAnswered: ({ activity }) => Boolean(activity),
  },
  {
    key: 'routine',
    title: '作息习惯',
    subtitle: '了解你的作息，让算法更加懂你。',
    asks: ['sleep', 'wake'],
    // A missing hour becomes '' before parsing. Each hour is judged by itself, and undefined is
    // the only result that blocks the step.
    isAnswered: ({ sleep = '', wake = '' }) =>
      routineHour(sleep) !== undefined && routineHour(wake) !== undefined,
  },
  {
    key: 'medical',
    title: '既往病史',
    subtitle: '是否有以下病史？（可多选，也可补充自己的情况）',
    asks: ['medical'],
  },
  { key: 'diet', title: '饮食习惯', subtitle: '你有特殊的饮食习惯吗？（可多选）', asks: ['diet'] },
  {
    key: 'allergy',
    title: '过敏源',
    subtitle: '有过敏源吗？（可多选，也可补充自己的情况）',
    asks: ['allergies'],
  },
  { key: 'notes', title: '补充信息', subtitle: '有其他特殊情况需要补充吗？（选填）', asks: ['notes'] },
  {
    key: 'report',
    title: '体检报告',
    subtitle: '上传体检报告，AI 深度分析关键指标，定制专属方案。',
    asks: [],
  },
] as const satisfies Step[];

export type StepKey = (typeof steps)[number]['key'];

/** Counted from 0, as in `steps`; the profile counts from 1. */
export function resumedStep({ onboarding_status, onboarding_draft_step: step }: HealthProfile) {
  // Anything but a pending questionnaire with a whole step number starts at 0.
  return onboarding_status === 'pending' && Number.isInteger(step)
    ? clamp(step! - 1, 0, steps.length - 1)
    : 0;
}

/** What the daily targets are worked out from. Bedtime may be left open. */
const needed: StepKey[] = ['gender', 'age', 'height', 'weight', 'goal', 'activity'];

/**
 * Every needed step has a check, which the exclamation mark relies on; a key added to the needed
 * list must bring one too.
 */
export const isComplete = (answers: Answers) =>
  steps.every((step: Step) => !needed.includes(step.key as StepKey) || step.isAnswered!(answers));
