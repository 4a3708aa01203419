/*
 * Draws a rounded, bordered box in the colours of the current palette; the caller's style comes
 * last in the list, so it wins over both.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { radius } from '../../shared/views/theme';

export function GlassCard({ style, ...props }: ViewProps) {
  const { card, line } = usePalette();
  return <View {...props} style={[styles.card, { backgroundColor: card, borderColor: line }, style]} />;
}

const styles = StyleSheet.create({
  card: { borderRadius: radius.lg, borderWidth: 1, paddingHorizontal: 16, paddingVertical: 12 },
});
