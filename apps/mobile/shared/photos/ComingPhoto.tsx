import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { usePalette } from '../views/ColorScheme';
import { radius } from '../views/theme';

/** The place of a photo that was chosen and is being made ready. */
export function ComingPhoto() {
  const palette = usePalette();
  return (
    <View role="status" aria-label="正在处理图片" style={[styles.place, { backgroundColor: palette.soft }]}>
      <ActivityIndicator size="small" color={palette.brand} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, borderRadius: radius.md, alignItems: 'center', justifyContent: 'center' },
});
