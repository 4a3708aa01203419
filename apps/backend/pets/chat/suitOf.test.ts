/*
 * Checks the verdict that suitOf gives on a food or remedy, from a question and the notes in a
 * profile. Both go through conditionsFor and toldWith first, and the patterns mostly fix how the
 * verdict opens, as those first words tell a yes from a no.
 */
import { conditionsFor } from '../../body/conditions';
import { toldWith } from './reading';
import { suitOf } from './suitOf';

const said = (question: string, health_notes: string) => {
  const profile = { health_condition: { health_notes } };
  const conditions = conditionsFor(profile, { today: '2026-05-20', asked: question });
  const { named, whileIll, other } = suitOf(question, conditions, toldWith(question, conditions));
  // What a table names outranks the general word to the ill, and that outranks ordinary food.
  // `whileIll` counts here even where `isIll` is false.
  return named ?? whileIll ?? other ?? 'nothing';
};

// The first column says what decides. A verdict that opens with "不行" has leniency 0 and beats a
// "可以" with 2. "肾功能查过是好的" is cut out by WELL, so it counts as no illness.
test.each([
  ['the illness told in the profile', '能来碗麻辣烫吗', '痔疮', /^先别吃，辣的/],
  ['the illness told in the question', '我妈刚拔牙，能啃玉米棒吗', '', /^先别吃.*血块/],
  ['the strictest of several', '能吃香蕉吗', '便秘，血钾高', /^不行，里面钾很多/],
  ['a medicine that isn’t what is asked for', '吃着阿莫西林，牛奶能喝吗', '', /^可以，和药隔开/],
  ['a medicine that is asked for', '能吃片布洛芬吗', '胃溃疡', /^不行，布洛芬.*溃疡/],
  ['a risk to all who are ill', '能炖点人参喝吗', '肩周炎', /^先别/],
  ['food that nothing speaks against', '能吃火龙果吗', '痔疮', /^可以。/],
  ['a baby', '宝宝八个月，能吃虾皮吗', '', /^先别给，一岁以内/],
  ['a toddler', '娃两岁半，能喝牛奶吗', '', /^可以，一天 300/],
  ['months that aren’t a child’s age', '怀孕八个月，想吃点苹果，孩子没事吧', '', /^可以，洗干净/],
  ['what was examined and is well', '肾功能查过是好的，能吃香蕉吗', '', /^nothing$/],
])('%s decides', (_, question, notes, answer) => {
  expect(said(question, notes)).toMatch(answer);
});

// Timing matters in several of these: "刚做完剖腹产六小时" counts as one day in sinceOperation, which then
// gives all three spans, from "三天内" to "一个月内".
test.each([
  ['健身房送的电解质粉，一天三大瓶行吗', '肾病4期，血钾高', /^不行.*钾/],
  ['能吃布洛芬退烧吗', '登革热第三天', /^不行.*对乙酰氨基酚/],
  ['想吃半片那个壮阳的，可以吧', '装过支架', /^绝对不能吃.*120/],
  ['闺女7岁得水痘，掰半片阿司匹林给她行不', '', /^不能给/],
  ['腐乳配粥可以吗', '在吃利奈唑胺', /^不行.*血压会猛升/],
  ['鼻塞，吃点氨酚伪麻可以吗', '高血压', /^别自己吃/],
  ['朋友给的蛇草粉能喝吗', '淋巴水肿', /^先别吃，它不是普通的食物/],
  ['今天上午做无痛胃镜，出门前喝杯牛奶可以吗', '', /^不行，一口也别吃/],
  ['昨天做完胃镜，能喝粥吗', '', /^可以/],
  ['明天早上胃镜，今晚能吃碗面吗', '', /^今晚可以/],
  ['刚做完剖腹产六小时，能喝牛奶吗', '', /^先别吃，肠子还没醒/],
  ['西柚能吃吗', '吃吡非尼酮', /^先别吃/],
  // What they have holds the name of what they mustn't eat.
  ['能吃米饭吗', '肝硬化', /^可以/],
  ['能吃青菜吗', '蚕豆病', /^可以/],
  ['能喝点水吗', '宝宝4个月', /^nothing|^不行/],
])('"%s" with "%s"', (question, notes, answer) => {
  expect(said(question, notes)).toMatch(answer);
});
