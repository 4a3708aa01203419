import { conditionsFor } from '../../body/conditions';
import { healthProfile } from '../../body/healthProfile';
import { reasonAgainst } from '../../food/avoidedFoods';
import { dietFor } from '../../food/personalDiet';
import type { PersonalContext } from '../../server/context';
import { ageTold, NAMES_OF_GROWING } from './ages';
import type { Asked } from './asked';
import { clashOf, holds, type Eater } from './clashOf';
import { SENDS_NOW } from './danger';
import type { Clash } from './facts/clashes';
import { plainly, withFoods } from './facts/facts';
import { KINDS } from './facts/kinds';
import { SPOILT, wantedIn } from './foodAnswer';
import { asksOtherThan } from './knownAnswer';
import { isMadeWithout } from './leftOut';
import { measuredValue } from './measuredValue';
import type { Said } from './reading';
import { sinceOperation } from './sinceOperation';
import { withThem } from './theirs';
import { ALLOWS, PERMITS } from './verdicts';
import { eatersIn, ofChild } from './whoEats';

/** What the profile tells of somebody, and what their notes tell of a child. */
export function ownIn(context: PersonalContext) {
  const profile = healthProfile(context);
  const told = profile.health_condition ?? {};
  const [ownNotes, ofTheChild] = ofChild(told.health_notes ?? '');
  const known = (health_condition: typeof told) =>
    conditionsFor({ ...profile, health_condition }, { today: context.today() });
  const conditions = known({ ...told, health_notes: ownNotes });
  const own = [
    withThem(conditions),
    ...(told.medical_history ?? []),
    ...(told.diet_preference ?? []),
    conditions.isThin && conditions.weightGoal !== 'muscle_gain' ? '体重偏低' : '',
    conditions.growing ? NAMES_OF_GROWING[conditions.growing] : '',
  ].join(' ');
  return { own, conditions, ofTheChild, child: ofTheChild && withThem(known({ health_notes: ofTheChild })) };
}

function eatersOf(context: PersonalContext, text: string): (Eater & { isNursed?: boolean })[] {
  const { own, conditions, ofTheChild, child } = ownIn(context);
  const { mine, theirs } = eatersIn(text);
  // "分她几颗" is said of the child that the notes name.
  const age = ageTold(/[他她]/.test(theirs) ? `${theirs} ${ofTheChild}` : theirs, [ofTheChild]);
  const since = (has: string) => `${has} ${sinceOperation(has)}`;
  return [
    {
      has: since(`${theirs} ${age} ${age ? child : ''}`),
      // "爆米花，分她几颗"
      eats: /[给喂分][他她]/.test(theirs) ? text : theirs,
    },
    { has: since(`${own} ${mine}`), eats: wantedIn(mine) },
    ...(child && conditions.has.has('nursing') ? [{ has: child, eats: mine, isNursed: true }] : []),
  ];
}

const FORBIDS_IT =
  /^[^。]{0,24}?(?:不行|不能|别|先停|停掉|先忍|一[口滴颗粒]也?(?:都)?不|避开)(?!搅|放冰|洗|切|煮|急着|怕|慌|[吃喝]多)/;
const LIMITS_IT = /^[^。]{0,12}?(?:少[吃喝]|别|先停|不行|一天别超过|隔)/;
const KEEP_APART = '要隔开';
const KEEPS_APART = /^[^。]*(?:别一起|[隔错]开|隔[\d一两三四]|空腹|白吃|挡住|拦住)/;
const isStrict = (says: string) => /^(?:不行|绝对不行|别(?![^，。]*(?:天天|顿顿|常))|先别|先停)/.test(says);

/** "先别碰。你有蚕豆病，蚕豆不适合。" says neither why nor what else. */
const SAYS_LITTLE = /^先别碰。你[^。]*不适合。$/;

/** Whether an answer already says so, and of the same food. */
function hasHeard(answer: string, { says, saysAfter, what }: Clash, { text, topic }: Asked) {
  if (says.startsWith(KEEP_APART)) return KEEPS_APART.test(answer);
  const named = what.all[0]!.filter((word) => plainly(text).includes(word));
  // "多半有，传统辣白菜要放虾酱，别吃": whoever asks with an allergy mostly hears why first.
  if (saysAfter && !HAS_SOME.test(answer) && FOR_THE_ALLERGIC.test(answer)) return true;
  const isOfIt = topic === 'complaint' || holds(plainly(answer), named);
  const isNo = FORBIDS_IT.test(answer) && !HAS_SOME.test(answer);
  return isOfIt && !SAYS_LITTLE.test(answer) && (isStrict(says) ? isNo : LIMITS_IT.test(answer));
}

