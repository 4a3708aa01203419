import { useState } from 'react';
import { useToday } from '../../shared/useClock';

/** The day that is looked at. Today moves along with the clock; any other day was `picked`, and stays. */
export function useSelectedDay() {
  const today = useToday();
  const [picked, setPicked] = useState<string>();
  if (picked === today) setPicked(undefined);
  return { today, picked, date: picked ?? today, selectDate: setPicked };
}
