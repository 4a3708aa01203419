import { saysNothing } from '@velmora/domain/saysNothing';
import { MATTER_RULES, type MatterRule } from './healthMatters';
import { MEDICAL_LETTERS, PLAIN_ILLS, SOUNDS_ILL } from './illnessWords';

interface ToldHealth {
  matters: MatterRule[];
  /** Foods that the words rule out, in those words. */
  allergies: string[];
  dislikes: string[];
  /** What may bear on eating, but no rule knows how. */
  unknown: string[];
}

/** Stands between what is said of it. */
const FOOD = '([^，,。；;！!？?\\s我对吃喝就]{1,16}?)';
const REACTION = '(?:起|长|出)?(?:[红湿]?疹|[发浑全]?身?痒|肿|拉肚子|腹泻|吐|胀气?|喘|不舒服|犯)';

/** "对虾轻度过敏", "一吃芒果就起疹子", "花生碰都不能碰" */
const ALLERGIC = [
  new RegExp(
    `(?:对|吃|喝|有)?${FOOD}(?:重度|轻度|严重|轻微|有点|有些|都|会|也)*(?:过敏(?![性体原])|不耐受?)`,
    'g',
  ),
  new RegExp(
    `一?[吃喝碰](?:了|到)?${FOOD}(?:就|会|后|容易|浑身|全身|嘴巴?|喉咙|舌头|嘴唇|嗓子)*${REACTION}`,
    'g',
  ),
  new RegExp(`${FOOD}(?:碰都|一口都?|一点都?)不能[碰吃]`, 'g'),
];
/** In a question a story may go on so: "吃了头孢拉肚子，能停吗". */
const ALWAYS = /一[吃喝碰][^，,。；;！!？?]*就/;

const REFUSED =
  /(?:从?不(?:爱|喜欢|想|能|可以|敢)?[吃喝碰]|吃不了|忌(?!口|[吗么不嘛]|什么|啥)|忌口|讨厌|怕(?=[辣酸腥]))([^，,。；;！!？?\s]{1,12})/g;
const NO_FOOD =
  /^菜$|^[就她他它我你那这又只光也什啥]|行不行|[疼痛晕困]$|^睡|难受|光[吃喝]|[吧吗啊呀呢嘛]$|[饭餐药水]$|[饭餐].*行|^(?:得|了|下|饱|完|多|太|胖)|东西|主食/;

const CLAUSES = /[，,。；;、！!？?\n]+|但是?/;
const DENIED =
  /^[我目前现在也最近平时都暂已经]*(?:没有?|无|不是|未|否认|排除|不再)|(?<!不)正常|[是都]好的|不[高低]|痊愈|断.?[奶乳]/;
const OF_OTHERS =
  /爸|爹|(?<![准宝]妈?)妈|父亲|母亲|爷爷|奶奶|外[婆公]|公公|婆婆|姥|老[公婆]|丈夫|妻子|媳妇|爱人|[男女]朋?友|朋友|同事|室友|同学|客人|老板|家族|家[人里]|遗传(?!性)/;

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

/** "血糖控制平稳" */
const UNDER_CONTROL = /^[^药术]{0,6}(?:平稳|稳定|达标|良好)$/;

function readClause(clause: string, telling: Telling) {
  const notable = clause.replace(PLAIN_ILLS, '');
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
    const isNormal = rule.above && !isAbove && Number(value) >= (rule.from ?? 0);
    if (!found && isNormal) rest = rest.replace(number!, '');
    if (!found) return [];
    rest = rest.replace(told ?? number!, '');
    return [{ ...rule, because: `${found}偏高` }];
  });
  const isListedIllness = telling === 'illness' && rest === clause;
  const asksDoctor =
    isListedIllness ||
    (SOUNDS_ILL.test(rest) && !UNDER_CONTROL.test(rest)) ||
    MEDICAL_LETTERS.test(rest) ||
    matters.some(({ askDoctor }) => askDoctor);
  // An entry ticked in a list is stored as its key.
  const told = /^[a-z_]+$/.test(clause) ? (matters[0]?.because ?? clause) : clause;
  return { matters, unknown: asksDoctor ? [told] : [] };
}

/** What somebody says of themselves, without what they deny. */
export const ownClauses = (text: string, telling: Telling = 'note') =>
  text
    .split(CLAUSES)
    .map((clause) => clause.trim())
    .filter((clause) => clause && !saysNothing(clause) && !DENIED.test(clause))
    .filter((clause) => telling === 'question' || !OF_OTHERS.test(clause));

/** "以前吃虾从来不过敏" */
const NEVER_ALLERGIC = /[^，,。；;\s]*(?:不|没有?|未|无)(?:会|曾|对[^，,。；;\s]{1,4})?过敏(?!药)/g;

/** What somebody's own words say of their health. A question may be asked for somebody else. */
export function readHealth(said: string, telling: Telling): ToldHealth {
  const text = said.replace(NEVER_ALLERGIC, '，');
  const named = (patterns: RegExp[]) =>
    patterns
      .flatMap((pattern) => [...text.matchAll(pattern)])
      .map(([, food]) => food!)
      .filter((food) => !/^(?:[没无不]|[一两几][口点])/.test(food));
  const rest = [...ALLERGIC, REFUSED].reduce((rest, pattern) => rest.replace(pattern, '，'), text);
  const clauses = ownClauses(rest, telling).map((clause) => readClause(clause, telling));
  const matters = clauses.flatMap((clause) => clause.matters);
  return {
    matters,
    allergies: named(telling === 'question' && !ALWAYS.test(text) ? [ALLERGIC[0]!, ALLERGIC[2]!] : ALLERGIC),
    dislikes: named([REFUSED]).filter((food) => !NO_FOOD.test(food)),
    unknown: clauses
      .flatMap(({ unknown }) => unknown)
      .filter((clause) => !(matters.length && TREATED.test(clause))),
  };
}
