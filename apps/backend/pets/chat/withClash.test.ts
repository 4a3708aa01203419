/*
 * Runs whole answers through `answerTo` for a profile that holds nothing but the given notes. One
 * table expects a warning, the other expects that the same kind of warning stays away when the
 * food, the time or the eater doesn't fit.
 */
import { backend, me } from '../../testing/eachTest';
import { answerTo } from './answerTo';

/** What the companion says to somebody with such notes. */
async function said(health_notes: string, text: string) {
  // The lists are emptied so that only the notes can bring a warning, whatever the profile held
  // before.
  await me.updateHealthProfile({ health_notes, medical_history: [], allergies: [], diet_preference: [] });
  return answerTo(backend.contextOf('13800000001'), { text, range: 'week', closely: false }).text;
}

test.each([
  ['a habit', '机械瓣，长期吃华法林', '最近迷上羽衣甘蓝汁，一天一瓶，算养生吧', /^别天天喝.*INR/],
  ['a wish', '肾移植术后，每天吃他克莫司', '满杯西柚 少冰三分糖', /^不行.*排异/],
  ['how much of it', '在吃异维A酸', '我妈寄来一大瓶鱼肝油，一天几粒', /^不行.*中毒/],
  ['what was only taken out', '甲亢', '食堂就海带炖排骨像个菜，海带不吃光捞排骨', /^别吃这一锅/],
  ['for somebody else', '', '老公换过肾，吃他克莫司，今晚给他剥个柚子', /排异|他克莫司|移植/],
  ['through the milk', '哺乳期，宝宝4个月，牛奶蛋白过敏', '下午茶有杨枝甘露，来一杯', /^你吃的会进到奶里/],
])('%s is told what harms', async (_, notes, question, answer) => {
  expect(await said(notes, question)).toMatch(answer);
});

// Only the absence of the warning is checked; what the answer says instead is left open.
test.each([
  ['吃华法林', '蒜蓉空心菜少放点油行不', /INR/],
  ['吃华法林', '青汁盒子能回收吗', /别天天喝/],
  ['以前吃过华法林', '羽衣甘蓝汁一天一瓶', /INR/],
  ['我爸长期吃华法林', '最近迷上羽衣甘蓝汁，一天一瓶', /INR/],
  ['宝宝8个月', '蜂蜜水我自己冲一杯', /肉毒/],
  ['扁桃体切除十年了', '辣条一包解馋', /白膜/],
  ['哺乳期，宝宝3个月', '蛋挞刚出炉，来一个', /进到奶里/],
])('"%s" is no reason to warn who asks "%s"', async (notes, question, warning) => {
  expect(await said(notes, question)).not.toMatch(warning);
});
