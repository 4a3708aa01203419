/*
 * Leads from the route to a filled edit form. Without an id there is only a hint and a way back;
 * with one, StoredRecipe queries the recipe and shows the form, placeholders or a failure. The
 * form is mounted only once a recipe is there, so it can start from real values.
 */
import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { userFacingErrorMessage } from '../shared/errorTexts';
import { FormBones } from '../shared/forms/FormBones';
import type { ScreenProps } from '../shared/navigation/routes';
import { AppButton } from '../shared/views/AppButton';
import { Card } from '../shared/views/Card';
import { EmptyList, LoadFailed } from '../shared/views/LoadStates';
import { spacing } from '../shared/views/theme';
import { RecipeForm } from './RecipeForm';
import { ownRecipe } from './recipeQueries';

const BACK = '返回收藏食谱';

export default function RecipeEditScreen({ navigation, route }: ScreenProps<'RecipeEdit'>) {
  // An id of nothing but spaces becomes empty and is treated like a missing one.
  const recipeId = route.params?.recipeId?.trim();
  const toRecipes = () => navigation.popTo('Recipes');
  // The key mounts everything below anew for another id, so typed text can't carry over from one
  // recipe to the next.
  if (recipeId) return <StoredRecipe key={recipeId} recipeId={recipeId} toRecipes={toRecipes} />;
  return (
    <Card style={styles.state}>
      <EmptyList
        text="无法编辑食谱"
        hint="请先从分析结果页收藏餐食，再进入食谱详情编辑。"
        action={{ label: BACK, onPress: toRecipes }}
      />
    </Card>
  );
}

function StoredRecipe({ recipeId, toRecipes }: { recipeId: string; toRecipes: () => void }) {
  const { data: recipe, error, isFetching, refetch } = useQuery(ownRecipe(recipeId));
  // Has to come before isFetching: a reload in the background would otherwise replace the form
  // with placeholders and lose what was typed.
  if (recipe) return <RecipeForm recipe={recipe} />;
  if (isFetching) return <FormBones label="正在加载食谱编辑信息" />;
  // Also reached when the query ends without an error and without a recipe, which is what the
  // second hint is for.
  return (
    <Card style={styles.state}>
      <LoadFailed
        title="食谱加载失败"
        error={error}
        hint={error ? userFacingErrorMessage(error, '获取食谱失败') : '暂时无法获取这个食谱，请稍后重试。'}
        retry={{ label: '重新加载', spoken: '重新加载食谱' }}
        onRetry={refetch}
      />
      <View style={styles.back}>
        <AppButton variant="ghost" label={BACK} onPress={toRecipes} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  state: { margin: spacing.lg },
  back: { alignItems: 'center', marginTop: -spacing.lg, marginBottom: spacing.lg },
});
