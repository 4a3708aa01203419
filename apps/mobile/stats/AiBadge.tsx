import { StyleSheet, View } from 'react-native';
import { Text } from '../shared/views/Text';

/** Beside what was written for a direction in the person's own words, on white and on green alike. */
export const AiBadge = () => (
  <View style={styles.badge}>
    <Text size="xs" strong tone="brandText">
      AI
    </Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    height: 18,
    paddingHorizontal: 6,
    borderRadius: 6,
    justifyContent: 'center',
    backgroundColor: 'rgba(92, 184, 150, 0.18)',
  },
});
