import { StyleSheet, View } from 'react-native';
import { useColorScheme, usePalette } from '../shared/views/ColorScheme';
import { Icon, type IconName } from '../shared/views/Icon';

/** Stands on the tint at the top of a page, on which a paler green would be lost. */
export function GreenDisc({ icon, size }: { icon: IconName; size: number }) {
  const { isDark } = useColorScheme();
  const { brandText } = usePalette();
  const round = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={[styles.disc, round, { backgroundColor: isDark ? '#16291f' : '#dff3e9' }]}>
      <Icon name={icon} size={size / 2} color={brandText} />
    </View>
  );
}

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center' } });
