/*
 * Applies what somebody said in words to the foods of a meal and returns the changed list. The
 * constructor turns the words into mentions and finds the place of each on the list; foods() then
 * runs the steps in a fixed order. Steps read the untouched items and write to a copy, so places
 * stay valid throughout. They also change the roles of mentions, by which an earlier step tells
 * later ones what is already dealt with. Amounts are gathered first and turned into grams near the
 * end.
 */
import type { AnalysisResultItem } from '@velmora/client';
import { isPieces, type ToldAmount, weighs, weightTold } from '../food/amounts';
import { comesIn, type Mention } from '../food/countedFoods';
import { foodNamed } from '../food/foodNames';
import { gramsTold } from '../food/foodsInText';
import type { Food } from '../food/foodTable';
import { toldIn } from '../food/mentions';
import { comparedWeight, weightsAmong } from './comparisons';
import { besideIt, eggWithout, withParts } from './dishParts';
import { foodIn, isOnList, placeOf, placesCountedIn, withNames } from './foodsMeant';
import { renamed, reweighed, weightOf } from './knownItems';
import { type Less, netWeights, partsLeftIn } from './partsLeft';
import { itemOfFood } from './resultItem';
import type { MealSubmission } from './submission';
import { cameOnTop, newName, placeOfWrongName, sortsTold } from './wrongNames';

/**
 * Follows what somebody says of a meal's foods, step by step. A place is that of a food on the list before anything
 * was changed.
 */
export class FoodCorrection {
  /**
   * The words after names were filled in and parts left over were taken out; the words as given
   * stay in this.words.
   */
  private readonly text: string;
  private readonly told: ReturnType<typeof toldIn>;
  /** Of each food that is spoken of; -1 where it isn't on the list. */
  private readonly places: number[];
  /**
   * Runs parallel to items. A food taken away becomes undefined rather than being spliced out, and
   * added foods go behind the last place.
   */
  private readonly after: (AnalysisResultItem | undefined)[];
  /**
   * Filled by tell() and read by weigh(), so that all said of one food is judged together.
   */
  private readonly amounts = new Map<number, ToldAmount[]>();
  /**
   * Places that got another food's name. They can't be given a second one, and follow() takes
   * nothing but weights for them.
   */
  private readonly replaced = new Set<number>();
  /** Broth, bones and the like. */
  private readonly left: Map<number, Less>;

  constructor(
    private readonly items: AnalysisResultItem[],
    private readonly words: string,
    private readonly submission: MealSubmission,
  ) {
    this.after = [...items];
    // Names must be filled in before the leftovers are looked for, and the mentions are read from
    // the text that remains.
    const { text, left } = partsLeftIn(withNames(netWeights(words, items), items), items);
    this.left = left;
    this.text = text;
    this.told = toldIn(this.text, (name) => isOnList(items, name));
    // Without the 酸菜 there is still a 酸菜鱼.
    this.places = this.told.mentions.map(({ name, role }) => placeOf(items, name, role !== 'not'));
  }

  foods() {
    const weights = weightsAmong(this.items, this.told, this.places, this.words);
    for (const [place, grams] of weights) this.after[place] = reweighed(this.items[place]!, grams);
    // Weights found by comparing the foods settle the whole correction. Otherwise the order
    // matters: the first three steps set mentions aside, rename() settles the roles that follow()
    // reads, and leaveParts() needs the final weights to take something off.
    if (!weights.length) {
      this.compareFoods();
      this.tellParts();
      this.tellPartsHad();
      this.rename();
      this.told.mentions.forEach((mention, index) => this.follow(mention, this.places[index]!));
      this.keepOnlyWhatWasHad();
      this.shareOut();
      this.weigh();
      this.leaveParts();
    }
    return this.after.filter((item) => item !== undefined);
  }

  /** "豆腐是米饭的一半" says nothing else of either. */
  private compareFoods() {
    const { mentions } = this.told;
    mentions.forEach((mention, index) => {
      // The defaults cover the last mention, which has no neighbour.
      const [place = -1, otherPlace = -1] = this.places.slice(index);
      const other = mentions[index + 1];
      if (place < 0 || otherPlace < 0 || place === otherPlace || other?.clause !== mention.clause) return;
      const amounts = [...mention.amounts, ...other.amounts];
      const grams = comparedWeight(mention.said, amounts, this.items[place]!, this.items[otherPlace]!);
      if (grams === undefined) return;
      this.after[place] = reweighed(this.items[place]!, grams);
      // Sets both mentions aside: follow() skips this role, and with no amounts left nothing can
      // be weighed a second time.
      for (const compared of [mention, other]) Object.assign(compared, { role: 'beside', amounts: [] });
    });
  }

