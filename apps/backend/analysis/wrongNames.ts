import type { AnalysisResultItem } from '@velmora/client';
import type { Mention } from '../food/countedFoods';
import { foodNamed, nameOfKind } from '../food/foodNames';
import type { Food } from '../food/foodTable';
import { foodIn, sortOf } from './foodsMeant';

/*
 * Foods on the list that somebody calls by another name.
 */

const SORT =
  /(?:(?<!不)是|^|[用拿]|换成?了?)(?:用|拿)?((?:(?![是用拿不没我他她一两])\p{Script=Han}){1,6}?)([煮泡冲炒拌做]?的|馅儿?的?|(?<=[是换].*))(?:[啊呀哦呢啦]|而?不是.*|没.*)?$/u;

/** "不是汽水是乳酸菌" */
const UNKNOWN =
  /不是(\p{Script=Han}{2,6}?)[,，\s]?(?:而|应该|其实)?是((?![我你他她一两三半])\p{Script=Han}{2,6}?)[啦啊吧哦呀]?(?=[,，。\s!！]|(?<!的)$)/u;

/** "可乐是无糖的", "韭菜鸡蛋馅", "不是清蒸，是红烧": foods that turn out to be another sort of the same. */
export function sortsTold(items: AnalysisResultItem[], text: string) {
  const sorts = new Map<number, string>();
  // What no table knows has a name, too.
  const [, said = '', other = ''] = UNKNOWN.exec(text) ?? [];
  const renamed = items.findIndex(({ name = '' }) => said.length > 1 && name.endsWith(said));
  if (renamed >= 0 && !foodIn(other)) return sorts.set(renamed, other);
  // "里脊不是糖醋的，是椒盐的", "春卷是烤箱烤的不是炸的"
  const [denial = '-', wrong = '-'] = /不是(\p{Script=Han}{1,4}?)的/u.exec(text) ?? [];
  const others = text.replace(denial, '，');
  const [, right = ''] = /(?:是|^|[\s,，])((?:(?!是)\p{Script=Han}){1,4})的/u.exec(others) ?? [];
  const mistaken = items.findIndex(({ name: before = '' }) => before !== wrong && before.includes(wrong));
  const way = right.replace(/^.{2,}(?=[煮蒸炸煎炒烤卤拌焖炖]$)/u, '');
  const name = items[mistaken]?.name?.replace(wrong, way) ?? '';
  if (right ? name && !foodNamed(right) : foodNamed(name) && !others.includes('是'))
    sorts.set(mistaken, name);
  for (const clause of text.split(/[\s,，。;；!！?？、~]+/)) {
    const [, sort, tail] = SORT.exec(clause) ?? [];
    // "绿的是芦笋" names another food.
    if (!sort || (!tail && foodNamed(sort))) continue;
    // "带壳水煮的" is 水煮, too.
    const told = [sort, tail && sort + tail[0]!];
    // "那个小小的" is no 小薯.
    const ends = told
      .flatMap((all = '') => (tail ? [...all].map((_, from) => all.slice(from)) : all))
      .filter((end) => end && !/^[大小中]+的?$/.test(end));
    const isNamed = ({ name = '' }: AnalysisResultItem) =>
      clause.startsWith(name.at(-1)!) || clause.includes(name.slice(-2));
    const isAnyNamed = items.some(isNamed);
    const [only, ...others] = items.flatMap((item, place) => {
      const { name = '' } = item;
      // 鸡胸肉 that was stewed is no 卤肉.
      const known = ends
        .map((end) => nameOfKind(name, end))
        .find((kind) => kind && !(name.length > 2 && kind.length === 2));
      return known && known !== name && !/^[素荤]菜$/.test(known) && isNamed(item) === isAnyNamed
        ? [{ place, known }]
        : [];
    });
    if (only && !others.length) sorts.set(only.place, only.known);
  }
  return sorts;
}

/**
 * Which food got the wrong name: the one that is denied or spoken of, else the one that is most like it. Without a word
 * about a wrong name only its like can be meant, and only if nothing else is said of that.
 */
