/*
 * Reads a text clause by clause and gathers the foods it names, the role of each (had, left,
 * swapped, or named only beside another) and their amounts. One Reading holds the state between
 * clauses, so they must be added in the order of the text. A clause without foods goes through
 * goOn, which changes those spoken of last; one with foods may withdraw or demote earlier ones
 * before its own join the meal. The lists share the same Mention objects, so a role or amount
 * changed through one list shows in the others.
 */
import { isPieces, weighs, weightTold, type ToldAmount } from './amounts';
import { clausesIn, DRY, type Clause } from './clauses';
import { comesIn, countedFoods, type Mention } from './countedFoods';
import { foodNamed, nameOfKind } from './foodNames';
import { inShort } from './roles';
import { isKindOf, isMoreOf, isNamedByParts, isOneDish, ONE } from './sameFood';

/** What a text says of foods, with the amounts that go with none of them. */
export function toldIn(text: string, isListed?: (name: string) => boolean) {
  const reading = new Reading();
  for (const clause of clausesIn(text, isListed)) reading.add(clause);
  // Taken out only after the last clause: forget() puts new arrays in place of the old, so one
  // fetched earlier would be stale.
  const { mentions, amounts, only } = reading;
  // A listed name stays even when other mentions name its parts; without isListed, isNamedByParts
  // alone decides.
  return {
    mentions: mentions.filter((mention) => isListed?.(mention.name) || !isNamedByParts(mention, mentions)),
    amounts,
    only,
  };
}

/** What is known after some clauses, as each may go on about those before it. */
class Reading {
  mentions: Mention[] = [];
  /** Amounts that go with no food. */
  amounts: ToldAmount[] = [];
  /** "我只吃了青菜" */
  only: Mention[] = [];
  /** All of the same meal. */
  private meal: Mention[] = [];
  /** Those that were spoken of last. */
  private last: Mention[] = [];
  /**
   * Foods of the last clause if that was a heading, else none. They are dropped once foods follow
   * without a loose amount.
   */
  private heading: Mention[] = [];
  /**
   * Whether the last foods were eaten in some amount. A later "没吃" is then about the rest and
   * doesn't undo them.
   */
  private hadSome = false;
  /**
   * Stays on from clause to clause while the foods named stand alone, so a list of ingredients may
   * go on after a comma.
   */
  private isInDish = false;
  private isDenied = false;
  /**
   * Kept through clauses that name no food, so that a delivery told later can still replace the
   * order.
   */
  private ordered: Mention[] = [];
  /**
   * Set at the end of takeBack, so goOn and takeBack both see what the clause before said.
   */
  private isTakenBack = false;
  private isSort = false;

  add(clause: Clause) {
    const { said } = clause;
    // isMoreOf and isKindOf compare only within the meal, so rice at noon and rice in the evening
    // stay two mentions.
    if (NEXT_MEAL.test(said)) this.meal = [];
    // "早 玉米 中 没吃"
    if (inShort(said) === '时') this.last = [];
    const { foods: found, apart } = countedFoods(clause);
    // Runs before the new foods join the lists: loose amounts here can only go to foods of earlier
    // clauses.
    if (!found.length) this.goOn(clause, apart);
    else {
      this.addAmounts(apart, said);
      // "减脂餐：鸡胸肉、糙米" is no third food, but "米饭：200克，鸡蛋：两个" are two.
      if (!apart.length) this.forget(this.heading);
    }
    // This and tellParts need `last` and `meal` as the clause before left them, so both come ahead
    // of the loop that adds the new foods.
    this.takeBack(found, said);
    this.tellParts(found, said);
    for (const mention of found) {
      if (this.meal.toReversed().some((known) => isMoreOf(known, mention, clause))) continue;
      // A more exact name takes the place of the general one said before it.
      this.forget(this.meal.filter((known) => isKindOf(mention, known)));
      this.mentions.push(mention);
      this.meal.push(mention);
    }
    if (ALL_THERE_WAS.test(said) || /^除[FL].*P的$/.test(inShort(said))) this.only = found;
    // Needs the new foods in the meal already, since an amount for each may reach back to all of
    // them.
    this.shareOut(found);
    this.heading = clause.isHeading ? found : [];
    // "包饺子，韭菜鸡蛋的，吃了二十个" goes on about the dumplings.
    const spoken = found.filter(({ role }) => role !== 'beside');
    // Ingredients alone don't become `last`: what follows is still about their dish.
    if (!found.length || (!spoken.length && this.last.length)) return;
    this.last = spoken;
    this.hadSome = /吃[^F]*#/.test(inShort(said));
  }

