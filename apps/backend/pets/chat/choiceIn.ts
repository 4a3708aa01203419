import { foodNamed } from '../../food/foodNames';
import { namedInside } from '../../food/phrases';
import { inSimplified } from '../../food/simplifiedCharacters';
import { withoutFalseNames } from './askedFoods';
import { ASKS_WHAT, ASKS_WHICH, asksOfThem, EITHER } from './asksWhich';
import { isCalled } from './facts/called';
import { hasCard } from './foodCards';
import { MEDICINE } from './medicineNames';

/** What somebody chooses among, as they call it. */
export interface Choice {
  options: string[];
  /** How many they take: "打哪俩". */
  wanted: number;
}

/** What else people ask who name several things, each with an example. */
const OTHERWISE: [words: RegExp, example: string][] = [
  [/哪[些个样种][^，。？！\s]{0,3}会有/, '牛肉锅的蘸料里，哪些会有虾'],
  [/[一两二三]荤[一两二三]素/, '食堂有红烧肉、清蒸鱼和炒青菜，两荤一素怎么打'],
  [
    /先[放下加炒煮吃喝炖]|下锅|焯|冰箱|冷[冻藏]|防腐|发酵|保质|坏[了得]|[代来]?替(?![我你他她])|做.*家里有/,
    '豆角和土豆哪个先下锅',
  ],
  [
    /(?:家里?|冰箱里?|手[头上边]|宿舍)(?:就|只|还)?[剩有].*(?:做|煮|炒|烧|整)[^，。？！]{0,2}[啥什]/,
    '家里就剩俩番茄和半颗白菜，晚上做啥',
  ],
  [/[吃做][啥什].*(?:家里?|冰箱里?)(?:就|只|还|[剩有])/, '晚上吃啥，家里就鸡蛋番茄和一把挂面'],
  [
    /(?:用|放|加|蘸|配|兑|撒)[^，。？！\s]{1,6}还是(?!吃|喝|选|点)|(?:部位|牌子|牌的|季节|时候|时间|医院|地方|位置|产地|壳)/,
    '做红烧肉用冰糖还是白糖',
  ],
  [
    /[是算](?![吃喝点选买煮])[^，。？！\s]{1,5}还是|除了|还[有能]?(?:[做有][^，。？]{0,2})?[啥什]|[吃喝][厌腻]/,
    '玉米算菜还是算饭',
  ],
  [
    /有没有哪|一起[吃喝]|同时[吃喝]|混着|能不能一起|相克|区别|差别|有[啥什]么?不[一同]/,
    '牛奶和鸡蛋能一起吃吗',
  ],
  [/[各都][吃喝]了|几次|几个月|多久|怎么做|咋做/, '想买点虾或者花蛤，怎么做不腥'],
];

/** Between the things of a list. */
const BETWEEN =
  /(?:[\s、，,；;。：:/？?！!~～…+]|还是说?|或者是?|(?<![a-z])(?:or|vs)(?![a-z])|(?<=^|\s)[a-d1-9](?=[\s.])|跟|与|又|以及|和(?!牛(?![奶肉腩排杂肚])|风|菜))+/i;

/** What stands before a thing and isn't part of its name: "晚上吃", "公司只有". */
const BEFORE_IT =
  /.*(?:[吃喝买点选挑要来有是剩卖带拿饮拣配说问的了我你他这那个就都也不把里在去给让下]|[早中晚午桌]上|[今明][天早晚]|中午|下午|[早午晚][饭餐]|加餐|夜宵|食堂)/;

/** "蛋糕店只剩", "烧烤摊上": where one chooses. */
const PLACE =
  /[^，。、？！\s]{0,4}(?:店|摊|柜|大排档|[饭酒涮肉]局|饮料机|贩卖机|餐馆|面馆|小卖部|拼好饭|沙县(?!小?馄饨|拌面|蒸饺)|外卖|飞机餐|工作餐|早餐车|下午茶|铺|窗口|超市|食堂|铁锅炖|盒饭|便当|自助餐?)(?:里|上)?(?:头|面)?(?:只|就)?(?:有|剩下?|卖)?/g;

/** "中午吃了牛肉面", "我对虾过敏": named, and no part of the choice. */
const NOT_OFFERED =
  /不想|除了|腻|买不到|[吃喝没完]了|[吃喝]过|刚[吃喝]|过敏|不耐|就[窜拉胀吐痒]|忌口|不能?[吃喝]|戒|昨|天天/;

/** A piece of a question, and the foods that it names. */
interface Piece {
  at: number;
  names: string[];
}

