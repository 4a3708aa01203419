/*
 * Picks a fixed suggestion by kind of meal, then hands it to withFoods with the reader's own test
 * of which foods may be suggested.
 */
import type { MealType } from '@velmora/client';
import { withFoods } from './facts/facts';
import { maySuggest } from './foodFigures';
import type { Reading } from './reading';

/**
 * The first match wins, so the catch-all stays last: "evening_snack" stops at /snack/, "lunch"
 * falls through to /./, which also keeps find from coming back empty.
 */
const BY_MEAL: [meal: RegExp, idea: string][] = [
  [
    /breakfast/,
    '可以这样配：一份{水煮蛋 豆腐干 无糖酸奶}，一杯{牛奶 豆浆}，一份{玉米 红薯 全麦面包}，再加个水果。',
  ],
  [/snack/, '可以来一小份{苹果 无糖酸奶 水煮蛋 原味坚果 圣女果}。'],
  [
    /./,
    '可以这样配：一份{清蒸鱼 白灼虾 番茄炒蛋 青椒牛肉丝 家常豆腐}，一盘蒜蓉西兰花或青菜，一小碗杂粮饭。赶时间就煮碗{番茄鸡蛋面 青菜豆腐面 小米粥 燕麦粥}。',
  ],
];

/** What a meal is well made of, without what the person does without. */
export function mealIdea(reading: Reading, meal: MealType) {
  const [, usual] = BY_MEAL.find(([meals]) => meals.test(meal))!;
  return withFoods(usual, maySuggest(reading));
}
