/*
 * Puts real questions through choiceIn and chosenFor for people made from small health profiles,
 * and checks the wording by pattern. Questions that name only a place, such as a bakery, go
 * through onOffer instead. Most patterns begin with ^, so that they pin which dish is named first
 * and not merely that it occurs.
 */
import { conditionsFor } from '../../body/conditions';
import { choiceIn } from './choiceIn';
import { chosenFor } from './chosenFor';
import { onOffer } from './onOffer';

/**
 * The day is fixed, so that nothing reckoned from it shifts with the date of the test run.
 */
const whoHas = (health_condition: object) => conditionsFor({ health_condition }, { today: '2026-05-20' });

test.each([
  ['nothing', {}, '食堂有土豆牛肉 蒸蛋 凉皮，咋打', /^选土豆牛肉、蒸蛋/],
  ['nothing', {}, '宿舍楼下 粥 手抓饼 肉夹馍 哪个最顶饿', /^选肉夹馍，最顶饱/],
  [
    'an allergy',
    { allergies: ['芝麻'] },
    '麻辣烫 黄焖鸡 塔斯汀 吃哪个',
    /^选黄焖鸡.*芝麻一点都不能沾.*麻辣烫.*里有芝麻/,
  ],
  ['an allergy', { allergies: ['虾'] }, '沙爹牛面 叉烧炒蛋饭 鲜虾云吞 拣边个', /^选叉烧炒蛋饭/],
  ['a diet', { diet_preference: ['纯素'] }, '素米线、鸡汤米线，吃哪碗', /^选素米线(?!.*肉和菜多放)/],
  [
    'an illness',
    { medical_history: ['2型糖尿病'] },
    '红烧牛腩 鸡腿 梅菜扣肉 点哪个',
    /^选鸡腿.*先吃菜.*梅菜扣肉/,
  ],
  [
    'an illness that speaks against what they want',
    { medical_history: ['痛风'] },
    '豆腐、虾仁，补蛋白选谁',
    /^选豆腐/,
  ],
  ['dialysis', { medical_history: ['尿毒症血液透析'] }, '杨桃、苹果，买哪样', /^选苹果.*杨桃对肾有毒/],
  ['a medicine', { health_notes: '在吃头孢' }, '红酒和可乐我喝啥', /^选可乐.*红酒是酒/],
  [
    'a medicine that matters with all of it',
    { health_notes: '长期吃华法林' },
    '菠菜和西兰花炒哪个',
    /^哪样都可以.*差不多/,
  ],
  ['a pregnancy', { health_notes: '怀孕21周' }, '三文鱼寿司 鳗鱼饭 选哪个', /^选鳗鱼饭.*寿司有生的/],
  [
    'what rules all of it out',
    { health_notes: '胆囊切除术后' },
    '锅包肉 酱肘子 哪个能动筷',
    /^这几样都先别吃.*换成.*鱼/,
  ],
  ['what rules all of it out', { medical_history: ['脂肪肝'] }, '啤酒还是白酒', /^这几样都先别喝/],
])('with %s %j "%s" is answered', (_, profile, question, answer) => {
  // Were a question no longer read as a choice, chosenFor would throw on the missing value and the
  // row would fail.
  expect(chosenFor(whoHas(profile), choiceIn(question)!, question)).toMatch(answer);
});

test('of what is nearly as good, what they had yesterday stands back', () => {
  const choose = (lately: string[]) =>
    /^选(苹果|梨)/.exec(
      chosenFor(whoHas({}), { options: ['苹果', '梨'], wanted: 1 }, '苹果还是梨', lately),
    )![1]!;
  // Whichever fruit wins with nothing eaten lately is the one handed back as eaten, so the test
  // doesn't depend on which it is. It does need the two to lie less than EATEN_LATELY apart.
  const usual = choose([]);
  expect(choose([usual])).not.toBe(usual);
});

test.each([
  ['关东煮哪些是我能吃的', { diet_preference: ['纯素'] }, /鱼汤.*都别拿.*玉米/],
  ['关东煮哪个能吃', { allergies: ['虾'] }, /^你能选萝卜.*鱼丸里有虾/],
  ['面包店哪种能买', { allergies: ['鸡蛋'] }, /^你能选法棍、碱水面包、贝果。/],
  ['烧烤摊哪些我可以点', { diet_preference: ['素食'] }, /^你能选烤玉米.*羊肉串/],
  ['关东煮哪个能吃', {}, /^nothing$/],
  ['关东煮能放多久', { allergies: ['虾'] }, /^nothing$/],
])('"%s" of somebody with %j', (question, profile, answer) => {
  // An undefined offer becomes "nothing", so that rows without an answer can be checked by a
  // pattern too.
  expect(onOffer(question, whoHas(profile)) ?? 'nothing').toMatch(answer);
});
