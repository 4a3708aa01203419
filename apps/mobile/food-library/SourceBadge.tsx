import { StyleSheet, View } from 'react-native';
import { usePalette } from '../shared/ColorScheme';
import { Text } from '../shared/Text';

/** Where a food comes from, or another word on it, beside its name. */
export function SourceBadge({ text, green }: { text: string; green?: boolean }) {
  const palette = usePalette();
  return (
    <View style={[styles.badge, { backgroundColor: green ? palette.selected : palette.soft }]}>
      <Text size="xs" tone={green ? 'brandText' : 'textSecondary'} numberOfLines={1}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { height: 20, borderRadius: 10, paddingHorizontal: 8, justifyContent: 'center', flexShrink: 0 },
});
