/*
 * Lists the days with water in a card, each as a row with its total and number of drinks. Tapping
 * a row only reports its date; the parent holds the selection and passes the chosen day back. That
 * day's drinks are then drawn by WaterDrinks, either above the list or right below the row, and
 * deletions go straight through to the parent.
 */
import type { WaterDay, WaterLog } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { drinksOf } from '../../shared/body/bodyRecords';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { Figure } from '../../shared/views/Figure';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { useTrendColors } from './trendColors';
import { formatTrendDay } from './trendTexts';
import { WaterDrinks } from './WaterDrinks';

interface WaterDaysProps {
  /**
   * The dates serve as React keys and mark the selected row, so each may occur only once.
   */
  days: WaterDay[];
  /**
   * May be a day that isn't in days. Without it there is neither a badge nor any drinks.
   */
  selected?: WaterDay;
  /** Its drinks come before all days, next to the map on which it was tapped; otherwise below its row. */
  drinksFirst: boolean;
  /** The id of the drink that is being deleted. */
  deleting?: string;
  onSelect: (date: string) => void;
  onDelete: (drink: WaterLog & { date: string }) => void;
}

/** The days with water; the selected one unfolds into its drinks. */
export function WaterDays({ days, selected, drinksFirst, deleting, onSelect, onDelete }: WaterDaysProps) {
  const { soft, deep } = useTrendColors('water');
  // Built once and placed once: the two places below test onTop and its opposite.
  const drinks = selected && <WaterDrinks day={selected} deleting={deleting} onDelete={onDelete} />;
  // Today's first glass may not be among the days yet.
  const onTop = drinksFirst || !days.some(({ date }) => date === selected?.date);
  // If today is selected but days holds only 27 February, no row could unfold, so onTop is true
  // even when drinksFirst is false.
  return (
    <Card style={styles.card}>
      <CardTitle title="最近喝水">
        {selected ? (
          <View style={[styles.badge, { backgroundColor: soft }]}>
            <Text size="sm" style={{ color: deep }}>
              {formatTrendDay(selected.date)}
            </Text>
          </View>
        ) : null}
      </CardTitle>
      {onTop ? drinks : null}
      {days.length ? null : <Text tone="textSecondary">还没有喝水记录</Text>}
      {days.map((day) => {
        const on = day.date === selected?.date;
        const name = formatTrendDay(day.date);
        const total = Math.round(day.total);
        // Counted with the same drinksOf that WaterDrinks lists from, so the number matches the
        // unfolded rows.
        const count = drinksOf(day).length;
        return (
          <View key={day.date}>
            <Touchable
              label={`${name}，${total}毫升，${count}次`}
              aria-selected={on}
              onPress={() => onSelect(day.date)}
              style={[styles.row, on && { backgroundColor: soft }]}
            >
              <Text style={styles.day}>{name}</Text>
              <Figure size={18} value={total} unit="ml" />
              <Text size="sm" tone="textSecondary" style={styles.count}>{`${count} 次`}</Text>
            </Touchable>
            {on && !onTop ? drinks : null}
          </View>
        );
      })}
    </Card>
  );
}

/**
 * The row's negative margin lets the highlight reach spacing.sm beyond the card's padding on both
 * sides.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  badge: { height: 24, borderRadius: 12, paddingHorizontal: 10, justifyContent: 'center' },
  row: {
    height: 48,
    marginHorizontal: -spacing.sm,
    paddingHorizontal: spacing.md,
    borderRadius: radius.md,
    flexDirection: 'row',
    alignItems: 'center',
  },
  day: { flex: 1 },
  count: { width: 48, textAlign: 'right' },
});
