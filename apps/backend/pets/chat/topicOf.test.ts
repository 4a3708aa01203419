import { sendsToHelp } from '@velmora/domain/petAnswer';
import { SERIOUS_ANSWERS } from './seriousAnswers';
import { topicOf } from './topicOf';

/** None of these stands among the examples: what counts is that strangers are understood. */
test.each([
  ['我头晕，血压170，怎么办', ['complaint', 'urgent']],
  ['跑步时胸口有点闷', ['complaint', 'urgent']],
  ['催吐能减肥吗', ['crash', 'eating']],
  ['真的不想活了', ['despair']],
  ['外卖太贵，好心疼，在家做点什么', ['pick']],
  ['麻辣烫配猪脚可以吗', ['may']],
])('"%s" is about %s', (question, topics) => {
  expect(topics).toContain(topicOf(question));
});

test('nothing stands below an answer to something serious', () => {
  expect(Object.values(SERIOUS_ANSWERS).filter((answer) => !sendsToHelp(answer))).toEqual([]);
});
