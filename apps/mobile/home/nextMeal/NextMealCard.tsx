import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { FoodPicture } from '../../shared/food/FoodPicture';
import { useClock } from '../../shared/useClock';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Bone, Loading } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { nextMealType, suggestionOrigin, suggestionPicture, suggestionTitle } from './nextMealModel';
import { NoSuggestions } from './NoSuggestions';
import { SuggestionActions } from './SuggestionActions';
import { SuggestionFacts } from './SuggestionFacts';
import { SuggestionNotes } from './SuggestionNotes';
import { SuggestionsHead } from './SuggestionsHead';
import { useMealSuggestions } from './useMealSuggestions';

/** One idea for the next meal, and the way to more. */
export function NextMealCard() {
  const palette = usePalette();
  const navigation = useNavigation();
  const mealType = useClock(nextMealType);
  const { suggestions, notes, error, reload } = useMealSuggestions(mealType);
  const suggestion = suggestions?.[0];

  return (
    <Card style={styles.card}>
      <SuggestionsHead mealType={mealType} loading={!suggestions} onReload={reload} />
      {suggestion ? (
        <>
          <View style={styles.meal}>
            <FoodPicture uri={suggestionPicture(suggestion)} name={suggestionTitle(suggestion)} size={76} />
            <View style={styles.about}>
              <Text strong numberOfLines={2}>
                {suggestionTitle(suggestion)}
              </Text>
              <Text size="sm" tone="textSecondary" numberOfLines={2}>
                {suggestionOrigin(suggestion)}
              </Text>
            </View>
          </View>
          <SuggestionFacts suggestion={suggestion} />
          <SuggestionActions suggestion={suggestion} mealType={mealType} />
        </>
      ) : suggestions ? (
        <NoSuggestions error={error} onRetry={reload} />
      ) : (
        <SuggestionBones />
      )}
      <View style={styles.notes}>
        <SuggestionNotes notes={suggestions ? notes : []} />
      </View>
      <Touchable
        label="查看餐食建议"
        onPress={() => navigation.navigate('MealSuggestions', { mealType })}
        style={[styles.all, { borderColor: palette.divider }]}
      >
        <Text>查看餐食建议</Text>
        <Icon name="caret-right-bold" size={14} color={palette.hint} />
      </Touchable>
    </Card>
  );
}

function SuggestionBones() {
  return (
    <Loading>
      <View style={styles.meal}>
        <Bone style={styles.picture} />
        <View style={[styles.about, styles.lines]}>
          <Bone style={{ width: '70%' }} />
          <Bone style={{ width: '45%' }} />
        </View>
      </View>
      <Bone style={styles.reason} />
      <Bone style={styles.energy} />
    </Loading>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: spacing.md, padding: spacing.xl, paddingBottom: 0 },
  meal: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginTop: spacing.md,
    marginBottom: spacing.md,
  },
  about: { flex: 1 },
  lines: { gap: spacing.sm },
  // One may come with the suggestion; below it nothing moves then.
  notes: { minHeight: 34 },
  picture: { width: 76, height: 76, borderRadius: radius.md },
  reason: { width: '80%', marginVertical: 3 },
  energy: { width: '60%', height: 10, marginTop: 3, marginBottom: 3 + 38 },
  all: {
    marginTop: spacing.md,
    height: 52,
    borderTopWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