  /** Of 鸡腿饭: "饭剩了一半，鸡腿吃完了" */
  private tellParts() {
    const { mentions } = this.told;
    for (const [place, item] of this.items.entries()) {
      // A part is a shorter word within the dish's name or, when a boxed meal is the only food, a
      // word for rice, vegetables or meat that isn't on the list.
      const isPart = ({ name }: Mention, index: number) =>
        this.places[index] === place
          ? item.name !== name && item.name!.includes(name)
          : this.places[index]! < 0 &&
            this.items.length === 1 &&
            IN_A_BOX.test(item.name!) &&
            /^[米白]?饭$|菜$|肉$/.test(name);
      const parts = mentions.filter(isPart);
      // One part named twice says nothing about the others, so two different names are needed.
      if (new Set(parts.map(({ name }) => name)).size < 2) continue;
      // "面200克，肉酱100克"
      const weights = parts
        .map(({ amounts }) => amounts.find(weighs))
        .filter((weight) => weight !== undefined);
      // With a weight for each part the dish weighs their sum: 200 g of noodles and 100 g of sauce
      // make 300 g.
      if (weights.length === parts.length) {
        this.after[place] = reweighed(
          item,
          weights.reduce((sum, weight) => sum + weightTold(weight)!, 0),
        );
        for (const part of parts) Object.assign(part, { role: 'beside', amounts: [] });
        continue;
      }
      const had = parts.filter(({ role }) => role !== 'not');
      const isCounted =
        had.length > 1 && parts.some(({ amounts }) => amounts.some(({ unit }) => unit && unit !== '碗'));
      // "扇贝6个，粉丝没怎么吃"
      const main =
        isCounted &&
        parts.some(
          ({ name, amounts }) => (!amounts.length || amounts.some(isPieces)) && item.name!.endsWith(name),
        );
      // When the dish is counted by its main part, the other parts must not change its weight.
      for (const part of main ? parts : []) if (!item.name!.endsWith(part.name)) part.role = 'beside';
      if (isCounted || !parts.every(({ role }) => /had|not/.test(role))) continue;
      // Averages the shares of the parts: half of the rice (0.5) and all of the chicken leg (1)
      // give 0.75, so 400 g become 300 g. If nothing of any part was had, this is undefined and
      // the dish goes.
      this.after[place] = withParts(item, parts, this.submission);
      for (const part of parts) Object.assign(part, { role: 'beside', amounts: [] });
    }
  }

  /** "汉堡只吃了肉饼，面包没吃" */
  private tellPartsHad() {
    const { mentions } = this.told;
    mentions.forEach((mention, index) => {
      const place = this.places[index]!;
      const parts = mentions.filter(
        ({ clause, amounts }, at) => clause === mention.clause && this.places[at]! < 0 && !amounts.length,
      );
      if (place < 0 || !parts.length || !ONLY_PARTS.test(mention.said)) return;
      // Nobody said how much the part weighs, so half is assumed: a burger of 200 g counts as 100
      // g.
      this.after[place] = reweighed(this.items[place]!, weightOf(this.items[place]!) / 2);
      // Otherwise follow() could add the parts as foods of their own.
      for (const part of parts) part.role = 'beside';
    });
  }

