/*
 * Lays its children out in a wrapping row, at half or full width by the window's width, and leaves
 * out empty ones.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { spacing } from '../views/theme';

/** Short fields two in a row, one above the other on a narrow phone. */
export function FieldGrid({ children }: { children: ReactNode }) {
  const { width } = useWindowDimensions();
  const half = width >= 370;
  return (
    <View style={styles.grid}>
      {Children.map(children, (field) =>
        field ? <View style={half ? styles.half : styles.whole}>{field}</View> : null,
      )}
    </View>
  );
}

/**
 * Half the gap pads each field, and the negative margin takes it back at the grid's outer edge.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -spacing.md / 2 },
  half: { width: '50%', padding: spacing.md / 2 },
  whole: { width: '100%', padding: spacing.md / 2 },
});
