/*
 * Keeps the draft of a food, checks it, saves it through the backend and adds the answer to the
 * person's own foods. There is no fallback to the device here: without an answer nothing is added.
 */
import { apiClient } from '../shared/apiClient';
import { useFields } from '../shared/forms/useFields';
import { useSaving } from '../shared/forms/useSaving';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { useAddCustomFood } from './customFoodQueries';
import { EMPTY_DRAFT, libraryFoodInput, validateCustomFoodDraft } from './libraryFood';

/** The form in which a food is described by what 100 g of it hold. */
export function useLibraryFood(onSaved: () => void) {
  const { alert } = useAppDialog();
  const addCustomFood = useAddCustomFood();
  const { busy, run } = useSaving('保存失败');
  const [draft, change] = useFields(EMPTY_DRAFT);

  const save = () => {
    // The check below reads the converted input, so what is checked is what is sent.
    const input = libraryFoodInput(draft);
    const problem = validateCustomFoodDraft(input.title, input.defaultWeightGrams, input.nutrientsPer100g);
    if (problem) return alert('请检查食物信息', problem, 'warning');
    return run(async () => {
      // The backend's answer is added, not the draft. If either step throws, the lines below don't
      // run: the draft stays and onSaved isn't called.
      await addCustomFood(await apiClient.saveCustomFood(input));
      change(EMPTY_DRAFT);
      onSaved();
      alert(
        '已保存',
        input.shareToPublic ? '自定义食物已保存，并同步提交到公共库审核。' : '自定义食物已加入食物库。',
        'success',
      );
    });
  };
  return { draft, change, saving: busy, save };
}