  /** "不是牛奶，椰奶"; "喝了奶茶，不对，是豆浆" */
  private takeBack(found: Mention[], said: string) {
    const [first] = found;
    if (this.isDenied && first?.isAlone) first.role = 'instead';
    // Needs both signs: the clause before took something back, and this one names the replacement.
    if (this.isTakenBack && first && (first.role === 'instead' || said.startsWith('结果')))
      this.forget(this.last);
    // "酸辣粉没位置，改吃了盖浇饭"
    if (first && INSTEAD.test(said) && this.last.every(({ said }) => !inShort(said).includes('吃')))
      this.forget(this.last);
    // "点的是牛肉粉，送来酸辣粉"
    const isLike = this.ordered.every(({ food }) => food.course === first?.food.course);
    // Something of another course may be an extra, so it replaces the order only if the words
    // themselves tell of a mix-up (是, 错, 成).
    const isDelivered = DELIVERED.test(said) && (isLike || /[是错成]/.test(said));
    // "她点了牛排，我点了意面"
    const isTheirs =
      this.ordered.some((other) => inShort(other.said).startsWith('P')) &&
      /^我自?己?(?:[点要叫]|[只就才][吃喝啃尝夹])/.test(said);
    if (first && (isDelivered || isTheirs)) this.forget(this.ordered);
    // An order lasts until the next clause with a food, which either sets a new one or clears it.
    if (first) this.ordered = ORDERED.test(said) ? found : [];
    // "窝头，不是馒头"
    const [before] = this.last;
    // Only a food that stood alone and counted as had becomes the correction; the one after 不是 is
    // left to the other rules.
    if (/^不是(?:普通|一般)?[FL]$/.test(said) && before?.isAlone && before.role === 'had')
      before.role = 'instead';
    this.isDenied = /不是[FL]$/.test(said);
    // "我说是沙拉，其实是辣条"
    this.isTakenBack = /^[哦噢啊哎唉]*(?:不对|错了|说错|写错|打错)|(?:说|以为|骗).{0,5}[FL]$/.test(said);
  }

