import { createContext, use } from 'react';
import type { Energy, leadingEnergy, Macro } from './intakeModel';

interface DayIntake {
  energy: Energy;
  leading: ReturnType<typeof leadingEnergy>;
  macros: Macro[];
  openTargets: () => void;
}

export const DayIntakeContext = createContext<DayIntake | null>(null);

/** The figures in the calorie card. They change with the day, the card around them doesn't. */
export function useDayIntake() {
  const intake = use(DayIntakeContext);
  if (!intake) throw new Error('useDayIntake must be used in the calorie card');
  return intake;
}
