/*
 * Holds the exercise form as text, judges its precise fields and builds the request input from it.
 * Fields stay strings until exerciseInput converts them, so half-typed numbers can stand in the
 * form. precisionErrors is meant to be consulted before that, since exerciseInput checks nothing
 * itself.
 */
import type { ExerciseLogInput } from '@velmora/client';

export interface ExerciseForm {
  description: string;
  mode: 'standard' | 'precision';
  duration: string;
  intensity: Intensity;
  heartRate: string;
  distance: string;
  breakdown: string;
}

type Intensity = 'low' | 'moderate' | 'high';

export const INTENSITIES = [
  { key: 'low', label: '轻松' },
  { key: 'moderate', label: '中等' },
  { key: 'high', label: '吃力' },
] as const;

/** Mode and intensity stay for the next exercise. */
export const sentFields = { description: '', duration: '', heartRate: '', distance: '', breakdown: '' };
export const emptyForm: ExerciseForm = { ...sentFields, mode: 'standard', intensity: 'moderate' };

/**
 * Both limits count as within. A blank becomes NaN instead of the 0 that Number('') gives, and NaN
 * is within no range.
 */
const isWithin = (text: string, least: number, most: number) => {
  const value = Number(text.trim() || NaN);
  return value >= least && value <= most;
};

/**
 * The duration is required, so a blank has a message of its own; in the two checks below a blank
 * is fine.
 */
const exerciseDurationError = (text: string) =>
  !text.trim() ? '请填写整次训练的总时长' : isWithin(text, 1, 480) ? undefined : '总时长应在 1–480 分钟之间';

const exerciseHeartRateError = (text: string) =>
  !text.trim() || isWithin(text, 30, 250) ? undefined : '平均心率应在 30–250 次/分之间';

/**
 * isWithin lets 0 through, so zero is ruled out separately: '0' is wrong, '0.1' is not.
 */
const exerciseDistanceError = (text: string) =>
  !text.trim() || (isWithin(text, 0, 1000) && Number(text) > 0)
    ? undefined
    : '距离应大于 0 且不超过 1000 公里';

/** The fields that can be wrong, in the order in which they are asked for again. */
export const precisionErrors = ({ duration, heartRate, distance }: ExerciseForm) => ({
  duration: exerciseDurationError(duration),
  heartRate: exerciseHeartRateError(heartRate),
  distance: exerciseDistanceError(distance),
});
/**
 * Derived from the checks, so a field added there joins this type too.
 */
export type PrecisionField = keyof ReturnType<typeof precisionErrors>;

/**
 * A blank gives undefined, so an answer left out is not passed on as zero.
 */
const amount = (text: string) => (text.trim() ? Number(text) : undefined);

export function exerciseInput(form: ExerciseForm, date: string, imageUrl?: string): ExerciseLogInput {
  const input = { exerciseDesc: form.description.trim(), date, imageUrl, estimationMode: form.mode };
  // Precise answers typed earlier stay in the form but are left out here, so changing the mode
  // back brings them into the input again.
  if (form.mode === 'standard') return input;
  return {
    ...input,
    totalDurationMin: amount(form.duration),
    intensity: form.intensity,
    averageHeartRate: amount(form.heartRate),
    distanceKm: amount(form.distance),
    exerciseBreakdown: form.breakdown,
  };
}
