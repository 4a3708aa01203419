import { isPieces, MEASURE, readAmount, type ToldAmount, weighs } from './amounts';
import { nameAt } from './foodNames';
import { foodsAndWords, shortNamesIn, type NamedFood } from './phrases';
import { inShort, rolesIn, type Role } from './roles';
import { asMeant } from './slips';

/** What stands in a clause, one after the other: words, foods and amounts. */
type Piece =
  | { words: string; isGap?: boolean }
  | { foods: NamedFood[]; role: Role }
  | { amount: ToldAmount; said: string; isMute?: boolean };

export interface Clause {
  index: number;
  pieces: Piece[];
  /** With F for a food, L for one that is on the list already and # for an amount: "F剩了#". */
  said: string;
  /** What it says of the food before it, if it names none. */
  about?: Role;
  isHeading: boolean;
}

const END = /[.:](?!\d)|[,。;!?~()…\n]/;
const GAP = /[\s+&|/、—-]+|还有|以及|外加|搭配|[和跟与加配就]/y;

/** Reads a text clause by clause, as far as it speaks of foods and amounts. */
export function clausesIn(text: string, isListed: (name: string) => boolean = () => false): Clause[] {
  const meant = withCommas(asMeant(text));
  const ends = [...meant.matchAll(new RegExp(END, 'g')), { index: meant.length }];
  let from = 0;
  const clauses = ends.flatMap(({ index }) => {
    const pieces = piecesOf(meant.slice(from, index).trim());
    from = index + 1;
    return apart(pieces).map((pieces, part, { length }) => ({
      pieces,
      isHeading: meant[index] === ':' && part === length - 1,
    }));
  });
  return clauses.map(({ pieces, isHeading }, index) => {
    const said = pieces.map((piece) => symbolOf(piece, isListed)).join('');
    const { roles, about } = rolesIn(said);
    const slots = pieces.filter((piece) => 'foods' in piece || ('amount' in piece && !piece.isMute));
    slots.forEach((piece, at) => {
      const role = roles[at] ?? 'had';
      if ('amount' in piece) piece.amount.role = role;
      else if ('foods' in piece) piece.role = role;
    });
    pieces.forEach((piece, at) => {
      if (
        'words' in piece &&
        MADE_INTO.test(piece.words) &&
        pieces.slice(at + 1, at + 3).some((next) => 'foods' in next)
      )
        for (const before of pieces.slice(0, at)) if ('foods' in before) before.role = 'beside';
      const [before, next] = [pieces[at - 1], pieces[at + 1]];
      const isFilling = 'words' in piece && piece.words === '的' && next && 'foods' in next;
      if (isFilling && before && 'foods' in before && FILLED.test(next.foods[0]!.name))
        before.role = 'beside';
    });
    const isDry = DRY.test(said);
    pieces.forEach((piece, at) => {
      if ('amount' in piece)
        Object.assign(piece.amount, {
          clause: index,
          isDry,
          isOfOne: piece.amount.isOfOne || isOfOne(pieces, piece, at),
          isCut: isCutInto(pieces[at - 1]),
        });
    });
    return { index, pieces, said, about, isHeading };
  });
}

/** "香蕉燕麦打的奶昔", "黑鱼做的酸菜鱼" */
const MADE_INTO = /^(?:一起)?[做打榨熬搅](?:成|出来)?的$|^拿[来去][做炒煮炖包]了?$/;

/** "韭菜鸡蛋的包子" */
const FILLED = /^(?:包子|[水蒸煎]?饺子?|馄饨|云吞|盒子|馅饼|粽子?|月饼|青团|汤圆|春卷)$/;

/** "切了四块", "掰成两半" */
const isCutInto = (before?: Piece) =>
  before !== undefined && 'words' in before && /[切掰削]成?了?$/.test(before.words);

/** "一个一百克", "一碗150", "75克的馒头" */
function isOfOne(pieces: Piece[], { amount }: { amount: ToldAmount }, at: number) {
  if (!weighs(amount)) return false;
  const [next, after] = pieces.slice(at + 1);
  const isSort =
    next && 'words' in next && (after ? next.words === '的' && 'foods' in after : /^装?的$/.test(next.words));
  return isSort || pieces.some((piece) => 'amount' in piece && isOne(piece.amount));
}

const isOne = ({ count, unit = '', size }: ToldAmount) =>
  count === 1 && size === 1 && unit !== '' && (isPieces({ unit }) || '碗杯包袋盒罐'.includes(unit));

/** "煮前80克", "干面100克" */
export const DRY = /[干生][FL]|煮之?前|下锅前|[干生]重|干[的面]|生的/;

/** Some write no commas: "喝了豆浆吃了包子鸡蛋没吃". A food of which more is said begins a clause of its own. */
function apart(pieces: Piece[]): Piece[][] {
  for (let at = pieces.length - 1; at > 0; at--) {
    if (!('foods' in pieces[at]!) || !TOLD_ABOUT.test(shortOf(pieces.slice(at + 1)))) continue;
    const start = isItsAmount(pieces.slice(0, at)) ? at - 1 : at;
    if (isComplete(shortOf(pieces.slice(0, start))))
      return [...apart(pieces.slice(0, start)), pieces.slice(start)];
  }
  return [pieces];
}

const shortOf = (pieces: Piece[]) => inShort(pieces.map((piece) => symbolOf(piece, () => false)).join(''));

