/*
 * Checks that a complaint is traced to the illness somebody has noted, first in causeOf alone,
 * then in the whole answer.
 */
import { backend, me } from '../../testing/eachTest';
import { answerTo } from './answerTo';
import { causeOf } from './comesFrom';
import { EXPLAINED } from './facts/explained';

// Only the first word of the first group is given as the illness, so that word alone must satisfy
// an entry's whole condition.
test.each(EXPLAINED.map((cause) => [cause.who.all[0]![0]!, cause.example, cause]))(
  '%s: %s',
  (has, feels, cause) => {
    expect(causeOf(has, feels)?.sign.says).toBe(cause.sign.says);
  },
);

async function said(health_notes: string, text: string) {
  // The lists are emptied too, so that the notes alone tell what is with them.
  await me.updateHealthProfile({ health_notes, medical_history: [], allergies: [], diet_preference: [] });
  return answerTo(backend.contextOf('13800000001'), { text, range: 'week', closely: false }).text;
}

test.each([
  ['桥本甲减，吃优甲乐', '最近老是累，睡够了也没精神', /^多半是甲状腺.*TSH/],
  ['甲亢', '我咋吃那么多还是瘦', /^多半是甲亢/],
  ['多囊卵巢综合征', '我吃得也不多，为什么就是不瘦', /^多囊/],
  ['甲减，对鸡蛋过敏', '头发掉得厉害吃什么', /^多半是甲状腺(?!.*鸡蛋)/],
])('of "%s" comes "%s"', async (notes, question, answer) => {
  expect(await said(notes, question)).toMatch(answer);
});

test.each([
  ['', '最近老是累，睡够了也没精神', /TSH/],
  ['甲减', '我妈老是掉头发，吃啥好', /TSH/],
  ['甲减', '昨晚没睡，今天好困', /TSH/],
  ['甲亢', '手抖把盐倒多了，怎么补救', /甲功/],
  ['贫血', '坐过山车头晕，吃点啥压一压', /^多半是贫血/],
  // Help comes before the reason.
  ['哮喘', '喘不上气，嘴唇发紫', /^多半/],
  ['骨质疏松', '背疼，两条腿没劲', /^先当是骨质疏松/],
])('"%s" has nothing to do with "%s"', async (notes, question, reason) => {
  // Passes with whatever else is answered, as long as this reason stays out.
  expect(await said(notes, question)).not.toMatch(reason);
});
