/*
 * Checks that withoutSent cuts a sent beginning and the blanks after it, and leaves a rewritten
 * text whole.
 */
import { withoutSent } from './feedbackModel';

test.each([
  ['一直转圈', '一直转圈', ''],
  ['一直转圈 还有卡顿', '一直转圈', '还有卡顿'],
  ['换了一个问题', '一直转圈', '换了一个问题'],
])('%s, of which %s was sent, leaves "%s"', (text, sent, left) => {
  expect(withoutSent(text, sent)).toBe(left);
});
