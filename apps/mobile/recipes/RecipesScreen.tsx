/*
 * Lists the favourite recipes and lets one open, adjust, delete or record them. The query supplies
 * the list, and its refetch serves both the pull gesture and the retry buttons. Cards don't hold
 * sheets of their own: they put a kind and a recipe id into one shared state, from which both
 * sheets at the foot of the screen find their recipe. Confirming a meal passes the recipe, the
 * meal and the closing function on to the recording hook.
 */
import { toMealType } from '@velmora/domain';
import { useState } from 'react';
import { AccessibilityInfo, FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { userFacingErrorMessage } from '../shared/errorTexts';
import { MealSheet } from '../shared/food/MealSheet';
import { openTab } from '../shared/navigation/navigation';
import type { ScreenProps } from '../shared/navigation/routes';
import { useNow } from '../shared/useClock';
import { useLast } from '../shared/useLast';
import { Card } from '../shared/views/Card';
import { EmptyList, LoadFailed } from '../shared/views/LoadStates';
import { PageTitle } from '../shared/views/PageTitle';
import { Refresh } from '../shared/views/Refresh';
import { RefreshFailed } from '../shared/views/RefreshFailed';
import { spacing } from '../shared/views/theme';
import { usePull } from '../shared/views/usePull';
import { NutritionSheet } from './NutritionSheet';
import { RecipeCard } from './RecipeCard';
import { RecipeCardBones } from './RecipeCardBones';
import { useFavouriteRecipes } from './recipeQueries';
import { nameOf, sheetNameOf } from './recipeTexts';
import { useRecipeDeletion } from './useRecipeDeletion';
import { useRecipeRecording } from './useRecipeRecording';

export default function RecipesScreen({ navigation }: ScreenProps<'Recipes'>) {
  const insets = useSafeAreaInsets();
  // A width of 389 is compact and 390 is not. The hook follows the window, so the cards change
  // with it.
  const compact = useWindowDimensions().width < 390;
  const { data: recipes, error, isFetching, refetch } = useFavouriteRecipes();
  const pull = usePull(refetch);
  const { recording, record } = useRecipeRecording({ label: '回到首页', onPress: () => openTab('HomeTab') });
  // A card that disappears says nothing to a screen reader, so the callback puts the deletion into
  // words.
  const { deleting, remove } = useRecipeDeletion(() =>
    AccessibilityInfo.announceForAccessibility('食谱已删除'),
  );
  // One value for both sheets means that at most one can be open. It keeps the id and not the
  // recipe, so an open sheet shows the recipe as the latest list has it.
  const [sheet, setSheet] = useState<{ kind: 'meal' | 'nutrition'; recipeId: string }>();
  const close = () => setSheet(undefined);
  // Undefined when the other sheet or none is open, and also when the recipe is no longer in the
  // list. In that last case the meal sheet goes invisible though its state is still set.
  const inSheet = (kind: 'meal' | 'nutrition') =>
    sheet?.kind === kind ? recipes?.find(({ id }) => id === sheet.recipeId) : undefined;
  const recorded = inSheet('meal');
  // The hint reads this and not the current recipe, which becomes undefined the moment the sheet
  // is closed.
  const lastRecorded = useLast(recorded);
  // An error is held back while a fetch runs, so a retry replaces the failure with the list or the
  // bones. Afterwards an error with recipes shows the notice above them, and one with an empty or
  // absent list shows the card instead.
  const failure = isFetching ? null : error;

  return (
    <View style={styles.screen}>
      <FlatList
        data={recipes}
        keyExtractor={({ id }) => id}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + 32 }]}
        refreshControl={<Refresh {...pull} />}
        ListHeaderComponent={
          <View style={styles.head}>
            <PageTitle title="我的收藏" hint="收藏过的餐食集中在这里，之后可以快速调整营养并记录。" />
            {failure && recipes?.length ? (
              <RefreshFailed
                text={`刷新失败：${userFacingErrorMessage(failure)}`}
                spoken="重试加载"
                onRetry={refetch}
              />
            ) : null}
          </View>
        }
        ListEmptyComponent={
          recipes && !failure ? (
            <Card>
              <EmptyList text="还没有收藏餐食" hint="在分析结果页点击“收藏餐食”后，会显示在这里。" />
            </Card>
          ) : failure ? (
            <Card>
              <LoadFailed
                title="收藏食谱加载失败"
                error={failure}
                retry={{ label: '重新加载', spoken: '重新加载收藏食谱' }}
                onRetry={refetch}
              />
            </Card>
          ) : (
            <RecipeCardBones />
          )
        }
        renderItem={({ item: recipe }) => (
          <RecipeCard
            recipe={recipe}
            compact={compact}
            busyAction={recording === recipe.id ? 'record' : deleting === recipe.id ? 'delete' : undefined}
            onOpen={() => navigation.navigate('RecipeDetail', { recipeId: recipe.id })}
            onNutrition={() => setSheet({ kind: 'nutrition', recipeId: recipe.id })}
            onDelete={() => remove(recipe, `确定要删除食谱“${nameOf(recipe)}”吗？删除后无法恢复。`)}
            onRecord={() => setSheet({ kind: 'meal', recipeId: recipe.id })}
          />
        )}
        ItemSeparatorComponent={Gap}
      />
      <MealSheet
        visible={recorded !== undefined}
        title="选择餐次"
        hint={lastRecorded && `将“${sheetNameOf(lastRecorded)}”记录为`}
        usual={toMealType(recorded?.meal_type, useNow())}
        cancelSpoken="取消记录"
        confirm={{ label: '确认记录' }}
        busy={recording !== undefined}
        onClose={close}
        onConfirm={(mealType) => recorded && record(recorded, mealType, close)}
      />
      <NutritionSheet recipe={inSheet('nutrition')} onClose={close} />
    </View>
  );
}

/**
 * Kept outside the screen so that its identity is stable. Made inline, it would be a new component
 * type on each render and the separators would be mounted again.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { paddingHorizontal: spacing.lg },
  head: { paddingBottom: spacing.md, gap: spacing.sm },
  gap: { height: spacing.md },
});
