/*
 * Fills the place of a list with an icon on a round disc, a title and a hint, all handed in by the
 * caller; it keeps no state and offers nothing to press.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';

interface SearchEmptyStateProps {
  /**
   * Only these two names are accepted; another icon has to be added here before a caller can use
   * it.
   */
  icon: 'magnifier' | 'close';
  title: string;
  text: string;
}

export function SearchEmptyState({ icon, title, text }: SearchEmptyStateProps) {
  const palette = usePalette();
  return (
    <View style={styles.state}>
      <View style={[styles.disc, { backgroundColor: palette.soft }]}>
        <Icon name={icon} size={24} color={palette.textSecondary} />
      </View>
      <Text strong style={styles.title}>
        {title}
      </Text>
      <Text size="sm" tone="textSecondary">
        {text}
      </Text>
    </View>
  );
}

/**
 * The radius of the disc is half its side of 56, which makes it a circle; the two have to change
 * together.
 */
const styles = StyleSheet.create({
  state: { alignItems: 'center', paddingVertical: 40, paddingHorizontal: spacing.xl },
  disc: { width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: spacing.md, marginBottom: 2, textAlign: 'center' },
});
