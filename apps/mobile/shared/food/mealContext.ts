/*
 * Fixed choices for the circumstances of a meal: diet goal, activity timing and mood. Each list
 * pairs the stored value with its Chinese label, and two of them add an icon. The lists hold no
 * state, and their array order is the order of the choices.
 */
import type { EatingMood } from '@velmora/client';
import type { IconName } from '../views/Icon';

/** What a person can tell about the circumstances of a meal, in the order in which it is offered. */

export type DietGoal = 'fat_loss' | 'muscle_gain' | 'maintain' | 'none';
export const DIET_GOALS: { value: DietGoal; label: string }[] = [
  { value: 'fat_loss', label: '减脂期' },
  { value: 'muscle_gain', label: '增肌期' },
  { value: 'maintain', label: '维持体重' },
  { value: 'none', label: '无' },
];

export type ActivityTiming = 'post_workout' | 'daily' | 'before_sleep' | 'none';
/**
 * `toldBefore` looks a task's stored timing up in this list, so a value taken out here comes back
 * as undefined from older tasks.
 */
export const ACTIVITY_TIMINGS: { value: ActivityTiming; label: string; icon: IconName }[] = [
  { value: 'post_workout', label: '练后', icon: 'barbell' },
  { value: 'daily', label: '日常', icon: 'check' },
  { value: 'before_sleep', label: '睡前', icon: 'moon' },
  { value: 'none', label: '无', icon: 'sparkle' },
];

export const EATING_MOODS: { value: EatingMood; label: string; icon: IconName; sign: string }[] = [
  { value: 'happy', label: '开心', icon: 'smiley', sign: '😊' },
  { value: 'calm', label: '平静', icon: 'cloud-sun', sign: '😌' },
  { value: 'stressed', label: '压力大', icon: 'cloud-lightning', sign: '😣' },
  { value: 'tired', label: '疲惫', icon: 'battery-low', sign: '😮‍💨' },
  { value: 'bored', label: '无聊', icon: 'smiley-meh', sign: '😶' },
  { value: 'treat', label: '犒劳自己', icon: 'sparkle', sign: '✨' },
];
