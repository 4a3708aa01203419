/*
 * Lists the single drinks of one day, each with its amount and a way to delete it. A drink without
 * an id can't be deleted by itself, so its row shows a hint that it can be cleared on the record
 * page instead. While one deletion runs, its row fades and the buttons of the others are locked.
 */
import type { WaterDay, WaterLog } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { drinksOf } from '../../shared/body/bodyRecords';
import { Figure } from '../../shared/views/Figure';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { TrendDelete } from './TrendDelete';
import { formatTrendDay } from './trendTexts';

interface WaterDrinksProps {
  day: WaterDay;
  deleting?: string;
  onDelete: (drink: WaterLog & { date: string }) => void;
}

export function WaterDrinks({ day, deleting, onDelete }: WaterDrinksProps) {
  // A day without drinks renders nothing, not even the heading.
  const drinks = drinksOf(day);
  if (!drinks.length) return null;
  return (
    <View style={styles.drinks}>
      <Text size="sm" tone="textSecondary">{`${formatTrendDay(day.date)} 明细`}</Text>
      {drinks.map((drink, index) => {
        const amount = Math.round(drink.amount_ml);
        // The check for undefined matters: when nothing is being deleted, a drink without an id
        // would otherwise equal deleting and look busy.
        const busy = deleting !== undefined && deleting === drink.id;
        // The index stands in as key for drinks without an id.
        return (
          <View key={drink.id ?? index} style={[styles.drink, busy && styles.busy]}>
            <Figure size={15} value={`+${amount}`} unit="ml" style={styles.amount} />
            {drink.id ? (
              <TrendDelete
                kind="water"
                label={`删除 ${amount}毫升喝水记录`}
                busy={busy}
                disabled={deleting !== undefined}
                onPress={() => onDelete(drink)}
              />
            ) : (
              <Text size="sm" tone="textSecondary">
                可在记录页清空
              </Text>
            )}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  drinks: { paddingHorizontal: spacing.xs, paddingVertical: spacing.md },
  drink: { height: 44, flexDirection: 'row', alignItems: 'center' },
  amount: { flex: 1 },
  busy: { opacity: 0.5 },
});
