/*
 * Shows one food in detail and writes a chosen amount of it to the diary. The form state holds the
 * meal, an optional date and the weight as typed; date, weight in grams and calories are derived
 * from it on each render. The scrolling card and the bottom bar both read those derived values, so
 * their numbers agree. Saving sends the same values, then tells the home page and the user, in
 * that order.
 */
import { useNavigation } from '@react-navigation/native';
import type { ManualFoodItem, MealType } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '../shared/apiClient';
import { emitHomeIntakeDataChangedEvent } from '../shared/dashboard/homeEvents';
import { FormScroll } from '../shared/forms/FormScroll';
import { useFields } from '../shared/forms/useFields';
import { useSaving } from '../shared/forms/useSaving';
import { useToday } from '../shared/useClock';
import { AppButton } from '../shared/views/AppButton';
import { BottomBar, bottomBarRoom } from '../shared/views/BottomBar';
import { Figure } from '../shared/views/Figure';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { baseWeight, chosenWeight, DETAIL_MEALS, packagedFoodId } from './foodDetail';
import { FoodInfoCard, FoodNutrients } from './FoodFacts';
import { FoodHero } from './FoodHero';
import { scaledNutrition } from './manualFood';
import { RecordFoodCard } from './RecordFoodCard';
import { useTellRecorded } from './useTellRecorded';

/** A food, and all that it takes to put it into the diary. */
export function FoodPage({ food }: { food: ManualFoodItem }) {
  // Used only to open the correction page, which is offered when `packagedFoodId` yields an id for
  // this food.
  const navigation = useNavigation();
  const tellRecorded = useTellRecorded();
  const { busy, run } = useSaving('保存饮食记录失败');
  const today = useToday();
  // The weight is kept as text so that a half-typed number survives in the field; it starts from
  // `baseWeight`, so a base of 150 shows as "150". The date is left out on purpose of the initial
  // fields, which makes line-up with the current day possible until the user picks one.
  const [meal, change] = useFields<{ mealType: MealType; date?: string; weight: string }>(() => ({
    mealType: 'lunch',
    weight: String(baseWeight(food)),
  }));
  // The default applies only while `date` is undefined, so an untouched form follows `useToday`
  // when the day changes. `RecordFoodCard` gets this resolved date after the spread of `meal`,
  // which would otherwise pass undefined.
  const { mealType, date = today } = meal;
  // Turns the typed text into the weight that is shown and saved; the card still receives the raw
  // text through `meal`.
  const weight = chosenWeight(food, meal.weight);
  // Rounded for display only: scaled calories of 209.6 at 150 g read "150g · 210 kcal". The
  // request carries the weight, not this figure.
  const calories = Math.round(scaledNutrition(food, weight).calories);
  const labelId = packagedFoodId(food);

  // The record must exist before anything is announced. If the request rejects, the callback ends
  // there, and neither the home event nor the message goes out.
  const save = () =>
    run(async () => {
      const { id } = await apiClient.saveManualFoodRecord({ item: food, mealType, date, weight });
      // Carries the date that was saved, which may differ from today.
      emitHomeIntakeDataChangedEvent({ date });
      tellRecorded({ message: '饮食记录已写入', recordId: id, staying: true });
    });

  return (
    <>
      <FormScroll style={styles.screen} contentContainerStyle={styles.page}>
        <FoodHero food={food} />
        <FoodNutrients food={food} />
        <FoodInfoCard food={food} />
        <RecordFoodCard
          {...meal}
          date={date}
          portion={baseWeight(food)}
          summary={`${weight}g · ${calories} kcal`}
          onChange={change}
        />
      </FormScroll>
      <BottomBar>
        <View style={styles.screen}>
          <Figure value={calories} unit="kcal" />
          <Text size="xs" tone="textSecondary" numberOfLines={1}>
            {`${DETAIL_MEALS.find(({ key }) => key === mealType)?.label} · ${weight}g`}
          </Text>
        </View>
        {labelId ? (
          <AppButton
            tall
            variant="secondary"
            label="纠错"
            spoken="纠正这条包装食品信息"
            onPress={() => navigation.navigate('PackagedFoodCorrection', { packagedFoodId: labelId })}
          />
        ) : null}
        <AppButton
          tall
          label="保存饮食记录"
          busy={busy}
          onPress={save}
          style={labelId ? undefined : styles.save}
        />
      </BottomBar>
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { padding: spacing.lg, paddingTop: spacing.md, paddingBottom: bottomBarRoom, gap: spacing.md },
  save: { width: 196 },
});
