import { gramsOf, readAmount, shareOfAll, type ToldAmount } from './amounts';
import { foodNamed, MADE_OF, nameAt } from './foodNames';
import { likenessTo, searchFoods } from './foodSearch';
import { findFood, type Food } from './foodTable';
import { rolesIn, type Role } from './roles';
import { asMeant, wordsIn } from './slips';

export interface MentionedFood {
  food: Food;
  /** As the writer calls it. */
  name: string;
  /** Of the edible part. */
  grams: number;
  /** Somebody said how much it was. */
  isCounted?: boolean;
  /** They said only how much of it they had. */
  share?: number;
}

interface Named {
  food: Food;
  name: string;
  /** Where the name itself tells it. */
  amount?: ToldAmount;
  /** Stands before the food that is counted. */
  isBeside?: boolean;
}

/** An amount, or a few words with the foods that they name, if any. */
type Word = { amount: ToldAmount } | { foods: Named[]; role: Role };

interface Clause {
  /** Words with nothing between them. */
  groups: Word[][];
  /** Ends with a colon. */
  heading: boolean;
  /** What a clause that names nothing says of the food before it. */
  about: Role;
  words: string;
}

const gapPattern = /[\s+&|/—-]+|还有|以及|外加|搭配|[和跟与加配就]/y;
const endPattern = /\s*([,，.。;；:：、!！?？~()])\s*/y;

/** What people write around a food that the table knows only by a similar name. */
const filler =
  '今天|昨天|早上|早晨|中午|下午|晚上|夜里|早餐(?!奶)|早饭|午餐(?!肉)|午饭|晚餐|晚饭|夜宵|宵夜|加餐|刚才|刚刚|大概|大约|左右|一些|若干|然后|另外|总共|一共|吃饭|涮了?|好多|[半全少微]糖|[三五七]分糖|[去少]冰|常温|点(?!心)|自己|做|其实|应该|实际|[个只条根串张份碗盘杯瓶罐盒袋包块片勺碟笼]|我们?|[还又再也只吃喝来要了的是有约共]';
const fillers = new RegExp(`^(?:${filler})+|(?:${filler})+$`, 'g');

/** More of one food is a slip of the pen. */
const MOST_GRAMS = 10_000;

/** What cooks do to a food, and what that makes of it. */
const COOKED = '炒烧炖煮蒸煎炸烤焖拌卤爆溜熘酱烩焗煲扒熏烫拔';

/** "饭吃了半碗": single characters stand in too many words to count, unless they are one. */
const shortNamesIn = (text: string) =>
  new Set(
    wordsIn(text).flatMap(({ segment, index }) => {
      const at = index + segment.length - 1;
      const isWord = segment.length === 1 || /^[剩冷热].$/.test(segment);
      // "饭后", "无糖"
      const isCooked = /[水油糖醋]/.test(text[at]!) && COOKED.includes(text[at + 1] ?? '-');
      const isApart =
        !isCooked &&
        !/[后前店馆局量桌]/.test(text[at + 1] ?? '') &&
        !/[无少半全微零代]/.test(text[at - 1] ?? '');
      return isWord && isApart && foodNamed(text[at]!) ? [at] : [];
    }),
  );

