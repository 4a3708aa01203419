import { StyleSheet, View, type ViewProps } from 'react-native';
import { useColorScheme, usePalette } from './ColorScheme';
import { radius, shadow } from './theme';

/** White paper on the page. Inside, 20 of space, or 12 when it begins with a picture: the caller's choice. */
export function Card({ style, ...props }: ViewProps) {
  const palette = usePalette();
  const { isDark } = useColorScheme();
  return (
    <View
      {...props}
      style={[
        styles.card,
        { backgroundColor: palette.card, borderColor: palette.line },
        !isDark && shadow,
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: radius.lg, borderWidth: StyleSheet.hairlineWidth },
});
