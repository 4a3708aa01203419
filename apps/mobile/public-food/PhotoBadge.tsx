/*
 * Draws a short label as a pill, white with green text, or green with white text when `strong` is
 * set.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../shared/views/Text';

/** A word on a photo, which looks the same in the dark. */
export const PhotoBadge = ({ label, strong }: { label: string; strong?: boolean }) => (
  <View style={[styles.badge, strong && styles.strong]}>
    <Text size="xs" style={strong ? styles.onGreen : styles.green}>
      {label}
    </Text>
  </View>
);

/**
 * Both pairs are fixed colours, and a radius of half the height makes the ends round.
 */
const styles = StyleSheet.create({
  badge: {
    height: 20,
    borderRadius: 10,
    paddingHorizontal: 8,
    justifyContent: 'center',
    backgroundColor: '#ffffff',
  },
  strong: { backgroundColor: '#2f7d5f' },
  green: { color: '#2f7d5f' },
  onGreen: { color: '#ffffff' },
});
