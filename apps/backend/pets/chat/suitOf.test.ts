import { conditionsFor } from '../../body/conditions';
import { toldWith } from './reading';
import { suitOf } from './suitOf';

const said = (question: string, health_notes: string) => {
  const profile = { health_condition: { health_notes } };
  const conditions = conditionsFor(profile, { today: '2026-05-20', asked: question });
  const { named, whileIll, other } = suitOf(question, conditions, toldWith(question, conditions));
  return named ?? whileIll ?? other ?? 'nothing';
};

test.each([
  ['the illness told in the profile', '能来碗麻辣烫吗', '痔疮', /^先别吃，辣的/],
  ['the illness told in the question', '我妈刚拔牙，能啃玉米棒吗', '', /^先别吃.*血块/],
  ['the strictest of several', '能吃香蕉吗', '便秘，血钾高', /^不行，里面钾很多/],
  ['a medicine that isn’t what is asked for', '吃着阿莫西林，牛奶能喝吗', '', /^可以，和药隔开/],
  ['a medicine that is asked for', '能吃片布洛芬吗', '胃溃疡', /^不行，止痛药最伤胃/],
  ['a risk to all who are ill', '能炖点人参喝吗', '癫痫', /^先别/],
  ['food that nothing speaks against', '能吃火龙果吗', '痔疮', /^可以。/],
  ['a baby', '宝宝八个月，能吃虾皮吗', '', /^先别给，一岁以内/],
  ['a toddler', '娃两岁半，能喝牛奶吗', '', /^可以，一天 300/],
  ['months that aren’t a child’s age', '怀孕八个月，想吃点苹果，孩子没事吧', '', /^可以，洗净/],
  ['what was examined and is well', '肾功能查过是好的，能吃香蕉吗', '', /^nothing$/],
])('%s decides', (_, question, notes, answer) => {
  expect(said(question, notes)).toMatch(answer);
});
