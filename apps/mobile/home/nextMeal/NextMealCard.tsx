/*
 * Puts the first suggestion for the coming meal on a home card, with a reload button, notes and a
 * link to the full page. The clock sets the meal, the meal selects the query, and the query's
 * state decides between a suggestion, an empty or failed state and placeholders.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useClock } from '../../shared/useClock';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Loading } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { nextMealType } from './nextMealModel';
import { NoSuggestions } from './NoSuggestions';
import { SuggestedMeal, SuggestedMealBones } from './SuggestedMeal';
import { SuggestionNotes } from './SuggestionNotes';
import { SuggestionsHead } from './SuggestionsHead';
import { useMealSuggestions } from './useMealSuggestions';

/** One idea for the next meal, and the way to more. */
export function NextMealCard() {
  const palette = usePalette();
  const navigation = useNavigation();
  // The meal is part of the query key, so passing 10:00 or 15:00 moves the card to another query.
  const mealType = useClock(nextMealType);
  const { suggestions, notes, error, reload } = useMealSuggestions(mealType);
  // Undefined both while loading and for an empty list, which is why the card tests suggestions
  // itself once this is missing.
  const suggestion = suggestions?.[0];

  // Notes from an earlier answer remain in the hook during a reload, so they are held back until
  // suggestions are there again.
  return (
    <Card style={styles.card}>
      <SuggestionsHead mealType={mealType} loading={!suggestions} onReload={reload} />
      <View style={styles.meal}>
        {suggestion ? (
          <SuggestedMeal suggestion={suggestion} mealType={mealType} />
        ) : suggestions ? (
          <NoSuggestions error={error} onRetry={reload} />
        ) : (
          <Loading>
            <SuggestedMealBones />
          </Loading>
        )}
      </View>
      <View style={styles.notes}>
        <SuggestionNotes notes={suggestions ? notes : []} />
      </View>
      <Touchable
        label="查看餐食建议"
        onPress={() => navigation.navigate('MealSuggestions')}
        style={[styles.all, { borderColor: palette.divider }]}
      >
        <Text>查看餐食建议</Text>
        <Icon name="caret-right-bold" size={14} color={palette.hint} />
      </Touchable>
    </Card>
  );
}

/**
 * The card has no bottom padding because the link row, 52 high, closes it and brings its own
 * space.
 */
const styles = StyleSheet.create({
  card: { marginTop: spacing.md, padding: spacing.xl, paddingBottom: 0 },
  meal: { marginTop: spacing.md },
  // One may come with the suggestion; below it nothing moves then.
  notes: { minHeight: 34 },
  all: {
    marginTop: spacing.md,
    height: 52,
    borderTopWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
