/*
 * Deletes a recipe after a confirmation, tells the caller and then takes it out of the cached
 * queries; the recipe's id is passed along as the mark of what is busy.
 */
import type { Recipe } from '@velmora/client';
import { apiClient } from '../shared/apiClient';
import { useSaving } from '../shared/forms/useSaving';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { useRecipeChange } from './recipeQueries';

/** Deletes a recipe once its owner has agreed. */
export function useRecipeDeletion(onDeleted: () => void) {
  const { confirm } = useAppDialog();
  const change = useRecipeChange();
  const { busyWith, run } = useSaving<string>('删除失败');

  async function remove({ id }: Recipe, message: string) {
    if (!(await confirm({ kind: 'danger', title: '确认删除', message, confirmText: '删除' }))) return;
    await run(async () => {
      await apiClient.deleteRecipe(id);
      // Comes before the cache change, so the caller can react while the recipe is still cached.
      onDeleted();
      await change(id, () => undefined);
    }, id);
  }
  return { deleting: busyWith, remove };
}
