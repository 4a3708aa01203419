/*
 * Shows the period's weight and water in one folding card. Both blocks get the same metrics, which
 * may be null, and each copes with that itself: weight falls back to a sentence, water leaves out
 * its chart. The bars come from waterBars, which scales them against the same waterGoal that the
 * text names.
 */
import type { StatsSummary } from '@velmora/client';
import { normalizeNumber, toWhole } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { waterGoal } from '../../shared/body/bodyRecords';
import { useColorScheme, usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { formatSignedChange } from '../trends/trendTexts';
import { DayBars } from './DayBars';
import { FoldingCard } from './FoldingCard';
import { waterBars } from './structureModel';

interface BodyMetricsCardProps {
  bodyMetrics: StatsSummary['body_metrics'] | null;
}

export const BodyMetricsCard = ({ bodyMetrics }: BodyMetricsCardProps) => (
  <FoldingCard icon="trend-up" title="长期健康指标" hint="体重趋势和喝水趋势">
    <Weight body={bodyMetrics} />
    <Water body={bodyMetrics} />
  </FoldingCard>
);

interface BlockProps {
  body: BodyMetricsCardProps['bodyMetrics'];
}

/**
 * The change appears only with a previous weight and a numeric change, so a change of 0 is still
 * shown; otherwise the text says that the trend has begun.
 */
function Weight({ body }: BlockProps) {
  const palette = usePalette();
  // The empty object lets null metrics be taken apart; all three values are then undefined.
  const { latest_weight: latest, previous_weight: previous, weight_change: change } = body ?? {};
  // Without a latest weight this stays empty, which selects the sentence below. Otherwise it is
  // text with one decimal: 62 becomes 62.0.
  const weight = latest && normalizeNumber(latest.value).toFixed(1);
  return (
    <View
      accessible
      aria-label={weight ? `当前体重 ${weight} 千克` : '还没有云端体重记录'}
      style={styles.weight}
    >
      <View style={styles.row}>
        <Icon name="weight-scale" size={20} color={palette.textSecondary} />
        <Text style={styles.title}>体重趋势</Text>
        {weight ? (
          <Figure value={weight} unit="kg" />
        ) : (
          <Text size="sm" tone="textSecondary">
            还没有云端体重记录
          </Text>
        )}
      </View>
      {weight ? (
        <Text size="sm" tone="textSecondary" style={styles.below}>
          {previous && typeof change === 'number'
            ? `${formatSignedChange(change)} kg，较上次`
            : '已开始累计体重趋势'}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * Only the inner view is one accessible element, so a screen reader can still reach the bars below
 * it day by day.
 */
function Water({ body }: BlockProps) {
  const palette = usePalette();
  const { isDark } = useColorScheme();
  const average = toWhole(body?.avg_daily_water_ml);
  const total = toWhole(body?.total_water_ml);
  // The model knows no colours, so the palette's is added here. No days give an empty list, and
  // then the chart is not drawn.
  const bars = waterBars(body ?? null).map((bar) => ({ ...bar, color: palette.protein }));
  return (
    <View style={[styles.water, { backgroundColor: isDark ? '#18252a' : '#f1f7fc' }]}>
      <View accessible aria-label={`日均饮水 ${average} 毫升`}>
        <View style={styles.row}>
          <Icon name="drop" size={20} color={palette.protein} />
          <Text style={styles.title}>喝水趋势</Text>
          <Figure value={average} unit="ml" />
        </View>
        <Text size="sm" tone="textSecondary">
          {`日均 ${average} ml，目标 ${waterGoal(body)} ml，累\u2060计\u00a0${total}\u00a0ml`}
        </Text>
      </View>
      {bars.length ? (
        <View style={styles.chart}>
          <DayBars bars={bars} height={84} unit=" 毫升" />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  weight: { marginBottom: spacing.lg },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  title: { flex: 1 },
  below: { marginLeft: 28 },
  water: { padding: spacing.lg, borderRadius: radius.md },
  chart: { marginTop: spacing.md },
});
