import type { Avoided } from '../body/conditions';
import { hiddenIn, insteadOf, whyFree, withoutFree } from './hiddenIngredients';

/** Eggs, milk and avocados are named after animals, too, and some tofu after the meat that it replaces. */
const MEAT =
  /(?<!素.{0,2})(?:[肉鹅羊猪排虾蟹鱼肠肝翅骨腩蚝蛎蛤蛏鱿螺]|鲍(?!菇)|(?<!贝)贝(?!贝)|鸡(?!蛋)|鸭(?!蛋)|牛(?!奶|油果)|叉烧|培根|火腿|海参|毛肚|百叶|肚丝|下水|内脏)/;

export const isMeat = (name: string) => MEAT.test(name);

interface Group {
  /** What the health profile holds, as one says it: '对花生过敏或忌口'. */
  because?: string;
  /** What the names of its foods say. */
  names: RegExp;
}

const allergyTo = (food: string) => `对${food}过敏或忌口`;

/** Why somebody does without a food or a group of them: "对海鲜过敏或忌口". */
export const reasonAgainst = (food: string) => GROUPS.get(food)?.because ?? allergyTo(food);

/**
 * Foods that people with an allergy, an aversion, a diet or an illness do without, as far as names tell. Dishes that
 * hold them without saying so are lines in `hiddenIngredients.ts`.
 */
const GROUPS = new Map<string, Group>([
  // Fish-fragrant dishes have never seen a fish.
  [
    'seafood',
    {
      because: allergyTo('海鲜'),
      names: /[虾蟹蛤蚝蛎蛏鱿螺]|花甲|鲍(?!菇)|(?<!贝)贝(?!贝)|鱼(?!香)|海鲜|海参|寿司/,
    },
  ],
  ['fish', { because: allergyTo('鱼'), names: /(?<![鱿章墨鲍])鱼(?!香)|鳕|鲈|寿司|刺身/ }],
  // Who is allergic to one mostly is to the other.
  ['with shrimps', { because: '对虾过敏或忌口，蟹是一类', names: /蟹(?!肉?[棒柳])/ }],
  ['with crabs', { because: '对蟹过敏或忌口，虾是一类', names: /虾/ }],
  [
    'shellfish',
    { because: allergyTo('贝类'), names: /[蛤蚝蛎蛏螺鱿]|花甲|鲍(?!菇)|(?<!贝)贝(?!贝)|章鱼|墨鱼/ },
  ],
  ['peanut', { because: allergyTo('花生'), names: /花生|坚果/ }],
  ['nuts', { because: allergyTo('坚果'), names: /坚果|腰果|核桃|杏仁|巴旦木|榛子|开心果|松子|碧根果/ }],
  // Coconut milk, soy milk and fermented tofu have none.
  [
    'milk',
    {
      because: allergyTo('牛奶'),
      names: /(?<![椰豆麦]|杏仁)奶|(?<!腐)乳(?![鸽猪])|芝士|黄油/,
    },
  ],
  // They only lack what splits the sugar of milk.
  [
    'lactose',
    {
      because: '乳糖不耐受',
      names: /(?<![椰豆麦酸]|杏仁|[无零低去]乳糖牛?)奶(?![酪油])|(?<![椰麦])拿铁|冰淇淋/,
    },
  ],
  ['egg', { because: allergyTo('鸡蛋'), names: /蛋(?!白[粉棒])|沙拉酱/ }],
  ['sesame', { because: allergyTo('芝麻'), names: /芝麻|麻[酱汁]|香油/ }],
  ['mango', { because: allergyTo('芒果'), names: /芒果/ }],
  ['alcohol', { because: allergyTo('酒精'), names: /[酒醉]/ }],
  [
    'spicy',
    {
      because: allergyTo('辣'),
      names: /辣|麻婆|剁椒|尖椒|火锅|冒菜|水煮[鱼肉牛]|宫保|鱼香|毛血旺|泡菜/,
    },
  ],
  // Soy sauce is brewed with wheat.
  [
    'gluten_free',
    {
      because: allergyTo('麸质'),
      names: /[小大]麦|燕麦|麦片|莜|面[粉条包饼]|[挂拉拌汤刀炒]面|意面|馒头|[包饺]子?$|馄饨|酱油|甜面酱|啤酒/,
    },
  ],
  [
    'soy',
    {
      because: allergyTo('大豆'),
      names: /[黄大毛纳]豆|豆[腐浆干皮瓣花]|素[鸡肉鸭火]|香干|千张|腐竹|酱油|味噌/,
    },
  ],
  [
    'pork',
    {
      because: '不吃猪肉',
      names:
        /猪|午餐肉|肉松|培根|火腿|叉烧|[腊香肥大]肠|(?<!牛|羊)排骨|腊肉|五花|红烧肉|回锅肉|东坡肉|(?<![牛羊鸡])肉[丝末]/,
    },
  ],
  ['vegetarian', { because: '吃素', names: MEAT }],
  ['vegan', { because: '吃纯素', names: new RegExp(`${MEAT.source}|[蛋奶]|芝士|黄油|蜂蜜`) }],
  // Offal and shellfish raise the uric acid most.
  [
    'gout',
    {
      names:
        /肝|内脏|下水|[骨浓高肉鸡老]汤|火锅|锅底|涮|腰花|[猪羊]腰|脑花|[大肥]肠|毛肚|百叶|[牛猪]肚|[牛羊]杂|肺片|胗|虾(?!皮)|蚝(?!油)|蟹(?!肉?[棒柳])|(?<!贝)贝(?!贝)|[蛤蛎蛏鱿]|沙丁鱼/,
    },
  ],
  // Cooking wine boils away.
  ['drinks', { names: /(?<!料|啤)酒(?![鬼店鸭酿吧馆楼席精])|啤酒(?!鸭)/ }],
  ['raw', { names: /刺身|生(?:鱼|[腌虾蟹]|牛肉|鸡蛋)|鱼生|寿司|醉[虾蟹]|波奇|[溏糖]心|半熟|[三五]分熟/ }],
  ['seaweed', { names: /海带|紫菜|海苔|裙带|昆布|海藻|寿司/ }],
  ['grapefruit', { names: /西柚|葡萄柚|柚/ }],
  ['starfruit', { names: /杨桃/ }],
]);

