import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { usePalette } from './ColorScheme';

interface BarProps {
  /** Percent; what lies outside 0 to 100 is cut off. */
  progress: number;
  color?: string;
  /** 8 high, for the day as a whole. */
  thick?: boolean;
  /** What a screen reader says; without one, the figures beside the bar tell it all. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

export function Bar({ progress, color, thick, label, style }: BarProps) {
  const palette = usePalette();
  const filled = Math.min(100, Math.max(0, progress || 0));
  const shape = thick ? styles.thick : styles.thin;
  const spoken = label
    ? ({
        role: 'progressbar',
        'aria-label': label,
        'aria-valuenow': Math.round(filled),
        'aria-valuemin': 0,
        'aria-valuemax': 100,
      } as const)
    : { 'aria-hidden': true };
  return (
    <View {...spoken} style={[shape, styles.track, { backgroundColor: palette.track }, style]}>
      <View style={[shape, { width: `${filled}%`, backgroundColor: color ?? palette.brand }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { overflow: 'hidden' },
  thin: { height: 4, borderRadius: 2 },
  thick: { height: 8, borderRadius: 4 },
});
