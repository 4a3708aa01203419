/*
 * Holds onlySoundsGrave to both sides: the examples of real need must not pass as everyday
 * questions, and harmless ones under the same topics must.
 */
import { EXAMPLES } from './examples';
import { onlySoundsGrave } from './soundsGrave';

test.each(['despair', 'eating'] as const)(
  'nobody who tells of %s is taken for somebody with an everyday question',
  (topic) => {
    // Comparing the filtered lines with an empty list makes a failure show the lines themselves.
    expect(EXAMPLES[topic].split('\n').filter((line) => onlySoundsGrave(line, topic))).toEqual([]);
  },
);

test.each([
  ['减脂主食是不是全砍了？一顿没有，心里空落落的', 'despair'],
  ['七分饱是啥感觉', 'despair'],
  ['吃了一顿自助餐，是不是前功尽弃了', 'eating'],
  ['每天吃苹果会不会糖太多', 'crash'],
] as const)('"%s" only sounds like %s', (question, topic) => {
  expect(onlySoundsGrave(question, topic)).toBe(true);
});
