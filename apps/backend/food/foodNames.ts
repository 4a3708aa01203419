import { allFoods, foodKinds, type Food } from './foodTable';

let names: Map<string, Food> | undefined;
let longest = 0;

/** A food's own name wins over another's nickname, and a kind of its own over both. */
export function foodNames() {
  if (!names) {
    names = new Map();
    for (const key of ['similarNames', 'otherNames'] as const) {
      for (const food of allFoods()) for (const other of food[key]) names.set(other, food);
    }
    for (const food of allFoods()) names.set(food.name, food);
    for (const kind of foodKinds()) for (const name of kind.names) names.set(name, kind.food);
    longest = Math.max(...[...names.keys()].map((known) => known.length));
  }
  return names;
}

let byEnd: Map<string, string[]> | undefined;

export function namesEndingIn(character: string) {
  if (!byEnd) {
    byEnd = new Map();
    for (const name of foodNames().keys()) {
      const end = name.at(-1)!;
      byEnd.set(end, [...(byEnd.get(end) ?? []), name]);
    }
  }
  return byEnd.get(character) ?? [];
}

export const foodNamed = (name: string) => foodNames().get(name);

/** "米饭是糙米的" makes 糙米饭 of it, "烤串，羊肉的" 羊肉串. */
export const nameOfKind = (name: string, kind: string) =>
  [name, name.replace(/子$/, '')]
    .flatMap((whole) => [...whole].map((_, from) => kind + whole.slice(from)))
    .find((known) => foodNamed(known));

/** "土豆泥", "芒果汁" */
export const MADE_OF =
  /^[泥派饼丝丁糕圈脯丸串饺汁堡]|^卷(?![了着成])|^包(?![在着进好住])|^[面粉](?![条包食团丝皮末利])/;

/** The longest food name that begins here, unless one as long begins in it: of "照烧鸡腿" it's the 鸡腿. */
export function nameAt(text: string, start: number) {
  const name = longestAt(text, start);
  if (isBroth(name, text.slice(start + name.length))) return name;
  for (let later = 1; later < name.length; later++) {
    const other = longestAt(text, start + later);
    // Of "红豆奶茶" the 豆奶 isn't one either.
    const isLater =
      later + other.length > name.length &&
      other.length >= name.length &&
      nameAt(text, start + later).length > 0;
    if (isLater && !MADE_OF.test(text.slice(start + name.length))) return '';
  }
  return name;
}

/** Of "泡面汤没喝" the noodles were had. */
export const isBroth = (bowl: string, after: string) =>
  after.startsWith('汤') && foodNamed(bowl)?.course === 'bowl';

function longestAt(text: string, start: number) {
  foodNames();
  for (let length = Math.min(longest, text.length - start); length > 1; length--) {
    const name = text.slice(start, start + length);
    const isCut = WORD.test(text.slice(start + length - 1, start + length + 1));
    if (foodNamed(name) && !isCut) return name;
  }
  return '';
}

/** No name ends within one: "鸡肉饭团", "鸡蛋面包", "柠檬鸡翅". */
const WORD =
  /饭团|面[包筋]|[鸡鸭鹅][蛋翅腿爪脚掌胗胸脖心架]|腐[干皮脑乳泡丝]|虾[仁滑皮饺米条片]|蟹[黄柳棒]|鱼[丸香]|肉[松丸]|蛋[糕挞黄白清]|[包卷夹][着住]/;