function readClauses(text: string, isListed: (name: string) => boolean = () => false) {
  const newClause = (): Clause => ({ groups: [[]], heading: false, about: 'had', words: '' });
  const clauses = [newClause()];
  const shortNames = shortNamesIn(text);
  let phrase = '';
  const slots: ((role: Role) => void)[] = [];
  const addWord = (word: Word) => clauses.at(-1)!.groups.at(-1)!.push(word);
  const endPhrase = (end: number) => {
    const clause = clauses.at(-1)!;
    for (const part of partsOf(phrase, (at) => shortNames.has(end - phrase.length + at))) {
      if (typeof part === 'string') {
        clause.words += part;
        continue;
      }
      const word: Word = { foods: part, role: 'had' };
      slots.push((role) => (word.role = role));
      clause.words += part.some(({ name }) => isListed(name)) ? 'L' : 'F';
      addWord(word);
    }
    phrase = '';
  };
  const endClause = (at: number) => {
    endPhrase(at);
    const clause = clauses.at(-1)!;
    const roles = rolesIn(clause.words);
    clause.about = slots.length ? 'had' : roles[0]!;
    slots.splice(0).forEach((set, index) => set(roles[index]!));
  };
  const matchAt = (pattern: RegExp, at: number) => {
    pattern.lastIndex = at;
    return pattern.exec(text);
  };
  for (let at = 0; at < text.length;) {
    // "三杯鸡" isn't three cups of chicken.
    const name = nameAt(text, at);
    const counted = amountAt(text, at);
    const end = matchAt(endPattern, at);
    const gap = matchAt(gapPattern, at);
    if (name.length > (counted?.length ?? 0)) {
      phrase += name;
      at += name.length;
    } else if (counted) {
      endPhrase(at);
      const amount: ToldAmount = { ...counted.amount, role: 'had', clause: clauses.length };
      // "都吃了一半", "各剩半碗"
      if (/[各都][^FL#]*$/.test(clauses.at(-1)!.words)) amount.each = true;
      addWord({ amount });
      at += counted.length;
      if (amount.isVague) {
        clauses.at(-1)!.words += text.slice(at - counted.length, at);
        continue;
      }
      clauses.at(-1)!.words += '#';
      slots.push((role) => (amount.role = role));
    } else if (end) {
      endClause(at);
      clauses.at(-1)!.heading = end[1] === ':' || end[1] === '：';
      clauses.push(newClause());
      at += end[0].length;
    } else if (gap) {
      endPhrase(at);
      clauses.at(-1)!.words += gap[0];
      clauses.at(-1)!.groups.push([]);
      at += gap[0].length;
    } else {
      phrase += text[at++];
    }
  }
  endClause(text.length);
  return clauses;
}

/** "两包子" are two 包子, "喝了口可乐" is one mouthful. */
function amountAt(text: string, at: number) {
  const counted = readAmount(text, at);
  if (!counted) {
    const isOne =
      /[口勺]/.test(text[at]!) && /[吃喝了来尝加点]/.test(text[at - 1] ?? '') && nameAt(text, at + 1);
    return isOne
      ? readAmount(`一${text[at]}`, 0) && { length: 1, amount: readAmount(`一${text[at]}`, 0)!.amount }
      : undefined;
  }
  for (let start = at + 1; start < at + counted.length; start++) {
    if (start + nameAt(text, start).length <= at + counted.length) continue;
    const count = readAmount(`${text.slice(at, start)}个`, 0);
    return count && { length: start - at, amount: count.amount };
  }
  return counted;
}

const TASTES = `${COOKED}清红糖醋麻辣香酸甜冰热无素蒜蓉葱姜油水`;

const MADE_OF_IT: Record<string, string> = { 包: '包子', 饺: '饺子', 汁: '果汁' };

/** Words, and between them the foods that they name. */
function partsOf(phrase: string, isShortName: (at: number) => boolean): (string | Named[])[] {
  const found: { start: number; end: number }[] = [];
  for (let at = 0; at < phrase.length;) {
    const name = nameAt(phrase, at) || (isShortName(at) ? phrase[at]! : '');
    const last = found.at(-1);
    // "青椒炒豆腐皮" is one dish.
    if (name && last && [...phrase.slice(last.end, at)].every((between) => COOKED.includes(between))) {
      last.end = at + name.length;
    } else if (name) found.push({ start: at, end: at + name.length });
    at += name.length || 1;
  }
  if (!found.length) return nearlyNamed(phrase);
  let done = 0;
  const parts = found.flatMap(({ start, end }) => {
    let first = start;
    while (first > done && TASTES.includes(phrase[first - 1]!)) first--;
    const foods = foodsCalled(phrase.slice(first, end), phrase.slice(start, end));
    const before = phrase.slice(done, foods[0]!.name.startsWith(phrase[first]!) ? first : start);
    // "土豆泥"
    const [more = ''] = MADE_OF.exec(phrase.slice(end)) ?? [];
    const last = foods.at(-1)!;
    last.name += more;
    last.food = foodNamed(MADE_OF_IT[more] ?? '') ?? last.food;
    done = end + more.length;
    return [...nearlyNamed(before), foods];
  });
  return [...parts, ...nearlyNamed(phrase.slice(done))];
}

/** Words in which a food may be called by a name that is only like the known one. */
function nearlyNamed(phrase: string): (string | Named[])[] {
  const words = phrase.replace(fillers, '');
  // "韭菜鸡蛋馅" says what something is like.
  const food = /[馅味]$/.test(words)
    ? undefined
    : (foodNamed(words) ?? (words.length > 1 ? nearestTo(words) : undefined));
  const start = phrase.indexOf(words);
  const parts = food
    ? [phrase.slice(0, start), [{ food, name: words }], phrase.slice(start + words.length)]
    : [phrase];
  return parts.filter((part) => part.length > 0);
}

/** The dish that reads most like it. The last word of a Chinese name tells what it is. */
function nearestTo(name: string) {
  const [nearest] = searchFoods(name, 1);
  const likeness = likenessTo(name);
  const isLike = (other: string) => likeness(other) >= 0.6 && other.at(-1) === name.at(-1);
  return nearest && [nearest.name, ...nearest.otherNames, ...nearest.similarNames].some(isLike)
    ? nearest
    : undefined;
}

/** A known name, else the dish that reads most like it, else the foods that are named inside. */
function foodsCalled(whole: string, name: string): Named[] {
  for (const known of [whole, name]) {
    const food = foodNamed(known);
    if (food && (food.ingredients || known === whole)) return [{ food, name: known }];
  }
  const inside = namedInside(name);
  const last = inside.at(-1)!;
  // "宫保鸡丁盖饭" is the dish on a bowl of rice.
  const [, topping = ''] = /^(.+?)(?:盖浇?|拌|配)?饭$/.exec(name) ?? [];
  const dish = foodNamed(topping);
  if (dish?.ingredients) {
    const amount: ToldAmount = { count: 250, unit: '克', size: 1, each: false, role: 'had' };
    return [
      { food: dish, name: topping },
      { food: findFood('cooked-rice')!, name: '米饭', amount },
    ];
  }
  // "豆浆油条" are two things; "青椒肉丝" is a dish, as nobody eats a pepper by itself.
  const areApart = inside.length > 1 && inside.every(({ food }) => food.meals.length > 0);
  if (areApart && inside.reduce((sum, { name }) => sum + name.length, 0) === name.length) return inside;
  const food = nearestTo(whole);
  if (food) return [{ food, name: whole }];
  // "丝瓜汤"
  const isKind = /[汤粥面粉羹]$/.test(name) && last.name.length === 1;
  if (isKind) return [{ food: last.food, name: whole }];
  // Of "花生酱吐司" the toast is counted.
  return inside.map((named) => ({ ...named, isBeside: named !== last }));
}

/** The names of foods that stand in a text, whatever else it says. */
export function namedInside(phrase: string) {
  const inside: Named[] = [];
  for (let at = 0; at < phrase.length;) {
    const name = nameAt(phrase, at) || (foodNamed(phrase[at]!) ? phrase[at]! : '');
    if (name) inside.push({ food: foodNamed(name)!, name });
    at += name.length || 1;
  }
  return inside;
}

export const foodsNamed = (text: string) => [...new Set(namedInside(text).map(({ food }) => food))];

/** What somebody says of a food. */
export interface Mention extends Named {
  amounts: ToldAmount[];
  role: Role;
}

const isAmount = (word: Word): word is { amount: ToldAmount } => 'amount' in word;
const amountsIn = (words: Word[]) => words.flatMap((word) => (isAmount(word) ? [word.amount] : []));

/** Amounts stand before their foods or behind them. */
function mentionsIn(words: Word[], behind: boolean): Mention[] {
  const mentions: Mention[][] = [];
  let waiting: ToldAmount[] = [];
  for (const word of words) {
    if (isAmount(word)) {
      if (behind) mentions.at(-1)?.at(-1)?.amounts.push(word.amount);
      else waiting.push(word.amount);
      continue;
    }
    // "一碗馄饨10个一杯豆浆": one of two belongs to what came before.
    if (waiting.length > 1) mentions.at(-1)?.at(-1)?.amounts.push(waiting.shift()!);
    const { foods, role } = word;
    const counted = foods.findIndex(({ isBeside }) => !isBeside);
    mentions.push(
      foods.map((named, index) => ({
        ...named,
        role,
        amounts: named.amount ? [named.amount] : index === counted ? waiting : [],
      })),
    );
    waiting = [];
  }
  mentions
    .at(-1)
    ?.at(-1)
    ?.amounts.push(...waiting);
  return mentions.flat();
}

/** "米饭200克 鸡蛋两个" are two groups of their own, "米饭 200克 鸡蛋 两个" only make sense together. */
function mentionsInClause(groups: Word[][]) {
  const said = groups.filter((words) => words.length);
  const apart = said.every((words) => !words.every(isAmount));
  return (apart ? said : [said.flat()]).flatMap((words) => {
    const [first, second] = words;
    const behind =
      !isAmount(first!) &&
      (isAmount(words.at(-1)!) ||
        !apart ||
        (second !== undefined && isAmount(second) && amountsIn(words).length > 1));
    return mentionsIn(words, behind);
  });
}

/** "火锅，吃了300克牛肉" tells what was in it. */
const isNamedByParts = ({ name, amounts }: Mention, all: Mention[]) =>
  !amounts.length &&
  /火锅$|^烧烤$|^烤串$/.test(name) &&
  (all.some(({ amounts, food }) => amounts.length && isRaw(food)) ||
    all.filter(({ food }) => isRaw(food)).length > 1);

const isRaw = ({ ingredients, group }: Food) => !ingredients && group === 'protein';

/** An amount that stands apart belongs to the food before it: "米饭，200克"; "各一碗" to all of them. */
function addAmounts(amounts: ToldAmount[], mentions: Mention[]) {
  for (const amount of amounts) {
    const meant = amount.each
      ? mentions.filter(({ amounts }) => !amount.unit || amount.role === 'not' || !amounts.length)
      : mentions.filter(({ role }) => role !== 'not').slice(-1);
    for (const { amounts } of meant) amounts.push(amount);
  }
}

/** "酸菜鱼吃了几块鱼", "买了饺子，饺子吃了十个": more is said of a food that was named before. */
function saysMoreOf(before: Mention, { food, name, amounts, role }: Mention, words: string) {
  if (
    before.role === 'not' ||
    before.role === 'beside' ||
    (before.food !== food && !before.name.endsWith(name))
  )
    return false;
  if (role === 'not') before.role = role;
  else if (role !== 'had') return false;
  else if (before.amounts.length && amounts.some(isWhole) && !SAYS_HOW_MUCH.test(words)) return false;
  if (before.food === food && !before.amounts.length) before.name = name;
  before.amounts.push(...amounts);
  return true;
}

/** "饺子吃了十个", but not "晚上又吃了十个饺子". */
const SAYS_HOW_MUCH = /^[^早中晚又还再]*[FL][^早中晚又还再FL#]*[吃喝][^FL#]*#/;

const isWhole = ({ unit, role }: ToldAmount) => Boolean(unit) && role === 'had';

/** "甑糕一小块": an amount of something that no table has. */
const UNKNOWN_FOOD =
  /^[^FL#P我吃喝的了有是没不大小共才就只用称算差多少剩约计实总每各单个也还又再两样全都一二三天顿次餐早中晚]{2,4}#$/;

/** "我只吃了青菜" */
const ALL_THERE_WAS = /^[^FL]*只(?:[吃喝点]了?|有)[FL](?:[和跟与]?[FL])*(?:是我的?)?$/;

/** What a text says of foods; amounts that stand before the first one are told apart. */
export function toldIn(given: string, isListed?: (name: string) => boolean) {
  const text = asMeant(
    given
      .normalize('NFKC')
      .toLowerCase()
      .replace(/(?<=[我咱他她们爷娘哥姐])俩/g, '两人')
      .replaceAll('俩', '两个')
      .replaceAll('仨', '三个')
      .replaceAll('蛋白质', '营养')
      .replace(/每(?=[个只片根块瓶杯碗])/g, '一'),
  );
  let mentions: Mention[] = [];
  let heading: Mention[] = [];
  let before: Mention[] = [];
  const amounts: ToldAmount[] = [];
  let only: Mention[] = [];
  let ateSome = false;
  for (const { groups, about, ...clause } of readClauses(text, isListed)) {
    const [first = [], ...others] = groups;
    const isCounted = heading.length > 0 && first.length > 0 && first.every(isAmount);
    if (isCounted) addAmounts(amountsIn(first), mentions);
    const words = isCounted ? others : groups;
    const found = words.flat().every(isAmount) ? [] : mentionsInClause(words);
    if (!found.length) {
      // "娃不吃鸡蛋，我吃了"
      const last = before.at(-1);
      if (last?.role === 'not' && /(?:我|自己)[^没不]*[吃喝](?:[了掉完]*|[^的FL]{0,4}#)$/.test(clause.words))
        last.role = 'had';
      if (!UNKNOWN_FOOD.test(clause.words) && mentions.some(({ role }) => role !== 'not')) {
        addAmounts(amountsIn(words.flat()), mentions);
      } else if (!mentions.some(({ role }) => role !== 'not')) amounts.push(...amountsIn(words.flat()));
      // "买了香蕉，没吃"
      if (about === 'not' && !ateSome)
        for (const mention of before.slice(/[都全]/.test(clause.words) ? 0 : -1)) mention.role = about;
    }
    // "减脂餐：鸡胸肉、糙米" is no third food.
    else if (!isCounted) mentions = mentions.filter((mention) => !heading.includes(mention));
    for (const mention of found) {
      if (!mentions.some((known) => saysMoreOf(known, mention, clause.words))) mentions.push(mention);
    }
    if (found.length) {
      before = found;
      // "奶茶喝了三口，给室友了"
      ateSome = /[吃喝][^FL]*#/.test(clause.words);
    }
    if (ALL_THERE_WAS.test(clause.words)) only = found;
    heading = clause.heading ? found : [];
  }
  mentions.forEach(({ amounts }, index) => {
    const each = amounts.filter((amount) => amount.each);
    for (const other of mentions.slice(0, index)) if (!other.amounts.length) other.amounts.push(...each);
  });
  return { mentions: mentions.filter((mention) => !isNamedByParts(mention, mentions)), amounts, only };
}

/**
 * The foods that somebody had after a text, with their weights: "两个鸡蛋和一碗米饭". Amounts may stand before or
 * behind their food; without one the usual portion counts.
 */
export const foodsInText = (text: string): MentionedFood[] =>
  toldIn(withoutParts(text))
    .mentions.filter(({ role }) => role === 'had' || role === 'instead')
    .map((mention) => ({
      food: mention.food,
      name: mention.name,
      grams: gramsTold(mention),
      isCounted: mention.amounts.length > 0,
      share: shareOfAll(mention.amounts),
    }));

export const gramsTold = ({ food, amounts }: Pick<Mention, 'food' | 'amounts'>, usual?: number) =>
  Math.min(MOST_GRAMS, Math.round(gramsOf(food, amounts, usual)));

/** "一碗、两个" for foods that were named before, in their order. */
export function countedInOrder<Told extends MentionedFood>(foods: Told[], text: string) {
  const { amounts } = toldIn(text);
  return amounts.length === foods.length
    ? foods.map((told, index) => ({ ...told, grams: gramsTold({ ...told, amounts: [amounts[index]!] }) }))
    : undefined;
}

/** "土豆烧牛肉（牛肉3块）" and "麻辣烫，有青菜、豆腐" say what is in a dish that counts as a whole. */
const withoutParts = (text: string) =>
  [
    /([^()，,。；;、\n]+)\(([^()]+)\)/g,
    /([^()，,。；;、\n]+)[，,]\s*(?:里面|其中)?(?:有|包括)([^。；;\n]+)/g,
  ].reduce(
    (all, pattern) =>
      all
        .normalize('NFKC')
        .replace(pattern, (whole, dish: string, parts: string) =>
          toldIn(dish).mentions.at(-1)?.food.ingredients && toldIn(parts).mentions.length ? dish : whole,
        ),
    text,
  );
