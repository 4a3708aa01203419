import { Animated, StyleSheet } from 'react-native';
import { useSpoken } from '../device/useSpoken';
import { useLast } from '../useLast';
import { usePalette } from '../views/ColorScheme';
import { Text } from '../views/Text';
import { useAppear } from '../views/useAppear';

interface ToastProps {
  /** Nothing hides it. The caller decides for how long it is shown. */
  text?: string;
  top: number;
}

/** A short word on what has just happened; it takes no taps. */
export function Toast({ text, top }: ToastProps) {
  const { toast } = usePalette();
  const { progress, gone } = useAppear(Boolean(text), 160);
  const last = useLast(text || undefined);
  useSpoken(text);
  if (gone) return null;
  return (
    <Animated.View
      role="status"
      pointerEvents="none"
      style={[styles.pill, { top, opacity: progress, backgroundColor: toast }]}
    >
      <Text size="sm" style={styles.text}>
        {last}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    alignSelf: 'center',
    height: 36,
    paddingHorizontal: 18,
    borderRadius: 18,
    justifyContent: 'center',
  },
  text: { color: '#ffffff' },
});