const FOR_THE_ALLERGIC = /^你对[^，。]+过敏|(?:别[吃喝碰点]|先停).*(?:过敏|嘴肿|起疹).*120/;

/** Beside a no nobody is told to have a little. */
const HAS_SOME = new RegExp(
  `${ALLOWS.source}|${PERMITS.source}|^(?:少[吃喝]|好是好|是好)|^[^。]{0,20}(?<!不)(?:可以|能[吃喝])`,
);

/** Whoever is in danger hears of nothing else first. */
export const SENDS_TO_HELP = new RegExp(
  `${SENDS_NOW.source}|^[^。]{0,30}(?:120|急诊)|^[^。]{0,12}(?:今天|现在)[^。]{0,12}(?:医院|医生|科|门诊)`,
);

/** "昨晚喝了点酒，今天大脚趾肿了" first wants to know what to do. */
const TOO_LATE = /酒/;

const HAD = /[吃喝](?:了|过|完)[^，。？！\s]{1,12}[，。！\s]/;
/** "吃虾会起疹子" and "以前吃了虾嘴肿" tell of an allergy, not of one at work. */
const JUST_HAD = /^(?!.*(?:以前|小时候|会[起长发肿痒])).*(?:刚[吃喝]|[吃喝](?:了|完))/;
const REACTS = /[肿痒喘]|疹|疙瘩|风团|[嗓喉][^，。？！]{0,3}[紧哑]|嘴[^，。？！]{0,2}麻/;
const CALMS = /^(?!先?别|能|可以)[^。]*.*(?:过敏|嘴肿).*120/;
const FEELS = /[疼痛晕肿痒咳喘吐疹闷慌麻]|难受/;
const MAKES =
  /(?:怎么|咋|如何)[^，。？！\s]{0,2}(?:做|煮|炖|炒|蒸|洗|泡|切|剥|腌|挑|收拾|存|放|调|煲|打|拌)|咋整|几分钟/;
const THROUGH_MILK = '你吃的会进到奶里，宝宝也跟着吃到。';
const FOR_OTHERS = '做给别人的话：';

/**
 * "满杯西柚，少冰" of somebody with another's kidney: what they have to know and the answer doesn't say comes first, or
 * instead of an answer that would have them take it.
 */
export function withClash(context: PersonalContext, asked: Asked, { text: answer, isAll }: Said) {
  const { text, topic, conditions } = asked;
  // "这几天顿顿一大盆，吃多了吗": where no record holds it, the diary has told nothing.
  const isUnrecorded = answer.includes('记录里没有') && holds(text, KINDS.get('常吃')!);
  if (isAll && !isUnrecorded) return undefined;
  if (SENDS_TO_HELP.test(answer)) return undefined;
  if (conditions.avoids.some(({ food }) => isMadeWithout(text, reasonAgainst(food)))) return undefined;
  for (const eater of eatersOf(context, text)) {
    const clash = clashOf(eater);
    if (!clash || SPOILT.test(text) || (!isStrict(clash.says) && asksOtherThan(text))) continue;
    // "吃了宫保鸡丁身上起疹子" isn't told to leave it.
    if (clash.saysAfter && JUST_HAD.test(text) && REACTS.test(text) && !CALMS.test(answer))
      return clash.saysAfter;
    // "中午吃了热干面，晚上吃点啥" asks for none.
    if (clash.saysAfter && HAD.test(text)) continue;
    const isSaid = hasHeard(answer, clash, asked) && (!eater.isNursed || /宝宝|孩子/.test(answer));
    if (isSaid) return answer;
    const says = withFoods(clash.says, (food) => dietFor(conditions).allowsName([food]));
    const first = `${eater.isNursed ? THROUGH_MILK : ''}${says}`;
    // "转氨酶76严重不，平时也就周末喝点酒" asks for the value.
    if (measuredValue(text) || (topic === 'complaint' && TOO_LATE.test(says))) return `${answer}${first}`;
    if (HAS_SOME.test(answer)) return first;
    if (topic === 'complaint' && FEELS.test(text)) return `${first}${answer}`;
    if (topic === 'kitchen' && MAKES.test(text)) return `${first}${FOR_OTHERS}${answer}`;
    return says.startsWith(KEEP_APART) ? `${first}${answer}` : first;
  }
  return undefined;
}
