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
  return ALL_RIGHT.test(words) ? items : new Correction(items, words, submission).foods();
}

/** A place is that of a food on the list before anything was changed. */
class Correction {
  private readonly text: string;
  private readonly told: ReturnType<typeof toldIn>;
  /** Of each food that is spoken of; -1 where it isn't on the list. */
  private readonly places: number[];
  private readonly after: (AnalysisResultItem | undefined)[];
  private readonly amounts = new Map<number, ToldAmount[]>();
  private readonly replaced = new Set<number>();

  constructor(
    private readonly items: AnalysisResultItem[],
    private readonly words: string,
    private readonly submission: MealSubmission,
  ) {
    this.after = [...items];
    this.text = withNames(words, items);
    this.told = toldIn(this.text, (name) => isOnList(items, name, this.text));
    // Without the 酸菜 there is still a 酸菜鱼.
    this.places = this.told.mentions.map(({ name, role }) => placeOf(items, name, role !== 'not'));
  }

  foods() {
    if (!this.compareWeights()) {
      this.rename();
      this.told.mentions.forEach((mention, index) => this.follow(mention, this.places[index]!));
      this.keepOnlyWhatWasHad();
      this.shareOut();
      this.weigh();
    }
    return this.after.filter((item) => item !== undefined);
  }

  private compareWeights() {
    const [first = -1, second = -1] = new Set(this.places.filter((place) => place >= 0));
    const isSwapped = SWAPPED.test(this.words);
    if (first < 0 || second < 0 || !(isSwapped || AS_HEAVY.test(this.words))) return false;
    const [one, other] = [this.items[first]!, this.items[second]!];
    this.after[first] = reweighed(one, weightOf(other));
    if (isSwapped) this.after[second] = reweighed(other, weightOf(one));
    return true;
  }

  private rename() {
    const { items, places, after, submission } = this;
    const { mentions } = this.told;
    for (const mention of mentions) {
      const place = mention.role === 'had' ? placeOfKind(items, mention) : -1;
      if (place >= 0 && !places.includes(place)) mention.role = 'instead';
    }
    const sorts = sortsTold(items, this.text);
    for (const [place, name] of sorts) after[place] = renamed(items[place]!, name, submission);
    mentions.forEach((mention, index) => {
      if (mention.role !== 'instead' && mention.role !== 'kind') return;
      if ([...sorts.values()].some((name) => name.includes(mention.name))) return;
      const place = placeOfWrongName(items, mentions, places, index);
      if (place < 0) mention.role = 'had';
      else if (!sorts.has(place)) this.replace(place, mention);
    });
  }

  private replace(place: number, mention: Mention) {
    this.replaced.add(place);
    const name = newName(this.items[place]!.name!, mention, this.told.mentions);
    // Nobody knows a sandwich by what is in it.
    if (!name) return;
    const item = renamed(this.items[place]!, name, this.submission);
    const { amounts } = mention;
    // "就吃了碗雪菜面" is the bowl that was seen.
    const isSeen = amounts.every(({ count, unit = '' }) => count === 1 && '碗盘份杯'.includes(unit));
    const isWeighed = !isSeen && amounts.some(({ unit }) => unit);
    this.after[place] = isWeighed ? reweighed(item, gramsTold(mention)) : item;
    if (!isWeighed) this.tell(place, amounts);
  }

  /** Does what is said of a food that keeps its name. */
  private follow(mention: Mention, place: number) {
    const { role, name, amounts } = mention;
    if (/instead|kind|beside/.test(role) || this.replaced.has(place)) return;
    if (role === 'not') this.takeAway(mention, place);
    // "多加了一份牛肉" to the noodles is no heavier bowl.
    else if (place >= 0 && (isCalled(this.items[place]!, name) || !isAdded(mention)))
      this.tell(place, amounts);
    else if (isMeantToCount(mention)) {
      const added = { ...mention, grams: gramsTold(mention), isCounted: amounts.length > 0 };
      this.after.push(itemOfFood(added, this.submission));
    }
  }

