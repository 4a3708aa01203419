import type { AnalysisResultItem } from '@velmora/client';
import { type ToldAmount, weighs, weightTold } from '../food/amounts';
import { comesIn } from '../food/countedFoods';
import { foodNamed, nameAt } from '../food/foodNames';
import { foodsInText } from '../food/foodsInText';
import type { Food } from '../food/foodTable';
import { toldIn } from '../food/mentions';
import { shortNamesIn } from '../food/phrases';
import { readCount } from '../server/countInWords';
import { weightOf } from './knownItems';
import { plainer } from './plainerWords';

/*
 * Which of the foods of a meal somebody speaks of. They are told by their places, as they may be renamed.
 */

type Items = (AnalysisResultItem | undefined)[];

export const foodIn = (text = '') => foodNamed(text) ?? foodsInText(text)[0]?.food;

const ORDINAL = /(?:第(\d+|[一二三四五六七八九十]+)|最后(?:一|那))[项个样种道](?:食物|菜)?/g;

/** "1、米线三两 2、豆芽不吃" */
const NUMBERING = /(^|[\s,，。;；])\d[、.)）](?=\p{Script=Han})/gu;

const COFFEE = /拿铁|美式|卡布|摩卡|咖啡/;

/** What people call a food that is the only one of its kind on the table. */
const KINDS: [words: string, suits: (food: Food) => boolean][] = [
  ['咖啡', ({ name }) => COFFEE.test(name)],
  ['蛋糕', ({ name }) => /蛋糕|慕斯|提拉米苏|千层|班戟|瑞士卷/.test(name)],
  ['主食', (food) => sortOf(food) === 'staple'],
  ['饮料', (food) => sortOf(food) === 'drink'],
  ['水果', (food) => sortOf(food) === 'fruit'],
  ['甜点', (food) => sortOf(food) === 'treat'],
  ['甜品', (food) => sortOf(food) === 'treat'],
  ['凉拌菜', ({ name }) => /拌(?![饭面粉])/.test(name)],
  ['凉菜', ({ name }) => /拌(?![饭面粉])/.test(name)],
  ['蔬菜', (food) => sortOf(food) === 'side'],
  ['绿叶菜', (food) => isLeafy(food)],
  ['青菜', (food) => isLeafy(food)],
  ['小菜', (food) => sortOf(food) === 'side'],
  ['菜', (food) => /side|main/.test(sortOf(food))],
  [
    '肉',
    ({ name, course, group }) =>
      (course === 'main' || group === 'protein') && /[肉鸡鸭鹅牛羊猪鱼虾](?!蛋)|排骨/.test(name),
  ],
];

/** With the names that the foods have on the list: "第二项" and "主食" and, of 甜面酱, "酱去掉". */
export function withNames(words: string, items: AnalysisResultItem[]) {
  const names = items.map(({ name = '' }) => name);
  let text = plainer(words, names)
    .replace(NUMBERING, '$1')
    .replace(ORDINAL, (nth, count?: string) => names.at(count ? readCount(count) - 1 : -1) ?? nth);
  for (const [kind, suits] of KINDS) {
    // "三口人一起吃的菜" and "水果都带皮称的" are all of them.
    const isOfAll = /菜|水果/.test(kind) && SHARED.test(text);
    if (
      !text.includes(kind) ||
      (!isOfAll && names.some((name) => (kind.length > 1 ? name.includes(kind) : name.endsWith(kind))))
    )
      continue;
    const [only, ...others] = names.filter((name) => {
      const food = foodIn(name);
      // Of a 盖饭 the 菜 is a part.
      return food && suits(food) && !(/^[菜肉]$/.test(kind) && name.endsWith('饭'));
    });
    if (!only || (others.length && !isOfAll)) continue;
    // "菜两勺", but "青菜" is another word.
    const words = kind.length > 1 ? undefined : shortNamesIn(text);
    text = text.replaceAll(kind, (_, at: number) =>
      !words || (words.has(at) && !nameAt(text, at)) ? [only, ...others].join('、') : kind,
    );
    // "三个人的菜，我吃了三分之一"
    if (others.length)
      text = text.replace(/(?<=[,，\s]我[^,，]{0,3})(?=[吃夹]了[^,，]{0,3}(?:.分之|一半|\d))/, '都');
  }
  // "没喝完，剩了一半" speaks of the only drink.
  const drinks = names.filter((name) => /drink|soup/.test(sortIn(name)));
  if (drinks.length === 1 && !text.includes(drinks[0]!))
    text = text.replace(/(?<=^|[\s,，。;；])我?[只就才没都全]{0,2}喝[了完][^\s,，。;；]*/g, (clause) =>
      toldIn(clause).mentions.length ? clause : drinks[0]! + clause,
    );
  for (const name of names) {
    const end = name.at(-1)!;
    if (name.length < 2 || text.includes(name) || foodNamed(end)) continue;
    text = text.replace(
      new RegExp(`(^|[\\s,，。;；])${end}(?=[没不去删别也都是只就才吃喝剩太有在给被我用放挤约大])`),
      `$1${name}`,
    );
  }
  return text;
}

