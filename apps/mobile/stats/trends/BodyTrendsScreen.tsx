/*
 * Turns the route's tab into a kind of trend and shows a spinner until the switch.
 */
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../../shared/navigation/routes';
import { colors } from '../../shared/views/theme';

/** Leads on to one of the trends, which takes its place. */
export default function BodyTrendsScreen({ navigation, route }: ScreenProps<'BodyTrends'>) {
  const tab = route.params?.tab;
  const kind = tab === 'water' || tab === 'exercise' ? tab : 'weight';
  // Replacing keeps this screen out of the history; going back from the trend would otherwise end
  // at the spinner.
  useEffect(() => navigation.replace('TrendDetail', { kind }), [navigation, kind]);
  return (
    <View style={styles.page}>
      <ActivityIndicator color={colors.brand} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
