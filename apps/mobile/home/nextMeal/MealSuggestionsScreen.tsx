/*
 * Shows up to three suggestions for a main meal, with a switch between meals and links to record
 * food or set campus preferences. The meal comes from the route, a tap on the switch or the clock,
 * and it drives both the heading and the query in useMealSuggestions. While that query runs its
 * suggestions are undefined and placeholders stand in; an empty list brings up NoSuggestions,
 * which tells a failure from a lack of ideas.
 */
import type { MealType } from '@velmora/client';
import { getMealTypeLabel } from '@velmora/domain';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '../../shared/navigation/routes';
import { useClock } from '../../shared/useClock';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon, type IconName } from '../../shared/views/Icon';
import { Loading } from '../../shared/views/LoadStates';
import { Segments } from '../../shared/views/Segments';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { MAIN_MEALS, nextMealType, suggestionKey } from './nextMealModel';
import { NoSuggestions } from './NoSuggestions';
import { SuggestedMeal, SuggestedMealBones } from './SuggestedMeal';
import { SuggestionNotes } from './SuggestionNotes';
import { SuggestionsHead } from './SuggestionsHead';
import { useMealSuggestions } from './useMealSuggestions';

/**
 * An upper limit: further suggestions in the answer are dropped. The placeholders below are also
 * three, so the list keeps about the same length when it loads.
 */
const SHOWN = 3;
/**
 * Built once when the module loads, as neither keys nor labels depend on the screen's state.
 */
const meals = MAIN_MEALS.map((key) => ({ key, label: getMealTypeLabel(key) }));

export default function MealSuggestionsScreen({ route, navigation }: ScreenProps<'MealSuggestions'>) {
  const insets = useSafeAreaInsets();
  // setMealType pins a meal; until then the value follows the clock.
  const [mealType, setMealType] = useAskedMeal(route.params);
  // A reload also sets suggestions back to undefined, so the old cards give way to placeholders
  // and the reload button is disabled meanwhile.
  const { suggestions, notes, error, reload } = useMealSuggestions(mealType);

  return (
    <ScrollView
      contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + spacing.xl }]}
      showsVerticalScrollIndicator={false}
    >
      <Segments brand options={meals} selected={mealType} onSelect={setMealType} />
      <View style={styles.head}>
        <SuggestionsHead mealType={mealType} loading={!suggestions} onReload={reload} />
      </View>
      {suggestions ? null : (
        <Loading style={styles.list}>
          {[0, 1, 2].map((place) => (
            <Card key={place} style={styles.suggestion}>
              <SuggestedMealBones />
            </Card>
          ))}
        </Loading>
      )}
      <View style={styles.list}>
        {suggestions?.slice(0, SHOWN).map((suggestion, index) => (
          <Card key={suggestionKey(suggestion, index)} style={styles.suggestion}>
            <SuggestedMeal suggestion={suggestion} mealType={mealType} />
          </Card>
        ))}
      </View>
      {suggestions?.length === 0 ? (
        <Card style={styles.none}>
          <NoSuggestions error={error} onRetry={reload} />
        </Card>
      ) : null}
      <View style={styles.notes}>
        <SuggestionNotes notes={suggestions ? notes : []} />
      </View>
      <Card style={styles.links}>
        <LinkRow
          icon="note-pencil"
          label="记下这餐实际吃的食物"
          onPress={() => navigation.navigate('ManualRecord', { mealType })}
        />
        <LinkRow
          icon="graduation-cap"
          label="设置学生身份与校园就餐偏好"
          divided
          onPress={() => navigation.navigate('CampusDiningSettings')}
        />
      </Card>
      <Text size="xs" tone="textSecondary">
        餐食建议是一般饮食参考，请自行确认过敏原、份量与保存情况。
      </Text>
      <Text size="xs" tone="textSecondary">
        点“聊聊这餐”只会填好问题，发不发送由你在聊天里决定。
      </Text>
    </ScrollView>
  );
}

/** The next meal, until another one is picked, or named by whoever opens the page. */
function useAskedMeal(params: ScreenProps<'MealSuggestions'>['route']['params']) {
  // Runs on every render, even when a meal is picked, because hooks can't be called conditionally.
  const next = useClock(nextMealType);
  // The params object last acted upon, so that a later navigation can be told from a plain
  // rerender.
  const [followed, setFollowed] = useState(params);
  const [picked, setPicked] = useState<MealType | undefined>(params?.mealType);
  // Params are compared by identity, and setting followed at once keeps this from looping. Opened
  // for lunch and switched to dinner, the page goes back to lunch if it is navigated to with new
  // lunch params. New params without a meal leave the pick alone.
  if (params !== followed) {
    setFollowed(params);
    if (params?.mealType) setPicked(params.mealType);
  }
  // A pick outlasts the clock: with lunch picked at 14:50 it stays lunch after 15:00, while an
  // unpicked page moves on to dinner.
  return [picked ?? next, setPicked] as const;
}

interface LinkRowProps {
  icon: IconName;
  label: string;
  /**
   * Draws a line above the row, for rows that follow another one.
   */
  divided?: boolean;
  onPress: () => void;
}

/**
 * The line belongs to the inner view and not to the whole row, so it starts beside the icon
 * instead of under it.
 */
function LinkRow({ icon, label, divided, onPress }: LinkRowProps) {
  const palette = usePalette();
  return (
    <Touchable label={label} onPress={onPress} style={styles.link}>
      <Icon name={icon} size={20} color={palette.textSecondary} />
      <View style={[styles.linkText, divided && [styles.line, { borderColor: palette.divider }]]}>
        <Text numberOfLines={1} style={styles.grow}>
          {label}
        </Text>
        <Icon name="caret-right-bold" size={14} color={palette.hint} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  page: { padding: spacing.lg },
  head: { marginTop: 32, marginBottom: spacing.md },
  list: { gap: spacing.md },
  suggestion: { padding: spacing.md, paddingBottom: 0 },
  none: { paddingVertical: spacing.md },
  notes: { marginTop: spacing.sm },
  links: { marginVertical: spacing.md, paddingHorizontal: spacing.lg },
  link: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  linkText: { flex: 1, height: 50, flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  grow: { flex: 1 },
  line: { borderTopWidth: StyleSheet.hairlineWidth },
});
