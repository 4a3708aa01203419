/*
 * Draws a progress bar whose fill takes `percent` of the width, and reports the same number to
 * screen readers. The value is used as it comes, so the caller has to keep it within 0 to 100.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';

/** The day's plan as a capsule that fills up. */
export function CapsuleProgress({ percent }: { percent: number }) {
  const palette = usePalette();
  return (
    <View
      role="progressbar"
      aria-label="今日计划"
      aria-valuenow={percent}
      aria-valuemin={0}
      aria-valuemax={100}
      style={[styles.capsule, { backgroundColor: palette.track, borderColor: palette.line }]}
    >
      <View
        style={[
          styles.fill,
          { width: `${percent}%`, backgroundColor: palette.brand },
          percent > 0 && percent < 100 && styles.seam,
        ]}
      >
        <View style={styles.shine} />
      </View>
    </View>
  );
}

/**
 * `seam` is a light edge where the fill ends. It is left out at 0, where there is no fill to end,
 * and at 100, where the fill meets the capsule's own border.
 */
const styles = StyleSheet.create({
  capsule: { flex: 1, height: 24, borderRadius: 12, borderWidth: 1, overflow: 'hidden' },
  fill: { height: '100%', overflow: 'hidden' },
  seam: { borderRightWidth: 1, borderRightColor: 'rgba(255, 255, 255, 0.6)' },
  shine: {
    position: 'absolute',
    top: 4,
    left: 14,
    right: 0,
    height: 4,
    borderRadius: 2,
    backgroundColor: 'rgba(255, 255, 255, 0.28)',
  },
});
