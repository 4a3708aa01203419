import type { Conditions } from '../../body/conditions';
import { readHealth } from '../../body/toldHealth';
import { hasAlcohol, ruledOutBy } from '../../food/avoidedFoods';
import { hidingDishesIn } from '../../food/hiddenIngredients';
import { sumNutrients, type FoodNutrients } from '../../food/nutrients';
import { dietFor } from '../../food/personalDiet';
import { namedInside } from '../../food/phrases';
import { restOfToday, tooLowTarget } from '../../nutrition/dayRest';
import type { PersonalContext } from '../../server/context';
import { askedFoods, type Asked } from './askedFoods';
import { hasHeardOf } from './besidesFood';
import { withFoods } from './facts/facts';
import { cardsIn, isOnCards, namesOf, toldThem } from './foodCards';
import { energyOfEach, LACTOSE_FREE } from './foodFigures';
import { leaveIt } from './leaveIt';
import { allergen, isMadeWithout } from './leftOut';
import { limitBroken, nearLimit } from './limitBroken';
import { MEDICINE } from './medicineNames';
import { toldWith, type Reading, type Said } from './reading';
import { aboutMedicine } from './seriousAnswers';
import { isPlain, isStaple, suitOf } from './suitOf';

/** "咸蛋黄焗南瓜" is no pumpkin: who knows what else is in it. */
const PART_OF_DISH = /[焗炒炸煎烤炖煮拌烧焖卤腌酿蒸酱]$/;

/** Named in a question, these ask for somebody of whom only a doctor knows enough. */
const ILL =
  /血[糖压].{0,6}\d|糖耐|病|炎|癌|瘤|症|手术|术后|结[石节]|甲[亢减]|贫血|溃疡|疱疹|透析|肾|肝硬|心衰|房颤|哮喘|[化放]疗|感冒|发烧|咳|拔.?牙|智齿|缝针|拆线|伤口|疫苗|骨折|支架|移植|中风|癫痫|拉肚|[疼痛晕]|吐(?!司)|(?<![鸭猪毛献]|献了)血(?![压糖脂旺])/;

/** What somebody can't have, leaves out or is well of isn't what they ask for. */
const NOT_MEANT =
  /[吃喝碰]不(?:了|得|惯)[^，。？！\s]{1,4}|我?不吃[肉荤](?=[，。？！\s]|$)|[^，。？！\s]{1,2}味(?=的|儿|气泡)|一?[吃喝碰][^，。？！\s]{1,4}?(?:就|会|老)?(?:起|长|发)?(?:疙瘩|疹|风团|[红发浑]?[肿痒]|拉肚子|窜稀|跑厕所)[^，。？\s]*|[^，。？\s]{1,4}(?:我|俺)?(?:早就?|已经)?戒[了掉]|戒[了掉][^，。？\s]{1,3}|不[吃喝碰](?:[^，。？\s]{1,4})了|我?(?:只|就)?是?对[^，。？]{1,8}?(?:过敏|不耐受?)|[^，。？\s]{1,6}过敏(?:会[^，。？\s]*)?|[^，。？\s]{1,4}(?<!行)不行(?=我?[晓知])|[^，。？\s]*(?:没|老)毛病|[^，。？\s]*没病|当[^，。？\s]{1,3}(?=[吃喝])|不[吃喝要加放蘸](?:汤|皮|酱|蘸料|肥肉|辣椒|辣|油|盐|糖)|[没不][含放加][^，。？\s没不]{1,3}|(?<!有)没有?[^，。？\s事问关什]{1,4}(?=的)/g;

/** "菠菜别忽多忽少，那苹果呢" asks for the apple, "室友点了杨枝甘露，我要的是绿豆沙" for one's own. */
const BEFORE_IT =
  /^.*[，。？！\s]那(?=[^，。？！\s]{1,8}(?:呢|[能敢总]|可以|行))|(?:同桌|室友|同事|朋友|别人|老公|老婆|他们)[^，。？我]*(?:点|剥|吃|喝|要)[^，。？]*[，。](?=我(?:自己)?(?:[点要买选叫]))/;
const NOT_THAT =
  /从来?不[吃喝碰][^，。？\s]*|不是那?[个种]?[^，。？\s个种]{1,4}(?=[，。？\s]|$)|不[放加搁](?!糖|盐)[^，。？\s]{1,4}(?=[，。？\s]|$)|[^，。？\s]*可不敢/g;

/** The question without foods that are only mentioned. */
export const wantedIn = (text: string) => text.replace(BEFORE_IT, '').replace(NOT_THAT, '');

