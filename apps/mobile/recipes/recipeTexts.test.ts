/*
 * Pins down how light markup is reduced to plain text, with missing text and the signs in amounts
 * as edge cases.
 */
import { formatRecipeDisplayText, formatRecipeTag } from './recipeTexts';

test.each([
  ['**低脂** 鸡胸肉', '低脂 鸡胸肉'],
  ['# 标题\n- 一\n- 二', '标题 一 二'],
  ['[链接](x) ![图](y)', '链接 图'],
  ['<b>粗</b>体', '粗 体'],
  ['a_b_c ~~旧~~ `码`', 'abc 旧 码'],
  ['先\n```\n代码\n```\n后', '先 后'],
  ['***', ''],
  [undefined, ''],
  // Signs that belong to amounts are no markup.
  ['焖5~10分钟，再烤3~4分钟', '焖5~10分钟，再烤3~4分钟'],
  ['鸡蛋*2，牛奶*1', '鸡蛋*2，牛奶*1'],
])('%j reads %j', (text, shown) => {
  expect(formatRecipeDisplayText(text)).toBe(shown);
});

test('a tag loses the marks that the page sets itself', () => {
  // A lone '#' ends as an empty string, which shownTags then filters out.
  expect(['##  早餐', '#', '**高蛋白**'].map(formatRecipeTag)).toEqual(['早餐', '', '高蛋白']);
});
