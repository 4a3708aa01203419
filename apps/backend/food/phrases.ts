import { foodNamed, isBroth, MADE_OF, nameAt, namesEndingIn } from './foodNames';
import { likenessTo } from './foodSearch';
import { allFoods, findFood, type Food } from './foodTable';

/** A food as somebody calls it. */
export interface NamedFood {
  food: Food;
  name: string;
  /** Where the name itself tells it. */
  grams?: number;
  /** Of "花生酱吐司" the toast is counted. */
  isBeside?: boolean;
}

const segmenter = new Intl.Segmenter('zh', { granularity: 'word' });

export const wordsIn = (text: string) => [...segmenter.segment(text)];

/** What cooks do to a food. */
const COOKED = '炒烧炖煮蒸煎炸烤焖拌卤爆溜熘煸炝酱烩焗煲扒熏烫拔';
const TASTES = `${COOKED}照清红糖醋麻辣香酸甜冰热凉无素蒜蓉葱姜油水灼焯炝`;

/**
 * Where names of one character stand: "饭吃了半碗". They are part of so many words that only those count that are a
 * word of their own, but not those in "饭后" and "无糖".
 */
export function shortNamesIn(text: string) {
  const places = wordsIn(text).flatMap(({ segment, index }) => {
    const at = index + segment.length - 1;
    const isWord =
      segment.length === 1 ||
      /^(?:[剩冷热干]|[一两三几半]?[碗杯盘份口]|隔夜).$/.test(segment) ||
      // "开车没喝酒", "没盛饭"
      (/^[吃喝盛打].$/.test(segment) && /[没不]$/.test(text.slice(0, index)));
    // "油炸", "蒜香", "椒盐", "太油"
    const isCooked =
      (/[水油糖醋]/.test(text[at]!) && COOKED.includes(text[at + 1] ?? '-')) ||
      /^蒜[香蓉泥]|^盐[焗酥]/.test(text.slice(at, at + 2)) ||
      /椒盐$|(?:[太很好真死么点手流冒吸出控沥爆]|[都全]是)油$/.test(text.slice(0, at + 1));
    const isApart =
      !isCooked &&
      !/^[后前店馆局量桌歇人骨壳腥乎腻汪滋]|^刺(?!身)/.test(text.slice(at + 1, at + 3)) &&
      !/[无少半全微零代分下配]/.test(text[at - 1] ?? '');
    return isWord && isApart && foodNamed(text[at]!) ? [at] : [];
  });
  return new Set(places);
}

/** Words, and between them the foods that they name. */
export function foodsAndWords(
  phrase: string,
  isShortName: (at: number) => boolean,
): (string | NamedFood[])[] {
  const dish = unknownDish(phrase);
  if (dish) return dish;
  const parts: (string | NamedFood[])[] = [];
  let done = 0;
  for (const { start, end } of namesIn(phrase, isShortName)) {
    let first = start;
    // "鸡肉面" is no 肉面 with a hen.
    if (phrase[start] === '肉' && start > done && ANIMAL.test(phrase[start - 1]!)) first--;
    while (first > done && TASTES.includes(phrase[first - 1]!)) first--;
    const foods = foodsCalled(phrase.slice(first, end), phrase.slice(start, end));
    const before = phrase.slice(done, foods[0]!.name.startsWith(phrase[first]!) ? first : start);
    const last = foods.at(-1)!;
    const [found = ''] = MADE_OF.exec(phrase.slice(end)) ?? [];
    // "麻酱蒜汁" is no juice.
    const made = found === '汁' && last.food.group !== 'fruit' && last.food.course === undefined ? '' : found;
    last.name += made;
    last.food = foodNamed(OTHER_THINGS[made] ?? '') ?? last.food;
    done = end + made.length;
    // "三鲜米线" is no 地三鲜 with noodles.
    const isBowl = last.food.group === 'staple' && last.food.ingredients;
    parts.push(
      ...(isBowl && before ? [before] : nearlyNamed(before)),
      ...(foods.some(({ isBeside, grams }) => isBeside || grams) ? [foods] : foods.map((food) => [food])),
    );
  }
  const rest = phrase.slice(done);
  return [...parts, ...(isBroth(phrase.slice(0, done), rest) ? [rest] : nearlyNamed(rest))];
}

