/*
 * Checks how an age is drawn from a question and notes, how advice is reworded for whoever is
 * growing, and what the companion then answers. The last table goes the whole way: it stores a
 * profile, takes a context and asks answerTo.
 */
import { backend, me } from '../../testing/eachTest';
import { ageTold } from './ages';
import { answerTo } from './answerTo';
import { whileGrowing } from './whileGrowing';

// Numbers that are no age must not pass for one: 十月份 is a date, and 还有 before 五个月 makes it a time
// to wait. 二十八岁 is past the last limit, so its name is '', which counts as told and ends the
// search.
test.each([
  ['娃十个月能吃虾皮吗', '', '半岁到一岁'],
  ['娃不爱吃饭怎么办', '宝宝14个月', '一到三岁'],
  ['五岁能吃果冻吗', '', '四到五岁'],
  ['十五岁的儿子能喝咖啡吗', '', '中学生'],
  ['闺女早上不吃早饭', '女儿读高三', '中学生'],
  ['我初三，想减肥', '', '中学生'],
  ['女儿二十八岁，能喝酒吗', '', ''],
  ['儿子十月份结婚，还有五个月，我想瘦十斤', '', ''],
  ['一个月能吃几次火锅', '', ''],
  ['我也想来点', '宝宝14个月', ''],
])('"%s" (%s) is asked for somebody: %s', (question, notes, age) => {
  expect(ageTold(question, notes ? [notes] : [])).toBe(age);
});

test.each([
  ['午饭主食减到一拳头，先吃菜和鱼，咖啡两点前喝。晚上先睡够7小时。', '先吃菜和鱼。晚上先睡够八到十小时。'],
  ['早饭别省，少吃饭会没劲。', '早饭别省，少吃饭会没劲。'],
  ['每天少吃三百大卡。', '每天少吃三百大卡。'],
])('"%s" is told to whoever is growing as "%s"', (says, told) => {
  expect(whileGrowing(says)).toBe(told);
});

/** What the companion says to somebody of such an age. */
async function said(birthday: string, text: string, health_notes = '') {
  await me.updateHealthProfile({ gender: 'female', birthday, height: 160, weight: 51, health_notes });
  return answerTo(backend.contextOf('13800000001'), { text, range: 'week', closely: false }).text;
}

const TEEN = '2009-09-10';
const GROWN = '1990-09-10';

// The lookahead rules words out and the rest demands others. A dot stops at a line break, so these
// judge only the first paragraph, not what answerTo adds after a blank line.
test.each([
  ['a teen gets no bowl for toddlers', TEEN, '', '食堂的螺蛳粉能天天吃吗', /^(?!.*三岁).*一周/],
  ['a child gets one', GROWN, '', '三岁能吃螺蛳粉吗', /三岁以下/],
  ['a teen eats enough', TEEN, '', '怎么瘦大腿', /^(?!.*(?:少三分之一|晚饭后别)).*三餐/],
  ['a grown woman may slim', GROWN, '', '怎么瘦大腿', /^(?!.*青春期).*全身/],
  [
    'a teen sleeps longer and has no coffee',
    TEEN,
    '',
    '吃完午饭眼睛就睁不开',
    /^(?!.*(?:咖啡两点|睡够7)).*八到十小时/,
  ],
  ['a teen takes a medicine by its leaflet', TEEN, '', '感冒灵用可乐冲行不行', /^(?!.*(?:掰半片|儿科))/],
  [
    'nor does a son of 16 drink energy drinks',
    GROWN,
    '儿子16岁',
    '儿子天天喝功能饮料行吗',
    /^别喝，没满十八岁/,
  ],
  ['no honey before one', GROWN, '', '十个月能吃蜂蜜吗', /^别给.*肉毒/],
])('%s', async (_, birthday, notes, question, answer) => {
  expect(await said(birthday, question, notes)).toMatch(answer);
});
