import { CONTAINERS, GRAMS_BY_UNIT, isPieces, POTS, type Amount, type ToldAmount, weighs } from './amounts';
import { comesIn } from './countedFoods';
import type { Food } from './foodTable';
import { gramsOfOne, isPieceOf, piecesIn } from './usualWeights';

/** What is known of its weight, beside the table: of all that was seen, and of one of them. */
interface Known {
  before?: number;
  one?: number;
}

/**
 * What somebody had after all that was said of one food, in the order in which it was said. Without an amount it is
 * the usual portion, or what there was before.
 */
export function gramsOf(food: Food, all: ToldAmount[], before?: number) {
  // Where half of one is a portion, "吃了四分之一" means the whole.
  const isOfWhole = all.some(({ unit, isVague }) => !unit && !isVague);
  const usual = before ?? food.portion.grams / (isOfWhole ? Math.min(1, piecesIn(food.portion.label)) : 1);
  const amounts = unpacked(food, all);
  // "鸡蛋 2" are two, but "牛肉面 28" is its price.
  const told = amounts.filter(
    (amount) => !isPrice(food, amount) && !(amount.isBare && weighs(amount) && amount.count < usual / 5),
  );
  const slices = slicesOf(food, told, before);
  if (slices) return slices;
  const { counted, one } = withoutWeightOfOne(told.filter(({ unit }) => unit));
  // "这样的小杯喝了三杯" speaks of the one that was seen.
  const known = { before, one: one && gramsIn(food, before ? { ...one, size: 1 } : one, { before }) };
  const had = whatWasHad(counted);
  // Who goes on to say how much, knows better: "苹果一个，咬了两口". A weight is surer than any of them.
  const since = had.findLast(weighs)?.clause ?? had.at(-1)?.clause ?? 0;
  const sum = (role: ToldAmount['role']) =>
    counted
      .filter((amount) => amount.role === role && amount.clause >= since)
      .reduce((all, amount) => all + gramsIn(food, amount, known), 0);
  const part = before && partOfAll(food, counted, before);
  if (part) return before * part;
  const more = sum('more');
  // "多加了一个荷包蛋" is one, where there was none.
  const start = before === undefined && more ? 0 : usual;
  const whole = had.length ? wholeOf(food, had, since, known) : start;
  const isSure = had.some(({ role, clause }) => role === 'ate' && clause >= since);
  const rest = whole + more - (isSure ? 0 : sum('not'));
  // Who leaves more than there was had another idea of it.
  // "没吃完，剩了三个" says the same twice.
  const isLeft = counted.some(({ role }) => role === 'not');
  const shares = told.filter(({ unit, clause, isVague }) => !unit && clause >= since && !(isVague && isLeft));
  return (rest > 0 ? rest : whole) * shareOf(shares);
}

/** "牛肉面八块", "一碗醪糟鸡蛋，两个蛋的": nobody counts a bowl in pieces. */
const isPrice = (food: Food, { unit }: Amount) =>
  (unit === '块' || (unit === '个' && /soup|porridge/.test(food.course ?? ''))) &&
  !comesIn(unit, food) &&
  /bowl|drink|soup|porridge|beverage/.test(food.course ?? food.group);

/** "月饼切了四块，我吃了一块" */
function slicesOf({ portions }: Food, told: ToldAmount[], before?: number) {
  const cut = told.find(({ isCut, count }) => isCut && count > 1);
  const whole = portions.find(({ label }) => /^1 [个只张条根]$/.test(label));
  const eaten = cut && told.findLast((amount) => amount.unit === cut.unit && amount.count < cut.count);
  const grams = before ?? whole?.grams;
  return eaten && grams && (grams * eaten.count) / cut.count;
}

/** "七碟，一碟两个" are fourteen pieces, "一条切十段，吃了七段" seven tenths. */
function unpacked(food: Food, amounts: ToldAmount[]) {
  const at = amounts.findIndex((pack, index) => {
    const inside = amounts[index + 1];
    const isInside = inside?.clause === pack.clause && isPieces(inside) && inside.unit !== pack.unit;
    return pack.count === 1 && isInside && (!isPieces(pack) || inside.count > 1);
  });
  const [pack, inside] = amounts.slice(at, at + 2);
  const others = amounts.filter((amount) => amount !== pack && amount !== inside);
  if (
    pack &&
    others.length &&
    others.every(({ unit }) => unit === inside?.unit) &&
    !comesIn(inside!.unit!, food)
  )
    return others.map((amount) => ({ ...amount, unit: pack.unit, count: amount.count / inside!.count }));
  if (at < 0 || !others.some(({ unit }) => unit === pack!.unit)) return amounts;
  return others.map((amount) =>
    amount.unit === pack!.unit
      ? { ...amount, unit: inside!.unit, count: amount.count * inside!.count }
      : amount,
  );
}

/** "两个，一个100克" are two, of which the weight of one is known; "两碗，那种小碗的" two small ones. */
function withoutWeightOfOne(counted: ToldAmount[]) {
  const one = counted.findLast(({ isOfOne }) => isOfOne);
  const others = counted.filter((amount) =>
    one && !weighs(one)
      ? amount.unit === one.unit && !amount.isOfOne
      : !weighs(amount) && !(amount.clause === one?.clause && amount.count === 1),
  );
  // "三小包，一包15克"
  if (one && weighs(one) && others.length)
    return { counted: others.map((amount) => ({ ...amount, size: 1 })), one };
  if (one && others.length) return { counted: others, one };
  // "再加一杯牛奶250ml" says the same twice.
  const cup = one && weighs(one) && counted.find((amount) => !weighs(amount));
  return { counted: cup ? [{ ...one, role: cup.role }] : counted };
}