/** "莲藕猪骨汤": the last word of a Chinese name tells what it is, whatever else is in it. */
function unknownDish(phrase: string): (string | NamedFood[])[] | undefined {
  const name = withoutSaying(phrase);
  const kind = ofKind(name);
  if (!kind || endsKnown(phrase, name)) return undefined;
  const start = phrase.lastIndexOf(name);
  return [
    phrase.slice(0, start),
    [{ food: nearestTo(name) ?? kind, name }],
    phrase.slice(start + name.length),
  ];
}

function endsKnown(phrase: string, name: string) {
  const last = namedInside(phrase).at(-1)?.name ?? '';
  if (last.length > 1) return name.endsWith(last) || !name.includes(last);
  // "啤酒鱼" is no beer.
  return !ANIMAL.test(last) && isWhole(namedInside(name), name);
}

const ANIMAL = /[鸡鸭鹅鱼兔虾蟹牛羊猪驴]/;
const DISH = /^\p{Script=Han}{2,5}[汤粥羹面粉饭饼糕包饺酥粑鸡鸭鹅鱼兔虾蟹]$/u;
const NO_DISH =
  /[了的得吃喝没不是换和跟在有把被给就都也又再还只加放点要买做想说到去来过我你他她这那个碗份盘杯一两三四五六七八九十半配搭带当顶蘸夹卷]|[里外上下对桌表全方前后地见]面$|[早中晚]饭|[书钱红背腰挎打承外拎沙荷手提皮发]包$|糟糕$/;

/** Cooked together they are one dish: "青椒炒豆腐皮". */
function namesIn(phrase: string, isShortName: (at: number) => boolean) {
  const found: { start: number; end: number }[] = [];
  for (let at = 0; at < phrase.length;) {
    const last = found.at(-1);
    if (last?.end === at && isBroth(phrase.slice(last.start, at), phrase.slice(at))) {
      at++;
      continue;
    }
    const name = nameAt(phrase, at) || (isShortName(at) ? phrase[at]! : '');
    const isTaste = /^口?[味馅](?!饼)/.test(phrase.slice(at + name.length));
    // "猪肉白菜馅"
    const isFilled = isTaste && last && foodNamed(phrase.slice(last.start, last.end))?.ingredients;
    if (
      name &&
      last &&
      !(isTaste && (isFilled || last.end < at)) &&
      [...phrase.slice(last.end, at)].every((between) => COOKED.includes(between))
    )
      last.end = at + name.length;
    else if (name) found.push({ start: at, end: at + name.length });
    at += name.length || 1;
  }
  return found;
}

/** What is made of a food and is no longer like it: "韭菜包". */
const OTHER_THINGS: Record<string, string> = {
  包: '包子',
  饺: '饺子',
  汁: '果汁',
  堡: '汉堡',
  面: '肉丝面',
  粉: '牛肉粉',
};

/** What people write around a food that the table knows only by a similar name. */
const FILLER =
  '今天|昨天|下午茶|早茶|早上|早晨|中午|下午|晚上|夜里|早餐(?!奶)|早饭|午餐(?!肉)|午饭|晚餐|晚饭|夜宵|宵夜|加餐|刚才|刚刚|大概|大约|左右|一些|若干|然后|另外|总共|一共|吃饭|涮了?|好多|[半全少微]糖|[三五七]分糖|[去少]冰|常温|点(?!心)|自己|做|其实|应该|实际|[个只条根串张份碗盘杯瓶罐盒袋包块片勺碟笼]|我们?|[还又再也只吃喝来要了的是有约共]';
const FILLERS = new RegExp(`^(?:${FILLER})+|(?:${FILLER})+$`, 'g');

/** "自家蒸的艾草粑" */
const withoutSaying = (phrase: string) =>
  phrase.slice(phrase.slice(0, -1).lastIndexOf('的') + 1).replace(FILLERS, '');

/** Words in which a food may be called by a name that is only like the known one. */
function nearlyNamed(phrase: string): (string | NamedFood[])[] {
  const words = withoutSaying(phrase);
  // "韭菜鸡蛋馅" says what something is like.
  const food = /[馅味]$/.test(words)
    ? undefined
    : (foodNamed(words) ?? (words.length > 1 ? (nearestTo(words) ?? ofKind(words)) : undefined));
  const start = phrase.lastIndexOf(words);
  const parts = food
    ? [phrase.slice(0, start), [{ food, name: words }], phrase.slice(start + words.length)]
    : [phrase];
  return parts.filter((part) => part.length > 0);
}