  /** Some foods are only named to tell what others are like, or what was had of them. */
  private tellParts(found: Mention[], said: string) {
    // "喝了疙瘩汤，里面有西红柿"
    this.isInDish =
      (PARTS_OF_IT.test(said) && this.meal.some(isOneDish)) ||
      (this.isInDish && found.every(({ isAlone }) => isAlone));
    // "麻辣烫，青菜多丸子少"
    const isMadeOf = /^[FL]放?得?多(?:[FL]少)?$/.test(said) && this.last.some(isOneDish);
    if (this.isInDish || isMadeOf) for (const part of found) part.role = 'beside';
    // "邻居送的韭菜，全做了韭菜盒子"
    const raw = this.last.at(-1);
    // 韭菜盒子 begins with 韭菜 and is longer, so the leek went into it. A raw food with an amount of
    // its own is left alone.
    const isUsed =
      raw && !raw.amounts.length && found.some(({ name }) => name !== raw.name && name.startsWith(raw.name));
    if (isUsed && /^[全都]?[做包]了[FL]/.test(said)) raw.role = 'beside';
    // "蛋炒饭，放了两个鸡蛋"
    const isInIt = ({ food }: Mention) =>
      food.group !== 'other' &&
      this.last.some((dish) => isOneDish(dish) && dish.food.ingredients?.some((part) => part.food === food));
    if (/^[放用]了/.test(said)) for (const part of found) if (isInIt(part)) part.role = 'beside';
    // "盒饭里有红烧肉、米饭", "卷饼里面卷了鸡肉生菜"
    const [whole, ...inside] = found;
    if (/F里.*[有夹卷包裹塞].*[FL]/.test(said) && whole?.role === 'had')
      for (const part of inside) part.role = isOneDish(whole) ? 'beside' : 'had';
    // "生煎，肉馅，吃了六个"
    if (this.last.length)
      for (const part of found) if (part.isAlone && part.name.endsWith('馅')) part.role = 'beside';
    // "蛋烘糕两个，一个肉松，一个大头菜"
    const several = this.last.at(-1)?.amounts.find((amount) => isPieces(amount) && amount.count > 1);
    // "奶奶包的粽子，肉的一个，枣的一个"
    const sort = /^[FL]的#$/.test(said) && this.last.at(-1);
    // The dumplings get one and one, both under their own clause, while the meat and the dates
    // only tell the sort.
    if (sort && whole) {
      sort.amounts.push(...whole.amounts.map((one) => ({ ...one, clause: sort.clause })));
      whole.role = 'beside';
    }
    // "汉堡里就吃了肉饼和生菜"
    if (whole && /^#?[FL][^FL#]{0,2}里[^FL]*[只就我]吃/.test(said)) whole.role = 'beside';
    // With 两个 before it, 一个肉松 has the same unit and a count of one. Since 肉松 doesn't come in 个, it
    // is a filling and no further food.
    for (const part of several ? found : []) if (isOneWith(part, several!.unit!)) part.role = 'beside';
    // "烤串，羊肉的，五串"
    const [last, ...others] = this.last;
    const kind = /^[FL]的$/.test(said) && last && !others.length && nameOfKind(last.name, found[0]!.name);
    // Changed in place, so the lists hold the new name before the loop in add() compares the meal
    // with this clause's foods.
    if (kind) Object.assign(last, { name: kind, food: foodNamed(kind) });
    // Who leaves the yolk has the white.
    const isYolkLeft = found.some(({ name, role }) => name === '蛋黄' && role === 'not');
    // The newest egg wins, and those of this very clause count as newer than the meal.
    const egg = [...this.meal, ...found].findLast(({ name }) => name.endsWith('蛋'));
    if (isYolkLeft && egg && !said.includes('L'))
      Object.assign(egg, { food: foodNamed('蛋白'), name: '鸡蛋白' });
    // Counts the foods after the last 只: in "只吃了沙拉" that is 1, so leaveOut takes the last one
    // found as eaten.
    if (ONLY_HAD.test(said)) this.leaveOut(found, said.split('只').at(-1)!.replace(/[^FL]/g, '').length);
  }

  /** "番茄炒蛋，青菜，米饭各一份"; but "咖啡，蛋糕一人一半" */
  private shareOut(found: Mention[]) {
    // 各一份 has a unit and reaches back over the meal, but only to foods without an amount. 一半 has
    // none and stays with the foods of its own clause. The amount objects are shared between the
    // foods, not copied.
    const each = found.flatMap(({ amounts }) => amounts.filter((amount) => amount.each));
    // "豆芽和米饭都来了一份" says nothing of what was named before.
    for (const { amounts } of found.length > 1 ? found : this.meal)
      if (!amounts.length) amounts.push(...each.filter(({ unit }) => unit));
    for (const { amounts } of found) if (!amounts.length) amounts.push(...each);
  }

  /**
   * Takes foods out of the result and the meal, but not out of `last`, `ordered` or `only`.
   */
  private forget(foods: Mention[]) {
    // "两个人点了三个菜：水煮鱼、拍黄瓜" says of each dish that it was shared.
    this.amounts.push(...foods.flatMap(({ amounts }) => amounts.filter(isSaidOfAll)));
    this.mentions = this.mentions.filter((mention) => !foods.includes(mention));
    this.meal = this.meal.filter((mention) => !foods.includes(mention));
  }

  /** What a clause that names no food says of the one before it: "买了薯条，太咸没吃". */
  private goOn(clause: Clause, amounts: ToldAmount[]) {
    const { about, said } = clause;
    // "意面九十克，干重"
    if (DRY.test(said))
      for (const { amounts } of this.last) for (const amount of amounts) amount.isDry = true;
    // "喝了牛奶，倒了一半", "奶茶喝了三口，给室友了"
    // "冰花没吃，扣四十克"
    const latest = this.last.at(-1);
    // What was taken away: a weight, or a share that somebody else ate.
    const less = amounts.filter(
      (amount) => amount.role === 'not' && (weighs(amount) || /^P吃(?!.*我)/.test(inShort(said))),
    );
    // The food itself was had less this much, or not at all; either way the amount belongs to it
    // and not to a food further back.
    if (latest?.role === 'not' && less.length) return void latest.amounts.push(...less);
    // "儿子抢走一个包子，本来两个"
    if (latest?.role === 'not' && latest.amounts.length && /本来|[一总原]共/.test(said))
      return void latest.amounts.push(...amounts);
    // "米饭剩了一半，后来又吃完了"
    if (latest && FINISHED_LATER.test(said))
      latest.amounts = latest.amounts.filter(({ role }) => role !== 'not');
    // "米饭吃了一碗，不对，两碗"
    if (latest && this.isTakenBack && amounts.length) latest.amounts = [];
    // "我吃的是馄饨，另外两碗不是我的"
    if (OTHERS_ARE_THEIRS.test(said)) {
      // The other bowls are somebody else's, so their amounts are dropped with this return.
      this.only = this.last;
      for (const mention of this.last) mention.role = 'had';
      return;
    }
    // "馋螃蟹了，买了三只", "豆角我够不着，就夹到二十克"
    const isTurn =
      /想|敏|里有|[没不]吃[FL]/.test(inShort(latest?.said ?? '')) ||
      /^我(?:[就只]|[夹尝舀盛])|[就只]夹|偷[吃喝]/.test(said) ||
      this.isTakenBack ||
      RECALLED.test(said);
    // "买了三只" after a mere wish means that the crabs were had after all.
    if (latest?.role === 'not' && amounts.length && isTurn) latest.role = 'had';
    // An amount beside the denial tells how much was left, so the food still counts as had.
    const isHad = about === 'not' && (UNKNOWN_FOOD.test(said) || this.hadSome || amounts.length);
    // 都 or 全 speaks of all the last foods; otherwise only the very last one changes.
    if (about && !isHad)
      for (const mention of this.last.slice(SAID_OF_ALL.test(said) ? 0 : -1)) {
        // "就剩两个鸡蛋，煮了吃了"
        if (
          about === 'had' &&
          mention.said.includes('剩') &&
          mention.amounts.every(({ role }) => role === 'not')
        )
          for (const amount of mention.amounts) amount.role = about;
        mention.role = about;
      }
    // With no food had, or none named at all, the amounts stay loose for the caller.
    if (this.mentions.every(({ role }) => role === 'not' || role === 'beside')) this.amounts.push(...amounts);
    else if (!isOfUnknownFood(clause)) this.addAmounts(amounts, said);
  }

  /** An amount that stands apart belongs to the food before it: "米饭，200克"; "各一碗" to all of them. */
  private addAmounts(amounts: ToldAmount[], said: string) {
    const had = this.mentions.filter(({ role }) => role !== 'not' && role !== 'beside');
    // "奶茶加珍珠，喝了一半"
    const drunk =
      /喝/.test(said) && had.findLast(({ food }) => /drink|soup|porridge/.test(food.course ?? ''));
    const isSort = /^[^FL#]{1,3}的#$/.test(said);
    // True only if the call before was a sort too: 荤的十串 gives 10, then 素的八串 adds 8 to the same
    // amount, which makes 18.
    const areSorts = isSort && this.isSort;
    this.isSort = isSort;
    for (const amount of amounts) {
      // "荤的十串，素的八串"
      const sort = areSorts && had.at(-1)?.amounts.at(-1);
      if (sort && sort.unit === amount.unit) {
        sort.count += amount.count;
        continue;
      }
      // "番茄炒蛋，米饭，青菜，吃了两碗"
      const fits = had.findLast(
        (mention) =>
          this.meal.includes(mention) &&
          // Nobody has a bowl of sauce.
          !(mention.food.group === 'other' && amount.unit === '碗') &&
          !/^份?$/.test(amount.unit ?? '') &&
          comesIn(amount.unit!, mention.food),
      );
      // "羊肉蘸韭菜花，吃了120克"
      const isSauce = ({ food }: Mention) => food.group === 'other' && (weightTold(amount) ?? 0) > 50;
      // From the surest sign to the weakest: a drink for 喝, a food of this meal that comes in the
      // unit, the last that is neither topping nor sauce, then whatever was last.
      const latest =
        drunk || fits || had.findLast((mention) => !mention.isTopping && !isSauce(mention)) || had.at(-1);
      // Of "酸菜馅的，两个" it's up to the picture what they are.
      if (!latest) this.amounts.push(amount);
      // An amount for each passes over foods that have one already, unless it has no unit, tells
      // what was left, or the meal is a single food.
      const meant = amount.each
        ? this.meal.filter(
            ({ amounts }, _, { length }) =>
              length === 1 || !amount.unit || amount.role === 'not' || !amounts.length,
          )
        : latest
          ? [latest]
          : [];
      // "又打了一勺饭，五十克吧"
      const added = latest?.amounts.at(-1);
      // 五十克 only says how much the added 一勺 was: it overwrites that amount and keeps the role
      // 'more', so nothing is counted twice.
      const isMoreExact = added?.role === 'more' && weighs(amount);
      // "豆角剩了点，三分之一的样子"
      const isLeft = added?.role === 'not' && !added.unit && !amount.unit;
      if (added && (isMoreExact || isLeft) && amount.role === 'had') {
        Object.assign(added, amount, { role: added.role });
        continue;
      }
      for (const { amounts } of meant) {
        // "米饭，又添了一碗" are two.
        if (amount.role === 'more' && !amounts.length) amounts.push({ ...ONE, clause: amount.clause });
        amounts.push(amount);
      }
    }
  }

  /** "水煮蛋只吃了蛋白"; "点了炸鸡和沙拉，只吃了沙拉" */
  private leaveOut(found: Mention[], eaten: number) {
    const had = found.slice(-eaten);
    // If what was eaten had been named before, the rest of the meal was left: salad eaten, chicken
    // 'not'. In "水煮蛋只吃了蛋白" the white is new, so nothing is marked as left.
    const wereNamed = had.every(({ food }) => this.meal.some((mention) => mention.food === food));
    for (const mention of [...this.meal, ...found]) {
      if (had.some(({ food }) => food === mention.food)) continue;
      const part = had.find((part) => isPartOf(part, mention));
      if (wereNamed) mention.role = 'not';
      if (!part) continue;
      // "螺蛳粉只吃粉没喝汤"
      const [other, kept] = mention.name.endsWith(part.name) ? [part, mention] : [mention, part];
      other.role = 'beside';
      if (!kept.amounts.length) kept.amounts.push(...other.amounts);
    }
  }
}

/** "三个人吃的", "每道就尝一口" */
export const isSaidOfAll = ({ each, isVague, unit }: ToldAmount) => each && (isVague || unit === '口');

const ORDERED = /[点订要叫]了?的?是?[^FL]{0,3}[FL]+$/;

/**
 * 换成 counts only when a single food ends the clause.
 */
const INSTEAD = /^(?:就|只好|只能|后来|所以)*(?:改[吃喝点]|换成?了?(?=#?F$))/;

const DELIVERED =
  /^(?:结果|居然|却|外卖|老板|店家|服务员|给我)*(?:送来|送成|送错|送的是|[上来]的是|上成|上错|拿到|到手|收到|端上来|打开|做成)/;

const NEXT_MEAL = /早[上晨饭餐]|中午|[午晚]饭|晚[上餐]|夜宵|下午/;

/**
 * The last lookahead keeps out 有点, 有时 and 有人, which tell of no contents.
 */
const PARTS_OF_IT =
  /^里[面头边][FL]|^(?:#?里[面头边]?|其中|浇头|配料)?(?:有|包括|(?:[全净]|(?<=头|料))是)(?![点时人])/;

/** "沙茶酱没要" says nothing of the food before it. */
const UNKNOWN_FOOD =
  /\p{Script=Han}[酱菜汤饭面肉鱼蛋奶茶酒水果糕饼包料粉油条丝片丸][都也就倒压根一口]*[没不别]/u;

/** "米饭没吃，哦不对，吃了半碗" */
const RECALLED = /不对|[说写记搞弄]错|想起来|后来/;

/**
 * No 没 or 不 may stand between, or "后来没吃完" would count as finished.
 */
const FINISHED_LATER = /(?:后来|最后|结果|回头|又)[^没不P]*[吃喝](?:完|光|掉)/;

const OTHERS_ARE_THEIRS = /^(?:另外|其他|其它|其余|别的|剩下)[^FL]*不是我/;

const SAID_OF_ALL = /[都全]/;

/** "我只吃了青菜" */
const ALL_THERE_WAS =
  /^[^FL]*[只就](?:[吃喝点]了?|有)(?:那|这)?个?[FL](?:[和跟与、]?[FL])*(?:是我.{0,2})?$|^我的是[^FL]*L$|除了?[FL].*(?:没[吃喝动]|不是我)/;

const ONLY_HAD = /只[吃喝舔尝啃咬嚼][^FL]*[FL]/;

const isOneWith = ({ said, amounts: [one, ...more], food }: Mention, unit: string) =>
  /^#?F+$/.test(said) && one?.count === 1 && one.unit === unit && !more.length && !comesIn(unit, food);

/**
 * 水煮蛋 doesn't contain the word 蛋白, so parts of an egg need a rule of their own.
 */
const isPartOf = (part: Mention, whole: Mention) =>
  part.name !== whole.name &&
  (whole.name.includes(part.name) || (/^蛋[白清黄]$/.test(part.name) && whole.name.endsWith('蛋')));

/** "甑糕一小块", "小菜没怎么动", "喝了一听格瓦斯": an amount of something that no table has. */
const isOfUnknownFood = ({ said, pieces }: Clause) => {
  const short = inShort(said);
  // A weight or an amount without a unit may still be about the food before, even with unknown
  // words after it.
  const isWeighed = pieces.some((piece) => 'amount' in piece && (weighs(piece.amount) || !piece.amount.unit));
  return (
    // "酱就挤了一点点"
    /^(?:酱|料|调料|配菜)/.test(said) ||
    (!/^[^#]*了/.test(said) && /^_(?:#|[少没]吃)/.test(short)) ||
    (!isWeighed && !said.endsWith('了') && /^[吃动放再]?#_$/.test(short))
  );
};
