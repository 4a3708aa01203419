import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../shared/views/ColorScheme';

/** A part of a card, set off from the one above by a hairline. */
export function CardSection({ children }: { children: ReactNode }) {
  return <View style={[styles.section, { borderColor: usePalette().divider }]}>{children}</View>;
}

const styles = StyleSheet.create({
  section: { marginTop: 14, paddingTop: 13, borderTopWidth: StyleSheet.hairlineWidth },
});
