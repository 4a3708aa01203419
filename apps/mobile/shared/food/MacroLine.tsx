/*
 * Puts three ready-made texts behind coloured dots, matching text to colour by position alone. The
 * line wraps between nutrients where it gets too long.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { usePalette } from '../views/ColorScheme';
import { Text } from '../views/Text';

/**
 * The order is fixed: MacroLine pairs index 0 with the protein colour, 1 with carbs and 2 with
 * fat, so swapped texts would get wrong dots.
 */
export type MacroTexts = [protein: string, carbs: string, fat: string];

/** Protein, carbohydrates and fat in one small line, each behind a dot in its colour. */
export function MacroLine({ texts }: { texts: MacroTexts }) {
  const { protein, carbs, fat } = usePalette();
  // A window 374 wide gets 7, one of 375 gets 10.
  const columnGap = useWindowDimensions().width < 375 ? 7 : 10;
  return (
    <View style={[styles.line, { columnGap }]}>
      {[protein, carbs, fat].map((color, index) => (
        <View key={color} style={styles.macro}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <Text size="xs" tone="textSecondary">
            {texts[index]}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap' },
  macro: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
