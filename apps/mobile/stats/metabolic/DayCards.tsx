/*
 * Shows the metabolic curves of one day, with key figures above and explanations below. The chart
 * is drawn in every state, even without a simulation, whereas figures, legend and notes need one.
 * Loading and failure affect just the figures: placeholders stand in for them during a load, and
 * after a failure their place stays empty.
 */
import { StyleSheet, View } from 'react-native';
import { useNow } from '../../shared/useClock';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Loading } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { metabolicNowMinuteForDay } from './chinaClock';
import { MetricBones } from './DayShape';
import { MetabolicChart } from './MetabolicChart';
import { MetabolicLegend } from './MetabolicLegend';
import { MetabolicMetrics } from './MetabolicMetrics';
import type { MetabolicSimulation } from './simulation';

interface DayCardsProps {
  /**
   * Used with the current time to find the minute that the chart gets as now.
   */
  dayKey: string;
  /** Missing on a day without a meal. */
  simulation: MetabolicSimulation | undefined;
  /** After a failed load the curves stay, but their figures may have changed. */
  state: 'ready' | 'loading' | 'failed';
}

/**
 * Without a simulation neither figures nor placeholders appear, whatever the state, so a day
 * without a meal comes down to the chart in its card.
 */
export function DayCards({ dayKey, simulation, state }: DayCardsProps) {
  return (
    <>
      <Card style={styles.card}>
        {simulation && state === 'ready' ? <MetabolicMetrics simulation={simulation} /> : null}
        {simulation && state === 'loading' ? (
          <Loading label="正在获取代谢分析">
            <MetricBones />
          </Loading>
        ) : null}
        <View style={styles.chart}>
          <MetabolicChart simulation={simulation} nowMinute={metabolicNowMinuteForDay(dayKey, useNow())} />
        </View>
        {simulation ? <MetabolicLegend /> : null}
      </Card>
      {simulation ? <Notes /> : null}
    </>
  );
}

/**
 * Explains that the red line is a share of the day's absorption peak and not an amount of fat in
 * grams, and adds that the whole is experimental.
 */
function Notes() {
  const palette = usePalette();
  return (
    <>
      <Card style={styles.card}>
        <View>
          <Text strong role="heading">
            红线口径
          </Text>
          <Text size="sm" tone="textSecondary">
            红线表示每分钟被模型判定为转向脂肪堆积的能量，占“当天吸收峰值”的百分比；不再直接显示脂肪累计克数。
          </Text>
        </View>
      </Card>
      <View style={styles.caution}>
        <Icon name="info" size={16} color={palette.textSecondary} />
        <Text size="sm" tone="textSecondary">
          实验性质，仅供参考，无医学指导作用
        </Text>
      </View>
    </>
  );
}

/**
 * The negative margin lets the chart reach a little into the card's padding on both sides, so it
 * is wider than the text around it.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl, gap: spacing.lg },
  chart: { marginHorizontal: -spacing.sm },
  caution: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 6,
    marginTop: spacing.xs,
  },
});