/** The cards of what somebody asks to have. */
export const wantedCards = (text: string) => cardsIn(wantedIn(chosenOf(text) ?? text).replace(NOT_MEANT, ''));

/** What is told of a food, where it doesn't begin with a verdict. */
const ALLOWS =
  /^(?!可以|能|别|不|没|先|少|整|要|算|[^，。]{0,12}(?:别|扔|不行|不能|没有用)|.*(?:一天|超过|正合适|急诊|别碰))/;

/** What answers a "may I", be it yes or no. */
export const VERDICT =
  /^(?:[^。，]{0,10}(?:能|可以|别|不|少|行|没事|没用|没必要)|最好|先|马上|现在|今天|多半|停)/;

/** Of such food nobody says that it may be had, unless the answer does. */
export const SPOILT =
  /[霉臭馊黏]|(?<!烂|[炖煮]得)烂(?!烂|糊)|(?:变|发)[酸黑粘软红绿黄]|里头?(?:有点)?红|坏了|过期|发芽|变[色味质]|酒味|哈喇|放了|隔夜|泡了|[长生]了?(?:虫|毛)|有虫|长了[^，。]{0,3}白|[鼓胀]了?[盖包罐袋瓶]|[盖包罐袋瓶]子?[鼓胀]|结块|沉淀|[解化]冻|氨水|[怪药漂]白?味|发苦|裂了|[黑锈霉]点|[黑锈]斑|前天|昨[天晚]的|[切过]生肉/;

/** "只有豆浆和牛奶，我喝豆浆行吗" asks for one of them. */
function chosenOf(text: string) {
  const [, there = '', chosen = ''] =
    /(?:只有|只剩|只卖)([^，。？]+)[，。].*[喝吃点选]([^，。？]{1,6}?)(?:能|可以|行|中|成)/.exec(text) ?? [];
  return chosen && there.includes(chosen) ? chosen : undefined;
}

const PLAIN_SOUP = /(?:冬瓜|丝瓜|番茄|西红柿|青菜|白菜|蛋花|蔬菜|紫菜|萝卜|黄瓜)(?:蛋花?)?汤/;

/** No figure stands for all of them. */
const VEGETABLES = /青菜|时蔬|蔬菜/;

/** What harms at once comes before all advice. */
const isAllergy = (food?: { because: string }) => food?.because.startsWith('对');

interface ToldOthers {
  /** What is told to whoever asks for just this food. */
  known?: string;
  /** What is told to whoever asks something like it. */
  alike?: string;
  /** What is told to those who tell more than the card of a food thinks of: that it fell to the ground. */
  ofMore?: { asks: string[]; says: string };
  /** Somebody has asked just that before: not whether it suits them, but whether it may be frozen. */
  isJustThat?: boolean;
  /** It is told to people with just what is with them. */
  isTheirs?: boolean;
  /** They tell more than the card of a food thinks of. */
  isOfMore?: boolean;
  /** They ask for the food and tell nothing else of it. */
  isPlain?: boolean;
}

/**
 * "今晚还能喝一杯牛奶吗". Yes needs grounds: a food that is known, for somebody of whom everything is
 * understood. Allergies come first, then what every doctor forbids, then what only a doctor knows, then figures.
 */
