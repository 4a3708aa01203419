import { Platform, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from './useKeyboardHeight';

/**
 * Below a bar with a field in it, at the foot of a page: lifts the bar over an iPhone's keyboard. On
 * Android every page makes room, and browsers do by themselves.
 */
export function KeyboardSpace() {
  const insets = useSafeAreaInsets();
  const keyboard = useKeyboardHeight();
  if (Platform.OS !== 'ios' || !keyboard) return null;
  return <View style={{ height: Math.max(0, keyboard - insets.bottom) }} />;
}