  private rename() {
    const { items, places, after, submission } = this;
    const { mentions } = this.told;
    const sorts = sortsTold(items, this.text);
    for (const [place, name] of sorts) after[place] = renamed(items[place]!, name, submission);
    // "咖啡不是黑咖啡，加了奶" and "牛奶全脂换成脱脂" take none away.
    const denied = mentions.filter(({ role, said, name }, index) => {
      // A place of -1 gives undefined here, so foods that aren't on the list are never denied.
      const item = items[places[index]!];
      const isNamed = /不是[FL]/.test(said) || sorts.has(places[index]!);
      return role === 'not' && isNamed && item && isCalled(item, name);
    });
    // With the role "not", follow() would take the food away. The last loop of this method turns
    // it into "had".
    for (const mention of denied) mention.role = 'instead';
    const listed = mentions.filter(({ name }) => isOnList(items, name)).concat(denied);
    mentions.forEach((mention, index) => {
      const isTold = mention.role === 'instead' || mention.role === 'kind';
      // Goes on with foods said to be something else, and with unlisted ones that seem to be a
      // wrongly named food of the list.
      if (listed.includes(mention) || !(isTold || (places[index]! < 0 && this.isNew(mention)))) return;
      // "皮蛋瘦肉粥，少写了皮蛋"
      if (mentions.some(({ name }) => name !== mention.name && name.startsWith(mention.name))) {
        mention.role = 'beside';
        return;
      }
      // "鸡肉就三四块" says little of a 宫保鸡丁.
      const isCounted = mention.amounts.length > 0 && mention.amounts.every(isPieces);
      const isOnlyPart = mentions.every(({ role }) => role !== 'not');
      if (!isTold && isCounted && isOnlyPart && (mention.name === '肉' || items.some(isMixedWith(mention)))) {
        mention.role = 'beside';
        return;
      }
      // "炸串是一根淀粉肠两串里脊"
      const isMore = mentions
        .slice(0, index)
        .some(({ clause, role }) => clause === mention.clause && role === 'instead');
      // The first food after "is" takes the place; further ones in the clause stay "had", so
      // follow() can add them.
      if (isMore && mention.role === 'had') return;
      // Replaced places are blanked, not removed, to keep the numbering while no two names can
      // claim the same one.
      const open = items.map((item, place) => (this.replaced.has(place) ? undefined : item));
      const place = placeOfWrongName(open, mentions, places, index);
      // Without a place to take, the food counts as had and is left to follow().
      mention.role = place < 0 ? 'had' : 'instead';
      // sortsTold() has already given this place its name, so just the amounts are still needed.
      if (sorts.has(place)) this.tell(place, mention.amounts);
      else if (place >= 0) this.replace(place, mention);
    });
    // "汤圆认错了"
    for (const mention of listed) if (mention.role === 'instead') mention.role = 'had';
  }

  /** A food that somebody had must be one of those on the list, unless it came on top or another one's place is free. */
  private isNew(mention: Mention) {
    const { items, places } = this;
    // If a listed food wasn't had, the new one need not be a wrong name: the old one is taken away
    // and the new one added.
    const isFree = this.told.mentions.some(
      ({ role, name }, at) => role === 'not' && places[at]! >= 0 && isCalled(items[places[at]!]!, name),
    );
    return mention.role === 'had' && !isFree && !this.isOnTop(mention) && this.isMeantToCount(mention);
  }

