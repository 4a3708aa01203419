import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import { TextField } from '../shared/TextField';
import { spacing } from '../shared/theme';

/** One of two fields in a row of a `FieldGrid`; alone where there is little room. */
export function HalfField(props: ComponentProps<typeof TextField>) {
  const { width, fontScale } = useWindowDimensions();
  const alone = width < 390 || fontScale >= 1.2;
  return <TextField keyboardType="decimal-pad" {...props} style={alone ? styles.alone : styles.half} />;
}

export const FieldGrid = (props: ViewProps) => <View {...props} style={styles.grid} />;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: spacing.md },
  half: { width: '48.2%' },
  alone: { width: '100%' },
});
