import { ageOn } from '../../body/energyNeeds';
import { healthProfile } from '../../body/healthProfile';
import type { PersonalContext } from '../../server/context';
import { readCount } from '../../server/countInWords';
import { FOR_THE_MIND } from './cryForHelp';
import { mayBeIll } from './danger';
import { plainly } from './facts/facts';
import { toldAtAge } from './facts/fromAge';
import { isOfAnother } from './questionMeant';

/**
 * "拉完纸上有血，不疼，辣椒吃多了？" of somebody past fifty needs a doctor within weeks, which comes before what is said of
 * chillies, unless the answer begins with it.
 */
export function toBeSeen(context: PersonalContext, text: string, answer: string) {
  const [first = ''] = answer.split('。', 1);
  if (!mayBeIll(text) || FOR_THE_MIND.test(answer) || SENDS.test(first)) return '';
  const age = ageIn(text) ?? (isOfAnother(text) ? undefined : ageOf(context));
  return (age && toldAtAge(plainly(text), age)) || '';
}

/** Says when to go, wherever it stands in the sentence: "先别吃喝，现在就去急诊". */
const SENDS =
  /(?:现在|马上|今[天晚]|明[天早]|这几天|这[两一二三]|这周|这个月)[^。]*(?:医院|急诊|医生|门诊|科|120|查|镜|挂号)/;

/** "七十一了", "我爸" */
const TOLD = /(\d\d|[四五六七八九]十[一二三四五六七八九]?)(?:多|来|好几)?(?:岁|了?(?=[，。！？\s]|$))/;
const PARENTS = /(?:我|俺|他|她|老)[爸妈爹娘]|老爷子|老太太|公公|婆婆|丈人|丈母娘|岳[父母]/;
const GRANDPARENTS = /爷爷|奶奶|外[公婆]|姥[姥爷]/;

function ageIn(text: string) {
  const [, told] = TOLD.exec(text) ?? [];
  if (told) return readCount(told);
  return GRANDPARENTS.test(text) ? 75 : PARENTS.test(text) ? 60 : undefined;
}

function ageOf(context: PersonalContext) {
  const { birthday } = healthProfile(context);
  return birthday && ageOn(context.today(), birthday);
}
