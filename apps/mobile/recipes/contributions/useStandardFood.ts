/*
 * Runs the standard food form from typing to sending, and reads the list of proposals. Problems
 * are worked out from the form and photo addresses on each render, and a separate hook decides
 * which are told. A submit first checks, then sends, then puts the answer into the cached list and
 * empties the form.
 */
import { useQueryClient } from '@tanstack/react-query';
import type { FoodNutritionContribution } from '@velmora/client';
import { useRef } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { useFields } from '../../shared/forms/useFields';
import { useLeaveGuard } from '../../shared/forms/useLeaveGuard';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { useScreenQuery } from '../../shared/queries';
import { useEvidence } from '../useEvidence';
import { useProblems } from '../useProblems';
import {
  EMPTY_FOOD,
  foodProblems,
  foodValues,
  STANDARD_FOOD_NUTRIENT_FIELDS,
  type StandardFoodField,
  type StandardFoodForm,
} from './standardFood';

/**
 * The query, the cancelling and the cache write must use this same key, or a new proposal wouldn't
 * reach the list.
 */
const CONTRIBUTIONS = ['food-contributions'];

export const useContributions = () =>
  useScreenQuery({ queryKey: CONTRIBUTIONS, queryFn: () => apiClient.listMyFoodNutritionContributions() });

/**
 * Evidence is absent because it has no registered input. If it is the one problem, the search
 * finds nothing and focus does nothing.
 */
const FOCUSED = ['name', ...STANDARD_FOOD_NUTRIENT_FIELDS.map(({ key }) => key)] as const;

/** A proposal of what 100 g of a food hold. */
export function useStandardFood() {
  const client = useQueryClient();
  const { alert } = useAppDialog();
  const { busy, run } = useSaving('提交失败', '暂时无法提交，请检查填写内容后重试。');
  const [form, change] = useFields(EMPTY_FOOD);
  const evidence = useEvidence({ cameraRefused: '请允许使用相机拍摄营养来源、标签或检测报告。' });
  const found = foodProblems(form, evidence.urls);
  const problems = useProblems<StandardFoodField>(found);
  // Kept in a ref, so inputs can come and go without a render.
  const inputs = useRef(new Map<string, TextInput | null>());
  const focus = (field?: string) => inputs.current.get(field ?? '')?.focus();

  // Text of blanks alone doesn't count as unsaved.
  useLeaveGuard({
    unsaved: Object.values(form).some((text) => text.trim()) || evidence.added,
    busy,
    title: '放弃这次贡献？',
    message: '填写的内容和图片还没有提交。',
    confirmText: '放弃贡献',
    cancelText: '继续填写',
  });

  return {
    form,
    evidence,
    busy,
    focus,
    problemOf: problems.problemOf,
    leave: problems.leave,
    /** For the input of a field that is shown when its value is wrong. */
    place: (field: string) => (input: TextInput | null) => void inputs.current.set(field, input),
    // The call inside reaches the setter from useFields, not this method, because a method's short
    // form doesn't bind its own name. Typing a source touches 'evidence', the name its problem
    // goes by.
    change(changes: Partial<StandardFoodForm>) {
      change(changes);
      const touched = Object.keys(changes).map((key) => (key === 'source' ? 'evidence' : key));
      problems.touch(touched as StandardFoodField[]);
    },

    submit() {
      // With a name given and an energy of '0', the cursor goes to 'kcal' and nothing is sent.
      if (problems.tellAll()) return focus(FOCUSED.find((field) => found[field]));
      Keyboard.dismiss();
      run(async () => {
        const added = await apiClient.createFoodNutritionContribution(foodValues(form, evidence.urls));
        // A list that is on its way may not have it yet.
        await client.cancelQueries({ queryKey: CONTRIBUTIONS });
        // The new proposal goes first, and an entry with the same id is removed so that it isn't
        // listed twice. Without one in the answer, the list is marked stale instead.
        if (added) {
          client.setQueryData<FoodNutritionContribution[]>(CONTRIBUTIONS, (known = []) => [
            added,
            ...known.filter(({ id }) => id !== added.id),
          ]);
        } else {
          client.invalidateQueries({ queryKey: CONTRIBUTIONS });
        }
        // Reached after the request has succeeded; if it throws, the typed text and photos stay
        // for another try.
        change(EMPTY_FOOD);
        evidence.clear();
        problems.clear();
        alert('已提交审核', '可在下方查看审核状态。', 'success');
      });
    },
  };
}