export function placeOfWrongName(
  items: (AnalysisResultItem | undefined)[],
  mentions: Mention[],
  places: number[],
  index: number,
) {
  const mention = mentions[index]!;
  // "没有培根，是鸡胸肉" speaks of what is in a dish.
  const isInside = mentions[index - 1]?.role === 'not' && places[index - 1]! < 0;
  const likely = items.map((item, place) => {
    if (!item) return 0;
    const like = likeness(item, mention);
    const told = mentions.filter((_, at) => at !== index && places[at] === place);
    const isWrong = told.some(({ role }) => role === 'instead');
    if (mention.role === 'had' && !isWrong) return like && !told.some(isToldOf) ? like + told.length : 0;
    const isDenied = isWrong || told.some(({ role }) => role === 'not');
    const isNamed = told.some(({ clause, amounts }) => clause <= mention.clause && !amounts.length);
    const isBesideIt = told.some(({ clause }) => clause === mention.clause);
    return (
      like +
      (isDenied ? 9 : isNamed ? 6 : 0) +
      (isBesideIt ? 4 : 0) +
      (items.length === 1 && !isInside ? 1 : 0)
    );
  });
  const most = Math.max(...likely);
  return most > 0 ? likely.indexOf(most) : -1;
}

const isToldOf = ({ role, amounts, said }: Mention) =>
  role === 'not' || (role === 'had' && (amounts.length > 0 || /[吃喝]/.test(said)));

function likeness(item: AnalysisResultItem, { name, food }: Mention) {
  const other = foodIn(item.name);
  if (!other || food.group === 'other') return 0;
  // 咸豆浆 is a 豆浆, whatever the table says.
  if (name.endsWith(item.name!)) return 6;
  // "丝瓜炒蛋" is rather a 炒丝瓜 than a fish.
  const isSameWord = [...name.slice(1)].some((_, at) => item.name!.includes(name.slice(at, at + 2)));
  const isSameEnd = item.name!.at(-1) === name.at(-1);
  const isSameSort = sortOf(other) === sortOf(food);
  if (!isSameSort && partLike(food, item.name!)) return 2;
  return (
    Number(isSameSort) * 2 +
    (isSameWord ? 4 : Number(isSameEnd) * 2) +
    Number(isSameSort && other.course === food.course)
  );
}

/** "炖的是羊肉" makes 土豆炖羊肉 of 土豆炖牛肉, "米饭换成糙米的" 糙米饭 of 米饭. */
export function newName(before: string, { name, role, said, food, isAlone }: Mention, mentions: Mention[]) {
  const kind = nameOfKind(before, name);
  // "18个，韭菜虾仁" tells the filling.
  const [filled] = /(?:水饺|饺子|[蒸煎]饺|包子|馄饨|粽子?|汤圆)$/.exec(before) ?? [];
  if (filled && isAlone && /^(?:main|side|egg)?$/.test(food.course ?? '') && !/[饺包饨粽]/.test(name))
    return kind ?? name + filled;
  // "那黄的是玉米粒不是菠萝"
  const denied = mentions.find(
    (other) => other.role === 'not' && other.name !== before && before.slice(0, -1).includes(other.name),
  );
  const part = food.ingredients ? undefined : (denied?.name ?? partLike(food, before));
  // 蛋黄 is no part of 鸡蛋 that could stand before it.
  if (part && !kind && !name.includes(before.replace(part, ''))) return before.replace(part, name);
  // Nobody calls a sandwich after what is in it.
  return role === 'kind' || /L里/.test(said)
    ? kind
    : /的$|[^玉]米$/.test(said + name)
      ? (kind ?? name)
      : name;
}

/** The longest word in the name of a dish for something like it; another whole dish is no part of it. */
function partLike(food: Food, dish: string) {
  const whole = foodIn(dish);
  const isDish = whole && sortOf(whole) !== sortOf(food);
  const words = [...dish].flatMap((_, from) =>
    [...dish].map((_, to) => ({ from, word: dish.slice(from, to + 1) })),
  );
  const alike = words.filter(({ from, word }) => {
    const part = word === dish ? undefined : foodNamed(word);
    // 红烧肉 has no other part.
    const [, beside = ''] = /^(.+)[炒烧炖焖煮]$/.exec(dish.slice(0, from)) ?? [];
    return part && !part.ingredients && sortOf(part) === sortOf(food) && (isDish || foodNamed(beside));
  });
  return alike.sort((a, b) => b.word.length - a.word.length)[0]?.word;
}

const ON_TOP = /[还又也再另加添补漏少多有续撒淋抹夹埋拌搅裹蘸配涂刷]|忘(?!放)|用(?!完)|[卷包塞]了/;

const FORGOTTEN = /没[算记写拍]|忘|漏|也[吃喝算有]/;

/** "还喝了一杯牛奶", "醋没算" */
export function cameOnTop({ name, said }: Mention, text: string, words: string) {
  const isAdded = ON_TOP.test(text.slice(0, text.indexOf(name))) || /L里/.test(said);
  return isAdded || FORGOTTEN.test(words.slice(Math.max(0, words.indexOf(name))));
}