const TOLD_ABOUT = /^_?我?(?:[没不]吃(?!完)|吃(?!#?F)|剩|弃|给P|被)/;

/** Something was said of a food, and the next isn't what a verb waits for. */
const isComplete = (before: string) =>
  /(?:吃|剩|弃|给P?|没|#)[^F]*F|F[^F]*(?:吃|剩|弃|给P|#)/.test(before) &&
  (/(?:^|[^吃]|F[没不]?吃)F我?[没不]?吃$/.test(before) || !/[吃换给放没不是的把被比剩和再想]$/.test(before));

/** Of "喝了豆浆两个包子没吃", but not of "排骨汤喝了两碗肉没捞" and "米饭一碗菜没动". */
const isItsAmount = (before: Piece[]) =>
  'amount' in (before.at(-1) ?? {}) && !/^[^吃F#]*#?F(?:#F)*(?:[^F]*吃)?#$/.test(shortOf(before));

/** "喝了豆浆中午吃了面" */
const NEXT_TIME =
  /(?<=[^,。\s])(?=(?:早上|中午|下午|晚上|夜里|后来|然后|接着)[又再就才还只]?[吃喝啃煮点]了)/g;

/** Nobody says more of one food; and what is looked at together takes its time. */
const TOO_LONG = /[^.:,。;!?~()…\s]{60,99}?(?=[又还]?[吃喝啃]了)|[^.:,。;!?~()…\s]{100}/g;

/** Many write a space where a comma belongs; but "米饭 200克 鸡蛋 两个" only makes sense together. */
function withCommas(text: string) {
  const parts = text
    .replace(NEXT_TIME, ',')
    .replace(TOO_LONG, '$&,')
    .split(/[^\S\n]+/);
  const isAmount = (part: string) => readAmount(part, 0)?.length === part.length && !part.endsWith('人');
  // Of "腊肉切得薄 7片 饭没问题" the slices aren't rice.
  const isAhead = (at: number) =>
    isAmount(parts[at]!) &&
    (at === 0 ? !/^[剩其另]/.test(parts[1]!) : nameAt(parts[at + 1]!, 0) === parts[at + 1]);
  return parts.reduce(
    (all, part, index) => `${all}${isAmount(part) || isAhead(index - 1) ? ' ' : ','}${part}`,
  );
}

function symbolOf(piece: Piece, isListed: (name: string) => boolean) {
  if ('words' in piece) return piece.words;
  if ('amount' in piece) return piece.isMute ? piece.said : '#';
  return piece.foods.some(({ name }) => isListed(name)) ? 'L' : 'F';
}

function piecesOf(text: string) {
  const pieces: Piece[] = [];
  const shortNames = shortNamesIn(text);
  let phrase = '';
  const endPhrase = (end: number) => {
    const start = end - phrase.length;
    for (const part of foodsAndWords(phrase, (at) => shortNames.has(start + at)))
      pieces.push(typeof part === 'string' ? { words: part } : { foods: part, role: 'had' });
    phrase = '';
  };
  for (let at = 0; at < text.length;) {
    // "三杯鸡" isn't three cups of chicken.
    const name = nameAt(text, at);
    const counted = amountAt(text, at, shortNames);
    GAP.lastIndex = at;
    const [gap] = GAP.exec(text) ?? [];
    if (name.length > (counted?.length ?? 0)) {
      phrase += name;
      at += name.length;
    } else if (counted) {
      endPhrase(at);
      const { amount, length } = counted;
      // "都吃了一半", "各剩半碗", "每样三十克"
      const each =
        amount.each ||
        /(?:[各都]|每[样道种])[^F]*$/.test(pieces.map((piece) => symbolOf(piece, () => false)).join(''));
      // "没吃完" says what became of the food, too; "三个都吃了" speaks of the food alone.
      const isMute = amount.isVague || /^[都全]/.test(text.slice(at + length));
      const said = text.slice(at, at + length);
      pieces.push({ amount: { ...amount, each, role: 'had', clause: 0 }, said, isMute });
      at += length;
    } else if (gap) {
      endPhrase(at);
      pieces.push({ words: gap, isGap: true });
      at += gap.length;
    } else phrase += text[at++];
  }
  endPhrase(text.length);
  return pieces;
}

/** "两包子" are two 包子, "喝了口可乐" is one mouthful. */
function amountAt(text: string, at: number, shortNames: Set<number>) {
  const counted = readAmount(text, at);
  if (!counted) {
    const isOne =
      MEASURE.test(text[at]!) &&
      /[吃喝了来尝加点要买]/.test(text[at - 1] ?? '') &&
      (nameAt(text, at + 1) || shortNames.has(at + 1));
    // "牛肉150米饭250", "鸡蛋2黑咖啡1"
    const [weight = ''] = /^\d{1,4}(?=\p{Script=Han})/u.exec(text.slice(at, at + 5)) ?? [];
    if (weight && !/\d/.test(text[at - 1] ?? '') && nameAt(text, at + weight.length)) {
      return readAmount(weight, 0);
    }
    const one = isOne && readAmount(`一${text[at]}`, 0);
    return one ? { length: 1, amount: one.amount } : undefined;
  }
  for (let start = at + 1; start < at + counted.length; start++) {
    if (start + nameAt(text, start).length <= at + counted.length) continue;
    const count = readAmount(`${text.slice(at, start)}个`, 0);
    return count && { length: start - at, amount: count.amount };
  }
  return counted;
}
