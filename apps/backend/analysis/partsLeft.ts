import type { AnalysisResultItem } from '@velmora/client';
import { type Amount, readAmount, weighs, weightTold } from '../food/amounts';
import { toldIn } from '../food/mentions';
import { readCount } from '../server/countInWords';
import { foodIn, placeOf } from './foodsMeant';
import { weightOf } from './knownItems';

/*
 * Broth, ice, bones and shells weigh, but few people eat them. What somebody says of them names no other food, nor
 * how much was eaten.
 */

interface Part {
  words: RegExp;
  isIn: (item: AnalysisResultItem) => boolean;
  /** How much of the food it mostly is. */
  usual: (item: AnalysisResultItem) => number;
  /** How people say that it was there, but wasn't had. */
  isLeft: RegExp;
}

const IN_BROTH =
  /^(?!.*(?:炒|拌|凉|炸酱|热干|焖|意|烩)).*(?:[面粉]|米线|馄饨|抄手|云吞|麻辣烫|冒菜|泡馍|粉丝)$/;

const BROTH: Part = {
  words: /(?:^|[喝把和的剩])汤[底汁水]?/,
  isIn: ({ name = '' }) => IN_BROTH.test(name),
  // Half of the weight, but little of what nourishes.
  usual: () => 0.25,
  isLeft: /没|不[喝爱想要]|剩|倒|留|扔|[几两一三]口/,
};

const PARTS: Part[] = [
  BROTH,
  {
    words: /肥[肉的膘]|瘦[肉的]/,
    isIn: ({ name = '' }) => /肉|排骨|蹄|肘/.test(name),
    usual: () => 0.4,
    isLeft: /没|不[吃爱]|剩|[挑剔撕切]|给|扔|[只光就净]吃/,
  },
  {
    words: /冰(?:块|渣|(?=$|[占没不也都就得大有是的]))/,
    isIn: ({ name }) => foodIn(name)?.course === 'drink',
    usual: () => 0.3,
    isLeft: /全是|都是|大半|[没不]算|算[进上]|[带连]着?冰|没化|没喝|剩/,
  },
  {
    words:
      /骨头|鱼[头尾]|(?<=[带连吐])骨|(?<=^|[鱼带连挑吐的])刺(?!身)|壳|荚|(?<=^|[瓜果蕉带连的])皮(?![蛋冻])|核(?!桃)|籽|棒子(?![面骨])|棒芯/,
    isIn: ({ name }) => foodIn(name) !== undefined,
    usual: ({ name }) => 1 - (foodIn(name)!.ediblePercent ?? 100) / 100,
    isLeft:
      /[带连]着?(?:鱼|果|外|大)?[骨刺壳荚皮核籽芯棒]|[算称](?:进|在内)|不能吃|吃不了|[全都多]是|[头尾][^,，]*没吃/,
  },
];

/** "带骨头300克" */
const ALONG = /[带连]着?(?:鱼|果|外|大)?(?:骨头?|刺|壳|荚|皮|核|籽|棒子?芯?|冰块?)(?:一起|一块儿?)?/;

/** How much less of a food was had. */
export interface Less {
  grams: number;
  share: number;
  /** Whoever tells how much they had of it means that without bones. */
  isShell: boolean;
  /** The weight that the person tells has it, too. */
  isInWeight: boolean;
}

const NET =
  /(?:光|净|只)算?.{0,3}[肉仁瓤]|[肉仁瓤](?=约|大概|估计|差不多|得有|也|就|只|撑死|顶多|最多|有|\d)|[剥拆剔剃去除][完掉了]?(?:出来|下来|剩|[皮壳骨核刺籽])|[皮壳骨核刺籽][剥剔去除]|可食|净[重吃]|下肚|吃进/;

/** "带壳300，光虾肉120": where both weights are told, the second is what was had; so is "肉大概一半". */
export function netWeights(words: string, items: AnalysisResultItem[]) {
  if (!/[骨刺壳皮核棒剥净]/.test(words)) return words;
  const clauses = words.split(/[\s,，。;；]+/);
  const isWeighed = (clause: string) => weightIn(clause) !== undefined;
  const gross = clauses.findIndex((clause) => ALONG.test(clause) && isWeighed(clause));
  const net = clauses.findIndex(
    (clause, at) =>
      at !== gross &&
      NET.test(clause) &&
      !/[一每][块个只根片串条]/.test(clause) &&
      (isWeighed(clause) || (gross >= 0 && amountIn(clause))),
  );
  if (net < 0) return words;
  const shelled = items.filter(({ name }) => foodIn(name)?.ediblePercent);
  const place = [clauses[gross] ?? '', clauses[net]!]
    .map((clause) => placeIn(clause, items))
    .find((place) => place !== undefined);
  const item = place === undefined ? shelled.length === 1 && shelled[0] : items[place];
  if (!item) return words;
  const { count } = amountIn(clauses[net]!)!;
  const grams = weightIn(clauses[net]!) ?? Math.round(weightIn(clauses[gross]!)! * count);
  const told = `${item.name}${grams}克`;
  // "一整条500克，我吃了一半，去掉骨头170克": what leads to it is in it.
  const first = clauses.findIndex((clause) => placeIn(clause, items) === items.indexOf(item));
  const leadsToIt = (clause: string, at: number) =>
    first >= 0 && at > first && at < net && placeIn(clause, items) === undefined;
  return clauses
    .flatMap((clause, at) =>
      at === net
        ? told
        : at === gross || leadsToIt(clause, at) || (at === first && isWeighed(clause))
          ? []
          : clause,
    )
    .join('，');
}

