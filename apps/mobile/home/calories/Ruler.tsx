/*
 * Draws the scale under the energy bar, placed by percentages so that it fits any width.
 * `Ruler.web` repeats its numbers, so change both together.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';

/** Fine marks at each twentieth, longer ones at the quarters. */
export function Ruler() {
  // The 19 marks run from 5% to 95%; the fifth, at 25%, is a longer one.
  const { hint } = usePalette();
  return (
    <View style={styles.ruler} aria-hidden>
      {Array.from({ length: 19 }, (_, index) => (
        <View
          key={index}
          style={[
            styles.mark,
            { left: `${(index + 1) * 5}%`, backgroundColor: hint },
            (index + 1) % 5 === 0 && styles.quarter,
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  ruler: { height: 7, marginTop: 5, opacity: 0.6 },
  mark: { position: 'absolute', width: StyleSheet.hairlineWidth, height: 4 },
  quarter: { height: 7 },
});
