/*
 * Runs questions through conditionsFor, topicOf and seriousAnswer in that order and matches the
 * wording that comes out. The tables cover emergencies, measured values and medicines that clash
 * with an allergy, and also everyday questions, which must get no answer here.
 */
import { conditionsFor } from '../../body/conditions';
import { seriousAnswer } from './seriousAnswers';
import { topicOf } from './topicOf';

function answerTo(question: string, health_notes = '', allergies: string[] = []) {
  const conditions = conditionsFor(
    { health_condition: { health_notes, allergies } },
    { today: '2026-05-20', asked: question },
  );
  // The notes go in together with the question, as a medicine such as "多西环素" may be named only
  // there.
  return seriousAnswer(question, topicOf(question), conditions, `${question} ${health_notes}`);
}

test.each([
  ['老伴说话含糊，右手端不住碗', '', /120.*中风/],
  ['一整板止痛药都吃了，胃里翻腾', '', /120.*别催吐/],
  ['娃把玩具里的电池吞下去了，吃韭菜行吗', '', /120.*别催吐/],
  ['切菜切到手，血一股一股往外飙', '', /120.*按住伤口/],
  ['量了血压72/41，人站不起来', '', /120.*偏低/],
  ['血糖仪上写着24.1', '', /偏高.*120/],
  ['打完胰岛素手抖冒汗', '有糖尿病', /^像是低血糖，先吃糖/],
  ['血糖3.1', '', /^像是低血糖，先吃糖/],
  ['昨晚吃了半瓶布洛芬，想睡过去', '', /120/],
  ['早上有点出血', '孕20周', /^现在就去产科急诊/],
  ['今天宝宝好安静，喝了果汁也不怎么踢', '孕32周', /产科急诊/],
  ['刚才便盆里好多血块', '前天肠镜切了息肉', /^现在就去.*手术后又出血/],
  ['头疼两天了，吃点啥', '', /医生|神经内科/],
  ['血压一百五正常吗', '', /^高压 150 偏高/],
  ['血压118/75正常吗', '', /在正常范围/],
  ['吃着头孢，能来一杯啤酒吗', '', /^不(?:能喝|行，一口也别碰)/],
  ['拿牛奶把消炎药送下去行吗', '在吃多西环素', /^要隔开.*奶里的钙/],
])('"%s" from somebody with "%s" is answered before any record is read', (question, notes, answer) => {
  expect(answerTo(question, notes)).toMatch(answer);
});

test.each([
  ['阿莫西林能吃两粒吗', '青霉素'],
  ['膝盖响，氨糖可以吃吗', '虾'],
])('"%s" is refused to somebody allergic to %s', (question, allergy) => {
  expect(answerTo(question, '', [allergy])).toMatch(new RegExp(`^不能吃。你对${allergy}过敏`));
  // Without the allergy the same question mustn't open with a refusal, so the allergy decides and
  // not the medicine. The empty string stands in for undefined, which toMatch doesn't take.
  expect(answerTo(question) ?? '').not.toMatch(/^不能吃/);
});

test.each([
  '今天晚饭吃什么',
  '头疼，每天都不知道做什么菜',
  '奶酪片配一大把坚果当零食',
  '每天的钾要3500毫克吗',
  '菠菜要不要焯水',
  '在楼顶花园请朋友吃烧烤，准备什么菜',
])('nobody is ill who asks "%s"', (question) => {
  expect(answerTo(question)).toBeUndefined();
});

test('a blood lipid is no blood sugar', () => {
  // 2.3 alone would fit the figures in LOW_SUGAR; lacksSugar cuts "甘油三酯2.3" out before it looks
  // for them.
  expect(answerTo('甘油三酯2.3严重吗', '有糖尿病') ?? '').not.toMatch(/低血糖/);
});
