import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { usePalette } from './ColorScheme';

/** The wash at the top of a page without a header, whose edge would cut it. It stays while the page scrolls over it. */
export function PageTint() {
  const { tint, background } = usePalette();
  return <LinearGradient colors={[tint, background]} style={styles.tint} />;
}

const styles = StyleSheet.create({
  tint: { position: 'absolute', left: 0, right: 0, top: 0, height: 360, pointerEvents: 'none' },
});