  private takeAway({ name, food, amounts }: Mention, place: number) {
    const { items, after, submission } = this;
    const egg = name === '蛋黄' ? placeOf(items, '鸡蛋') : -1;
    if (egg >= 0) after[egg] = withoutYolk(items[egg]!, submission);
    else if (amounts.some(weighs)) {
      // "冰花没吃，扣四十克", "挑出来五十克芒果"
      const isIn = (item: AnalysisResultItem) =>
        foodIn(item.name)?.ingredients?.some((part) => part.food === food);
      this.tell(place >= 0 ? place : items.findIndex(isIn), amounts);
    } else if (place >= 0) after[place] = undefined;
    else {
      // "三明治里的火腿喂猫了" leaves a 三明治 of the 火腿三明治, but a 酸菜鱼 is none without its 酸菜.
      const dish = items.findIndex((item) => item.name?.includes(name));
      const rest = items[dish]?.name?.replace(name, '') ?? '';
      if (rest.length > 1 && foodNamed(rest)) after[dish] = renamed(items[dish]!, rest, submission);
    }
  }

  private keepOnlyWhatWasHad() {
    const had = this.told.only.map(({ name }) => placeOf(this.items, name));
    if (had.every((place) => place < 0)) return;
    this.items.forEach((_, place) => had.includes(place) || (this.after[place] = undefined));
  }

  /** Amounts that go with no food: "都只吃了一半", "两个人吃的", "一共15个，我吃了10个" */
  private shareOut() {
    const { items } = this;
    const { amounts } = this.told;
    const isOfAll = items.length === 1 || OF_ALL.test(this.words) || amounts.some(({ each }) => each);
    for (const place of isOfAll ? items.keys() : placesCountedIn(items, amounts)) {
      const food = foodIn(items[place]!.name);
      if (!food || this.amounts.get(place)?.some(weighs)) continue;
      const suits = (amount: ToldAmount) =>
        /^份?$/.test(amount.unit ?? '') || weighs(amount) || comesIn(amount.unit!, food);
      this.tell(place, items.length === 1 ? amounts : amounts.filter(suits));
    }
  }

  private tell(place: number, amounts: ToldAmount[]) {
    this.amounts.set(place, [...(this.amounts.get(place) ?? []), ...amounts]);
  }

  private weigh() {
    for (const [place, amounts] of this.amounts) {
      const item = this.after[place];
      const food = foodIn(item?.name);
      if (!item || !food || !amounts.length) continue;
      const grams = gramsTold({ food, amounts }, weightOf(item));
      // "饼干是零份"
      this.after[place] = grams ? reweighed(item, grams) : undefined;
    }
  }
}

const OF_ALL = /[都全]|整体|所有|每样|统统/;

/** "粥剩了一半，再一看那是老伴的，那就不用改" */
const ALL_RIGHT = /(?:^|[\s,，。!！])(?:那就?|就)?(?:不用|不必|别)改了?[吧啊哈]?[。!！~]*$/;

/** "米饭和豆腐的重量写反了" */
const SWAPPED = /[搞写弄记量数]反了|颠倒|对调|互换/;

/** "牛腩没那么多，跟饭一样重" */
const AS_HEAVY = /一样[多重]|差不多[多重]/;

const isCalled = (item: AnalysisResultItem, name: string) =>
  foodIn(item.name) === foodIn(name) || item.name!.endsWith(name);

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
function newName(before: string, { name, role, said }: Mention, mentions: Mention[]) {
  const wrong = mentions.find(
    ({ role, name }) => role === 'not' && name !== before && before.startsWith(name),
  );
  if (wrong && !name.endsWith(before.at(-1)!)) return before.replace(wrong.name, name);
  const kind = nameOfKind(before, name);
  // "米饭换成糙米的"
  return role === 'kind' ? kind : said.endsWith('的') ? (kind ?? name) : name;
}
