/*
 * A wrapping row of three chips, each of which navigates straight to one page without parameters.
 * `DayCards` puts it at the very end of the home, and only if `SHOW_DEBUG_LOGIN` is set, with no
 * fallback while it loads.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Chip } from '../shared/views/Chip';
import { spacing } from '../shared/views/theme';

/** Ways to pages that lie deep in the app. Nobody else sees them. */
export default function DeveloperShortcuts() {
  const navigation = useNavigation();
  return (
    <View style={styles.row}>
      <Chip label="识别记录" onPress={() => navigation.navigate('AnalyzeHistory')} />
      <Chip label="文字记录" onPress={() => navigation.navigate('TextRecord')} />
      <Chip label="包装食品" onPress={() => navigation.navigate('PackagedFoodEdit')} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, marginTop: spacing.lg },
});
