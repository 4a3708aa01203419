/*
 * Checks what remains of a question without its foods and usual words, and whether known ways of
 * asking cover that remainder.
 */
import { besidesFood, hasHeardOf } from './besidesFood';

// 天 is a usual word, so 后天 leaves 后 and a gap.
test.each([
  ['能吃个苹果吗', ''],
  ['牛油果可以天天吃吗', ''],
  ['蛋糕掉地上能吃吗', '掉地'],
  ['后天做胃镜，明天晚饭喝白粥可以吗', '后 做胃镜'],
])('of "%s" a card doesn’t think of "%s"', (question, told) => {
  expect(besidesFood(question)).toBe(told);
});

test.each([
  ['蛋糕掉地上一秒捡起来能吃吗', ['掉地上的东西能吃吗', '饼干掉地上捡起来吃行吗'], true],
  ['腰椎间盘突出能吃豆腐吗', ['腰椎间盘突出能跑步吗', '腰突能不能慢跑'], false],
  ['来月经可以喝椰子水吗', ['椰子水补水好吗', '椰子水能天天喝吗'], false],
])('"%s" is answered by %j: %s', (question, asks, isHeard) => {
  expect(hasHeardOf(question, asks)).toBe(isHeard);
});
