/*
 * Draws placeholders in the outline of the day's page: three metric cells, the chart and a row of
 * legend pills. MetricBones can be used by itself and is also the top part of DayShape. The
 * heights of metrics and chart come from the same constants as the real views, so the two can't
 * drift apart.
 */
import { StyleSheet, View } from 'react-native';
import { Bone } from '../../shared/views/LoadStates';
import { spacing } from '../../shared/views/theme';
import { CHART } from './chartPaths';
import { METRICS_HEIGHT } from './MetabolicMetrics';

export const MetricBones = () => (
  <View style={styles.metrics}>
    {[0, 1, 2].map((cell) => (
      <View key={cell} style={styles.cell}>
        <Bone style={styles.disc} />
        <Bone style={{ width: '72%', height: 10 }} />
        <Bone style={{ width: '54%', height: 20 }} />
      </View>
    ))}
  </View>
);

/** The page's card before there is anything to show. */
export const DayShape = () => (
  <>
    <MetricBones />
    <Bone style={styles.chart} />
    <View style={styles.legend}>
      {[0, 1, 2].map((item) => (
        <Bone key={item} style={styles.pill} />
      ))}
    </View>
  </>
);

/**
 * The disc repeats the 22 by 22 of the real metric cell by hand, so a change there has to be made
 * here too.
 */
const styles = StyleSheet.create({
  metrics: { flexDirection: 'row', height: METRICS_HEIGHT },
  cell: { flex: 1, gap: spacing.sm },
  disc: { width: 22, height: 22, borderRadius: 11 },
  chart: { height: CHART.height, borderRadius: 16, marginHorizontal: -spacing.sm },
  legend: { flexDirection: 'row', justifyContent: 'center', gap: spacing.md },
  pill: { width: 56, borderRadius: 7 },
});