/** "重阳糕" is some cake, though no table has it. */
function ofKind(name: string) {
  if (!DISH.test(name) || NO_DISH.test(name)) return undefined;
  const kind = name.at(-1)!;
  return withMeat(name, kind) ?? foodNamed(UNKNOWN_KINDS[kind] ?? kind);
}

const UNKNOWN_KINDS: Record<string, string> = {
  包: '包子',
  饼: '葱油饼',
  糕: '发糕',
  粥: '白粥',
  羹: '银耳羹',
  酥: '凤梨酥',
  粑: '粑粑',
  饺: '饺子',
  鸡: '红烧鸡',
  鸭: '红烧鸭',
  兔: '兔肉',
};

/** The dish that reads most like it. The last word of a Chinese name tells what it is. */
function nearestTo(name: string) {
  const likeness = likenessTo(name);
  let nearest: Food | undefined;
  let most = 0.59;
  for (const other of namesEndingIn(name.at(-1)!)) {
    const alike = likeness(other);
    // What is named inside is found by itself.
    if (alike > most && !name.includes(other)) [nearest, most] = [foodNamed(other), alike];
  }
  return nearest;
}

/** A known name, else the dish that reads most like it, else the foods that are named inside. */
function foodsCalled(whole: string, name: string): NamedFood[] {
  for (const known of [whole, name]) {
    const food = foodNamed(known);
    if (food && (food.ingredients || known === whole)) return [{ food, name: known }];
  }
  const inside = namedInside(name);
  const last = inside.at(-1)!;
  const [, topping = ''] = /^(.+?)(?:盖浇?|拌|配|盒)?饭$/.exec(name) ?? [];
  const dish = foodNamed(topping);
  if (dish?.ingredients) {
    return [
      { food: dish, name: topping },
      { food: findFood('cooked-rice')!, name: '米饭', grams: RICE_BELOW },
    ];
  }
  // "红枣粥", "海带排骨汤", "菠萝面包": the head tells what it is.
  const isKind =
    last.name === '火锅' ||
    (KINDS.test(last.name) && inside.slice(0, -1).every(({ food }) => isPutInto(food)));
  if (isKind && inside.length > 1 && isWhole(inside, name))
    return [{ food: knownEnd(name, last.name) ?? withMeat(name, last.name) ?? last.food, name: whole }];
  // "西红柿炒西葫芦", "板栗炖鸡"
  const isFilled = inside.length > 1 && isWhole(inside, name) && isMadeWith(last.food, inside.slice(0, -1));
  if (isFilled && COOKED.includes(last.name[0]!) && /main|side|egg/.test(last.food.course ?? ''))
    return [{ food: last.food, name: whole }];
  const turned = inside.length > 1 && turnedDish(name, inside[0]!.name, last.food);
  if (turned) return [{ food: turned, name: whole }];
  // "豆浆油条" and "米饭青菜" are two things; "青椒肉丝" is a dish, as nobody eats a pepper by itself.
  const areApart =
    inside.length > 1 &&
    (inside.every(({ food }) => food.meals.length > 0) || /[饭粥酒]$|^馒头$/.test(inside[0]!.name));
  // "胡萝卜饺子"
  const isInIt = isFilled && inside.slice(0, -1).every(({ food }) => food.group === 'vegetable');
  if (areApart && !isInIt && isWhole(inside, name)) return inside;
  const isOne = inside.length === 1 && isWhole(inside, name);
  // "蒸苹果" is no 小苹果, but "炒茭白" a dish.
  const nearest = nearestTo(whole);
  const near = (isOne || isFilled) && !nearest?.ingredients ? undefined : nearest;
  const food = near ?? (isCooked(name) ? dishOf(inside.map(({ food }) => food)) : undefined);
  // "三鲜米线", "青椒鸡丁"
  if (food || isFilled) return [{ food: food ?? last.food, name: whole }];
  // "无糖乌龙茶"
  if (isOne || (/[汤粥面粉羹]$/.test(name) && last.name.length === 1)) {
    // "清炒马齿苋" has oil in it.
    const isFried =
      /[炒炝爆煸溜熘烧拌蓉]/.test(whole) && last.food.group === 'vegetable' && !last.food.ingredients;
    return [{ food: isFried ? foodNamed('清炒青菜')! : last.food, name: whole }];
  }
  // "葱油花蛤"
  return inside
    .filter((named) => named === last || !TASTES.includes(named.name))
    .map((named) => ({ ...named, isBeside: named !== last }));
}

