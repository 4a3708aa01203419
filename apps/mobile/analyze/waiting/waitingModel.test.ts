/*
 * Pins down the wording of times and the limits at which stages and modes change.
 */
import { currentStage, elapsedText, modeBadge, stagesOf } from './waitingModel';

test.each([
  [59, '59s'],
  [60, '1m'],
  [125, '2m 5s'],
  [3600, '60m'],
])('%i s are shown as %s', (seconds, text) => {
  expect(elapsedText(seconds)).toBe(text);
});

// After 8 seconds the share is 0 but is lifted to 1; 18 / 9 gives 2; 300 / 9 gives 33 and is held
// at 3.
test.each([
  ['已提交', 40, 0],
  ['排队', 40, 0],
  ['网络波动', 40, 1],
  ['处理', 8, 1],
  ['处理', 18, 2],
  ['处理', 300, 3],
])('%s after %i s is stage %i', (label, seconds, stage) => {
  expect(currentStage(label, seconds)).toBe(stage);
});

test.each([
  ['food', 'gemini35_flash', '食材拆分', '普通模式'],
  ['food', 'strict_separate', '食材拆分', '精准分项'],
  ['food', 'standard_web_search', '食物识别', '联网校准'],
  ['food_text', 'strict', '拆分食物', '文字分析'],
] as const)('a %s task in mode %s has the stage %s and the badge %s', (kind, mode, stage, badge) => {
  expect(stagesOf(kind, mode)).toContain(stage);
  expect(modeBadge(kind, mode)).toBe(badge);
});
