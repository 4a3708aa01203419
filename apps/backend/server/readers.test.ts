/*
 * Checks that `text` shortens runs of blank lines, even those holding only invisible signs.
 */
import { text } from './readers';

test.each([
  ['看着真香\n\n\n\n\n怎么做的？', '看着真香\n\n怎么做的？'],
  ['米饭\n鸡蛋\n\n牛奶', '米饭\n鸡蛋\n\n牛奶'],
  ['一\r\n\r\n\u200b\r\n \r\n二', '一\r\n\r\n二'],
])('of several blank lines one stays: %j', (sent, kept) => {
  expect(text(sent)).toBe(kept);
});