/** How people put it in their own words. */
const OWN_WORDS: [RegExp, string][] = [
  [/乳糖/, 'lactose'],
  [/(?<![椰豆])奶|乳制?品|乳蛋白/, 'milk'],
  [/(?<!补)蛋(?!白[质粉]|糕)/, 'egg'],
  [/花生/, 'peanut'],
  [/坚果|腰果|核桃|杏仁|榛子|开心果/, 'nuts'],
  [/海鲜|海产|水产|鱼虾|甲壳/, 'seafood'],
  [/(?<![鱿章墨鲍])鱼(?![虾香])/, 'fish'],
  [/[贝蛤蚝蛎蛏螺鲍鱿]|章鱼|墨鱼/, 'shellfish'],
  [/(?<!鱼)虾|shrimp/i, '虾'],
  [/(?<!鱼)虾|shrimp/i, 'with shrimps'],
  [/蟹|crab/i, '蟹'],
  [/蟹|crab/i, 'with crabs'],
  [/芝麻|sesame/i, 'sesame'],
  [/芒果/, 'mango'],
  [/麸质|小麦|麦子|面筋|wheat|gluten/i, 'gluten_free'],
  [/[大黄]豆|豆制品/, 'soy'],
  [/猪/, 'pork'],
  [/酒/, 'alcohol'],
  [/辣/, 'spicy'],
];

const WITHOUT_FOOD = /^(?:对|不能?吃|忌口?)|严重|轻微|[重轻中]度|有点|类?(?:过敏|不耐受?).*$|类$/g;

/** "鸡蛋、牛奶（轻微）" are two. What nothing is known of stays, without what was said about it. */
function groupsIn(entry: string) {
  if (GROUPS.has(entry)) return [entry];
  const pieces = entry.replace(/[（(].*?[)）]/g, '').split(/[、，,；;/\s]|和|及|以及|还有/);
  return pieces.filter(Boolean).flatMap((piece) => {
    const known = OWN_WORDS.filter(([pattern]) => pattern.test(piece)).map(([, group]) => group);
    return known.length ? known : [piece.replace(WITHOUT_FOOD, '') || piece];
  });
}

export const hasAlcohol = (names: string[]) => names.some((name) => GROUPS.get('drinks')!.names.test(name));

const ALLERGIC = /(?:对|吃)?([^，,。！？!?\s我对]{1,4}?)(?:过敏|不耐)/g;
const WITHOUT =
  /(?:不[吃要带含加放能碰]|(?<!有)没有?|别放|无)(?![的她他它我你就那这又只光也什啥])([\u4e00-\u9fff]{1,4})/g;

/** "我对虾过敏", "不带花生的": what a question itself rules out. */
export const ruledOutBy = (question: string) =>
  [...question.matchAll(ALLERGIC), ...question.matchAll(WITHOUT)]
    .map(([, food]) => food!.replace(/[的了吗]$/, ''))
    .filter((food) => !/^(?:菜|饭|东西)$/.test(food));

export interface AvoidedFood {
  /** What the health profile holds. */
  because: string;
  name: string;
  /** What is in it, where its name doesn't say so. */
  has?: string;
  /** How to order it, or what to have instead. */
  instead?: string;
}

/** The first of the foods that the person had better not eat, and why. Unknown words count as a food's name. */
export function avoidedFood(
  avoided: (Avoided | string)[],
  names: string[],
  { byNameAlone = false } = {},
): AvoidedFood | undefined {
  for (const one of avoided) {
    const { food, because } = typeof one === 'string' ? { food: one } : one;
    for (const word of groupsIn(food)) {
      const name = calledSo(names, word);
      const hidden = byNameAlone ? undefined : hiddenIn(name === undefined ? names : [name], word);
      const found = hidden ?? (name === undefined ? undefined : { name, instead: insteadOf(word) });
      if (found) return { because: because ?? reasonAgainst(word), ...found };
    }
  }
  return undefined;
}

/** The first food whose name tells that it is or holds something. */
function calledSo(names: string[], word: string) {
  const group = GROUPS.get(word);
  return names.find((name) => {
    const rest = withoutFree(name, word);
    return group?.names.test(rest) ?? rest.includes(word);
  });
}

/** Why somebody may have what only sounds like something that they avoid, and the text without it. */
export function onlySounds(avoided: Avoided[], text: string) {
  const words = avoided.flatMap(({ food }) => groupsIn(food));
  return {
    says: words.map((word) => whyFree(text, word)).find((says) => says !== undefined),
    rest: words.reduce(withoutFree, text),
  };
}
