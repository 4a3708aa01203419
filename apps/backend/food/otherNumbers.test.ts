/*
 * Tests withoutOtherNumbers both ways: examples from OTHER_NUMBERS must lose their digits and
 * numerals, while texts that count food must come back unchanged.
 */
import { OTHER_NUMBERS, withoutOtherNumbers } from './otherNumbers';

const examples = OTHER_NUMBERS.trim()
  .split('\n')
  .map((line) => line.split(/\s+/)[1]!);

test.each(examples)('"%s" counts no food', (example) => {
  expect(withoutOtherNumbers(example)).not.toMatch(/[\d一二两三四五六七八九十]/);
});

test.each(['两块三文鱼', '三十碗面', '一点五碗米饭', '两千层饼', '八个月饼', '三片', '吃了12块'])(
  '"%s" counts food',
  (text) => {
    expect(withoutOtherNumbers(text)).toBe(text);
  },
);
