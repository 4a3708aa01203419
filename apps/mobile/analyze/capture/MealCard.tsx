/*
 * Draws two radio groups, one for the meal and one for the activity timing. Neither keeps its
 * selection: a tap goes up through a callback, and a tile turns on once the parent hands the new
 * value back. Both groups build their tiles from shared lists, so what can be chosen is decided
 * there and not here.
 */
import type { MealType } from '@velmora/client';
import { MEAL_TYPE_LABELS, MEAL_TYPES } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { ACTIVITY_TIMINGS, type ActivityTiming } from '../../shared/food/mealContext';
import { Card } from '../../shared/views/Card';
import type { IconName } from '../../shared/views/Icon';
import { spacing } from '../../shared/views/theme';
import { CardHead } from './CardHead';
import { ChoiceTile } from './ChoiceTile';
import { helpTopics } from './helpTopics';

/**
 * The Record type makes the compiler ask for an icon for every MealType, so a new meal can't reach
 * the tiles without one. The order of keys doesn't matter here; the tiles follow MEAL_TYPES.
 */
const mealIcons: Record<MealType, IconName> = {
  breakfast: 'coffee',
  morning_snack: 'cookie',
  lunch: 'bowl-steam',
  afternoon_snack: 'fork-knife',
  dinner: 'moon',
  evening_snack: 'cookie',
};

interface MealCardProps {
  mealType: MealType;
  onMealType: (mealType: MealType) => void;
  activityTiming: ActivityTiming;
  onActivityTiming: (timing: ActivityTiming) => void;
}

/** Which meal it is, and how it lies to exercise and sleep. */
export function MealCard({ mealType, onMealType, activityTiming, onActivityTiming }: MealCardProps) {
  // The meal tiles may wrap onto further rows, while the upright timing tiles have to share a
  // single one.
  return (
    <>
      <Card style={styles.card}>
        <CardHead title="餐次" help={helpTopics.meal} />
        <View role="radiogroup" aria-label="餐次" style={[styles.tiles, styles.wrap]}>
          {MEAL_TYPES.map((value) => (
            <ChoiceTile
              key={value}
              label={MEAL_TYPE_LABELS[value]}
              icon={mealIcons[value]}
              on={value === mealType}
              onPress={() => onMealType(value)}
            />
          ))}
        </View>
      </Card>
      <Card style={styles.card}>
        <CardHead title="运动时机" help={helpTopics.activityTiming} />
        <View role="radiogroup" aria-label="运动时机" style={styles.tiles}>
          {ACTIVITY_TIMINGS.map(({ value, label, icon }) => (
            <ChoiceTile
              key={value}
              upright
              label={label}
              icon={icon}
              on={value === activityTiming}
              onPress={() => onActivityTiming(value)}
            />
          ))}
        </View>
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  tiles: { flexDirection: 'row', gap: spacing.sm, marginTop: spacing.md },
  wrap: { flexWrap: 'wrap' },
});
