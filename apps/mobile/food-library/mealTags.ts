/**
 * Names the diet goals and activity timings a meal can be tagged with, each value beside its
 * label. NO_TAGS sets both to 'none', which both lists offer too.
 */
export interface MealTags {
  dietGoal: string;
  activityTiming: string;
}

export const NO_TAGS: MealTags = { dietGoal: 'none', activityTiming: 'none' };

export const MANUAL_DIET_GOALS = [
  { value: 'fat_loss', label: '减脂期' },
  { value: 'muscle_gain', label: '增肌期' },
  { value: 'maintain', label: '维持体重' },
  { value: 'none', label: '无' },
];

export const MANUAL_ACTIVITY_TIMINGS = [
  { value: 'post_workout', label: '练后' },
  { value: 'daily', label: '日常' },
  { value: 'before_sleep', label: '睡前' },
  { value: 'none', label: '无' },
];
