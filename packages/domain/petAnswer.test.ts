/*
 * Checks the clues below an answer and the choice of follow-up suggestions by the question's
 * words.
 */
import { buildClues, followUpSuggestions } from './petAnswer';

const week = {
  range: 'week' as const,
  recorded_days: 6,
  avg_calories_per_day: 1641.5,
  total_protein: 512.4,
  total_carbs: 1176,
};

test('clues are the figures of the days, then the points of the answer, four in all', () => {
  // Holds three usable points and one piece too short to keep, with list marks to strip.
  const answer = '- 主食没有跟上训练的节奏；短句。\r\n2. 晚餐有四天完全没有主食。第三个要点也写在这里了。';
  // A surplus of -0.4 rounds to zero, which reads as 高, not 低.
  expect(buildClues({ ...week, cal_surplus_deficit: -0.4 }, answer)).toEqual([
    '最近 7 天有 6 天饮食记录，日均约 1642 kcal',
    '蛋白质 512g，碳水 1176g，脂肪 0g',
    '日均摄入约比 TDEE 高 0 kcal',
    '主食没有跟上训练的节奏',
  ]);
  expect(buildClues({ ...week, range: 'month' }, answer)).toEqual([
    expect.stringContaining('最近 30 天有 6 天'),
    expect.stringContaining('蛋白质'),
    '主食没有跟上训练的节奏',
    '晚餐有四天完全没有主食',
  ]);
  expect(buildClues(undefined, `${answer}${'长'.repeat(45)}`)).toHaveLength(3);
});

// The first matching row wins: a question on both training and sodium gets the micronutrient
// advice.
test.each([
  ['训练前钠要不要补', '先看记录里已有的微量字段'],
  ['训练时碳水够吗', '训练日前一餐优先补主食'],
  ['主食怎么分', '把主食集中到早餐和训练前后'],
  ['减脂卡住了', '先稳定记录 7 天'],
  ['你好', '先选一个最小改动执行 3 天'],
])('after "%s" the first suggestion is "%s"', (question, suggestion) => {
  expect(followUpSuggestions(question)[0]).toBe(suggestion);
});
