/*
 * Draws a row of equally wide tabs, one of them raised. It keeps no state: a tap reports its key
 * through `onSelect`, and the mark moves only when the parent passes a new `selected`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { usePalette } from './ColorScheme';
import { Text } from './Text';
import { radius } from './theme';

/**
 * `Key` ties the three together, so `onSelect` gets the caller's own union of keys and not just a
 * string.
 */
interface SegmentsProps<Key extends string> {
  options: readonly { key: Key; label: string }[];
  selected: Key;
  onSelect: (key: Key) => void;
}

export function Segments<Key extends string>({ options, selected, onSelect }: SegmentsProps<Key>) {
  const palette = usePalette();
  return (
    <View role="tablist" style={[styles.track, { backgroundColor: palette.track }]}>
      {options.map(({ key, label }) => {
        // A key that matches no option leaves all tabs unmarked. Tapping the marked tab still
        // calls `onSelect`.
        const on = key === selected;
        return (
          <Pressable
            key={key}
            role="tab"
            aria-label={label}
            aria-selected={on}
            hitSlop={{ top: 4, bottom: 4 }}
            onPress={() => onSelect(key)}
            style={[styles.segment, on && { backgroundColor: palette.thumb }]}
          >
            <Text size="sm" strong={on} tone={on ? 'text' : 'textSecondary'} numberOfLines={1}>
              {label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * Inside the padding a segment is 36 - 2 * 3 = 30 high, which is why its touch area is widened
 * above and below, but not towards its neighbours.
 */
const styles = StyleSheet.create({
  track: { height: 36, padding: 3, borderRadius: radius.md, flexDirection: 'row' },
  segment: { flex: 1, borderRadius: 9, alignItems: 'center', justifyContent: 'center' },
});
