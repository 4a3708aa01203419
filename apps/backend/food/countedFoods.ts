import { isPieces, type ToldAmount, weighs } from './amounts';
import type { Clause } from './clauses';
import type { Food } from './foodTable';
import type { NamedFood } from './phrases';
import { inShort, type Role } from './roles';

/** What somebody says of a food. */
export interface Mention extends NamedFood {
  amounts: ToldAmount[];
  role: Role;
  /** Which clause names it. */
  clause: number;
  /** And says nothing else but how much. */
  isAlone: boolean;
  /** All that it says. */
  said: string;
  /** "炒粉加了鸡蛋": what is said next is about the noodles. */
  isTopping?: boolean;
}

interface Slot {
  foods?: Mention[];
  amount?: ToldAmount;
  /** "加了腊肉" */
  isAdded?: boolean;
  /** "撒了点燕麦和蓝莓" */
  isSprinkled?: boolean;
  /** "加了腊肉、鸡蛋" */
  isTopping?: boolean;
  /** From the slot before it. */
  distance: Distance;
}

enum Distance {
  None,
  /** "米饭 一碗" */
  Gap,
  Words,
  /** "吃了一半喝了牛奶": what stands before the verb has nothing to do with the milk. */
  Verb,
  /** "米饭和一碗汤" */
  Item,
  Far,
}

/** The foods of a clause with their amounts, which people write before or behind; and amounts that go with none. */
export function countedFoods(clause: Clause) {
  const slots = slotsIn(clause);
  const apart: ToldAmount[] = [];
  slots.forEach(({ amount }, at) => {
    if (!amount) return;
    // "肥牛两盘 毛肚一盘 三个人吃的"
    const shared = amount.each && amount.isVague ? slots.slice(0, at).filter(isCountable) : [];
    if (shared.length > 1) return shared.forEach(({ foods }) => foods![0]!.amounts.push(amount));
    const food = foodOf(slots, at)?.foods!.find(({ isBeside }) => !isBeside);
    (food?.amounts ?? apart).push(amount);
  });
  let before: Food | undefined;
  for (const { foods, isAdded, isSprinkled, isTopping } of slots) {
    const [food] = foods ?? [];
    const isUncounted = food?.amounts.length === 0;
    // "加了黄瓜丝和鸡丝"
    const isLittle = isSprinkled || (isTopping && /.[丝丁末沫碎粒]$/.test(food?.name ?? ''));
    const part = isUncounted && isLittle ? 0.3 : isUncounted && isAdded ? partAdded(food.food, before) : 1;
    if (part < 1) food!.amounts.push({ ...A_LITTLE, count: part, clause: clause.index });
    before = food?.food ?? before;
  }
  return { foods: slots.flatMap(({ foods = [] }) => foods), apart };
}

const A_LITTLE = { size: 1, each: false, isVague: true, role: 'had' } as const;

/** "加了腊肉" is less than a helping, "加奶" a dash, but "面包加牛奶" a glass. */
function partAdded({ course, group, ingredients, portion }: Food, before?: Food) {
  if (group === 'dairy' && portion.grams > 50) return before && isBitten(before) ? 1 : 0.15;
  return course === 'bowl' || (!ingredients && portion.label.endsWith('份')) ? 0.5 : 1;
}

const isBitten = ({ course, group, ingredients }: Food) =>
  ingredients ? /staple|bite|treat/.test(course ?? '') : !/beverage|dairy|other/.test(group);

function slotsIn({ pieces, said, index: clause }: Clause) {
  const isAlone = /^[FL]#*[啊啦呀哦吧]?$/.test(said);
  const slots: Slot[] = [];
  let distance = Distance.Far;
  let words = '';
  for (const piece of pieces) {
    if ('words' in piece) {
      words += piece.words;
      distance = Math.max(distance, distanceOf(piece));
      continue;
    }
    const foods =
      'foods' in piece
        ? piece.foods.map((food): Mention => ({
            ...food,
            role: piece.role,
            clause,
            said,
            isAlone,
            amounts: [],
          }))
        : undefined;
    const isTopping =
      /[加放]了?[一点些]*$/.test(words) || (distance <= Distance.Item && slots.at(-1)?.isTopping);
    const isAdded = foods && /(?:[加吃喝]了?一?[点些]|[加放]了?|垫的?)$/.test(words);
    const isSprinkled =
      foods &&
      (/撒了?一?[点些上]?$/.test(words) ||
        (foods[0]!.food.group === 'fruit' && /加了?一?[点些]$/.test(words)) ||
        (distance <= Distance.Item && slots.at(-1)?.isSprinkled));
    for (const food of foods ?? []) food.isTopping = isTopping;
    slots.push({
      foods,
      amount: 'amount' in piece ? piece.amount : undefined,
      distance,
      isAdded,
      isSprinkled,
      isTopping,
    });
    words = '';
    distance = Distance.None;
  }
  return slots;
}

