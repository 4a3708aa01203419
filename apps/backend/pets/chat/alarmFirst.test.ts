/*
 * Checks when a warning moves to the front of an answer, and when the answer keeps its order.
 */
import { alarmFirst } from './alarmFirst';

const SAYS = '先别再吃，冷敷，多半一天内退。嘴唇舌头肿、声音哑、喘、反复吐，现在打 120。记下吃了什么。';
const FIRST = /^你说的里面有急的信号：嘴唇舌头肿、声音哑、喘、反复吐，现在打 120。先别再吃，/;

// Neither a denied sign, 没哑, nor one from 上次 may move the warning.
test.each([
  ['吃了螃蟹一身痒，嗓子也哑了', FIRST],
  ['吃了螃蟹身上痒，嗓子没哑', /^先别再吃/],
  ['上次吃螃蟹嗓子哑了，现在身上有点痒', /^先别再吃/],
  ['吃了螃蟹身上痒', /^先别再吃/],
])('"%s" hears of the ambulance first only where it can’t wait', (question, expected) => {
  expect(alarmFirst(SAYS, question)).toMatch(expected);
});

test('Who always feels so isn’t told that it came suddenly', () => {
  const says = '先睡够一周。突然没劲、一边手脚软，现在去急诊。';
  expect(alarmFirst(says, '老觉得没劲儿，浑身发沉')).toBe(says);
});