function weightIn(clause: string) {
  const amount = amountIn(clause);
  return amount && weightTold(amount);
}

/** What was left of foods on the list, by their places; and the text without it. */
export function partsLeftIn(words: string, items: AnalysisResultItem[]) {
  const left = new Map<number, Less>();
  // Most people speak of none, and reading takes time.
  if (!/[汤冰骨刺壳皮核籽荚芯棒头尾肥瘦黄]/.test(words)) return { text: words, left };
  let latest = -1;
  // "面吃完了汤没喝"
  const text = words
    .replace(/(?<=[完光掉净了])(?=汤[^,，]*[没不剩倒口])/g, '，')
    .replace(/[^\s,，。;；!！?？~]+/g, (clause) => {
      const yolks = yolksIn(clause, items);
      if (yolks) {
        left.set(yolks.place, { ...NOTHING, grams: yolks.grams });
        return items[yolks.place]!.name!;
      }
      const part = PARTS.find((part) => part.words.test(clause));
      latest = placeIn(clause, items, part) ?? latest;
      if (!part || items.some(({ name = '' }) => part === BROTH && name.endsWith('汤'))) return clause;
      const places = [...items.keys()].filter((place) => part.isIn(items[place]!));
      const likely = places.filter((place) => part.usual(items[place]!));
      const one = places.includes(latest)
        ? latest
        : (likely[0] ?? places.find((place) => BONY.test(items[place]!.name!)));
      const less = one !== undefined && lessIn(clause, part, items[one]!);
      if (!less) return clause;
      left.set(one, less);
      // What follows goes on about the same food.
      return less.isInWeight ? clause.replace(ALONG, '') : items.length > 1 ? items[one]!.name! : '';
    });
  return { text, left };
}

/** Dishes whose weight is without bones, but somebody weighed them. */
const BONY = /排骨|[鸡鸭鹅鱼](?![蛋胸丁丝])|[蹄翅爪]/;

const NOTHING: Less = { grams: 0, share: 0, isInWeight: false, isShell: false };

const YOLKS_LEFT =
  /([\d一两二三四五])[个颗只](?:鸡?蛋)?的?(?:(?:没吃|没要|不要|没有|去了?|扔了?|挑了?)蛋?黄|蛋?黄.{0,3}(?:[没不][吃要]|扔|丢|给|去))|黄.{0,2}(?:没吃|扔|丢|去|挑|剩|给.{1,3})[了掉出]*([\d一两二三四五])[个颗]/;
const YOLKS_HAD =
  /[吃要留]了?([\d一两二三四五])[个颗]蛋?黄|黄(?:也|就|只|才)*(?:[吃要留])了?([\d一两二三四五])[个颗]/;

const EGG = 50;
const YOLK = 17;

/** "有一个蛋没吃蛋黄", "三个蛋只吃了一个黄", "蛋黄吃了一半": what the yolks weigh that some of the eggs were eaten without. */
function yolksIn(clause: string, items: AnalysisResultItem[]) {
  const place = items.findIndex(({ name }) => foodIn(name)?.course === 'egg');
  if (place < 0) return undefined;
  const eggs = Math.round(weightOf(items[place]!) / EGG);
  const [, left, leftBehind] = YOLKS_LEFT.exec(clause) ?? [];
  const [, had, hadBehind] = YOLKS_HAD.exec(clause) ?? [];
  const one = left ?? leftBehind;
  const other = had ?? hadBehind;
  const half = /黄[^白]*(?:一半|半[个颗])/.test(clause) ? eggs / 2 : 0;
  const count = one ? readCount(one) : other ? eggs - readCount(other) : half;
  return count > 0 && count < eggs ? { place, grams: count * YOLK } : undefined;
}

/** Of which food a clause speaks; "鸡骨头" are those of the 鸡公煲. */
function placeIn(clause: string, items: AnalysisResultItem[], part?: Part) {
  const owner = part && clause[clause.search(part.words) - 1];
  const [only, ...others] = [...items.keys()].filter((place) => owner && items[place]!.name?.includes(owner));
  const named = toldIn(clause).mentions.map(({ name }) => placeOf(items, name));
  return named.findLast((place) => place >= 0) ?? (others.length ? undefined : only);
}

function lessIn(clause: string, part: Part, item: AnalysisResultItem): Less | undefined {
  const usual = part.usual(item);
  const amount = amountIn(clause);
  const isInWeight = amount !== undefined && weighs(amount) && ALONG.test(clause);
  const less = { ...NOTHING, isInWeight, isShell: part === PARTS.at(-1) };
  if (amount && weighs(amount) && !isInWeight) return { ...less, grams: weightTold(amount)! };
  if (amount && !amount.unit && part !== BROTH) return { ...less, share: amount.count };
  if (!part.isLeft.test(clause)) return undefined;
  return usual ? { ...less, share: usual * (amount && !amount.unit ? amount.count : 1) } : undefined;
}

function amountIn(clause: string): Amount | undefined {
  for (let at = 0; at < clause.length; at++) {
    const amount = readAmount(clause, at)?.amount;
    if (amount && (weighs(amount) || !amount.unit)) return amount;
  }
  return undefined;
}
