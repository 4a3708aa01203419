/*
 * Asks the chat as somebody with a single allergy or intolerance and checks that dishes which may
 * hide it bring a warning, while things that only sound like it do not.
 */
import { backend, me } from '../../testing/eachTest';
import { answerTo } from './answerTo';

test.each([
  ['花生', '楼下新开了家擀面皮，中午来一份行吗', /^先别碰.*花生碎.*120/],
  ['花生', '酸辣粉能吃不', /^先别碰.*花生/],
  ['花生', '凉皮一份多少大卡', /花生碎.*kcal/],
  ['花生', '吃了宫保鸡丁身上起疹子', /^像是过敏.*120/],
  ['虾', '我吃虾会起疹子，食堂的鱼丸能吃吧', /^先别.*虾粉/],
  ['虾', '虾能吃吗', /^先别碰/],
  ['鸡蛋', '炸猪排能吃不', /^先别碰.*炸衣/],
  ['乳糖不耐受', '我喝牛奶就拉肚子，那乳清蛋白粉能喝吗', /不是过敏.*分离乳清/],
  // What only sounds like it.
  ['小麦', '米粉是小麦做的吗', /^能吃.*配料表/],
  ['小麦', '桂林米粉能吃吗', /^先别碰/],
  ['芒果', '芒果味软糖能吃吗，配料表写的食用香精', /能吃.*芒果浆/],
  ['芒果', '芒果能吃吗', /^先别碰/],
  ['牛奶', '奶茶换成燕麦奶可以吗', /^可以/],
])('who is allergic to %s and asks "%s"', async (allergy, text, answer) => {
  // Saved before the context is made, since the answer depends on the allergy in it.
  await me.updateHealthProfile({ allergies: [allergy], medical_history: [], diet_preference: [] });
  const said = answerTo(backend.contextOf('13800000001'), { text, range: 'week', closely: false });
  expect(said.text).toMatch(answer);
});
