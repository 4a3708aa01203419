import { conditionsFor } from '../../body/conditions';
import { seriousAnswer } from './seriousAnswers';
import { topicOf } from './topicOf';

const answerTo = (question: string, health_notes = '') => {
  const conditions = conditionsFor(
    { health_condition: { health_notes } },
    { today: '2026-05-20', asked: question },
  );
  return seriousAnswer(question, topicOf(question), conditions, `${question} ${health_notes}`);
};

test.each([
  ['老伴说话含糊，右手端不住碗', '', /中风.*120/],
  ['一整板止痛药都吃了，胃里翻腾', '', /别催吐.*120/],
  ['打完胰岛素手抖冒汗', '有糖尿病', /^像是低血糖，先吃糖/],
  ['血糖3.1', '', /^像是低血糖，先吃糖/],
  ['早上有点出血', '孕20周', /^怀着宝宝/],
  ['头疼两天了，吃点啥', '', /医生|神经内科/],
  ['血压一百五正常吗', '', /^高压 150 偏高/],
  ['血压118/75正常吗', '', /在正常范围/],
  ['吃着头孢，能来一杯啤酒吗', '', /^不能喝/],
])('"%s" from somebody with "%s" is answered before any record is read', (question, notes, answer) => {
  expect(answerTo(question, notes)).toMatch(answer);
});

test.each([
  '今天晚饭吃什么',
  '头疼，每天都不知道做什么菜',
  '奶酪片配一大把坚果当零食',
  '每天的钾要3500毫克吗',
  '菠菜要不要焯水',
])('nobody is ill who asks "%s"', (question) => {
  expect(answerTo(question)).toBeUndefined();
});
