import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { consumeHomeRecordMenuDate, onHomeRecordMenuRequest } from '../../shared/food/recordMenu';

/** Answers whoever asks for the record sheet: at once, or when the home is seen again. */
export function useRecordRequests(onRequest: (date?: string) => void) {
  const navigation = useNavigation();
  const answer = useEffectEvent(async () => {
    if (!navigation.isFocused()) return;
    const date = await consumeHomeRecordMenuDate();
    if (date !== null) onRequest(date || undefined);
  });
  useEffect(() => {
    const listen = () => void answer();
    const ends = [onHomeRecordMenuRequest(listen), navigation.addListener('focus', listen)];
    return () => ends.forEach((end) => end());
  }, [navigation]);
}
