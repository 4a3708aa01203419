import type { AnalysisResultItem } from '@velmora/client';
import type { ToldAmount } from '../food/amounts';
import { comesIn, type Mention } from '../food/countedFoods';
import { foodNamed } from '../food/foodNames';
import { foodsInText, gramsTold } from '../food/foodsInText';
import { toldIn } from '../food/mentions';
import { readCount } from './countInWords';
import { renamed, reweighed, weightOf } from './knownItems';
import { itemOfFood } from './resultItem';
import type { MealSubmission } from './submission';

const ORDINAL = /(?:第(\d+|[一二三四五六七八九十]+)|最后(?:一|那))[项个样种道](?:食物|菜)?/g;

/** "1、米线三两 2、豆芽不吃" */
const NUMBERING = /(^|[\s,，。;；])\d[、.)）](?=\p{Script=Han})/gu;

/** "第二项" and "酱去掉" speak of the second food and of the 甜面酱. */
function withNames(words: string, items: AnalysisResultItem[]) {
  const text = words
    .replace(NUMBERING, '$1')
    .replace(ORDINAL, (nth, count?: string) => items.at(count ? readCount(count) - 1 : -1)?.name ?? nth);
  return items.reduce((all, { name = '' }) => {
    const end = name.at(-1)!;
    const isUnknown = name.length > 1 && !all.includes(name) && !foodNamed(end);
    return isUnknown
      ? all.replace(new RegExp(`(^|[\\s,，。;；])${end}(?=[没不去删别也都是只就才吃喝剩太有])`), `$1${name}`)
      : all;
  }, text);
}

/** Of an egg. */
const WHITE = 0.65;

type Places = (AnalysisResultItem | undefined)[];

/** The foods of a meal after what somebody wrote about them: other ones, other weights, more or fewer. */
export function toldOtherwise(items: AnalysisResultItem[], words: string, submission: MealSubmission) {
  const places: Places = [...items];
  const text = withNames(words, items);
  const { mentions, amounts, only } = toldIn(text, (name) => isOnList(items, name, text));
  // Without the 酸菜 there is still a 酸菜鱼.
  const placesOf = mentions.map(({ name, role }) => placeOf(items, name, role !== 'not'));

  const reweigh = (place: number, { food, amounts }: Pick<Mention, 'food' | 'amounts'>) => {
    const item = places[place];
    if (!item || !amounts.length) return;
    places[place] = reweighed(item, gramsTold({ food: foodIn(item.name) ?? food, amounts }, weightOf(item)));
  };

  // "皮蛋瘦肉粥，一大碗" tells which porridge it is.
  for (const mention of mentions) {
    const place =
      mention.isAlone && mention.role === 'had' ? places.findIndex((item) => isKindOf(item, mention)) : -1;
    if (place >= 0 && !placesOf.includes(place)) mention.role = 'instead';
  }

  const corrected = new Set<number>();
  mentions.forEach((mention, index) => {
    if (mention.role !== 'instead' && mention.role !== 'kind') return;
    const place = placeMeant(items, mention, index, mentions, placesOf);
    if (place < 0) return void (mention.role = 'had');
    corrected.add(place);
    const name = newName(items[place]!.name!, mention, mentions);
    // Nobody knows a sandwich by what is in it.
    if (!name) return;
    places[place] = renamed(items[place]!, name, submission);
    if (mention.amounts.some(({ unit }) => unit))
      places[place] = reweighed(places[place]!, gramsTold(mention));
    else reweigh(place, mention);
  });
  mentions.forEach((mention, index) => {
    const place = placesOf[index]!;
    if (/instead|kind|beside/.test(mention.role) || corrected.has(place)) return;
    // Who leaves the yolk has the white.
    if (mention.role === 'not' && mention.name === '蛋黄') {
      const egg = items.findIndex(({ name = '' }) => name.endsWith('蛋'));
      if (egg >= 0)
        places[egg] = reweighed(renamed(items[egg]!, '鸡蛋白', submission), weightOf(items[egg]!) * WHITE);
    } else if (mention.role === 'not') places[place] = undefined;
    // "多加了一份牛肉" to the noodles
    else if (
      place >= 0 &&
      !(mention.amounts.some(({ role }) => role === 'more') && foodIn(items[place]!.name) !== mention.food)
    )
      reweigh(place, mention);
    else
      places.push(
        itemOfFood(
          { ...mention, grams: gramsTold(mention), isCounted: mention.amounts.length > 0 },
          submission,
        ),
      );
  });
  const had = only.map(({ name }) => placeOf(items, name));
  if (had.some((place) => place >= 0)) {
    items.forEach((_, place) => had.includes(place) || (places[place] = undefined));
  }
  // "都只吃了一半"
  const meant = items.length === 1 || /[都全]/.test(words) ? items.keys() : countedIn(items, amounts);
  for (const place of meant) {
    const food = foodIn(items[place]!.name);
    if (food) reweigh(place, { food, amounts });
  }
  return places.filter((item) => item !== undefined);
}

