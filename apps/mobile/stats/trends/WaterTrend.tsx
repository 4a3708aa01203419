/*
 * Shows the water trend: the goal with two averages and counts, a heat map of thirty days, and the
 * recent days with their drinks. The map and the list share one selection, which lives here, so a
 * tap in either moves both. Deletions start in the list and run through ask, whose deleting id
 * comes back down to lock the buttons. The head keeps the route's day whatever is picked.
 */
import type { WaterLog } from '@velmora/client';
import { toWhole } from '@velmora/domain';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { useBodySummary } from '../../shared/body/bodyQueries';
import { waterGoal } from '../../shared/body/bodyRecords';
import { useBodyDeletion } from '../../shared/body/useBodyDeletion';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { useColorScheme } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { shownWaterDay, waterTrend, type TrendProps } from './trendDays';
import { TrendHead } from './TrendHead';
import { TrendHeatmap } from './TrendHeatmap';
import { TrendPage } from './TrendPage';
import { formatTrendDay } from './trendTexts';
import { WaterDays } from './WaterDays';

export function WaterTrend({ day, today }: TrendProps) {
  // onMap remembers where the last tap was: on the map it puts the drinks above the list, in the
  // list below the row. The route's day counts as not tapped on the map.
  const [picked, setPicked] = useState({ day, onMap: false });
  // Full days are the bright ones in the dark.
  const { isDark } = useColorScheme();
  const { deleting, ask } = useBodyDeletion('删除喝水记录失败');
  // The amount is rounded as in the list, so the question names the number that was on the row.
  const deleteWaterLog = (drink: WaterLog & { date: string }) =>
    ask({
      id: drink.id,
      date: drink.date,
      incomplete: '这条喝水记录信息不完整，可回到喝水记录页清空当天。',
      title: '删除这次喝水',
      message: `确定删除 ${formatTrendDay(drink.date)} 的 ${Math.round(drink.amount_ml)}ml 吗？`,
      remove: apiClient.deleteBodyWaterLog,
      done: '喝水记录已删除',
    });
  return (
    <TrendPage kind="water" query={useBodySummary()}>
      {(summary) => {
        const goal = waterGoal(summary);
        const { days, points, recent } = waterTrend(summary, today);
        // The picked day may have no record. With water last listed on 27 February, a pick of 1
        // March shows 27 February instead. Without any water this is undefined, and the map marks
        // the route's day.
        const selected = shownWaterDay(picked.day, days, recent);
        // The darkest shade stands for the goal, or for the best day if that went beyond it: with
        // a goal of 2000 and a day of 2600, maxValue is 2600.
        return (
          <>
            <TrendHead
              kind="water"
              day={day}
              value={goal}
              unit="ml目标"
              tiles={[
                { label: '日均喝水', value: toWhole(summary.avg_daily_water_ml) },
                { label: '记录天数', value: summary.water_recorded_days ?? 0 },
              ]}
            />
            <Card style={styles.card}>
              <CardTitle title="近 30 天热力" />
              <TrendHeatmap
                variant="water"
                points={points}
                maxValue={Math.max(goal, ...points.map(({ value }) => value))}
                selectedDate={selected ?? day}
                onSelect={(date) => setPicked({ day: date, onMap: true })}
              />
              <Text size="sm" tone="textSecondary" style={styles.legend}>
                {isDark
                  ? '暗色表示少量记录，亮色表示接近或达到目标'
                  : '浅色表示少量记录，深色表示接近或达到目标'}
              </Text>
            </Card>
            <WaterDays
              days={recent}
              selected={selected ? days.get(selected) : undefined}
              deleting={deleting}
              drinksFirst={picked.onMap}
              onSelect={(date) => setPicked({ day: date, onMap: false })}
              onDelete={deleteWaterLog}
            />
          </>
        );
      }}
    </TrendPage>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  legend: { marginTop: spacing.lg },
});