export function mayHave(
  reading: Reading,
  { known, alike, ofMore, isTheirs, isJustThat, isOfMore, isPlain }: ToldOthers = {},
): Said {
  const { context, conditions, question } = reading;
  const { text } = question;
  const wanted = wantedIn(chosenOf(text) ?? text).replace(NOT_MEANT, '');
  const foods = askedFoods(wanted);
  const diet = dietFor(conditions);
  const named = namedInside(wanted).map(({ name }) => name);
  const withoutLactose = LACTOSE_FREE.test(wanted) && conditions.avoids.some(({ food }) => /乳糖/.test(food));
  const [ruledOut] = withoutLactose
    ? []
    : [...diet.ruledOut([...named, ...hidingDishesIn(wanted)]), ...diet.ruledOut([wanted])];
  // "冬瓜汤，不搁肉" isn't what the soup usually is.
  const isMeatless =
    (/不[搁放加要].{0,2}[肉荤]/.test(text) || PLAIN_SOUP.test(text)) &&
    ruledOut?.has !== undefined &&
    !isAllergy(ruledOut);
  const told = toldWith([wanted, ...foods.map(({ food }) => food.name)].join(' '), conditions);
  const card = cardOf(wanted, conditions);
  const suits = suitOf(wanted, conditions, told, card !== undefined);
  const isAskedForIll =
    ILL.test(wanted) && readHealth(wanted, 'question').unknown.some((ill) => !card || !isOnCards(ill));
  const whileIll = suits.isIll || isAskedForIll ? suits.whileIll : undefined;
  // Where it is a matter of amounts, figures of their own tell more.
  const isThoughtOf =
    card !== undefined &&
    (conditions.unknown.every(isOnCards) || (card.isTheirs && !GRAVE.test(conditions.unknown.join()))) &&
    !isAskedForIll;
  const caution = suits.named ?? (isThoughtOf || whileIll?.startsWith('少') ? undefined : whileIll);
  const isRefused = isAllergy(ruledOut) || !caution || caution.startsWith('可以');
  if (
    ruledOut &&
    !isMadeWithout(text, ruledOut.because) &&
    !isMeatless &&
    isRefused &&
    !(card?.isTheirs && isOnCards(ruledOut.because))
  ) {
    const { name, has } = ruledOut;
    const what = name === wanted ? '这样吃' : name;
    if (has && !text.includes(`${has}过敏`) && ruledOutBy(text).some((food) => food.includes(has))) {
      return {
        text: `${reallyWithout(has)}${foods.length ? `${energyOfEach(foods)}。` : ''}`,
      };
    }
    return { text: leaveIt({ ...ruledOut, name: what }, conditions) };
  }
  // "杨枝甘露不要芒果": what its card says is true of the usual one.
  if (ruledOut && isMadeWithout(text, ruledOut.because))
    return { text: reallyWithout(allergen(ruledOut.because)!) };
  // What has gone bad is bad for everybody.
  if (SPOILT.test(text) && (known ?? alike)) return { text: (known ?? alike)! };
  if (known && isJustThat && !/^(?:不行|先别)/.test(caution ?? '')) return { text: known };
  if (caution) return { text: caution };
  if (known && (isTheirs || (isOfMore && !card?.isTheirs))) return { text: known };
  if (MEDICINE.test(wanted) && !suits.other && !whileIll) return { text: aboutMedicine(told) };
  if (known && !foods.length) return { text: known };
  const isHeard = ofMore !== undefined && hasHeardOf(wanted, ofMore.asks);
  // "验血前能喝豆浆吗": others have asked it of coffee.
  const isOnlyAsked = isAskedForIll && !conditions.unknown.length && !suits.other && !whileIll;
  if (isHeard && ((isThoughtOf && !card.isTheirs) || isOnlyAsked)) return { text: ofMore.says };
  if (isThoughtOf && !SPOILT.test(text))
    return { text: `${card.says}${isPlain ? ofToday(context, foods) : ''}` };
  if (!suits.other && !whileIll && (conditions.unknown.length || isAskedForIll)) {
    return { text: unsure(foods, conditions.unknown, wanted) };
  }
  if (hasAlcohol([wanted, ...foods.map(({ name }) => name)]) && !(alike && COOKS.test(text))) {
    return {
      text: `能不喝就不喝，酒没有安全的量。${foods.length ? `${energyOfEach(foods)}。` : ''}躲不开就一小杯，先吃点东西，配着水慢慢喝；在吃药、要开车就一口也别喝。`,
    };
  }

  const portion = sumNutrients(foods.map(({ nutrients }) => nutrients));
  const broken = foods.length ? limitBroken(context, portion, diet) : undefined;
  if (broken) return { text: `少吃一点。${energyOfEach(foods)}，${broken}。` };
  const near = nearLimit(portion, diet);
  if (near) {
    return { text: `${near.isMuch ? '少吃一点' : '可以，就这一份'}。${energyOfEach(foods)}，${near.says}。` };
  }
  if (whileIll) return { text: whileIll };
  if (suits.other) return { text: (WITH_LITTLE.test(suits.other) && heavy(foods, portion)) || suits.other };
  if (known)
    return { text: ALLOWS.test(known) && foods.length && !SPOILT.test(text) ? `可以。${known}` : known };
  if (!foods.length && VEGETABLES.test(wanted)) {
    return { text: '可以，每顿两拳蔬菜正好，洗净、少油少盐，深色的占一半。' };
  }
  if (!foods.length) {
    if (alike) return { text: alike };
    return {
      text: `食物库里没有它，我说不准。看看包装上的配料和营养成分，糖和钠高的少来一点，或者换成具体的食物再问我。${conditions.has.size ? '在吃药或者哪里不舒服，先问医生。' : ''}`,
    };
  }
  const avoids = conditions.avoids.some(({ because }) => !because);
  const isCooked = foods.some(({ food }) => food.ingredients);
  // "燕麦煮牛奶" is whole.
  const isPart = foods.some(({ name }) => {
    const before = text.slice(0, text.indexOf(name));
    return PART_OF_DISH.test(before) && !foods.some((other) => before.slice(0, -1).endsWith(other.name));
  });
  if ((avoids && isCooked) || ((avoids || Object.keys(diet.limits).length) && isPart)) {
    return { text: `通常没有你忌口的东西，但做法各家不同，先看配料表或问店家。${energyOfEach(foods)}。` };
  }

  if (
    /减[脂肥重]|瘦身/.test(text) &&
    (portion.sugar > 20 || portion.calories > 300 || portion.saturatedFat > 6)
  ) {
    return { text: `偶尔一次可以，别常吃。${energyOfEach(foods)}，分一半给别人，或者这顿别的少吃一点。` };
  }

  // "米饭忘在电饭锅里没插电": a yes to the rice would be one to all that they tell of it.
  if (!isPlain && alike && VERDICT.test(alike)) return { text: alike };

  const { calories: left } = restOfToday(context);
  const more = Math.round(portion.calories) - left;
  const rest =
    more > 0
      ? `少吃一点。${energyOfEach(foods)}，${left > 0 ? `今天只剩 ${left} kcal` : '今天已经吃到目标了'}。真的饿就别硬扛。`
      : `可以${conditions.has.has('expecting') ? '，洗净、热透就好' : ''}。${energyOfEach(foods)}，今天还剩 ${left} kcal。`;
  return { text: tooLowTarget(context) + rest };
}

