import type { DayIntake, HomeDashboard, Intake } from '@velmora/client';
import { clamp, normalizeNumber } from '@velmora/domain';

/** What a guest sees. For anybody else a day without an answer is unknown, not empty. */
export const guestDay: HomeDashboard = {
  intakeData: {
    current: 0,
    target: 2000,
    progress: 0,
    macros: {
      protein: { current: 0, target: 120 },
      carbs: { current: 0, target: 250 },
      fat: { current: 0, target: 65 },
    },
  },
  meals: [],
  exerciseBurnedKcal: 0,
};

export interface Energy {
  current: number;
  target: number;
  remaining: number;
  /** Percent, 0 to 100. */
  progress: number;
  over: boolean;
}

export function energyOf(intake: Partial<Intake>): Energy {
  const target = Math.max(0, normalizeNumber(intake.target));
  const current = Math.max(0, normalizeNumber(intake.current));
  return {
    current,
    target,
    remaining: Math.max(0, target - current),
    progress: target > 0 ? clamp((current / target) * 100, 0, 100) : 0,
    over: target > 0 && current > target,
  };
}

/** The figure that leads the card: what is left, or by how much it is too much. */
export const leadingEnergy = ({ current, target, remaining, over }: Energy) =>
  over
    ? { label: '已超出', value: Math.round(current - target) }
    : { label: '剩余可摄入', value: Math.round(remaining) };

const macroRows = [
  { key: 'protein', label: '蛋白质', icon: 'fish' },
  { key: 'carbs', label: '碳水', icon: 'grains' },
  { key: 'fat', label: '脂肪', icon: 'avocado' },
] as const;

export type Macro = ReturnType<typeof macrosOf>[number];

export const macrosOf = ({ macros }: DayIntake) =>
  macroRows.map((row) => ({ ...row, ...energyOf(macros?.[row.key] ?? {}) }));