const isKindOf = (item: AnalysisResultItem | undefined, { name, food }: Mention) =>
  item?.name !== undefined &&
  name.length > 2 &&
  item.name.at(-1) === name.at(-1) &&
  foodIn(item.name)?.course === food.course;

/** "一共15个，我吃了10个" can only be the dumplings. */
function countedIn(items: AnalysisResultItem[], amounts: ToldAmount[]) {
  const units = amounts.flatMap(({ unit }) => unit ?? []);
  const places = items.flatMap(({ name }, place) => {
    const food = foodIn(name);
    return food && units.some((unit) => comesIn(unit, food)) ? [place] : [];
  });
  return places.length === 1 ? places : [];
}

/** "是羊肉的不是牛肉的" makes 羊肉面 of 牛肉面. */
function newName(before: string, { name, role }: Mention, mentions: Mention[]) {
  const wrong = mentions.find(
    ({ role, name }) => role === 'not' && name !== before && before.startsWith(name),
  );
  if (wrong) return before.replace(wrong.name, name);
  // "米饭是糙米的" makes 糙米饭 of it.
  const kinds = [...before].map((_, from) => name + before.slice(from)).filter((kind) => foodNamed(kind));
  return role === 'kind' ? kinds[0] : name;
}

/** Which food got the wrong name: the one that is denied, the one spoken of, or the one that is most like it. */
function placeMeant(
  items: AnalysisResultItem[],
  { name, food }: Mention,
  index: number,
  mentions: Mention[],
  placesOf: number[],
) {
  // "没有培根，是鸡胸肉" speaks of what is in a dish.
  if (mentions[index - 1]?.role === 'not' && placesOf[index - 1]! < 0) return -1;
  const others = mentions.flatMap(({ role, clause }, at) =>
    at !== index && placesOf[at]! >= 0 ? [{ role, clause, at }] : [],
  );
  const near = others.toSorted((a, b) => Math.abs(a.at - index) - Math.abs(b.at - index));
  const beside = near.filter(({ clause }) => clause === mentions[index]!.clause);
  const spoken = [beside, near]
    .map(
      (said) =>
        said.find(({ role }) => role === 'not') ?? said.find(({ at, role }) => at < index && role === 'had'),
    )
    .find(Boolean);
  if (spoken) return placesOf[spoken.at]!;
  if (items.length === 1) return 0;
  return firstPlace(items, [
    (other) => other.at(-1) === name.at(-1),
    (other) => food.course !== undefined && foodIn(other)?.course === food.course,
    (other) => foodIn(other)?.group === food.group,
  ]);
}

/** "糙米饭" isn't, where there is 米饭; 西红柿 is, where there is 番茄. */
const isOnList = (items: AnalysisResultItem[], name: string, text: string) => {
  const item = items[placeOf(items, name)];
  const food = foodIn(name);
  // "可乐是雪碧" names two, though their figures are the same.
  const isSame =
    food?.otherNames.concat(food.name).includes(name) &&
    foodIn(item?.name) === food &&
    !text.includes(item!.name!);
  return item !== undefined && (item.name!.includes(name) || isSame === true);
};

const foodIn = (text = '') => foodsInText(text)[0]?.food;

/** The last word of a Chinese name tells what it is: 豆腐脑 is no 豆腐. Who speaks of a part of it means it, too. */
function placeOf(places: Places, name: string, orPart = true) {
  const food = foodIn(name);
  return firstPlace(places, [
    (other) => other === name,
    (other) => food !== undefined && foodIn(other) === food,
    (other) =>
      other.endsWith(name) ||
      name.endsWith(other) ||
      (name.length > 1 && other.endsWith(name.replace(/[肉子]$/, ''))),
    (other) => orPart && other.includes(name),
  ]);
}

function firstPlace(places: Places, tests: ((name: string) => boolean)[]) {
  const found = tests.map((suits) => places.findIndex((item) => item?.name && suits(item.name)));
  return found.find((place) => place >= 0) ?? -1;
}