/** "本来一斤，我捡了十来颗": who counts what they ate doesn't speak of the weight before. */
function whatWasHad(counted: ToldAmount[]) {
  const had = counted.filter(({ role }) => /had|ate|instead/.test(role));
  const eaten = had.findLast((amount) => amount.role === 'ate' && !weighs(amount));
  return had.filter((amount) => !eaten || !weighs(amount) || amount.clause >= eaten.clause);
}

/** Of which several may have been seen. */
const SERVINGS = '碗份杯盘';

/** "一共15个，我吃了10个", "八个，给我妈三个": the part that was had of what was weighed as a whole. */
function partOfAll(food: Food, amounts: ToldAmount[], before: number) {
  const [total, part] = amounts
    .filter((amount) => isPieces(amount) || SERVINGS.includes(amount.unit!))
    .toSorted((a, b) => b.count - a.count);
  if (part && part.unit !== total!.unit && !(isPieces(part) && isPieces(total!))) return undefined;
  if (!total || !/had|beside/.test(total.role) || !part || part.count >= total.count) return undefined;
  // "其实三个" of which one was seen; but "一共四个，我两个，老公两个"
  const isShared = amounts.some((amount) => amount !== part && amount.count + part.count === total.count);
  const least = isPieces(total) ? 0.5 : 0.6;
  if (!isShared && part.clause >= total.clause && before < gramsIn(food, total, {}) * least) return undefined;
  if (part.role === 'ate' || part.each) return part.count / total.count;
  return part.role === 'not' ? 1 - part.count / total.count : undefined;
}

function wholeOf(food: Food, had: ToldAmount[], since: number, known: Known) {
  const weight = had.findLast(weighs);
  // On two bottles stands what is in one of them.
  if (weight) {
    const served = had.find(({ unit = '' }) => CONTAINERS.includes(unit));
    // "半盒蓝莓，大概60克"
    const isOfRest = served && served.count < 1 && served.clause !== weight.clause;
    return gramsIn(food, weight, known) * (isOfRest ? 1 : (served?.count ?? 1));
  }
  const pieces = had.filter((amount) => isPieces(amount) && amount.clause === since);
  const [first] = pieces;
  const last = pieces.at(-1);
  // A piece is surer than a bowl.
  if (!first || !last) return gramsIn(food, had.at(-1)!, known);
  // "四只蟹我吃了一只", but "一个溏心一个全熟" and "两个，一个甜的一个咸的"
  const isSplit = pieces.slice(1).reduce((sum, { count }) => sum + count, 0) === first.count;
  if (isSplit && pieces.length > 2) return gramsIn(food, first, known);
  const those = last.count < first.count ? [last] : pieces.filter(({ unit }) => unit === first.unit);
  return those.reduce((all, amount) => all + gramsIn(food, amount, known), 0);
}

/** Of what is left over the rest was had. */
function shareOf(shares: ToldAmount[]) {
  const meant = shares.filter(({ role }) => role !== 'beside');
  // "对半切，自己一半同事一半"
  const told = meant.filter(({ isVague }) => !isVague);
  const last = told.findLast(({ role }) => role !== 'not') ?? told.at(-1);
  if (last) return last.role === 'not' ? 1 - last.count : last.count;
  return meant.reduce((all, { count }) => all * count, 1);
}

function gramsIn(food: Food, { count, unit = '', size: told, isDry }: Amount, { before, one }: Known) {
  // "一大盆" is for more people.
  const size = unit && POTS.includes(unit) ? 1 : told;
  const weight = GRAMS_BY_UNIT.get(unit);
  const isBought = unit === '两' || unit === '斤';
  const isBowl = food.group === 'staple' && food.course === 'bowl';
  // "抄手二两", "一两生煎": stalls weigh the flour.
  const ofFlour = unit === '两' && food.portions.find(({ label }) => label === '1 两');
  if (ofFlour) return ofFlour.grams * count;
  if (weight && isBowl && !isPieceOf(food)) {
    if (isDry) return count * weight * COOKED;
    // "三两面" is a bowl, but nobody has half a jin of noodles.
    if (isBought && count * weight < 250) return (food.portion.grams * count * weight) / 150;
  }
  // Crayfish are weighed with their shells.
  const { ediblePercent = 100 } = food;
  if (weight) return count * weight * (isBought && ediblePercent <= 50 ? ediblePercent / 100 : 1);
  if (one) return count * size * one;
  const usual = gramsOfOne(food, unit, count);
  // What was weighed as one piece or cup knows better how heavy those are, and is rather one big than two small ones.
  const isSeen =
    comesIn(unit, food) || (isPieces({ unit }) ? isPieceOf(food) : unit !== '' && CONTAINERS.includes(unit));
  const pieces = before && isSeen && before > usual * 0.4 ? Math.max(1, Math.floor(before / usual + 0.4)) : 0;
  return count * size * (before && (pieces || '份盘扎壶锅'.includes(unit)) ? before / (pieces || 1) : usual);
}

/** So much heavier are noodles and rice than they were dry. */
const COOKED = 2.5;
