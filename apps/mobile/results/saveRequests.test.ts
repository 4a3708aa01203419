/*
 * Checks the requests that store a reviewed meal in the diary or as a favourite, built from one
 * finished task with two foods. The cases cover corrected weights and shares, a food added by
 * hand, the choice of description, and the limits of a recipe's name. Nothing is sent; only the
 * returned objects are compared.
 */
import type { AnalysisTask } from '@velmora/client';
import { newFood, withDraft } from './foodDraft';
import { heavier, itemsOfTask, type ResultItem } from './resultModel';
import { recipeInput, recipeName, recordRequest } from './saveRequests';

/**
 * The foods add up to 202 + 53 = 255 calories, so a total of 999 taken over from the analysis
 * would show at once.
 */
const task: AnalysisTask = {
  id: 't1',
  task_type: 'food',
  status: 'done',
  image_url: 'a.jpg',
  image_paths: ['a.jpg', 'b.jpg'],
  result: {
    insight: '蛋白质够了',
    context_advice: '  ',
    total_calories: 999,
    items: [
      {
        name: '虾仁',
        estimatedWeightGrams: 200,
        nutrients: { calories: 202, ironMg: 2, waterMl: 150 },
        edible_portion_ratio: 60,
        matchedFoodId: 'shrimp',
      },
      { name: '苹果', estimatedWeightGrams: 100, nutrients: { calories: 53 } },
    ],
  },
};
const [shrimp, apple] = itemsOfTask(task) as [ResultItem, ResultItem];
const meal = { task, date: '2026-05-07', mealType: 'dinner' as const };

test('the diary gets the meal as it was corrected, with what the analysis knew of each food', () => {
  const items = withDraft([{ ...heavier(shrimp, -100), ratio: 50 }], {
    ...newFood,
    name: '豆浆',
    weight: '120',
    calories: '65',
  });
  const request = recordRequest({ ...meal, items });

  // The shrimp went from 200 to 100 g with half eaten, which leaves 50.5 of its 202 calories; the
  // drink's 65 make 115.5. The weight is 50 + 120 = 170 g.
  expect(request).toMatchObject({
    source_task_id: 't1',
    entry_type: 'food_image',
    meal_type: 'dinner',
    date: '2026-05-07',
    image_paths: ['a.jpg', 'b.jpg'],
    insight: '蛋白质够了',
    total_calories: 115.5,
    total_weight_grams: 170,
  });
  // Weight and nutrients describe the whole 100 g, and only intake has the share applied. The
  // water is 150 × 100 / 200 = 75, below the cap set by the weight.
  expect(request.items).toEqual([
    expect.objectContaining({
      name: '虾仁',
      weight: 100,
      ratio: 50,
      intake: 50,
      water_ml: 75,
      nutrients: expect.objectContaining({ calories: 101, ironMg: 1, waterMl: 75 }),
      edible_portion_ratio: 60,
      matched_food_id: 'shrimp',
    }),
    expect.objectContaining({
      name: '豆浆',
      intake: 120,
      manual_source: 'custom',
      manual_source_title: '豆浆',
      manual_portion_label: '120g',
    }),
  ]);
  // JSON drops undefined keys, so the round trip shows what a request body would hold.
  expect(JSON.parse(JSON.stringify(request))).not.toHaveProperty('eating_mood');
  expect(JSON.parse(JSON.stringify(request))).not.toHaveProperty('context_advice');
});

// The analysis' own description stays while the names match. One renamed food is enough to replace
// it with the joined names.
test.each([
  ['虾仁', '虾仁和苹果，一共两样'],
  ['鸡肉', '鸡肉、苹果'],
])('with %s the meal is told as "%s"', (name, description) => {
  const described = { ...task, result: { ...task.result, description: '虾仁和苹果，一共两样' } };
  const items = [{ ...shrimp, name }, apple];
  expect(recordRequest({ ...meal, task: described, items })).toMatchObject({ description });
  expect(recipeInput({ task: described, items })).toMatchObject({ description });
});

test('a favourite is the same meal under the names of its foods', () => {
  // The names are unchanged but the analysis has no description, so the fallback text is used.
  expect(recipeInput({ task, items: [shrimp, apple] })).toMatchObject({
    recipeName: '虾仁、苹果',
    description: '食物分析已完成',
    imagePath: 'a.jpg',
    totalCalories: 255,
    totalWeightGrams: 300,
    mealType: undefined,
    isFavorite: true,
  });
});

// Blank names go before the first three are taken, so 牛奶 still gets in and 苹果 doesn't. In the
// second row 20 characters, the separator and 9 more make 30.
test.each([
  [['米饭', ' ', '鸡蛋', '牛奶', '苹果'], '米饭、鸡蛋、牛奶'],
  [['一'.repeat(20), '二'.repeat(20)], `${'一'.repeat(20)}、${'二'.repeat(9)}`],
])('foods named %j make the recipe "%s"', (names, expected) => {
  expect(recipeName(names.map((name) => ({ ...apple, name })))).toBe(expected);
});
