/*
 * Lays out an icon in a tinted disc beside a title and a description, all taken from its props, in
 * a card marked `accessible` so that it is read out as one element.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '../shared/views/Card';
import { useColorScheme, usePalette } from '../shared/views/ColorScheme';
import { Icon, type IconName } from '../shared/views/Icon';
import { radius, spacing } from '../shared/views/theme';
import { TitleAndHint } from '../shared/views/TitleAndHint';

interface DataGateCardProps {
  icon: IconName;
  title: string;
  desc: string;
}

/** Stands where something would be if there were more records, and says how many it takes. */
export function DataGateCard({ icon, title, desc }: DataGateCardProps) {
  const palette = usePalette();
  // The disc has its own pair of colours, chosen here by scheme, while the icon takes its tint
  // from the palette.
  const { isDark } = useColorScheme();
  return (
    <Card accessible accessibilityRole="summary" style={styles.card}>
      <View style={[styles.disc, { backgroundColor: isDark ? '#1a2730' : '#f1f7fc' }]}>
        <Icon name={icon} size={25} color={palette.protein} />
      </View>
      <View style={styles.words}>
        <TitleAndHint title={title} hint={desc} />
      </View>
    </Card>
  );
}

/**
 * `flex: 1` gives the words the width that the disc leaves, so a long description wraps inside the
 * card.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 14, padding: spacing.xl },
  disc: { width: 48, height: 48, borderRadius: radius.md, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: 2 },
});
