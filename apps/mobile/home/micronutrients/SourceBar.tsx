/*
 * Draws food and supplements as two stretches of one track, food first.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { sourceColors } from './sourceColors';

interface SourceBarProps {
  /** Percent of the whole bar. */
  food: number;
  supplement: number;
  /** Replaces the green of food where there is nothing to tell it from. */
  color?: string;
  thick?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Both widths are percents of the track: 30 and 20 leave half of it empty. A sum above 100 is cut
 * off at the right end by `overflow`, so 90 and 30 show only 10 of the supplements. `style` comes
 * last and can override the rest.
 */
export function SourceBar({ food, supplement, color, thick, style }: SourceBarProps) {
  const { track } = usePalette();
  return (
    <View style={[styles.track, thick && styles.thick, { backgroundColor: track }, style]}>
      <View style={{ width: `${food}%`, backgroundColor: color ?? sourceColors.food }} />
      <View style={{ width: `${supplement}%`, backgroundColor: sourceColors.supplement }} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 4, borderRadius: 2, flexDirection: 'row', overflow: 'hidden' },
  thick: { height: 8, borderRadius: 4 },
});
