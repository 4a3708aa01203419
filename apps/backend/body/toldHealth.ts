import { saysNothing } from '@velmora/domain/saysNothing';
import { MATTER_RULES, type MatterRule } from './healthMatters';

export interface ToldHealth {
  matters: MatterRule[];
  /** Foods that the words rule out, in those words. */
  allergies: string[];
  dislikes: string[];
  /** What may bear on eating, but no rule knows how. */
  unknown: string[];
}

const FOOD = '([^，,。；;！!？?\\s我对吃喝]{1,16}?)';
const REACTION = '(?:起|长|出)?(?:[红湿]?疹|[发浑全]?身?痒|肿|拉肚子|腹泻|吐|胀气?|喘|不舒服)';

/** "对虾轻度过敏", "一吃芒果就起疹子", "花生碰都不能碰" */
const ALLERGIC = [
  new RegExp(
    `(?:对|吃|喝|有)?${FOOD}(?:重度|轻度|严重|轻微|有点|有些|都|会|也)*(?:过敏(?![性体原])|不耐受?)`,
    'g',
  ),
  new RegExp(`一?[吃喝碰](?:了|到)?${FOOD}(?:就|会|后|容易|浑身|全身|嘴巴?|喉咙)*${REACTION}`, 'g'),
  new RegExp(`${FOOD}(?:碰都|一口都?|一点都?)不能[碰吃]`, 'g'),
];
const REFUSED =
  /(?:从?不(?:爱|喜欢|想|能|可以|敢)?[吃喝碰]|吃不了|忌(?!口)|忌口|讨厌)([^，,。；;！!？?\s]{1,12})/g;
const NO_FOOD = /[饭餐药水]$|^(?:得|了|下|饱|完|多|太|胖)|东西|主食/;

const CLAUSES = /[，,。；;、！!？?\n]+|但是?/;
const DENIED = /^[我目前现在也]*(?:没有?|无|不是|未|否认|排除|不再)|(?<!不)正常|不[高低]|痊愈|断.?[奶乳]/;
const OF_OTHERS =
  /爸|(?<![准宝]妈?)妈|父亲|母亲|爷爷|奶奶|外[婆公]|公公|婆婆|姥|老[公婆]|丈夫|妻子|媳妇|爱人|家族|家[人里]|遗传/;

/** Ask nothing of what one eats, or what everybody had better eat anyway. */
const PLAIN =
  /(?:颈椎?|腰椎?|肩膀?|膝盖?|脚|腿)(?:[疼痛酸]|不好|扭伤)|(?:膝盖?|半月板|阑尾|眼睛?|疝气|扁桃体|智齿|痔疮)[^，]{0,4}(?:手术|伤)后?|(?:乳腺|乳房|肺部?)[^，]{0,2}(?:结节|增生)|(?:过敏性)?鼻炎|咽炎|颈椎病?|腰椎(?:病|间盘突出)?|腰肌劳损|近视|散光|脚气|湿疹|荨麻疹|痔疮|静脉曲张|脱发|痘|肩周炎|便秘|失眠|焦虑|痛经|更年期|骨质疏松|前列腺增生|哮喘|多囊(?:卵巢)?(?:综合征)?|(?:子宫)?肌瘤|囊肿|息肉|避孕药|过敏体质|备孕/g;

/** A wide net: who is ill in a way that no rule knows had better ask a doctor once too often. */
const SOUNDS_ILL =
  /病|炎|癌|瘤|症|结[石节]|手术|切除|(?<!山)药|[疼痛晕肿血泻麻咳喘]|(?<!备)孕|溃疡|障碍|失常|衰竭|移植|支架|起搏|造口|骨折|癫痫|中风|瘫|抑郁|风湿|脊柱|狼疮|帕金森|阿尔茨|贫血|心慌|吞咽|阳性|治疗|化验|医院|住院|透析|不舒服|偏[高低]|超标|异常|转氨酶|地贫|梗|不知道?为什么|找不到原因|[肝胆脾胰肺肾肠脑颤]|心[脏律率]|胃|甘油三酯|胆固醇|华法|[匹西]林|沙班|格雷|泼尼松|西汀|唑仑|单抗|激素|抗凝|HIV|[康硝]唑|异维|贲门|弛缓|第[\d一二三四五六七八九十]+天|尿酸|血[糖脂压]/i;

/** Doctors write LDL, CKD and COPD. */
const MEDICAL_LETTERS = /(?<![A-Za-z])(?!BMI|HIIT|APP|IT|HR|VIP|PPT)[A-Z]{2,}/;

/** Whoever has a known illness takes something for it. */
const TREATED = /(?:吃|服|用|喝)(?:着|了)?药|药物控制/;

/** All ways to tell of each, put together once. */
const SIGNS = MATTER_RULES.map((rule) => {
  const names = rule.values?.source;
  return {
    rule,
    words: new RegExp(rule.words.source, 'gu'),
    high: names && new RegExp(`高(${names})(?:血?症)?|(${names})[^不]{0,4}高`),
    // "尿酸500多", "血压 150/95"
    measured: names && new RegExp(`(${names})\\D{0,4}(\\d+\\.?\\d*)`),
  };
});

export type Telling = 'illness' | 'note' | 'question';

function readClause(clause: string, telling: Telling) {
  const notable = clause.replace(PLAIN, '');
  // "痛风和肺癌": what is left once the known is taken out has to be looked at, too.
  let rest = notable;
  const matters = SIGNS.flatMap(({ rule, words, high, measured }) => {
    if (notable.match(words)) {
      rest = rest.replace(words, '');
      return [rule];
    }
    const [told, one, other] = (high && notable.match(high)) ?? [];
    const [number, name, value] = (measured && notable.match(measured)) ?? [];
    const isAbove = Number(value) > (rule.above ?? Infinity);
    const found = one ?? other ?? (isAbove ? name : undefined);
    if (!found) return [];
    rest = rest.replace(told ?? number!, '');
    return [{ ...rule, because: `${found}偏高` }];
  });
  const isListedIllness = telling === 'illness' && rest === clause;
  const asksDoctor =
    isListedIllness ||
    SOUNDS_ILL.test(rest) ||
    MEDICAL_LETTERS.test(rest) ||
    matters.some(({ askDoctor }) => askDoctor);
  return { matters, unknown: asksDoctor ? [clause] : [] };
}

/** What somebody's own words say of their health. A question may be asked for somebody else. */
export function readHealth(text: string, telling: Telling): ToldHealth {
  const named = (patterns: RegExp[]) =>
    patterns
      .flatMap((pattern) => [...text.matchAll(pattern)])
      .map(([, food]) => food!)
      .filter((food) => !/^[没无不]/.test(food));
  const clauses = [...ALLERGIC, REFUSED]
    .reduce((rest, pattern) => rest.replace(pattern, '，'), text)
    .split(CLAUSES)
    .map((clause) => clause.trim())
    .filter((clause) => clause && !saysNothing(clause) && !DENIED.test(clause))
    .filter((clause) => telling === 'question' || !OF_OTHERS.test(clause))
    .map((clause) => readClause(clause, telling));
  const matters = clauses.flatMap((clause) => clause.matters);
  return {
    matters,
    allergies: named(ALLERGIC),
    dislikes: named([REFUSED]).filter((food) => !NO_FOOD.test(food)),
    unknown: clauses
      .flatMap(({ unknown }) => unknown)
      .filter((clause) => !(matters.length && TREATED.test(clause))),
  };
}