const sortIn = (name: string) => {
  const food = foodIn(name);
  return food ? sortOf(food) : '';
};

const isLeafy = (food: Food) => sortOf(food) === 'side' && /[^酸咸榨泡花]菜|芥蓝|苗/.test(food.name);

const SHARED =
  /(?:菜|水果)[^,，。]{0,3}(?:都|全)|[各每]|一人一半|(?:(?:一起|分着?|合)吃|[人口]吃?)的菜|只吃了?菜(?![和跟])|(?:菜|水果)[^,，。]*[拼分]的/;

/** "糙米饭" isn't, where there is 米饭; 丸子 are, where there are 牛肉丸. */
export const isOnList = (items: AnalysisResultItem[], name: string) =>
  items[placeOf(items, name)]?.name?.includes(name.replace(/(?<=.)子$/, '')) === true;

/** The last word of a Chinese name tells what it is: 豆腐脑 is no 豆腐. Who speaks of a part of it means it, too. */
export function placeOf(items: Items, name: string, orPart = true) {
  const food = foodIn(name);
  return firstPlace(items, [
    (other) => other === name,
    (other) => food !== undefined && foodIn(other) === food,
    // 奶黄包 are 包子.
    (other) => other.endsWith(name) || other.endsWith(name.replace(/(?<=.)[子肉]$|(?<=鱼)[片块]$/, '')),
    // 鸡蛋 may be a 荷包蛋.
    (other) => name.endsWith('蛋') && other.endsWith('蛋'),
    (other) => orPart && other.includes(name),
  ]);
}

function firstPlace(items: Items, tests: ((name: string) => boolean)[]) {
  const found = tests.map((suits) => items.findIndex((item) => item?.name && suits(item.name)));
  return found.find((place) => place >= 0) ?? -1;
}

/** "一共15个，我吃了10个" can only be the dumplings, "不是二两" what weighs 100 g. */
export function placesCountedIn(items: AnalysisResultItem[], amounts: ToldAmount[]) {
  const wrong = amounts.find((amount) => amount.role === 'beside' && weighs(amount));
  const grams = wrong && weightTold(wrong);
  const [weighed, ...more] = items.flatMap((item, place) => (weightOf(item) === grams ? [place] : []));
  if (weighed !== undefined && !more.length) return [weighed];
  const units = amounts.flatMap(({ unit }) => unit ?? []);
  const places = items.flatMap(({ name }, place) => {
    const food = foodIn(name);
    return food && units.some((unit) => comesIn(unit, food)) ? [place] : [];
  });
  return places.length === 1 ? places : [];
}

/** What a food is in a meal. */
export function sortOf({ course, group }: Food) {
  if (group === 'beverage' || course === 'drink') return 'drink';
  if (course === 'main' || (group === 'protein' && course !== 'egg')) return 'main';
  if (course === 'side' || group === 'vegetable') return 'side';
  return group === 'staple' || course === 'bowl' ? 'staple' : (course ?? group);
}
