/*
 * Shows the day's meals on the home screen, one card each, under a title that links to the full
 * list. Two props decide the state: with neither `meals` nor `onRetry` it shows loading bones,
 * with `onRetry` a failure note, with an empty list an invitation to record. `mealsModel` works
 * out each card's name, sign, percent and records, and whether there are records decides where a
 * tap leads. Navigation stays with the parent, which passes the destinations in as callbacks.
 */
import type { HomeMeal } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { FoodPicture } from '../../shared/food/FoodPicture';
import { OwnPet } from '../../shared/pet/OwnPet';
import { photosOf } from '../../shared/photos/photosOf';
import { Bar } from '../../shared/views/Bar';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Icon } from '../../shared/views/Icon';
import { Loading, RowBones } from '../../shared/views/LoadStates';
import { SectionTitle } from '../../shared/views/SectionTitle';
import { Text } from '../../shared/views/Text';
import { figureFont, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { useHomeColors } from '../homeColors';
import { NotLoaded } from '../NotLoaded';
import { mealName, mealProgress, mealRecords, mealSign } from './mealsModel';

interface HomeMealsSectionProps {
  /** Undefined while the day is on its way. */
  meals?: HomeMeal[];
  /** Given when the day couldn't be loaded. */
  onRetry?: () => void;
  onOpenAll: () => void;
  /**
   * Called from the card that stands in for an empty day.
   */
  onQuickRecord: () => void;
  /**
   * Where a tap on a meal without records leads, as there is nothing to choose or act on.
   */
  onOpenHistory: () => void;
  onOpenMeal: (meal: HomeMeal) => void;
}

/**
 * The failure note and the cards don't exclude each other: meals that come together with `onRetry`
 * stay listed below the note. `[]` and `undefined` differ, since only the empty list invites to
 * record. The key joins type and index, because two meals of one type would otherwise share a key.
 */
export function HomeMealsSection({ meals, onRetry, onOpenAll, ...open }: HomeMealsSectionProps) {
  return (
    <>
      <SectionTitle text="今日餐食" link={{ label: '查看全部', onPress: onOpenAll }} />
      <View style={styles.meals}>
        {onRetry ? <NotLoaded text="餐食没有加载出来" onRetry={onRetry} /> : null}
        {meals || onRetry ? null : (
          <Loading>
            <RowBones />
          </Loading>
        )}
        {meals?.length === 0 ? <NoMeals onPress={open.onQuickRecord} /> : null}
        {meals?.map((meal, index) => (
          <MealCard
            key={`${meal.type} ${index}`}
            meal={meal}
            onPress={() => (mealRecords(meal).length ? open.onOpenMeal(meal) : open.onOpenHistory())}
          />
        ))}
      </View>
    </>
  );
}

/**
 * For 300 kcal against a target of 240 `mealProgress` gives 125, so the card takes the over
 * colours and prints 125%. The check uses the unrounded figure: 100.4 prints as 100% but already
 * counts as over, while exactly 100 does not. A missing calorie or target is written as 0.
 */
function MealCard({ meal, onPress }: { meal: HomeMeal; onPress: () => void }) {
  const palette = usePalette();
  const { good } = useHomeColors();
  const progress = mealProgress(meal);
  const over = progress > 100;
  return (
    <Touchable onPress={onPress}>
      <Card
        style={[styles.meal, over && { backgroundColor: palette.overSurface, borderColor: palette.overLine }]}
      >
        <FoodPicture uri={photosOf(meal)[0]} name={mealSign(meal)} size={76} />
        <View style={styles.about}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.name}>
              {mealName(meal)}
            </Text>
            <Figure value={Math.round(meal.calorie || 0)} unit="kcal" size={18} />
          </View>
          <Bar progress={progress} color={over ? palette.over : palette.brand} style={styles.bar} />
          <View style={styles.line}>
            <Text size="sm" tone="textSecondary" style={styles.name}>
              {`目标 ${Math.round(meal.target || 0)} kcal`}
            </Text>
            <Text size="sm" style={[styles.percent, { color: over ? palette.over : good }]}>
              {`${Math.round(progress)}%`}
            </Text>
          </View>
        </View>
      </Card>
    </Touchable>
  );
}

/**
 * The whole card is the button; the camera line inside is only a hint and has no press handler of
 * its own.
 */
function NoMeals({ onPress }: { onPress: () => void }) {
  const palette = usePalette();
  return (
    <Touchable onPress={onPress}>
      <Card style={styles.none}>
        <OwnPet size={72} />
        <Text strong style={styles.noneTitle}>
          暂无今日餐食
        </Text>
        <View style={styles.record}>
          <Icon name="camera" size={15} color={palette.textSecondary} />
          <Text size="sm" tone="textSecondary">
            点这里记录一餐
          </Text>
        </View>
      </Card>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  meals: { gap: spacing.md },
  meal: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spacing.md,
    paddingRight: spacing.lg,
    gap: 14,
  },
  about: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  name: { flex: 1 },
  bar: { marginTop: 8, marginBottom: 8 },
  percent: { fontFamily: figureFont.strong },
  none: { alignItems: 'center', paddingVertical: 24 },
  noneTitle: { marginTop: spacing.md },
  record: { flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: 2 },
});