function distanceOf({ words, isGap }: { words: string; isGap?: boolean }) {
  if (isGap) return /\p{Script=Han}|、/u.test(words) ? Distance.Item : Distance.Gap;
  return inShort(words).includes('吃') ? Distance.Verb : Distance.Words;
}

function foodOf(slots: Slot[], at: number) {
  const { amount, distance } = slots[at]!;
  // "水煮蛋蘸酱油两个", but "馒头就腐乳一块"
  const isSeasoning = ({ food }: Mention) => food.group === 'other' && !comesIn(amount!.unit!, food);
  const isMeant = (slot: Slot) => isCountable(slot) && !(isPieces(amount!) && slot.foods!.every(isSeasoning));
  const before = slots.slice(0, at).findLast(isMeant) ?? slots.slice(0, at).findLast(isCountable);
  const next = slots.slice(at + 1).findIndex(isCountable) + at + 1;
  const after = next > at ? slots[next] : undefined;
  const toNext = after
    ? Math.max(...slots.slice(at + 1, next + 1).map((slot) => slot.distance))
    : Distance.Far;
  if (!before || !after || amount!.isVague) return before ?? (toNext < Distance.Verb ? after : undefined);
  if (toNext >= Distance.Verb || (distance === Distance.Verb && toNext === Distance.Words)) return before;
  // "一碗馄饨10个一杯豆浆": one of two belongs to what came before.
  if (slots[at + 1]!.amount && !isCountedBehind(slots, at)) return before;
  const isLeft =
    distance === toNext
      ? isCountedBehind(slots, at) || (!isCountedAhead(slots, at) && suits(amount!, before, after))
      : // "三片奶酪一口昨天的披萨"
        distance < toNext && !(toNext === Distance.Words && !weighs(amount!) && isCountedAhead(slots, at));
  // "鸡蛋吃了两个牛奶一杯"
  const isTaken =
    slots[next + 1]?.amount && slots[next + 1]!.distance === Distance.None && !slots[next + 2]?.foods;
  const isFree = before.foods!.every(({ amounts }) => !amounts.length);
  return isLeft || (isTaken && isFree) ? before : after;
}

/** Of "四个粽子，吃了一个肉的" the meat isn't counted. */
const isCountable = ({ foods }: Slot) => foods?.some(({ role }) => role !== 'beside');

/** "鸡蛋 2个 牛奶 1杯" */
function isCountedBehind(slots: Slot[], at: number) {
  let [first, last] = [at, at];
  while (first > 0 && slots[first]!.distance <= Distance.Gap) first--;
  while (last + 1 < slots.length && slots[last + 1]!.distance <= Distance.Gap) last++;
  return Boolean(slots[first]!.foods && slots[last]!.amount);
}

/** "两个橘子三个枣" */
const isCountedAhead = (slots: Slot[], at: number) =>
  Boolean(slots[at - 2]?.amount && slots[at - 1]?.foods && !slots[at - 3]?.foods && !slots[at + 2]?.amount);

/** "米饭一碗青菜" */
const suits = ({ unit }: ToldAmount, before: Slot, after: Slot) =>
  Boolean(unit) && comesIn(unit!, before.foods![0]!.food) && !comesIn(unit!, after.foods![0]!.food);

/** Many count the same pieces by different words. */
const ALIKE = [
  '颗粒',
  '个只枚贯',
  '串签',
  '根条支',
  '罐听',
  '包袋',
  '片张',
  '块角牙',
  '盘份碟例客',
  '段截节',
];

/** Where the food has a portion of such a kind: "1 碗". */
export function portionIn(unit: string, { portions }: Food) {
  const units = ALIKE.find((units) => units.includes(unit)) ?? unit;
  return portions.find(({ label }) => units.includes(label.at(-1)!));
}

export const comesIn = (unit: string, food: Food) => portionIn(unit, food) !== undefined;
