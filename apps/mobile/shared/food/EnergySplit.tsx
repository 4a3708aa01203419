/*
 * Draws a thin bar whose pieces share the width by energy, not by weight. Grams become
 * kilocalories, empty pieces drop out, and flexGrow divides the rest.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../views/ColorScheme';

interface EnergySplitProps {
  /** In grams. */
  protein: number;
  carbs: number;
  fat: number;
}

/** Of what the energy consists: protein, carbs, fat. Nothing is drawn for a food without any. */
export function EnergySplit({ protein, carbs, fat }: EnergySplitProps) {
  const palette = usePalette();
  // 10 g protein, 20 g carbs and 10 g fat give 40, 80 and 90 kcal, so fat is widest. Zeros must
  // go, as minWidth would still show them.
  const pieces = [
    { color: palette.protein, kcal: protein * 4 },
    { color: palette.carbs, kcal: carbs * 4 },
    { color: palette.fat, kcal: fat * 9 },
  ].filter(({ kcal }) => kcal > 0);
  if (!pieces.length) return null;
  return (
    <View aria-hidden style={styles.row}>
      {pieces.map(({ color, kcal }) => (
        <View key={color} style={[styles.piece, { flexGrow: kcal, backgroundColor: color }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 3 },
  piece: { flexBasis: 0, minWidth: 4, height: 4, borderRadius: 2 },
});
