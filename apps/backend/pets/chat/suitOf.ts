import type { Conditions } from '../../body/conditions';
import { inOneSpelling } from '../../food/spellings';
import { askedFoods, type Asked } from './askedFoods';
import { CAUTIONS } from './facts/cautions';
import { cautionAbout, plainly, type SuitsOf } from './facts/facts';
import { KINDS } from './facts/kinds';
import { EVENING_BEFORE, FASTING, REMEDIES, REMEDY_UNKNOWN } from './facts/remedies';
import { SUITS, WHILE_ILL } from './facts/suits';

const OF_MOTHER = /孕|怀[了着上]|哺乳|喂奶|要吃奶(?!粉)|母乳|月子|奶水/;
const CHILD =
  /宝|娃|崽|囡|仔|孩|儿子|女儿|闺女|孙|外甥|侄|小朋友|月龄|辅食|个月大|毛毛|小家伙|小子|丫头|[双三]胞胎/;
/** "给娃来一杯", "孩子能喝吗"; whose son brought beer drinks it themselves. */
const FOR_CHILD =
  /[给喂][^，。？\s]{0,3}(?:娃|孩|宝|孙|儿子|女儿|闺女)|(?:娃|孩子?|宝宝?|孙[子女儿]|儿子|女儿|闺女)[^，。？\s]{0,5}(?:能|可以|想[吃喝]|要[吃喝])|小孩/;
const SMALL = /宝宝|娃|崽|囡|仔|幼儿|毛毛/;
const NUMBERS = '一二三四五六七八九十';
const numberOf = (text: string) => Number(text) || (text === '半' ? 0.5 : text === '两' ? 2 : numeral(text));
const numeral = (text: string): number =>
  text.length > 1 && text.startsWith('十') ? 10 + numeral(text.slice(1)) : NUMBERS.indexOf(text[0]!) + 1;

/** "娃十个月" is a time of life as an illness is. */
function ageTold(text: string, noted: string): string {
  if (!CHILD.test(text) || OF_MOTHER.test(text)) return '';
  if (/高[一二三]|初[一二三]|[高初]中/.test(text)) return '中学生';
  const [, months] =
    /(?<!怀?孕|产后|生完|生了|术后|[吃用喝]了?)(\d+|十[一二]?|[一两二三四五六七八九])个?多?半?(?:月(?!子)|月龄)/.exec(
      text,
    ) ?? [];
  const [, years] = /(\d+|十[一二]?|[一两二三四五六七八九半])(?:周?岁|岁半)/.exec(text) ?? [];
  if (!months && !years && noted) return ageTold(`宝宝${noted}`, '') || ageTold(text, '');
  const age = years ? numberOf(years) : months ? numberOf(months) / 12 : undefined;
  if (age === undefined) return FOR_CHILD.test(text) ? (SMALL.test(text) ? '一到三岁' : '四到十二岁') : '';
  if (age < 0.5) return '未满半岁';
  if (age < 1) return '半岁到一岁';
  return age <= 3 ? '一到三岁' : age <= 12 ? '四到十二岁' : '';
}

/** 2 is a yes, 1 only so much, 0 better not. */
const leniency = (says: string) =>
  /^(?:可以|煮熟了就可以)/.test(says) ? 2 : /^(?:少|偶尔|别(?:突然|敞开|天天|常))/.test(says) ? 1 : 0;

/** Of several things that are with somebody each has its say, and the strictest holds. */
const strictest = (said: (string | undefined)[]) =>
  said.filter((says) => says !== undefined).sort((one, other) => leniency(one) - leniency(other))[0];

const NAMES = [...KINDS.values()].flat().map(plainly);
const namesOf = (kinds: string) => kinds.split(' ').flatMap((kind) => KINDS.get(kind)!);
const isOf =
  (names: string[]) =>
  ({ food, name }: Asked) =>
    !food.similarNames.includes(name) && names.some((known) => name.includes(known));

/** What nearly everybody eats every day, and what even the gravely ill are given. */
export const isPlain = isOf(namesOf('主食 粗粮 蔬菜 水果 蛋类 奶类 豆制品 白肉 红肉 鱼'));
export const isStaple = isOf(namesOf('主食 蔬菜'));

/** "肾功能查过是好的", "三年前剖腹产" */
const WELL =
  /[^，。？！\s]{1,8}(?:正常|是好的|都好|没毛病)|(?:[去前]年|年前)[^，。？！\s]{0,4}(?:阑尾|剖[腹宫]产|疝气|扁桃体|骨折)[^，。？！\s]*/g;

const holds = (text: string, words: string[]) => words.some((word) => text.includes(word));

const REMEDY_NAMES = namesOf('补药 保健品 蛋白粉 止痛药 感冒药 退烧药 抗生素 泻药 安眠药 壮阳药 电解质').map(
  plainly,
);

/** "三七粉" is no food, "米粉" and "一碗粉" are. */
const POWDER =
  /(?<=[质七乌草参茸珠母根芝麻藤花叶骨角子皮胶素酵维卵籽苓芪归芍仁])粉(?![丝条蒸皮肠干面饺])(?<!芝麻粉|麻花粉|莲子粉|椰子粉|栗子粉|橡子粉|果子粉)/;
const REMEDY =
  /胶囊|冲剂|颗粒|口服液|药片|药水|药粉|药酒|[一两半几这那][粒片]药|补剂|含片|[鱼蛇]胆|偏方|土方|野草|草根/;

/** "在吃阿莫西林，能喝牛奶吗" wants no medicine. */
const TAKES =
  /(?:[在正]吃|[吃服用打喝含]着|服用|长期吃|刚?[吃喝打服][了过]|停了|戒了|换了|开了)[^，,。？！\s]{1,12}(?=[，,。！\s])/g;

