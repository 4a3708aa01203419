/*
 * Checks what a finished analysis turns into: a diary record, a favourite, a draft for the public
 * library, or the reason why it can't be kept. The tests vary one task, mostly by replacing its
 * result.
 */
import type { AnalyzeHistoryTask as Task } from '@velmora/client';
import { obstacleTo, publicFoodDraft, recipeInput, recordRequest } from './taskRequests';

/**
 * Without a ratio the food counts as eaten whole, so all 232.4 kcal go into the record.
 */
const items = [{ name: '米饭', estimatedWeightGrams: 200, nutrients: { calories: 232.4, protein: 5.25 } }];
const task: Task = {
  id: 't1',
  task_type: 'food',
  status: 'done',
  image_url: 'a',
  image_paths: ['a', 'b'],
  payload: { mealType: 'snack', recorded_on: '2026-05-07', dietGoal: 'fat_loss' },
  result: { items, description: '一碗米饭', pfc_ratio_comment: '', context_advice: '多吃菜' },
};

test('a quick record carries what the analysis was told and found', () => {
  // The meal passed in wins over the snack in the payload.
  const request = recordRequest(task, 'dinner');
  expect(request).toMatchObject({
    meal_type: 'dinner',
    date: '2026-05-07',
    source_task_id: 't1',
    entry_type: 'analyze_history',
    diet_goal: 'fat_loss',
    activity_timing: 'none',
    context_advice: '多吃菜',
    total_calories: 232.4,
  });
  // An empty comment is left out, not sent as an empty string.
  expect(request.pfc_ratio_comment).toBeUndefined();
});

test('of a meal that was eaten by half, half the energy counts', () => {
  // 50% of 200g gives 100g, and half of 232.4 gives 116.2. The total in the result, still 232.4,
  // isn't used.
  const halfEaten = { ...task, result: { items: [{ ...items[0]!, ratio: 50 }], total_calories: 232.4 } };
  expect(recordRequest(halfEaten, 'dinner')).toMatchObject({
    total_calories: 116.2,
    total_weight_grams: 100,
  });
  expect(recipeInput(halfEaten, '')).toMatchObject({ totalCalories: 116.2 });
});

test.each([
  ['  ', '米饭'],
  [' 工作日晚餐 ', '工作日晚餐'],
])('a favourite named %j is called %s', (typed, recipeName) => {
  // A blank name falls back to the task's title, and the payload's snack becomes afternoon_snack.
  expect(recipeInput(task, typed)).toMatchObject({ recipeName, mealType: 'afternoon_snack', imagePath: 'a' });
});

test('the form for the public library begins with what is known', () => {
  // Energy is rounded to a whole number, 232.4 to 232, and macros to a tenth, 5.25 to 5.3; the
  // unknown fat reads 0.
  expect(publicFoodDraft(task)).toMatchObject({
    foodName: '米饭',
    imageUrls: 'a\na\nb',
    calories: '232',
    protein: '5.3',
    fat: '0',
  });
});

// Undefined as the second value means that nothing stands in the way.
test.each([
  [{ items }, undefined],
  [{ items: [] }, '这条记录没有可收藏的食物。'],
  [undefined, '这条记录没有可收藏的食物。'],
  [{ items, user_action_required: true }, '这次识别还在等你补充信息，补充完整后才能收藏。'],
  [
    {
      items: [
        ...items,
        { name: '牛奶', packageMatchStatus: 'multiple_candidates', packagedCandidates: [{}] },
      ],
    },
    '还有包装食品规格待选择，选好后才能收藏。',
  ],
])('a result of %j can be kept unless %j', (result, obstacle) => {
  expect(obstacleTo('收藏', { ...task, result })).toBe(obstacle);
});
