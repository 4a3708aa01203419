import { useNavigation } from '@react-navigation/native';
import { todayKey } from '@velmora/domain';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** Follows the clock when the page is seen again, and never under the eyes of somebody who reads it. */
export function useToday(read = () => todayKey()) {
  const navigation = useNavigation();
  const [today, setToday] = useState(read);

  useEffect(() => {
    const look = () => setToday(read());
    const unsubscribe = navigation.addListener('focus', look);
    const front = AppState.addEventListener('change', (state) => state === 'active' && look());
    return () => {
      unsubscribe();
      front.remove();
    };
  }, [navigation, read]);

  return today;
}
