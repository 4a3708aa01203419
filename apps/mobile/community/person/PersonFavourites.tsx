/*
 * Shows the favourite recipes of one person as rows that open the recipe's detail screen. The
 * query result decides what appears: a failure notice, loading bones, an empty notice or the rows.
 * Each row takes its name, picture and nutrition figures straight from its recipe, so nothing else
 * is loaded per row.
 */
import { useNavigation } from '@react-navigation/native';
import type { Recipe } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { FoodPicture } from '../../shared/food/FoodPicture';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { EmptyList, Loading, LoadFailed } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { EntryBones } from './EntryBones';
import { NutritionMetrics } from './NutritionMetrics';
import { nutritionFigures } from './personModel';
import { usePersonRecipes } from './personQueries';

interface PersonFavouritesProps {
  userId: string;
  isOwn: boolean;
}

export function PersonFavourites({ userId, isOwn }: PersonFavouritesProps) {
  const { data: recipes, error, isFetching, refetch } = usePersonRecipes(userId, isOwn);
  // Without data, the error shows only when no fetch is running, so a retry goes back to the
  // loading bones. Once recipes are there, a failed refetch leaves the rows standing.
  if (!recipes) {
    if (error && !isFetching) return <LoadFailed error={error} onRetry={refetch} />;
    return (
      <Loading label="正在加载食物收藏">
        <EntryBones />
      </Loading>
    );
  }
  // An empty array is truthy and so passes the check above, which keeps "none saved" apart from
  // "not loaded yet".
  if (!recipes.length) return <EmptyList text="暂无食物收藏" />;
  return recipes.map((recipe) => <FavouriteRecipe key={recipe.id} recipe={recipe} />);
}

function FavouriteRecipe({ recipe }: { recipe: Recipe }) {
  const palette = usePalette();
  const navigation = useNavigation();
  // An empty name falls back as well as a missing one, and the picture and the spoken label use
  // the same result.
  const name = recipe.recipe_name || '未命名食谱';
  return (
    <Touchable
      label={`查看收藏食谱：${name}`}
      onPress={() => navigation.navigate('RecipeDetail', { recipeId: recipe.id })}
      style={[styles.recipe, { borderColor: palette.line }]}
    >
      <FoodPicture uri={recipe.image_path} name={name} />
      <View style={styles.words}>
        <Text numberOfLines={2}>{name}</Text>
        <NutritionMetrics figures={nutritionFigures(recipe)} />
      </View>
      <Icon name="caret-right-bold" size={12} color={palette.hint} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  recipe: {
    minHeight: 80,
    paddingVertical: spacing.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  words: { flex: 1, minWidth: 0, gap: 2 },
});
