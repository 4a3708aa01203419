import { StyleSheet, View } from 'react-native';
import { Text } from './Text';
import { colors, figureFont } from './theme';

/** How much is unread; nothing when all is read. The button around it says so to a screen reader. */
export function CountDot({ count }: { count: number }) {
  if (count <= 0) return null;
  return (
    <View aria-hidden style={styles.dot}>
      <Text style={styles.text}>{count > 99 ? '99+' : count}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  dot: {
    minWidth: 18,
    height: 18,
    borderRadius: 9,
    paddingHorizontal: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.danger,
  },
  text: { fontSize: 11, lineHeight: 14, color: '#ffffff', fontFamily: figureFont.strong },
});
