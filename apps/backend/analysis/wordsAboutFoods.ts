import type { AnalysisResultItem } from '@velmora/client';
import { type ToldAmount, weighs } from '../food/amounts';
import { comesIn, type Mention } from '../food/countedFoods';
import { foodNamed, nameOfKind } from '../food/foodNames';
import { gramsTold } from '../food/foodsInText';
import { toldIn } from '../food/mentions';
import {
  foodIn,
  isOnList,
  placeOf,
  placeOfKind,
  placeOfWrongName,
  placesCountedIn,
  sortsTold,
  withNames,
} from './foodsMeant';
import { renamed, reweighed, weightOf } from './knownItems';
import { itemOfFood } from './resultItem';
import type { MealSubmission } from './submission';

/** The foods of a meal after what somebody wrote about them: other ones, other weights, more or fewer. */
export function toldOtherwise(items: AnalysisResultItem[], words: string, submission: MealSubmission) {
  if (ALL_RIGHT.test(words)) return items;
  const after: (AnalysisResultItem | undefined)[] = [...items];
  const text = withNames(words, items);
  const { mentions, amounts, only } = toldIn(text, (name) => isOnList(items, name, text));
  // Without the 酸菜 there is still a 酸菜鱼.
  const places = mentions.map(({ name, role }) => placeOf(items, name, role !== 'not'));
  for (const mention of mentions) {
    const place = mention.role === 'had' ? placeOfKind(items, mention) : -1;
    if (place >= 0 && !places.includes(place)) mention.role = 'instead';
  }

  const [first = -1, second = -1] = new Set(places.filter((place) => place >= 0));
  const isSwapped = SWAPPED.test(words);
  if ((isSwapped || AS_HEAVY.test(words)) && first >= 0 && second >= 0) {
    after[first] = reweighed(items[first]!, weightOf(items[second]!));
    if (isSwapped) after[second] = reweighed(items[second]!, weightOf(items[first]!));
    return after.filter((item) => item !== undefined);
  }

  const told = new Map<number, ToldAmount[]>();
  const tell = (place: number, amounts: ToldAmount[]) =>
    told.set(place, [...(told.get(place) ?? []), ...amounts]);

  const sorts = sortsTold(items, text);
  for (const [place, name] of sorts) after[place] = renamed(items[place]!, name, submission);

  /** "三明治里的火腿喂猫了" leaves a 三明治 of the 火腿三明治, but a 酸菜鱼 is none without its 酸菜. */
  const leaveOut = (part: string) => {
    const place = items.findIndex(({ name = '' }) => name.includes(part));
    const rest = items[place]?.name?.replace(part, '');
    if (rest && rest.length > 1 && foodNamed(rest)) after[place] = renamed(items[place]!, rest, submission);
  };

  const dishWith = ({ food }: Mention) =>
    items.findIndex(({ name }) => foodIn(name)?.ingredients?.some((part) => part.food === food));

  const corrected = new Set<number>();
  mentions.forEach((mention, index) => {
    if (mention.role !== 'instead' && mention.role !== 'kind') return;
    if ([...sorts.values()].some((name) => name.includes(mention.name))) return;
    const place = placeOfWrongName(items, mentions, places, index);
    if (place < 0) return void (mention.role = 'had');
    if (sorts.has(place)) return;
    corrected.add(place);
    const name = newName(items[place]!.name!, mention, mentions);
    // Nobody knows a sandwich by what is in it.
    if (!name) return;
    after[place] = renamed(items[place]!, name, submission);
    const { amounts } = mention;
    // "就吃了碗雪菜面" is the bowl that was seen.
    const isSeen = amounts.every(({ count, unit = '' }) => count === 1 && '碗盘份杯'.includes(unit));
    if (isSeen || !amounts.some(({ unit }) => unit)) tell(place, amounts);
    else after[place] = reweighed(after[place], gramsTold(mention));
  });

  mentions.forEach((mention, index) => {
    const place = places[index]!;
    const { role, name } = mention;
    if (/instead|kind|beside/.test(role) || corrected.has(place)) return;
    const egg = role === 'not' && name === '蛋黄' ? placeOf(items, '鸡蛋') : -1;
    if (egg >= 0) after[egg] = withoutYolk(items[egg]!, submission);
    // "冰花没吃，扣四十克"
    else if (role === 'not' && mention.amounts.some(weighs))
      tell(place >= 0 ? place : dishWith(mention), mention.amounts);
    else if (role === 'not' && place >= 0) after[place] = undefined;
    else if (role === 'not') leaveOut(name);
    // "多加了一份牛肉" to the noodles is no heavier bowl.
    else if (place >= 0 && (isCalled(items[place]!, mention) || !isAdded(mention)))
      tell(place, mention.amounts);
    else if (isMeantToCount(mention)) {
      const added = { ...mention, grams: gramsTold(mention), isCounted: mention.amounts.length > 0 };
      after.push(itemOfFood(added, submission));
    }
  });

  const had = only.map(({ name }) => placeOf(items, name));
  if (had.some((place) => place >= 0)) {
    items.forEach((_, place) => had.includes(place) || (after[place] = undefined));
  }
  // "都只吃了一半", "两个人吃的"
  const isOfAll =
    items.length === 1 || /[都全]|整体|所有|每样|统统/.test(words) || amounts.some(({ each }) => each);
  for (const place of isOfAll ? items.keys() : placesCountedIn(items, amounts)) {
    const food = foodIn(items[place]!.name);
    if (!food || told.get(place)?.some(weighs)) continue;
    const fitting = amounts.filter(
      (amount) =>
        items.length === 1 ||
        !amount.unit ||
        amount.unit === '份' ||
        weighs(amount) ||
        comesIn(amount.unit, food),
    );
    tell(place, fitting);
  }
  for (const [place, amounts] of told) {
    const item = after[place];
    const food = foodIn(item?.name);
    if (!item || !food || !amounts.length) continue;
    const grams = gramsTold({ food, amounts }, weightOf(item));
    // "饼干是零份"
    after[place] = grams ? reweighed(item, grams) : undefined;
  }
  return after.filter((item) => item !== undefined);
}

