import { Platform, View } from 'react-native';
import { useKeyboardHeight } from './useKeyboardHeight';

/**
 * Below a bar with a field in it, at the foot of a page: lifts the bar over an iPhone's keyboard. On
 * Android every page makes room, and browsers do by themselves.
 */
export function KeyboardSpace() {
  const keyboard = useKeyboardHeight();
  return Platform.OS === 'ios' && keyboard ? <View style={{ height: keyboard }} /> : null;
}
