/*
 * Loads the recipe named in the route and chooses what to show. A recipe at hand wins over
 * everything else, so a failed reload leaves the page in place with a notice on it. Without one, a
 * failure comes first, then a recipe that doesn't exist, then the placeholders.
 */
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '../shared/navigation/routes';
import { useUserId } from '../shared/session/useUserId';
import { Card } from '../shared/views/Card';
import { EmptyList, Loading, Bone } from '../shared/views/LoadStates';
import { PageFailed } from '../shared/views/PageFailed';
import { radius, spacing } from '../shared/views/theme';
import { RecipeActions } from './RecipeActions';
import { RecipePage } from './RecipePage';
import { useStoredRecipe } from './recipeQueries';

export default function RecipeDetailScreen({ route }: ScreenProps<'RecipeDetail'>) {
  const userId = useUserId();
  const { data: recipe, error, isFetching, refetch } = useStoredRecipe(route.params.recipeId);
  // Held back during a fetch, so the old error goes away as soon as a retry starts.
  const failure = isFetching ? null : error;
  // The check for undefined matters: without a user and without an owner, undefined would equal
  // undefined and show the owner's bar.
  const isOwn = userId !== undefined && recipe?.user_id?.trim() === userId;
  // Null is an answer without a recipe, undefined no answer yet, hence the strict comparison
  // below.
  return recipe ? (
    <>
      <RecipePage recipe={recipe} failure={failure} onReload={refetch} aboveBar={isOwn} />
      {isOwn ? <RecipeActions recipe={recipe} /> : null}
    </>
  ) : failure ? (
    <PageFailed
      title="收藏食谱加载失败"
      error={failure}
      retry={{ label: '重新加载', spoken: '重新加载收藏食谱' }}
      onRetry={refetch}
    />
  ) : recipe === null ? (
    <Card style={styles.state}>
      <EmptyList text="食谱不存在或已删除" />
    </Card>
  ) : (
    <Loading label="正在加载食谱详情" style={styles.bones}>
      <Bone style={styles.title} />
      <Bone style={styles.picture} />
      <Bone style={styles.macros} />
    </Loading>
  );
}

const styles = StyleSheet.create({
  state: { margin: spacing.lg },
  bones: { padding: spacing.lg, gap: spacing.lg },
  title: { width: '56%', height: 24 },
  picture: { height: 224, borderRadius: radius.lg },
  macros: { height: 92, borderRadius: radius.lg },
});
