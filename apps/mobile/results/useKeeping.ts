/*
 * Saves a meal as a recipe after two checks: that it wasn't kept before, and that recipeObstacle
 * finds nothing against its foods.
 */
import { useState } from 'react';
import { apiClient } from '../shared/apiClient';
import { useSaving } from '../shared/forms/useSaving';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { recipeInput, recipeObstacle, type RecipeMeal } from './saveRequests';

/** Keeps a reviewed meal among the favourites, once. */
export function useKeeping() {
  const { alert } = useAppDialog();
  const { busy, run } = useSaving('收藏失败');
  // Lives with the component that uses the hook, so a new mount starts out as not kept.
  const [kept, setKept] = useState(false);
  return {
    keeping: busy,
    kept,
    keep(meal: RecipeMeal) {
      if (kept) return alert('该餐食已收藏', '可以在“我的收藏”中继续查看和复用。');
      const obstacle = recipeObstacle(meal.items);
      if (obstacle) return alert(obstacle.title, obstacle.message, 'warning');
      return run(async () => {
        await apiClient.createRecipe(recipeInput(meal));
        // Set only once the call has succeeded, so a failed try can be repeated.
        setKept(true);
        alert('收藏成功', '已收藏到“我的收藏”，之后可以直接复用到餐食记录。', 'success');
      });
    },
  };
}
