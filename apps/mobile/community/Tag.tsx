import { StyleSheet, View } from 'react-native';
import { usePalette } from '../shared/views/ColorScheme';
import { Text } from '../shared/views/Text';

/** A word on white paper, where a `Badge` would be lost on the ground behind it. */
export function Tag({ label }: { label: string }) {
  const palette = usePalette();
  return (
    <View style={[styles.tag, { backgroundColor: palette.card, borderColor: palette.line }]}>
      <Text size="xs" tone="textSecondary" numberOfLines={1}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    maxWidth: '40%',
    height: 24,
    borderRadius: 12,
    borderWidth: 1,
    paddingHorizontal: 10,
    justifyContent: 'center',
  },
});
