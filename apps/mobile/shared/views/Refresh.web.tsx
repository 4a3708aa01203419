/*
 * Wraps a list in a browser and turns touches into pull to refresh. A touch that begins with the
 * list at its top sets `start`, each move turns the finger's way into `distance`, and the end of
 * the touch compares that with the threshold before it calls `onRefresh`. The decision rests on
 * variables inside the effect, while the state `pulled` holds a capped copy that only sizes and
 * animates the spinner.
 */
import { useEffect, useRef, useState, type ComponentProps, type ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { usePalette } from './ColorScheme';

type RefreshProps = ComponentProps<typeof import('./Refresh').Refresh>;

/** What the list puts in when it wraps itself in its refresh control. */
interface GivenByList {
  children?: ReactElement;
  style?: StyleProp<ViewStyle>;
}

const FAR_ENOUGH = 64;

export function Refresh({ refreshing, onRefresh, children, style }: RefreshProps & GivenByList) {
  const palette = usePalette();
  const ref = useRef<View>(null);
  const [pulled, setPulled] = useState(0);

  useEffect(() => {
    const element = ref.current as unknown as HTMLElement;
    // Looked up at each event and from the end, because the spinner comes and goes in front of the
    // list.
    const list = () => element.lastElementChild;
    let start: number | undefined;
    let distance = 0;

    const begin = (event: TouchEvent) => {
      // A touch that begins further down leaves `start` undefined, and `move` then ignores the
      // whole gesture, even if the list reaches its top meanwhile.
      start = list()?.scrollTop === 0 ? event.touches[0]?.clientY : undefined;
      distance = 0;
    };
    const move = (event: TouchEvent) => {
      if (start === undefined) return;
      // Half the finger's way: from 100 down to 240 gives 70, which is enough, and any way upwards
      // gives 0.
      distance = Math.max(0, (event.touches[0]?.clientY ?? start) - start) / 2;
      // A finger that went up first is scrolling, not pulling.
      if (list()?.scrollTop) distance = 0;
      setPulled(Math.min(distance, FAR_ENOUGH + 16));
    };
    const end = () => {
      if (distance >= FAR_ENOUGH) onRefresh();
      start = undefined;
      distance = 0;
      setPulled(0);
    };
    element.addEventListener('touchstart', begin, { passive: true });
    element.addEventListener('touchmove', move, { passive: true });
    element.addEventListener('touchend', end);
    element.addEventListener('touchcancel', end);
    return () => {
      element.removeEventListener('touchstart', begin);
      element.removeEventListener('touchmove', move);
      element.removeEventListener('touchend', end);
      element.removeEventListener('touchcancel', end);
    };
  }, [onRefresh]);

  // While refreshing the height stays at 48 whatever the finger does; at 0 the spinner is not
  // drawn.
  const height = refreshing ? 48 : pulled;
  return (
    <View ref={ref} style={[style, styles.host]}>
      {height > 0 ? (
        <View
          style={[styles.spinner, { height }]}
          role="status"
          aria-label={refreshing ? '正在刷新' : undefined}
        >
          <ActivityIndicator
            color={palette.brand}
            animating={refreshing || pulled >= FAR_ENOUGH}
            hidesWhenStopped={false}
          />
        </View>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  host: { overscrollBehaviorY: 'contain' } as ViewStyle,
  spinner: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