/** "粥剩了一半，再一看那是老伴的，那就不用改" */
const ALL_RIGHT = /(?:^|[\s,，。!！])(?:那就?|就)?(?:不用|不必|别)改了?[吧啊哈]?[。!！~]*$/;

/** "米饭和豆腐的重量写反了" */
const SWAPPED = /[搞写弄记量数]反了|颠倒|对调|互换/;

/** "牛腩没那么多，跟饭一样重" */
const AS_HEAVY = /一样[多重]|差不多[多重]/;

const isCalled = (item: AnalysisResultItem, { food, name }: Mention) =>
  foodIn(item.name) === food || item.name!.endsWith(name);

/** "油太大" complains, "加了辣油" tells something. */
const isMeantToCount = ({ food, amounts, said, isAlone }: Mention) =>
  amounts.length > 0 ||
  isAlone ||
  !/other|beverage/.test(food.group) ||
  /[加放淋蘸抹配还有换喝拌点送漏少又]/.test(said);

const isAdded = ({ amounts }: Mention) => amounts.some(({ role }) => role === 'more');

/** What is left of an egg. */
const WHITE = 0.65;

const withoutYolk = (egg: AnalysisResultItem, submission: MealSubmission) =>
  reweighed(renamed(egg, '鸡蛋白', submission), weightOf(egg) * WHITE);

/** "是羊肉的不是牛肉的" makes 羊肉面 of 牛肉面. */
function newName(before: string, { name, role }: Mention, mentions: Mention[]) {
  const wrong = mentions.find(
    ({ role, name }) => role === 'not' && name !== before && before.startsWith(name),
  );
  if (wrong && !name.endsWith(before.at(-1)!)) return before.replace(wrong.name, name);
  return role === 'kind' ? nameOfKind(before, name) : name;
}
