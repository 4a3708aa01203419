import { createContext, use } from 'react';
import type { useSelectedDay } from './dates/useSelectedDay';
import type { useHomeDay } from './homeQueries';

type ShownDay = ReturnType<typeof useSelectedDay> & ReturnType<typeof useHomeDay>;

export const ShownDayContext = createContext<ShownDay | null>(null);

/**
 * The day that is looked at, and what is known of it. Whoever asks for it is drawn anew with each change of day,
 * and nothing else is: so what tells of a day asks for it itself, and the page and its cards stay as they are.
 */
export function useShownDay() {
  const day = use(ShownDayContext);
  if (!day) throw new Error('useShownDay must be used on the home');
  return day;
}
