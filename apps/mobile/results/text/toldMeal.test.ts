/*
 * Pins down how a picked food joins the description and what text is sent for analysis.
 */
import { MOST_WORDS, nothingTold, textRequest, withFood } from './toldMeal';

test.each([
  ['', '米饭'],
  ['  ', '米饭'],
  ['面条  ', '面条、米饭'],
])('%j with a bowl of rice is %j', (description, longer) => {
  expect(withFood(description, '米饭')).toBe(longer);
});

test('a food that no longer fits is not cut in half', () => {
  // These 498 characters, the separator and the three of 鸡胸肉 would make 502, over the limit of
  // 500.
  const full = '面'.repeat(MOST_WORDS - 2);
  expect(withFood(full, '鸡胸肉')).toBe(full);
});

test.each([
  [' 牛肉面 ', ' 一碗 ', '牛肉面\n数量：一碗'],
  ['牛肉面', '  ', '牛肉面'],
])('%j and the amount %j are sent as %j', (description, amount, text) => {
  // Passed separately, because nothingTold has neither a meal type nor an engine.
  const settled = {
    mealType: 'lunch',
    engine: 'ai_direct',
    date: '2026-05-06',
    suggestRatio: false,
  } as const;
  expect(textRequest({ ...nothingTold, description, amount }, settled)).toMatchObject({
    text,
    dietGoal: 'none',
    activityTiming: 'none',
    preciseMicronutrients: true,
    suggestRatioEnabled: false,
  });
});
