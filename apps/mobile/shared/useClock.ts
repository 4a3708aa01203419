import { useNavigation } from '@react-navigation/native';
import { dayInChina, todayKey } from '@velmora/domain';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/**
 * What the clock says, read anew whenever the page is seen again, and never under the eyes of somebody who reads it.
 * Every view asks the time this way: where it looks at the clock by itself, the React Compiler keeps the first answer
 * for as long as the page lives. `read` must stay the same function.
 */
export function useClock<Read>(read: () => Read) {
  const navigation = useNavigation();
  const [told, setTold] = useState(read);

  useEffect(() => {
    const look = () => setTold(() => read());
    const unsubscribe = navigation.addListener('focus', look);
    const front = AppState.addEventListener('change', (state) => state === 'active' && look());
    return () => {
      unsubscribe();
      front.remove();
    };
  }, [navigation, read]);

  return told;
}

const readDay = () => todayKey();
export const useToday = () => useClock(readDay);

const readDayInChina = () => dayInChina();
export const useTodayInChina = () => useClock(readDayInChina);

const readMinute = () => Math.floor(Date.now() / 60_000) * 60_000;

/** For what is told of a moment, '3小时前' or '昨天': to the minute, so that a quick look elsewhere draws nothing anew. */
export const useNow = () => new Date(useClock(readMinute));