/** Nobody sees what is in it, or how much. */
const isRemedy = (text: string) => REMEDY.test(text) || POWDER.test(text) || holds(text, REMEDY_NAMES);

const ANAESTHETIC = /无痛|全麻|麻醉|胃镜|肠镜(?!前两三天)|手术|开刀|开台|剖[腹宫]产/;
const SOON =
  /今[天早晚儿]|明[天早儿]|一早|早上|上午|中午|下午|待会|等会|一会|马上|出门前|术前|[几\d一二三四五六七八九十]点/;
const NOT_SOON =
  /做[完了过]|刚做|切[了完除]|昨|前天|后天|大后|[上下][周个]|术后|手术后|之后|回来|出院|第.{1,3}[天周]|恢复|做过|前两天|个?月|年|打算|准备|切口/;

/** "下午全麻手术，中午能喝粥吗" */
function beforeAnaesthetic(person: string, asked: string) {
  const [operation] = person
    .split(' ')
    .filter((told) => ANAESTHETIC.test(told) && SOON.test(told) && !NOT_SOON.test(told));
  if (!operation || !/[吃喝垫]|来[碗杯]/.test(asked) || /药/.test(asked)) return undefined;
  const isTomorrow = /明[天早儿]/.test(operation) && /今[晚天儿]|晚饭|现在/.test(asked);
  return isTomorrow && !operation.includes('肠镜') ? EVENING_BEFORE : FASTING;
}

/** "胶囊饭后吃行吗" is asked of what a doctor gave. */
const ASKS_HOW_TO_TAKE = /饭[前后]|空腹|随饭|早[饭餐]一起|什么时候|医生开/;

/**
 * What is said of the foods in a question to somebody with all that is with them: `named` where a table names their
 * kind, `whileIll` for whoever has or takes anything, `other` for foods against which nothing is known.
 */
export function suitOf(question: string, { has, notes, unknown, avoids }: Conditions, told: string) {
  // Parents note how old their child is: "宝宝10个月".
  const noted = notes.find((note) => CHILD.test(note) && /[月岁]/.test(note) && !OF_MOTHER.test(note)) ?? '';
  const isMinor = avoids.some(({ because }) => because === '还没成年');
  const person = plainly(
    [told, ...notes, ageTold(question, noted), isMinor ? '未成年' : ''].join(' '),
  ).replace(WELL, '，');
  const isAbout = ({ who }: SuitsOf) => who.every((words) => holds(person, words));
  const theirs = SUITS.filter(isAbout);
  // Of what is equally strict, what is known of them tells more than what a question mentions.
  const profile = plainly(notes.join(' '));
  theirs.sort((one, other) => Number(holds(profile, other.who[0]!)) - Number(holds(profile, one.who[0]!)));
  // As it stands, and with "半斤白的" called by its name.
  const asked = plainly(`${question} ${inOneSpelling(question)}`);
  // "甲状腺素和豆浆": what they have or take isn't what they ask for.
  const without = (tables: SuitsOf[], text = asked) =>
    tables
      .flatMap(({ who }) => who[0]!)
      .sort((one, other) => other.length - one.length)
      .reduce((rest, word) => rest.replaceAll(word, '，'), text);
  const foods = askedFoods(without(theirs, question)).filter(
    ({ food, name }) => !food.similarNames.includes(name),
  );
  const wanted = theirs
    .flatMap(({ who }) => who[0]!.filter((word) => profile.includes(word)))
    .reduce((rest, word) => rest.replaceAll(word, '，'), asked.replace(TAKES, '，'));
  const wantsRemedy = isRemedy(wanted);
  const names = foods.map(({ food }) => plainly(food.name)).join(' ');
  const of = (tables: SuitsOf[], text = asked) =>
    strictest(
      tables.map((table) => {
        const rest = `${without([table], text)} ${wantsRemedy ? '' : names}`;
        return table.suits.find((suit) => suit.foods && holds(rest, suit.foods))?.says;
      }),
    );
  const isFood =
    foods.length > 0 || /吃饭|吃东西|进食|喝水|[早午晚]饭|早餐/.test(asked) || holds(without(theirs), NAMES);
  // "布洛芬能吃吗" isn't said by somebody who takes it.
  const isTold = ({ who }: SuitsOf) =>
    who[0]!.some((word) => person.includes(word) && !(isRemedy(word) && wanted.includes(word)));
  const isIll = theirs.some(isTold) || unknown.length > 0 || has.has('medicine') || has.has('antibiotic');
  const harm = beforeAnaesthetic(person, asked) ?? of(REMEDIES.filter(isAbout), wanted);
  const whileIll = ASKS_HOW_TO_TAKE.test(question)
    ? undefined
    : (of(WHILE_ILL, wanted) ?? (wantsRemedy ? REMEDY_UNKNOWN : undefined));
  // What helps others may harm whoever has something that no rule knows.
  const isKnown = (illness: string) => theirs.some(({ who }) => holds(plainly(illness), who[0]!));
  const isRisky = wantsRemedy && !unknown.every(isKnown);
  const named = harm ?? strictest([cautionAbout(told, CAUTIONS), of(theirs), isRisky ? whileIll : undefined]);
  const verdict = named ?? (isIll ? whileIll : undefined);
  return {
    named,
    whileIll,
    isIll,
    /** A no to what isn't food, or to all of it. */
    refusal: (wantsRemedy || harm) && verdict && leniency(verdict) === 0 ? verdict : undefined,
    other:
      isFood && !wantsRemedy
        ? strictest(theirs.map(({ suits }) => suits.find((suit) => !suit.foods)?.says))
        : undefined,
  };
}
