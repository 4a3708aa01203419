/*
 * Holds the state of the recipe form: edited fields, the blank-name check, saving, deleting and
 * the way off the page. Saving and deleting both run through one attempt helper, so they share the
 * busy mark and the problem text. Each calls the backend first, and only after success updates the
 * cached recipe and lets go of the leave guard. A save then waits briefly before leaving, while a
 * deletion goes back to the list directly.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import type { Recipe } from '@velmora/client';
import { normalizeMealType } from '@velmora/domain';
import { useEffect, useState } from 'react';
import { apiClient } from '../shared/apiClient';
import { userFacingErrorMessage } from '../shared/errorTexts';
import { useFields } from '../shared/forms/useFields';
import { useLeaveGuard } from '../shared/forms/useLeaveGuard';
import { useOneAtATime } from '../shared/forms/useSaving';
import { useOwnPlace } from '../shared/navigation/useOwnPlace';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { useReducedMotion } from '../shared/views/useReducedMotion';
import { useRecipeChange } from './recipeQueries';

/**
 * Also the yardstick for unsaved changes, so defaults count as stored: a recipe without a known
 * meal starts as 'lunch' and isn't changed by that.
 */
const fieldsOf = (recipe: Recipe) => ({
  name: recipe.recipe_name ?? '',
  description: recipe.description ?? '',
  mealType: normalizeMealType(recipe.meal_type) ?? 'lunch',
});

const failures = { save: '保存食谱失败', delete: '删除食谱失败' };

/** Name, note and meal of a recipe. Once they are saved the page goes back by itself. */
export function useRecipeForm(recipe: Recipe) {
  const navigation = useNavigation();
  const { leave } = useOwnPlace();
  const { confirm } = useAppDialog();
  const still = useReducedMotion();
  const changeRecipe = useRecipeChange();
  const [fields, change] = useFields(() => fieldsOf(recipe));
  const [leftBlank, setLeftBlank] = useState(false);
  const [saved, setSaved] = useState(false);
  const [problem, setProblem] = useState<string>();
  const { busyWith, run } = useOneAtATime<keyof typeof failures>(() => {});

  const stored = fieldsOf(recipe);
  // The recipe passed in may still be the old one after a save, so without the check of saved the
  // form would go on counting as changed.
  const changed =
    !saved &&
    (fields.name !== stored.name ||
      fields.description !== stored.description ||
      fields.mealType !== stored.mealType);
  const letGo = useLeaveGuard({
    unsaved: changed,
    busy: busyWith !== undefined,
    title: '放弃未保存的修改？',
    message: '名称、描述或餐次的修改还没有保存。',
    confirmText: '放弃修改',
    cancelText: '继续编辑',
  });

  // Leaves the saved state visible for 850 ms, or 350 ms with reduced motion. The cleanup stops
  // the timer if the page goes away earlier.
  useEffect(() => {
    if (!saved) return;
    const timer = setTimeout(leave, still ? 350 : 850);
    return () => clearTimeout(timer);
  }, [saved, still, leave]);

  // The error also needs the name to be blank still, so typing a character hides it without
  // another check.
  const checkName = () => setLeftBlank(!fields.name.trim());

  /** A failure stays on the page until the next try. */
  const attempt = (kind: keyof typeof failures, work: () => Promise<void>) =>
    run(async () => {
      setProblem(undefined);
      // Caught inside the job, so a failure becomes text on the page and the steps after the
      // failed one don't run.
      await work().catch((error) => setProblem(userFacingErrorMessage(error, failures[kind])));
    }, kind);

  return {
    fields,
    change,
    changed,
    saved,
    busyWith,
    /** While it saves, and while the page is on its way back, what is typed would be lost. */
    locked: busyWith !== undefined || saved,
    problem,
    forgetProblem: () => setProblem(undefined),
    nameError: leftBlank && !fields.name.trim() ? '请输入食谱名称' : undefined,
    checkName,

    save() {
      const name = fields.name.trim();
      const description = fields.description.trim();
      const { mealType } = fields;
      checkName();
      // A name of spaces only is blank after trimming; checkName has already marked it, and no
      // request is sent.
      if (!name) return;
      return attempt('save', async () => {
        const answer = await apiClient.updateRecipe(recipe.id, { recipeName: name, description, mealType });
        await changeRecipe(recipe.id, (before) => answer.recipe ?? before);
        change({ name, description });
        letGo();
        setSaved(true);
      });
    },

    async remove() {
      const agreed = await confirm({
        kind: 'danger',
        title: '删除这个食谱？',
        message: `“${fields.name.trim() || '这个食谱'}”删除后无法恢复。`,
        confirmText: '确认删除',
        cancelText: '继续编辑',
      });
      if (!agreed) return;
      await attempt('delete', async () => {
        await apiClient.deleteRecipe(recipe.id);
        // The job is still running here, so the guard still counts the page as busy; it has to let
        // go before the navigation.
        letGo();
        navigation.dispatch(StackActions.popTo('Recipes'));
        await changeRecipe(recipe.id, () => undefined);
      });
    },
  };
}

export type RecipeFormState = ReturnType<typeof useRecipeForm>;