/** "青椒鸡蛋面" is rather a 鸡蛋面 than some noodles with 青椒鸡蛋. */
function knownEnd(name: string, kind: string) {
  for (let from = 1; name.length - from > kind.length; from++) {
    const food = foodNamed(name.slice(from));
    if (food?.ingredients) return food;
  }
  return undefined;
}

/** "牛肉炒西芹" is as much a 炒牛肉 as "西芹炒牛肉". */
function turnedDish(name: string, first: string, last: Food) {
  if (last.ingredients && last.course !== 'side') return undefined;
  const [, cooked = '', rest = ''] = /^([炒炖烧焖爆])(.+)$/.exec(name.slice(first.length)) ?? [];
  const dish = foodNamed(rest + cooked + first) ?? foodNamed(cooked + first);
  return cooked && /main|egg/.test(dish?.course ?? '') && dish!.ingredients ? dish : undefined;
}

/** Of meat with a plain vegetable the dish holds only half. */
const isMadeWith = (dish: Food, others: NamedFood[]) =>
  dish.ingredients !== undefined &&
  others.every(({ food }) => isPutInto(food) && !(dish.course === 'side' && food.group === 'protein'));

const KINDS =
  /[汤粥羹饼糕肠酥面粉茶饺]$|稀饭$|糖水$|(?:[炒焖拌焗]|煲仔)饭$|凉皮$|[面肉菜]包$|^包$|[煲堡]$|千层$|米线$|馄饨$|饺子$|火锅$|刺身$|沙拉$|[青饭]团$|春卷$/;

/** What such a dish is like that has meat or fish in it. */
function withMeat(name: string, kind: string) {
  const soup = kind === '汤' && SOUPS.find(([meat]) => meat.test(name));
  if (soup) return foodNamed(soup[1]);
  return namedInside(name).some(({ food }) => food.group === 'protein')
    ? foodNamed(WITH_MEAT[kind] ?? '')
    : undefined;
}

const WITH_MEAT: Record<string, string> = { 面: '肉丝面', 粥: '瘦肉粥', 饼: '肉饼' };

const SOUPS: [meat: RegExp, soup: string][] = [
  [/[鸡鸭鹅鸽](?![蛋毛])/, '鸡汤'],
  [/鱼/, '鱼汤'],
  [/[牛羊驴]/, '羊肉汤'],
  [/[猪肉骨肠肚丸]/, '排骨汤'],
];

const isPutInto = ({ group, ingredients, course, name }: Food) =>
  ingredients
    ? /main|side|egg|soup/.test(course ?? '') || /[丸肠排]$/.test(name)
    : /fruit|vegetable|protein|other/.test(group) || /[薯芋药栗]|土豆|玉米|花生/.test(name);

const isWhole = (inside: NamedFood[], name: string) => inside.map(({ name }) => name).join('') === name;

const isCooked = (name: string) => [...name].some((character) => COOKED.includes(character));

/** "青椒炒肉" is like 青椒肉丝: the plainest dish with both in it. */
const dishOf = (parts: Food[]) =>
  parts.length > 1
    ? allFoods()
        .filter(({ course, ingredients = [] }) => {
          const isDish = course === 'main' || course === 'side';
          return isDish && parts.every((part) => ingredients.some(({ food }) => food === part));
        })
        .sort((a, b) => a.ingredients!.length - b.ingredients!.length)[0]
    : undefined;

/** "宫保鸡丁盖饭" is the dish on a bowl of rice. */
const RICE_BELOW = 250;

/** The names of foods that stand in a text, whatever else it says. */
export function namedInside(phrase: string) {
  const inside: NamedFood[] = [];
  for (let at = 0; at < phrase.length;) {
    const name = nameAt(phrase, at) || (foodNamed(phrase[at]!) ? phrase[at]! : '');
    if (name) inside.push({ food: foodNamed(name)!, name });
    at += name.length || 1;
  }
  return inside;
}