const reallyWithout = (food: string) => `真没放${food}就可以，做法各家不同，先问清楚店家。`;

/** What the cards of one food or two tell somebody. */
function cardOf(wanted: string, conditions: Conditions) {
  const cards = cardsIn(wanted).map((card) => ({ name: namesOf(card)[0]!, ...toldThem(card, conditions) }));
  if (!cards.length || cards.length > 2) return undefined;
  const says = cards.map(({ name, says }) => (cards.length > 1 ? `${name}${says}` : says)).join('');
  return {
    says: withFoods(says, (food) => dietFor(conditions).allowsName([food])),
    isTheirs: cards.every(({ isTheirs }) => isTheirs),
  };
}

/** "牛奶 1 杯（250 g）约 163 kcal，今天还剩 2000 kcal。" */
function ofToday(context: PersonalContext, foods: Asked[]) {
  const { calories: left } = restOfToday(context);
  return foods.length
    ? `${energyOfEach(foods)}，${left > 0 ? `今天还剩 ${left} kcal` : '今天已经吃到目标了'}。`
    : '';
}

/** "炖鱼放啤酒行吗" asks for no drink. */
const COOKS = /[炖炒腌煮烧焖煎卤](?!酒)|去腥/;

const WITH_LITTLE = /少[盐油]|清淡/;

/** A bowl that holds the salt or the fat of nearly a whole day isn't what was meant by little of it. */
function heavy(foods: Asked[], { sodiumMg, saturatedFat }: FoodNutrients) {
  const much = sodiumMg > 1200 ? `钠有 ${Math.round(sodiumMg)} mg，太咸` : saturatedFat > 12 && '太油';
  return much ? `少吃一点。${energyOfEach(foods)}，${much}。分一半、汤和酱留下，配一份蔬菜。` : undefined;
}

/** Whoever has one of these asks their doctor before anything new. */
const GRAVE =
  /移植|衰竭|瘤|癌|夹层|手术|术后|切除|出血|梗|起搏|重症|无力|住院|抢救|渐冻|血友|代谢|[4四5五]期|晚期|透析/;

/** Only plain food goes without asking, and of an illness that no rule knows nobody says that it leaves it free. */
function unsure(foods: Asked[], unknown: string[], text: string) {
  const because = unknown.length ? `你的健康档案里写着「${unknown.join('、')}」` : '你说的这种情况';
  const names = foods.map(({ name }) => name).join('、');
  const isUsual = GRAVE.test(`${unknown.join()}${text}`) ? isStaple : isPlain;
  if (foods.length ? foods.every(isUsual) : VEGETABLES.test(text)) {
    return `一小份可以，前提是${names || '它'}你平时就吃、没有不舒服。${because}，有没有特别的忌口我不清楚，先煮软、少油少盐；没吃过的先别试，问过医生再说。`;
  }
  return `先别急着吃。${because}，${names || '它'}合不合适我说不准。今天打电话问主治医生或药师；在那之前喝白水，吃医生已经同意的、熟透清淡的，比如白粥、软面条。`;
}