  /** "油太大" complains, "加了辣油" tells something, and "直接吃菜" means what is on the list. */
  private isMeantToCount(mention: Mention) {
    const { name, food, amounts, isAlone, said } = mention;
    // "包子两个，一个肉的", "粉条吃得多"
    if (/#F的|F[吃喝]得?[太很更比较]*[多少]/.test(said)) return false;
    if (amounts.length || isAlone) return true;
    if (name === '菜' || /F[太很真有点]*[多少大小咸甜辣酸]/.test(said)) return false;
    // Foods of the group "other" count without an amount just when they came on top.
    return food.group !== 'other' || this.isOnTop(mention);
  }

  private isOnTop(mention: Mention) {
    return cameOnTop(mention, this.text, this.words);
  }

  private replace(place: number, mention: Mention) {
    // Marked even if the name stays, so that follow() doesn't treat the mention as a plain amount
    // of the old food.
    this.replaced.add(place);
    const name = newName(this.items[place]!.name!, mention, this.told.mentions);
    // "米饭换成糙米" says little of a 牛肉饭.
    const isOfPart =
      IN_A_BOX.test(this.items[place]!.name!) && /^[糙白杂黑紫].{0,2}[米饭]$/.test(mention.name);
    if (!name || isOfPart) return;
    const item = renamed(this.items[place]!, name, this.submission);
    const { amounts } = mention;
    // "就吃了碗雪菜面" is the bowl that was seen.
    const isSeen = amounts.every(({ count, unit = '' }) => count === 1 && '碗盘份杯'.includes(unit));
    const isWeighed = !isSeen && amounts.some(({ unit }) => unit);
    this.after[place] = isWeighed ? reweighed(item, gramsTold(mention)) : item;
    // Two bowls were just turned into grams, and telling them again would let weigh() count them
    // twice. Plain weights are passed on: they also keep shareOut() from dividing this food.
    this.tell(place, isWeighed && !amounts.every(weighs) ? [] : amounts);
  }

  /** Does what is said of a food that keeps its name. */
  private follow(mention: Mention, place: number) {
    const { role, name, amounts } = mention;
    if (/instead|kind|beside/.test(role)) return;
    // "这是桂圆，剥了壳100克"
    if (this.replaced.has(place)) return this.tell(place, role === 'had' ? amounts.filter(weighs) : []);
    // "蛋白吃了，蛋黄扔了" tells one thing twice.
    const isRestOfEgg =
      eggWithout(name) && this.told.mentions.some((other) => other.role === 'not' && eggWithout(other.name));
    if (role === 'not') this.takeAway(mention, place);
    else if (isRestOfEgg) return;
    // "多加了一份牛肉" to the noodles and "饭再加一碗" to a 黄焖鸡米饭 are no heavier bowls.
    else if (place >= 0 && (!isAdded(mention) || isWhole(this.items[place]!, mention)))
      this.tell(place, ofDish(this.items[place]!, mention));
    // "一半韭菜一半白菜" tells what is in the dumplings.
    else if (amounts.length && !amounts.some(({ unit }) => unit) && !this.isOnTop(mention)) return;
    else if (this.isMeantToCount(mention)) {
      // "再加一杯牛奶250ml" comes on top of no other milk.
      const had = amounts.map((amount): ToldAmount =>
        amount.role === 'more' ? { ...amount, role: 'had' } : amount,
      );
      const grams = gramsTold({ ...mention, amounts: had });
      const added = { ...mention, grams, isCounted: amounts.length > 0 };
      // Added behind the places of the list, so sharing, weighing and "only" don't touch it.
      this.after.push(itemOfFood(added, this.submission));
    }
  }

  private takeAway(mention: Mention, place: number) {
    const { items, after, submission } = this;
    const { name, food, amounts } = mention;
    const restOfEgg = eggWithout(name);
    const egg = restOfEgg ? placeOf(items, '鸡蛋') : -1;
    const partHad = besideIt(items[place]?.name, name);
    // "里面的鸡肉给猫吃了" leaves the 糯米鸡.
    if (place >= 0 && /^里[面头边]?的?[FL]/.test(mention.said) && items[place]!.name !== name) return;
    // The rest of an egg has a fixed share: 50 g without the yolk leave 32.5 g of egg white.
    if (restOfEgg && egg >= 0) after[egg] = restOfEgg(items[egg]!, submission);
    else if (partHad) {
      // The dish becomes what was cooked beside the part, at half its weight: 300 g of 青椒炒肉
      // without 肉 are 150 g of 青椒.
      after[place] = reweighed(renamed(items[place]!, partHad, submission), weightOf(items[place]!) / 2);
    } else if (place >= 0 && isTakenInPart(mention, items[place]!)) this.tell(place, amounts);
    else if (amounts.some(weighs)) {
      // "冰花没吃，扣四十克", "挑出来五十克芒果"
      this.tell(place >= 0 ? place : items.findIndex((item) => isMadeOf(item, food)), amounts);
    } else if (place >= 0) after[place] = undefined;
    else {
      // "三明治里的火腿喂猫了" leaves a 三明治 of the 火腿三明治, but a 酸菜鱼 is none without its 酸菜.
      const dish = items.findIndex((item) => item.name?.includes(name));
      const rest = items[dish]?.name?.replace(name, '') ?? '';
      // A dish that an earlier step has changed is left as it is. If no dish contains the name,
      // both sides are undefined and the empty rest ends it below.
      if (after[dish] !== items[dish]) return;
      if (rest.length > 1 && foodNamed(rest)) after[dish] = renamed(items[dish]!, rest, submission);
    }
  }

  private keepOnlyWhatWasHad() {
    const { items } = this;
    // "只吃鸡肉和饭" keeps the 咖喱鸡.
    const had = this.told.only.flatMap(({ name, food }) => [
      placeOf(items, name),
      items.findIndex((item) => isMadeOf(item, food)),
    ]);
    // If none of the foods is on the list, nothing is removed; otherwise the list would end up
    // empty.
    if (had.every((place) => place < 0)) return;
    items.forEach((_, place) => had.includes(place) || (this.after[place] = undefined));
  }

  /** Amounts that go with no food: "都只吃了一半", "两个人吃的", "一共15个，我吃了10个" */
  private shareOut() {
    const { items } = this;
    const { amounts } = this.told;
    // "我吃了七成"
    const isShare =
      !this.told.mentions.length &&
      amounts.some(({ unit }) => !unit) &&
      amounts.every(({ unit, role }) => (unit ? unit === '人份' : role !== 'beside'));
    const isOfAll =
      items.length === 1 || isShare || OF_ALL.test(this.words) || amounts.some(({ each }) => each);
    // Without a sign that all are meant, the amounts go to the one food that they can count.
    for (const place of isOfAll ? items.keys() : placesCountedIn(items, amounts)) {
      const food = foodIn(items[place]!.name);
      // "一人一半，粥是我自己的"
      const isMine = this.told.mentions.some(
        ({ said }, index) => this.places[index] === place && /是我(?:自己|一个人)的?/.test(said),
      );
      // A food with a weight of its own isn't shared out again.
      if (!food || isMine || this.amounts.get(place)?.some(weighs)) continue;
      const suits = (amount: ToldAmount) =>
        /^份?$/.test(amount.unit ?? '') || weighs(amount) || comesIn(amount.unit!, food);
      // A single food gets all amounts. Among several, each takes shares, portions, weights and
      // the units it comes in, so a count of pieces doesn't reach the soup.
      this.tell(place, items.length === 1 ? amounts : amounts.filter(suits));
    }
  }

  private tell(place: number, amounts: ToldAmount[]) {
    this.amounts.set(place, [...(this.amounts.get(place) ?? []), ...amounts]);
  }

  private weigh() {
    for (const [place, amounts] of this.amounts) {
      // A place of -1, or one whose food was taken away, has no item and is passed over.
      const item = this.after[place];
      const food = foodIn(item?.name);
      if (!item || !food || !amounts.length) continue;
      // "分了我妹一小半，差不多去掉60克" takes it off once.
      const isLess = ({ role }: ToldAmount) => role === 'not';
      const isWeighed = amounts.some((amount) => isLess(amount) && weighs(amount));
      // "是半个，跟同事分的" tells one half; "四个人分，我吃了150克" how much it was.
      const people = amounts.findIndex(({ each, isVague }) => each && isVague);
      // A weight told after the people is one's own amount, so the division is dropped; a weight
      // told before them is still to be divided.
      const isHalved = amounts.some(
        (amount, at) => amount.unit && (weighs(amount) ? at > people : amount.count < 1),
      );
      const told = amounts.filter(
        (amount) =>
          (!isWeighed || !isLess(amount) || weighs(amount)) && !(isHalved && amount.each && amount.isVague),
      );
      // Two eggs are two eggs, also when they are fried.
      const before = foodIn(this.items[place]?.name);
      // The unit may fit the food's former name but not its new one; then the former food tells
      // what a piece weighs.
      const isCounted = told.some(({ unit = '' }) => before && comesIn(unit, before) && !comesIn(unit, food));
      const grams =
        weightOfOthers(told, weightOf(item)) ??
        gramsTold({ food: isCounted ? before! : food, amounts: told }, weightOf(item));
      // "饼干是零份"
      this.after[place] = grams ? reweighed(item, grams) : undefined;
    }
  }

  private leaveParts() {
    for (const [place, { grams, share, isInWeight, isShell }] of this.left) {
      const item = this.after[place];
      // "汤没喝，算300克吧"
      const told = this.amounts.get(place) ?? [];
      // Skips leftovers that the told amounts already account for: a weight that was had or
      // something taken off or, for shells, any amount at all. Leftovers with grams of their own,
      // or marked as part of the weight, come off regardless.
      if (
        !item ||
        (!grams &&
          !isInWeight &&
          (isShell ? told.length : told.some(isHad) || told.some(({ role }) => role === 'not')))
      )
        continue;
      // The share comes off first, then the grams: 500 g with a share of 0.4 and 50 g left over
      // make 250 g.
      const rest = weightOf(item) * (1 - share) - grams;
      // If nothing would remain, the food keeps its weight instead of vanishing.
      if (rest > 0) this.after[place] = reweighed(item, rest);
    }
  }
}

/** "油条两根不是一根": what was seen is the weight of one. */
function weightOfOthers(amounts: ToldAmount[], before: number) {
  const seen = amounts.find(({ role, unit }) => role === 'beside' && unit);
  const had = amounts.findLast(({ role, unit }) => role !== 'beside' && unit === seen?.unit);
  // Undefined hands the case to gramsTold(): that goes for weights and for counts no higher than
  // what was seen, unless the size differs.
  if (!seen || !had || weighs(seen) || (had.count <= seen.count && had.size === seen.size)) return undefined;
  // One piece seen at 60 g makes 120 g for two of the same size.
  return (before * had.count * had.size) / (seen.count * seen.size);
}

const isHad = (amount: ToldAmount) => weighs(amount) && amount.role !== 'not';

/**
 * 都 followed by 不 or 没 doesn't count, as in "都没吃".
 */
const OF_ALL = /都(?![不没])|全|整体|所有|每样|统统/;

const ONLY_PARTS = /^L只[吃喝]了?F/;

/**
 * Names of meals whose rice and side dishes may be spoken of though they aren't listed.
 */
const IN_A_BOX = /[盒份便套盖浇快肉鸡鸭鹅]饭$|便当$|套餐$/;

const isCalled = (item: AnalysisResultItem, name: string) =>
  foodIn(item.name) === foodIn(name) || item.name!.endsWith(name);

/** "老婆吃了一半红烧肉", "一个包子给我妈了": the rest was had. */
function isTakenInPart({ food, amounts }: Mention, item: AnalysisResultItem) {
  const before = weightOf(item);
  // Turned into "had" so that gramsTold() measures what others took.
  const taken = amounts.flatMap((amount): ToldAmount[] =>
    amount.role === 'not' ? [{ ...amount, role: 'had' }] : [],
  );
  // Of 200 g, half taken is 100 g and below the limit of 180 g, so the rest stays. From 90% on the
  // food counts as gone.
  return taken.length > 0 && gramsTold({ food, amounts: taken }, before) < before * 0.9;
}

/** "牛肉就三片" says little of a 牛肉面, nor of a 土豆牛肉. */
function ofDish({ name = '' }: AnalysisResultItem, { name: part, amounts, food }: Mention) {
  if (foodIn(name) === food) return amounts;
  const course = foodIn(name)?.course;
  const beside = foodNamed(name.replace(part, '').replace(/[炒烧炖焖煮]$/, ''));
  const isMixed = course === 'main' && /vegetable|staple/.test(beside?.group ?? '');
  // Pieces and vague amounts of a part are dropped for mixed dishes, and for bowls, soups and
  // porridges not named after it at the end. Weights are kept.
  return amounts.filter(
    (amount) =>
      !(isPieces(amount) || (amount.isVague && !amount.each)) ||
      !(isMixed || (!name.endsWith(part) && /bowl|soup|porridge/.test(course ?? ''))),
  );
}

/**
 * Ingredients of the group "other" don't make a dish a mixed one.
 */
const isOfSeveral = (name?: string) =>
  (foodIn(name)?.ingredients ?? []).filter(({ food }) => food.group !== 'other').length > 1;

const isMixedWith =
  ({ food }: Mention) =>
  (item: AnalysisResultItem) =>
    isOfSeveral(item.name) && isMadeOf(item, food);

/**
 * Decides whether an extra helping makes the listed food heavier. Rice added to a bowl named after
 * rice doesn't, since the bowl is more than rice; it becomes a food of its own.
 */
const isWhole = (item: AnalysisResultItem, { name, food }: Mention) =>
  isCalled(item, name) && (food.course === 'bowl' || foodIn(item.name)?.course !== 'bowl');

/**
 * Compares by identity, so both sides must be the same object of the food table.
 */
const isMadeOf = ({ name }: AnalysisResultItem, food: Food) =>
  foodIn(name)?.ingredients?.some((part) => part.food === food) === true;

const isAdded = ({ amounts }: Mention) => amounts.some(({ role }) => role === 'more');
