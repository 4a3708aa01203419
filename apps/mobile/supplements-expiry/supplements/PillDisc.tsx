/*
 * Draws a round badge with a pill icon in the palette's colours. It is hidden from screen readers,
 * so the name must be given by text next to it.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';

/** Stands for a supplement where foods have their picture. */
export function PillDisc() {
  const palette = usePalette();
  return (
    <View aria-hidden style={[styles.disc, { backgroundColor: palette.selected }]}>
      <Icon name="pill" size={24} color={palette.brand} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
});
