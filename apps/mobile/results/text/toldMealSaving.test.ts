/*
 * Follows told foods from the analysis through corrections to the diary record and the feedback.
 * One task with two foods serves all cases, and found, taken from it once, is what feedbackOn
 * compares with.
 */
import type { AnalysisTask } from '@velmora/client';
import { heavier, type ResultItem } from '../resultModel';
import { complaintAboutText, itemsOfText, withText } from './toldFoods';
import { feedbackOn, textRecordRequest } from './toldMealSaving';

/**
 * The noodles come with a ratio of 50, which itemsOfText replaces with 100. The milk has two
 * package candidates and no package weight applied, yet it must be saved with the rest. The
 * image_url is there to show that no image_path gets into the record.
 */
const task: AnalysisTask = {
  id: 't1',
  task_type: 'food_text',
  status: 'done',
  image_url: 'a.jpg',
  result: {
    items: [
      {
        name: '牛肉面',
        estimatedWeightGrams: 200,
        ratio: 50,
        nutrients: { calories: 300, protein: 10, carbs: 20, fat: 8, fiber: 3, ironMg: 2 },
      },
      {
        name: '纯牛奶',
        estimatedWeightGrams: 250,
        nutrients: { calories: 160 },
        package_match_status: 'multiple_candidates',
        package_weight_applied: false,
        packaged_candidates: [{ net_weight_g: 250 }, { net_weight_g: 1000 }],
      },
    ],
  },
};
const found = itemsOfText(task);
const [noodles, milk] = found as [ResultItem, ResultItem];
const meal = (items: ResultItem[]) => ({ task, items, date: '2026-05-06', mealType: 'lunch' as const });

test('all that was told is eaten and saved with every nutrient, packages too', () => {
  // Taking off 100 g halves the noodles: 300 kcal becomes 150, and with the milk's 160 that makes
  // 310. The weights add up to 100 + 250 = 350.
  const request = textRecordRequest(meal([heavier(noodles, -100), milk]));
  expect(request).toMatchObject({
    entry_type: 'food_text',
    date: '2026-05-06',
    total_calories: 310,
    total_weight_grams: 350,
    items: [{ ratio: 100, intake: 100, nutrients: { calories: 150, fiber: 1.5, ironMg: 1 } }, {}],
  });
  expect(request).not.toHaveProperty('image_path');
});

test('a typed macro brings the energy along, and steps to and fro lead back to it', () => {
  // With protein and carbs at 4 kcal per gram and fat at 9, the energy is 10 × 4 + 20 × 4 + 5 × 9
  // = 165 instead of 300.
  const corrected = withText(noodles, 'fat', '5');
  const [item] = textRecordRequest(meal([heavier(heavier(corrected, -70), 70)])).items;
  expect(item).toMatchObject({ weight: 200, nutrients: { calories: 165, fat: 5, protein: 10, fiber: 3 } });
});

test.each([
  ['name', '  ', '名称不能为空'],
  ['fat', '', '请输入不小于 0 的数字'],
  ['fat', '.', '请输入不小于 0 的数字'],
  ['fat', '0', undefined],
] as const)('for %s %j is answered with %s', (field, text, complaint) => {
  expect(complaintAboutText(field, text)).toBe(complaint);
});

/**
 * This share differs from the 100 in found, which is what silences a weight change made along with
 * it.
 */
const eaten = { ...noodles, ratio: 80 };
test.each([
  ['nothing', noodles, undefined],
  ['the name', withText(noodles, 'name', '牛腩面'), 'nutrition_mismatch'],
  ['a macro and the weight', heavier(withText(noodles, 'fat', '5'), 10), 'nutrition_mismatch'],
  ['the weight', heavier(noodles, 10), 'weight_mismatch'],
  ['the share', eaten, undefined],
  ['weight and share', heavier(eaten, 10), undefined],
])('of %s corrected the analysis is told: %#', (_, item, kind) => {
  expect(feedbackOn(meal([item, milk]), found)?.feedback_type).toBe(kind);
});
