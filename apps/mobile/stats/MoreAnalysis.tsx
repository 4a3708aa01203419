/*
 * A card with two shortcuts that lead from the statistics to the StatsMetabolic and BodyTrends
 * screens. The card owns the navigation and hands a ready callback to its buttons, which know
 * nothing of routes.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Card } from '../shared/views/Card';
import { CardTitle } from '../shared/views/CardTitle';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon, type IconName } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';

/**
 * Takes no props and reads no summary, so it looks the same whatever the statistics hold. Another
 * shortcut would be one more AnalysisTool in the row.
 */
export function MoreAnalysis() {
  const navigation = useNavigation();
  return (
    <Card style={styles.card}>
      <CardTitle icon="sparkle" title="更多分析" hint="代谢和身体趋势" />
      <View style={styles.tools}>
        <AnalysisTool icon="brain" label="代谢分析" onPress={() => navigation.navigate('StatsMetabolic')} />
        <AnalysisTool icon="trend-up" label="身体趋势" onPress={() => navigation.navigate('BodyTrends')} />
      </View>
    </Card>
  );
}

interface AnalysisToolProps {
  icon: IconName;
  label: string;
  onPress: () => void;
}

/**
 * The label is used twice, as the text on the button and as the label given to Touchable, so the
 * two can't drift apart.
 */
function AnalysisTool({ icon, label, onPress }: AnalysisToolProps) {
  const palette = usePalette();
  return (
    <Touchable label={label} onPress={onPress} style={[styles.tool, { backgroundColor: palette.selected }]}>
      <Icon name={icon} size={18} color={palette.brandText} />
      <Text strong tone="brandText" style={styles.label}>
        {label}
      </Text>
    </Touchable>
  );
}

/**
 * With flex 1 on both tools they share the row equally, whatever the length of their labels. The
 * height is a minimum, so larger text can make a button grow.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  tools: { flexDirection: 'row', gap: spacing.md },
  tool: {
    flex: 1,
    minHeight: 48,
    borderRadius: radius.pill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
  },
  label: { fontSize: 14 },
});
