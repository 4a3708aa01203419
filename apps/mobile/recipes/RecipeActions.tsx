/*
 * Draws the bar with which an owner edits, deletes or records a recipe. Recording and deletion
 * each live in a hook that reports what is under way, and either of them disables all three
 * buttons, so that one can't be started from here during the other. Editing only navigates, with
 * nothing but the recipe's id.
 */
import { useNavigation } from '@react-navigation/native';
import type { Recipe } from '@velmora/client';
import { normalizeMealType } from '@velmora/domain';
import { StyleSheet } from 'react-native';
import { useOwnPlace } from '../shared/navigation/useOwnPlace';
import { AppButton } from '../shared/views/AppButton';
import { BottomBar } from '../shared/views/BottomBar';
import { Icon } from '../shared/views/Icon';
import { nameOf } from './recipeTexts';
import { useRecipeDeletion } from './useRecipeDeletion';
import { useRecipeRecording } from './useRecipeRecording';

/** What only the owner of a recipe can do with it. */
export function RecipeActions({ recipe }: { recipe: Recipe }) {
  const navigation = useNavigation();
  const { leave } = useOwnPlace();
  const { recording, record } = useRecipeRecording({ label: '完成' });
  // The hook is given the way off this page, because the page has nothing left to show once its
  // recipe is deleted.
  const { deleting, remove } = useRecipeDeletion(leave);
  // Both are undefined at rest, so any other value counts as busy.
  const busy = recording !== undefined || deleting !== undefined;
  // Recording needs a meal: where normalizeMealType finds none in the recipe, afternoon_snack is
  // taken.
  return (
    <BottomBar>
      <AppButton
        tall
        variant="plain"
        label="编辑"
        spoken="编辑食谱"
        icon={(color) => <Icon name="pencil" size={18} color={color} />}
        disabled={busy}
        onPress={() => navigation.navigate('RecipeEdit', { recipeId: recipe.id })}
        style={styles.beside}
      />
      <AppButton
        tall
        variant="plainDanger"
        label="删除"
        spoken="删除食谱"
        icon={(color) => <Icon name="trash" size={18} color={color} />}
        busy={deleting !== undefined}
        disabled={busy}
        onPress={() => remove(recipe, '删除后无法恢复，确定要删除这个收藏吗？')}
        style={styles.beside}
      />
      <AppButton
        tall
        label="一键记录"
        spoken={`一键记录${nameOf(recipe)}`}
        icon={(color) => <Icon name="notebook" size={18} color={color} />}
        busy={recording !== undefined}
        disabled={busy}
        onPress={() => record(recipe, normalizeMealType(recipe.meal_type) ?? 'afternoon_snack')}
        style={styles.record}
      />
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  // Leaves the main one its whole label on the narrowest phones.
  beside: { paddingHorizontal: 10 },
  record: { flex: 1 },
});
