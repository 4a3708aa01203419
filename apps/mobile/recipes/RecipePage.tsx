/*
 * Draws a loaded recipe as one scrolling page: title, facts and photo, then a titled card for each
 * group of details. Texts and sums are derived from the recipe in each render, and a group that
 * comes out empty is left out along with its title. The page fetches nothing itself: pulling down
 * and the retry button of the failure notice both rely on onReload.
 */
import type { Recipe } from '@velmora/client';
import { getMealTypeLabel, normalizeMealType } from '@velmora/domain';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { userFacingErrorMessage } from '../shared/errorTexts';
import { Badge } from '../shared/views/Badge';
import { bottomBarRoom } from '../shared/views/BottomBar';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon, type IconName } from '../shared/views/Icon';
import { PageTitle } from '../shared/views/PageTitle';
import { Refresh } from '../shared/views/Refresh';
import { RefreshFailed } from '../shared/views/RefreshFailed';
import { SectionTitle } from '../shared/views/SectionTitle';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { usePull } from '../shared/views/usePull';
import { Ingredients } from './Ingredients';
import { MacroSummary } from './MacroSummary';
import { RecipeMicronutrients } from './RecipeMicronutrients';
import { ingredientsOf, sumRecipeMicronutrients } from './recipeNutrition';
import { RecipePhoto } from './RecipePhoto';
import { RecipeTags } from './RecipeTags';
import { formatRecipeDisplayText, nameOf } from './recipeTexts';

interface RecipePageProps {
  recipe: Recipe;
  /** Why it couldn't be loaded anew. */
  failure: Error | null;
  /**
   * Serves the pull and the retry alike; what the promise yields isn't used, only that it can be
   * waited for.
   */
  onReload: () => Promise<unknown>;
  /** A bar with actions lies below. */
  aboveBar: boolean;
}

export function RecipePage({ recipe, failure, onReload, aboveBar }: RecipePageProps) {
  const insets = useSafeAreaInsets();
  // Strictly below 390, so a window of exactly that width still gets the four macros in a row.
  const compact = useWindowDimensions().width < 390;
  const pull = usePull(onReload);
  // The pill below words this in three steps: a known meal gets its label, any other text is shown
  // as it stands, and a missing or empty one becomes 未指定餐次. That last step needs ||, since ??
  // would let an empty text through.
  const mealType = normalizeMealType(recipe.meal_type);
  const micronutrients = sumRecipeMicronutrients(recipe);
  // The title counts entries, not different foods: one that is listed twice counts twice.
  const ingredients = ingredientsOf(recipe);
  const note = formatRecipeDisplayText(recipe.description);
  // With a bar below, the end of the page leaves the bar's room; without one, the safe area and 32
  // more, so an inset of 34 gives 66. The favourite badge disappears only for an explicit false: a
  // recipe that doesn't say counts as a favourite.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.page, { paddingBottom: aboveBar ? bottomBarRoom : insets.bottom + 32 }]}
      refreshControl={<Refresh {...pull} />}
    >
      {failure ? (
        <RefreshFailed
          text={`刷新失败：${userFacingErrorMessage(failure)}`}
          spoken="重试加载"
          onRetry={onReload}
        />
      ) : null}
      <PageTitle title={nameOf(recipe)}>
        {recipe.is_favorite === false ? null : <Badge large tone="amber" icon="star-fill" label="收藏" />}
      </PageTitle>
      <View style={styles.facts}>
        <Pill
          icon="fork-knife"
          text={mealType ? getMealTypeLabel(mealType) : recipe.meal_type || '未指定餐次'}
        />
        <Pill icon="clock" text={`用过 ${recipe.use_count ?? 0} 次`} />
        <RecipeTags recipe={recipe} />
      </View>
      {recipe.image_path ? <RecipePhoto uri={recipe.image_path} name={nameOf(recipe)} /> : null}

      <Section title="营养摘要">
        <MacroSummary recipe={recipe} compact={compact} />
      </Section>
      {micronutrients.length ? (
        <Section title="微量营养">
          <RecipeMicronutrients sums={micronutrients} />
        </Section>
      ) : null}
      {ingredients.length ? (
        <Section title={`食材 / 分量（${ingredients.length}）`}>
          <Ingredients ingredients={ingredients} />
        </Section>
      ) : null}
      {note ? (
        <Section title="备注">
          <Text>{note}</Text>
        </Section>
      ) : null}
    </ScrollView>
  );
}

/**
 * A short fact with its icon, outlined to stand out from the page; it can't be pressed.
 */
function Pill({ icon, text }: { icon: IconName; text: string }) {
  const palette = usePalette();
  return (
    <View style={[styles.pill, { backgroundColor: palette.card, borderColor: palette.line }]}>
      <Icon name={icon} size={14} color={palette.textSecondary} />
      <Text size="sm">{text}</Text>
    </View>
  );
}

/**
 * The title stands above the card, not in it. Callers decide whether there is anything to show, as
 * an empty section would still draw both.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <SectionTitle text={title} />
    <Card style={styles.card}>{children}</Card>
  </View>
);

/**
 * Facts may wrap, because the width of the pills and tags depends on the recipe. The pill's radius
 * is half its height, which rounds its ends fully. The card's padding is the one that the toggle
 * in RecipeMicronutrients offsets.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: spacing.lg, paddingTop: spacing.md },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.sm },
  pill: {
    height: 28,
    borderRadius: 14,
    borderWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: spacing.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  card: { padding: spacing.xl },
});
