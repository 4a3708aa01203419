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

const ALLERGIC =
  /(?:对|吃|喝)?([^，,。；;！!？?\s我对吃喝]{1,16}?)(?:重度|轻度|严重|轻微|有点|有些|都|会|也)*(?:过敏(?![性体原])|不耐受?)/g;
const REFUSED = /(?:从?不(?:爱|喜欢|想|能|可以|敢)?[吃喝碰]|吃不了|忌口?|讨厌)([^，,。；;！!？?\s]{1,12})/g;
const NO_FOOD = /[饭餐药水]$|^(?:得|了|下|饱|完|多|太|胖)|东西|主食/;

const CLAUSES = /[，,。；;、！!？?\n]+|但是?/;
const DENIED = /^[我目前现在也]*(?:没有?|无|不是|未|否认|排除|不再)|(?<!不)正常|不[高低]|痊愈|断奶/;
const OF_OTHERS = /爸|妈|父亲|母亲|爷爷|奶奶|外[婆公]|姥|老[公婆]|丈夫|妻子|媳妇|爱人|家族|家[人里]|遗传/;

/** Ask nothing of what one eats, or what everybody had better eat anyway. */
const PLAIN_ILLS =
  /(?:乳腺|肺部?)(?:小|微)?(?:结节|增生)|(?:过敏性)?鼻炎|咽炎|颈椎病?|腰椎(?:病|间盘突出)?|腰肌劳损|近视|散光|脚气|湿疹|痔疮|静脉曲张|脱发|痘|肩周炎|荨麻疹|便秘|失眠|痛经|骨质疏松|多囊(?:卵巢)?(?:综合征)?|避孕药/g;

const SOUNDS_ILL =
  /病|炎|癌|瘤|症|结[石节]|手术|切除|(?<!山)药|[疼痛晕肿血]|溃疡|障碍|失常|衰竭|移植|支架|起搏|造口|骨折|哮喘|癫痫|中风|瘫|抑郁|焦虑|激素|治疗|住院|医|[肝胆脾胰心肺肠]/;

/** What people tell of their days, which asks for no doctor. */
const EVERYDAY =
  /爱|喜欢|口味|胃口|饭量|上班|[夜早晚]班|加班|久坐|工作|出差|学生|上学|学校|考试|宿舍|食堂|外卖|做饭|带饭|零食|奶茶|咖啡|喝水|运动|健身|训练|跑|走路|游泳|瑜伽|球|减肥|减脂|减重|瘦|胖|增肌|塑形|身材|备孕|戒烟|睡|熬夜|起床|吃素|素食|清淡|目标|希望|控制|饮食|体重|身高|烟|孩子|宝宝|严重|叶酸|钙|维生素|鱼油|益生菌|蛋白粉/;

const high = ({ values }: MatterRule) =>
  values && new RegExp(`高(${values.source})|(${values.source})[^不]{0,4}高`, 'g');

function mattersIn(clause: string): MatterRule[] {
  return MATTER_RULES.flatMap((rule) => {
    if (rule.words.test(clause)) return [rule];
    const [, before, after] = high(rule)?.exec(clause) ?? [];
    return before || after ? [{ ...rule, because: `${before ?? after}偏高` }] : [];
  });
}

/** "痛风和肺癌": what is left once the known is taken out has to be looked at, too. */
const withoutMatters = (clause: string, matters: MatterRule[]) =>
  matters.reduce(
    (rest, rule) => rest.replace(new RegExp(rule.words, 'gu'), '').replace(high(rule) ?? '', ''),
    clause.replace(PLAIN_ILLS, ''),
  );

/** Whoever has a known illness takes something for it. */
const TREATED = /(?:吃|服|用|喝)(?:着|了)?药|药物控制/;

function readClause(clause: string) {
  const matters = mattersIn(clause);
  const rest = withoutMatters(clause, matters);
  const isKnown = !SOUNDS_ILL.test(rest) && (rest !== clause || EVERYDAY.test(rest));
  const asksDoctor = !isKnown || matters.some(({ askDoctor }) => askDoctor);
  return { matters, unknown: asksDoctor ? [clause.trim()] : [] };
}

/** An illness from the list, a note, a conclusion of a report, a question. */
export function readHealth(text: string, ofOthers = false): ToldHealth {
  const foods = (pattern: RegExp) =>
    [...text.matchAll(pattern)].map(([, food]) => food!).filter((food) => !/^[没无不]/.test(food));
  const clauses = text
    .replace(ALLERGIC, '，')
    .replace(REFUSED, '，')
    .split(CLAUSES)
    .filter((clause) => clause.trim() && !saysNothing(clause) && !DENIED.test(clause.trim()))
    .filter((clause) => ofOthers || !OF_OTHERS.test(clause))
    .map(readClause);
  const matters = clauses.flatMap((clause) => clause.matters);
  return {
    matters,
    allergies: foods(ALLERGIC),
    dislikes: foods(REFUSED).filter((food) => !NO_FOOD.test(food)),
    unknown: clauses
      .flatMap(({ unknown }) => unknown)
      .filter((clause) => !(matters.length && TREATED.test(clause))),
  };
}
