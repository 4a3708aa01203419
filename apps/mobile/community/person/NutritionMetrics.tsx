/*
 * Shows a row of nutrition figures, each an icon and a text in the figure's own colour, wrapping
 * when space runs out. The icon serves as the key, so no two figures in a row may share one.
 */
import { StyleSheet, View } from 'react-native';
import { useColorScheme, usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { readableColor } from '../readableColor';
import type { NutritionFigure } from './personModel';

export const NutritionMetrics = ({ figures }: { figures: NutritionFigure[] }) => (
  <View style={styles.row}>
    {figures.map((figure) => (
      <NutritionMetric key={figure.icon} {...figure} />
    ))}
  </View>
);

function NutritionMetric({ icon, text, color }: NutritionFigure) {
  const palette = usePalette();
  const { isDark } = useColorScheme();
  // Dark mode takes the colour as it is; light mode passes it through readableColor together with
  // the normal text colour.
  const ink = isDark ? color : readableColor(color, palette.text);
  return (
    <View style={styles.metric}>
      <Icon name={icon} size={15} color={ink} />
      <Text size="sm" strong style={{ color: ink }}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  metric: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
