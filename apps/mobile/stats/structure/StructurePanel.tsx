/*
 * Turns a summary into four folding cards for calories, macros, meals and body metrics. The
 * figures are worked out by structureModel on each render, and this code adds the colours and the
 * layout. Without any food record one hint card replaces all four, the body metrics included.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toggle } from '../../shared/forms/Toggle';
import { Bar } from '../../shared/views/Bar';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { DataGateCard } from '../DataGateCard';
import { hasAnyDietData, type Summary } from '../statsModel';
import { BodyMetricsCard } from './BodyMetricsCard';
import { DayBars } from './DayBars';
import { FoldingCard } from './FoldingCard';
import { MealGauge } from './MealGauge';
import { calorieBars, chartedDays, macroStats, mealShares } from './structureModel';

interface PanelProps {
  summary: Summary;
}

/** What the period's food was made of, and the body beside it. */
export function StructurePanel({ summary }: PanelProps) {
  // Recorded days alone pass this check, so the cards below can still meet empty lists and totals
  // of 0.
  if (!hasAnyDietData(summary)) {
    return (
      <DataGateCard
        icon="fork-knife"
        title="记录饮食后查看营养结构"
        desc="当前统计周期还没有饮食记录。先记录一餐后，这里会展示热量趋势、宏量营养占比和餐次分布。"
      />
    );
  }
  return (
    <>
      <CalorieTrend summary={summary} />
      <MacroStructure summary={summary} />
      <MealSplit summary={summary} />
      <BodyMetricsCard bodyMetrics={summary?.body_metrics ?? null} />
    </>
  );
}

function CalorieTrend({ summary }: PanelProps) {
  const palette = usePalette();
  // Kept outside the card's body, which is unmounted on closing, so the choice survives folding.
  // It starts as false and not undefined, because DayBars keeps room for the values only when the
  // prop is given.
  const [showValues, setShowValues] = useState(false);
  // With a need of 2000, a day of 2500 turns red, while one of exactly 2000 keeps the brand
  // colour.
  const bars = calorieBars(summary).map((bar) => ({
    ...bar,
    color: bar.isOver ? '#e57373' : palette.brand,
  }));
  return (
    <FoldingCard icon="flame" title="热量摄入趋势" hint={`最近 ${chartedDays(summary)} 天摄入变化和超标情况`}>
      <View style={styles.switch}>
        <Text size="sm" tone="textSecondary">
          显示数值
        </Text>
        <Toggle label="显示热量数值" on={showValues} onChange={setShowValues} />
      </View>
      {bars.length ? (
        <DayBars
          bars={bars}
          height={160}
          showValues={showValues}
          unit="千卡"
          label={`热量趋势，共 ${bars.length} 天`}
        />
      ) : (
        <Text tone="textSecondary" style={styles.nothing}>
          暂无数据
        </Text>
      )}
    </FoldingCard>
  );
}

/**
 * The keys from macroStats are also names in the palette, so a further macro needs a colour under
 * its own key. The percentage is rounded for the text only; the bar gets the exact one.
 */
function MacroStructure({ summary }: PanelProps) {
  const palette = usePalette();
  return (
    <FoldingCard icon="chart-bar" title="宏量营养结构" hint="蛋白质、碳水和脂肪的摄入占比">
      <View style={styles.macros}>
        {macroStats(summary).map(({ key, label, grams, percent }) => (
          <View key={key} accessible style={styles.macro}>
            <View style={styles.macroHead}>
              <Text>{label}</Text>
              <Figure size={18} value={grams} unit={`g / ${Math.round(percent)}%`} />
            </View>
            <Bar thick progress={percent} color={palette[key]} />
          </View>
        ))}
      </View>
    </FoldingCard>
  );
}

/**
 * Here color is a palette name and is replaced by the real colour; label, calories and percent
 * pass through unchanged. Each gauge is 44% wide, so two fit in a row.
 */
function MealSplit({ summary }: PanelProps) {
  const palette = usePalette();
  return (
    <FoldingCard icon="fork-knife" title="餐次热量分布" hint="早餐、午餐、晚餐和加餐的热量占比">
      <View style={styles.meals}>
        {mealShares(summary).map(({ type, color, ...meal }) => (
          <MealGauge key={type} {...meal} color={palette[color]} />
        ))}
      </View>
    </FoldingCard>
  );
}

const styles = StyleSheet.create({
  switch: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: spacing.md,
  },
  nothing: { textAlign: 'center', paddingVertical: 32 },
  macros: { gap: spacing.lg },
  macro: { gap: 6 },
  macroHead: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline' },
  meals: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: spacing.xl },
});
