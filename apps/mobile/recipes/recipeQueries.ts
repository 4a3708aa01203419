import { useQueryClient } from '@tanstack/react-query';
import type { MealType, Recipe } from '@velmora/client';
import { apiClient } from '../shared/apiClient';
import { getStoredUserId } from '../shared/device/tokenStorage';
import { useScreenQuery } from '../shared/queries';

const RECIPES = ['recipes'];
const FAVOURITES = [...RECIPES, 'favourites'];
const recipeKey = (id: string) => [...RECIPES, 'one', id];

/** Otherwise a recipe that is gone would be an empty one, to be filled in. */
const unlessGone = (recipe: Recipe) => (recipe?.id ? recipe : null);

export const useFavouriteRecipes = () =>
  useScreenQuery({
    queryKey: FAVOURITES,
    queryFn: async () => {
      const { recipes } = await apiClient.listRecipes({ isFavorite: true });
      return (recipes ?? []).filter(({ is_favorite }) => is_favorite !== false);
    },
  });

export function useStoredRecipe(id: string) {
  const client = useQueryClient();
  return useScreenQuery<Recipe | null>({
    queryKey: recipeKey(id),
    queryFn: async () => unlessGone(await apiClient.getRecipe(id)),
    // Whoever comes from the list sees the recipe at once.
    initialData: () => client.getQueryData<Recipe[]>(FAVOURITES)?.find((recipe) => recipe.id === id),
  });
}

/** For the form, which must not save back what was loaded for an earlier visit. */
export const ownRecipe = (id: string) => ({
  queryKey: [...RECIPES, 'form', id],
  queryFn: async () => {
    const [recipe, userId] = await Promise.all([apiClient.getRecipe(id), getStoredUserId()]);
    if (recipe?.user_id && userId && recipe.user_id.trim() !== userId.trim()) {
      throw new Error('你没有权限编辑这个食谱');
    }
    return unlessGone(recipe);
  },
  staleTime: Infinity,
  gcTime: 0,
});

/** Puts what the backend has just confirmed wherever the recipe is shown; without a result it is gone. */
export function useRecipeChange() {
  const client = useQueryClient();
  return async (id: string, change: (recipe: Recipe) => Recipe | undefined) => {
    // An answer that is on its way may be older than the change.
    await client.cancelQueries({ queryKey: RECIPES });
    client.setQueryData<Recipe | null>(recipeKey(id), (recipe) => recipe && (change(recipe) ?? null));
    client.setQueryData<Recipe[]>(FAVOURITES, (recipes) =>
      recipes?.flatMap((recipe) => (recipe.id === id ? (change(recipe) ?? []) : recipe)),
    );
  };
}

/** The client names this like a hook, which it isn't. */
export const recordRecipe = (id: string, mealType: MealType) => apiClient.useRecipe(id, mealType);
