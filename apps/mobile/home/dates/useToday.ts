import { useNavigation } from '@react-navigation/native';
import { todayKey } from '@velmora/domain';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** Follows the clock when the home is seen again, and never under the eyes of somebody who reads it. */
export function useToday() {
  const navigation = useNavigation();
  const [today, setToday] = useState(() => todayKey());

  useEffect(() => {
    const look = () => setToday(todayKey());
    const unsubscribe = navigation.addListener('focus', look);
    const front = AppState.addEventListener('change', (state) => state === 'active' && look());
    return () => {
      unsubscribe();
      front.remove();
    };
  }, [navigation]);

  return today;
}

/** The day that is looked at. Today moves along with the clock, any other day stays. */
export function useSelectedDay() {
  const today = useToday();
  const [picked, setPicked] = useState<string>();
  if (picked === today) setPicked(undefined);
  return { today, date: picked ?? today, selectDate: setPicked };
}