/** Nothing unless somebody names two or more things to eat or drink and asks which of them to have. */
export function choiceIn(asked: string): Choice | undefined {
  const question = inSimplified(asked);
  if (asksOfThem(question) || MEDICINE.test(question) || OTHERWISE.some(([words]) => words.test(question)))
    return undefined;
  const pieces = piecesOf(question);
  const placeOf = (words: RegExp) => {
    const at = words.exec(question)?.index;
    return at === undefined ? -1 : pieces.findLastIndex((piece) => piece.at <= at);
  };
  const options =
    around(pieces, placeOf(EITHER)) ??
    beside(pieces, placeOf(ASKS_WHICH), MOST_BETWEEN) ??
    beside(pieces, placeOf(ASKS_WHAT), 1);
  return options && { options, wanted: wantedOf(question, options.length) };
}

function wantedOf(question: string, offered: number) {
  const isSome = /[哪边选挑打点][俩两二]|[咋怎]么?打|打[哪几][些几]|哪些/.test(question);
  return Math.min(isSome ? 2 : /[哪选挑][三3]/.test(question) ? 3 : 1, offered - 1);
}

function piecesOf(question: string): Piece[] {
  const text = withoutFalseNames(question.replace(PLACE, (place) => '，'.repeat(place.length)));
  let at = 0;
  return text.split(BETWEEN).map((piece) => {
    const start = text.indexOf(piece, at);
    at = start + piece.length;
    return { at: start, names: NOT_OFFERED.test(piece) ? [] : namesIn(piece) };
  });
}

/** So many pieces that name no food may stand between a list and the question. */
const MOST_BETWEEN = 3;

/** "拿铁还是美式" */
function around(pieces: Piece[], at: number) {
  if (!pieces[at]?.names.length || !pieces[at + 1]?.names.length) return undefined;
  return named([
    ...listIn(pieces.slice(0, at + 1).reverse(), 0).reverse(),
    ...listIn(pieces.slice(at + 1), 0),
  ]);
}

/** The list before the question, else the one that follows it. */
function beside(pieces: Piece[], at: number, most: number) {
  if (at < 0) return undefined;
  const before = listIn(pieces.slice(0, at + 1).reverse(), most).reverse();
  return named(before.length ? before : listIn(pieces.slice(at + 1), most));
}

function listIn(pieces: Piece[], most: number) {
  const first = pieces.findIndex(({ names }) => names.length > 0);
  if (first < 0 || first > most) return [];
  const rest = pieces.slice(first);
  const end = rest.findIndex(({ names }) => !names.length);
  return rest.slice(0, end < 0 ? undefined : end).map(({ names }) => names);
}

/** "饵丝饵块米线哪个顶饱" names them in one breath, "汉堡薯条还是披萨" a burger with its chips. */
function named(list: string[][]) {
  const names = new Set(list.length === 1 ? list[0] : list.map((names) => names.join('')));
  return names.size > 1 ? [...names] : undefined;
}

/** "素菜", "少点油" */
const KINDS = '菜油糖盐水肉';
const isKnown = (name: string) =>
  !KINDS.includes(name) &&
  !COOKED_WITH.test(name) &&
  !ANY.test(name) &&
  (foodNamed(name) !== undefined || isCalled(name) || hasCard(name));

/** "火锅店饮料 酸奶 豆奶" */
const ANY = /饮料$|零食|点心|^水果$|主食|^饭菜|叶菜$|^[青蔬素]菜/;

/** Nobody has them by themselves. */
const COOKED_WITH = /[油醋糖盐]$|料酒/;

/** The foods of a piece, each with what stands before it where that belongs to its name: "沙爹牛面". */
function namesIn(piece: string) {
  const plain = piece.replace(BEFORE_IT, '').replace(/[好吧呢啊呀嘛]+$/, '');
  const whole = [piece, plain].find(isKnown);
  if (whole) return [whole];
  const names: string[] = [];
  let from = 0;
  for (const { name, food } of namedInside(piece)) {
    if (COOKED_WITH.test(food.name) || ANY.test(name)) continue;
    const start = piece.indexOf(name, from);
    const before = piece.slice(from, start).replace(BEFORE_IT, '');
    const isLast = start + name.length === piece.length;
    from = start + name.length;
    if (name.length > 1 || (isLast && !KINDS.includes(name) && (before || names.length)))
      names.push(before.length > MOST_BEFORE || COUNTED.test(before) ? name : `${before}${name}`);
  }
  return names;
}
const MOST_BEFORE = 3;

/** "一桌子锅包肉" */
const COUNTED = /[一两三半几满]/;
