import { clamp } from '@velmora/domain';
import { trainingIn } from './trainingInWords';

const INTENSITIES: Record<string, number> = { low: 0.8, moderate: 1, high: 1.2 };

const USUAL_MINUTES = 30;

export interface ExerciseDescription {
  text: string;
  /** The training split into activities. */
  breakdown?: string;
  /** kg */
  weight: number;
  minutes?: number;
  intensity?: string;
  kilometres?: number;
  heartRate?: number;
}

/** What an exercise took, or undefined when the words name none. */
export function estimateExercise(description: ExerciseDescription) {
  const { text, breakdown = '', weight, intensity = 'moderate', heartRate } = description;
  const detailed = trainingIn(breakdown).parts;
  const { parts: named, total, energy: measured } = trainingIn(text);
  // What the breakdown tells in detail isn't done a second time.
  const parts = named
    .filter(({ activity }) => !detailed.some((detail) => detail.activity === activity))
    .concat(detailed);
  if (!parts.length) return undefined;

  const timed = parts.map(({ activity, minutes, kilometres }) => {
    const { name, met, kmPerHour } = activity;
    const distance = kilometres ?? (parts.length === 1 ? description.kilometres : undefined);
    return { name, met, minutes: minutes ?? (distance && kmPerHour && (distance / kmPerHour) * 60) };
  });
  // The time of the whole training is shared by the parts that name none.
  const told = timed.reduce((sum, { minutes = 0 }) => sum + minutes, 0);
  const untold = timed.filter(({ minutes }) => minutes === undefined).length;
  const whole = description.minutes ?? total;
  const rest = Math.max(0, (whole ?? told + untold * USUAL_MINUTES) - told);
  const share = untold ? rest / untold : 0;
  const scale = !untold && whole && told ? whole / told : 1;

  // 130 beats a minute are what a moderate effort takes.
  const factor = heartRate ? clamp(heartRate / 130, 0.7, 1.3) : (INTENSITIES[intensity] ?? 1);
  // Press-ups and planks are one training.
  const done = [...new Set(timed.map(({ name }) => name))]
    .map((name) => {
      const parts = timed.filter((part) => part.name === name);
      const { met } = parts[0]!;
      return { name, met, minutes: scale * parts.reduce((sum, { minutes = share }) => sum + minutes, 0) };
    })
    .filter(({ minutes }) => minutes > 0);
  const minutes = Math.round(done.reduce((sum, part) => sum + part.minutes, 0));
  const energy = done.reduce((sum, part) => sum + part.met * factor * weight * (part.minutes / 60), 0);
  // A watch that was worn knows better.
  const basis = measured
    ? `消耗按你写的 ${measured} kcal`
    : `按体重 ${weight} kg 估算${heartRate ? `，并参考平均心率 ${heartRate}` : ''}`;
  return {
    exercise_type: done.map(({ name }) => name).join('、'),
    duration_min: minutes,
    calories_burned: Math.min(5000, Math.round(measured ?? energy)),
    ai_reasoning: `${done
      .map((part) => `${part.name}约 ${Math.round(part.minutes)} 分钟，强度 ${part.met} MET`)
      .join('；')}；${basis}。`,
  };
}
