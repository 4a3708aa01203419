import { isPieces, PARTS, type ToldAmount, weighs, weightTold } from './amounts';
import type { Clause } from './clauses';
import type { Mention } from './countedFoods';
import type { Food } from './foodTable';

/*
 * Whether two foods that somebody names are one: a dish and its kind, its parts, or more of the same.
 */

export const ONE: ToldAmount = { count: 1, unit: '份', size: 1, each: false, role: 'had', clause: 0 };

/** "三个菜一个汤：糖醋排骨、炒青菜、番茄蛋汤", "两个素菜" */
export const isKindOf = ({ name, food, amounts }: Mention, { name: kind, amounts: counted }: Mention) =>
  DISHES.test(kind)
    ? food.course === 'main' || food.course === 'side'
    : kind === '凉菜'
      ? !counted.length && food.group === 'vegetable' && !food.ingredients
      : kind === '水果'
        ? food.course === 'fruit'
        : kind.length === 1 && name.length > 1 && name.endsWith(kind) && (!amounts.length || !counted.length);

const DISHES = /^[荤素]?菜$|^小炒$|^炒菜$/;

/** What is in them is up to the eater. */
const PUT_TOGETHER =
  /卤味$|熟食$|^自助|撸串$|[盒份便快套]饭$|便当$|餐$|荤.素$|麻辣烫$|香锅$|冒菜$|关东煮$|全家桶$|拼盘$|轻食碗?$/;

export const isOneDish = ({ food, name }: Mention) =>
  food.ingredients !== undefined && name !== '菜' && !PUT_TOGETHER.test(name);

/** "火锅，吃了300克牛肉" tells what was in it. */
export function isNamedByParts(whole: Mention, all: Mention[]) {
  const parts = all.slice(all.indexOf(whole) + 1);
  // "三文鱼盖饭，三文鱼80克米饭120克"
  const isWeighedPart = ({ name, amounts }: Mention) =>
    amounts.some(weighs) && (whole.name.includes(name) || (name.endsWith('饭') && whole.name.endsWith('饭')));
  if (isOneDish(whole) && parts.filter(isWeighedPart).length > 1) return true;
  // "炖了只鸡，喝了碗汤，吃了个鸡腿"
  const isPiece = ({ name }: Mention) =>
    name !== whole.name && name.startsWith(whole.name) && !name.endsWith('蛋');
  if (MADE_FOR_ALL.test(whole.said) && parts.some(isPiece)) return true;
  // "便当一份，鸡胸西兰花糙米", but "麻辣烫一份，米饭一碗"
  const isCounted = parts.some(({ amounts }) => amounts.length) || !PUT_TOGETHER.test(whole.name);
  if (isCounted && whole.amounts.some(({ isVague, unit }) => !isVague && !/^(?:顿|人份)$/.test(unit ?? '')))
    return false;
  // "盒饭：鱼香肉丝、鸡腿、米饭", "麻辣烫，里面有宽粉、娃娃菜、牛肉丸"
  if (PUT_TOGETHER.test(whole.name))
    return (
      parts.filter(({ food }) => !/drink|treat|fruit/.test(food.course ?? '')).length > 1 ||
      // "盒饭，鸡腿饭"
      parts.some(({ food }) => food.course === whole.food.course && /^碗$|饭$/.test(food.name))
    );
  // "蛋炒饭，隔夜饭一碗半，鸡蛋两个"
  const inIt = whole.food.ingredients?.map(({ food }) => food) ?? [];
  // "三明治自己做的，两片吐司夹鸡蛋"
  const isOwn =
    MADE_MYSELF.test(whole.said) && parts.length > 1 && parts.every(({ said }) => !/[加配]/.test(said));
  const isToldOf = (part: Food) => parts.some(({ food, amounts }) => food === part && amounts.length);
  if (inIt.filter(isToldOf).length > (isOwn ? 0 : 1)) return true;
  const raw = parts.filter(({ food }) => isRaw(food));
  return (
    (/火锅/.test(whole.food.name) || /自助|^(?:烧烤|[烤炸]串|烤肉|铁板烧)$/.test(whole.name)) &&
    (raw.length > 1 || raw.some(({ amounts }) => amounts.length))
  );
}

const MADE_FOR_ALL = /[炖煮烤做杀买炒烧卤蒸]了#?[FL]$/;

const MADE_MYSELF = /自制|自己?[做打炒煮拌榨包]的/;

const isRaw = ({ ingredients, group }: Food) => !ingredients && /protein|vegetable/.test(group);

/** "酸菜鱼吃了几块鱼", "买了饺子，饺子吃了十个": more is said of a food that was named before. */
export function isMoreOf(before: Mention, mention: Mention, { said }: Clause) {
  const { food, name, amounts, role } = mention;
  if (before.role === 'not' || before.role === 'beside' || DISHES.test(before.name)) return false;
  // "儿子的阳春面推给我，我那碗雪菜面也吃了"
  if (before.name !== name && /我自?己?的?那[碗份盘杯]/.test(said)) return false;
  // "吃了碗拉面，汤都喝完了"
  if (name === '汤' && before.food.course === 'bowl' && !amounts.length) return true;
  // "两个橙子，半个柚子，水果当饭"
  if (name === '水果' && !amounts.length && isKindOf(before, mention)) return true;
  // "羊排，啃了四根骨头"
  if (name === '骨头' && before.food.course === 'main') return before.amounts.push(...amounts) > 0;
  if (isOfDish(before, mention)) return true;
  // "锅包肉五块，溜肉段没点": what counts as the same in the table is still another dish.
  const isNamedSo = [name, before.name].some((one) => one.length > 1 && food.similarNames.includes(one));
  // "炒莴笋和炒苦瓜", but "拉面，二细"
  const isTold = role === 'not' || before.amounts.length > 0 || mention.clause === before.clause;
  if (before.food === food && isNamedSo && isTold && !isNameOfBoth(name, before.name)) return false;
  // "榴莲一房，三百克肉"
  const isPicked = /[肉鸡鸭鹅牛羊排腩]/.test(before.name) && /[捞夹挑舀]了?#/.test(said);
  const isFlesh = name === '肉' && (before.food.ediblePercent !== undefined || isPicked);
  // Half a jin of it has no shell.
  for (const amount of isFlesh ? amounts.filter(weighs) : [])
    Object.assign(amount, { count: weightTold(amount), unit: '克' });
  const whole = amounts.some(({ unit }) => unit && PARTS.includes(unit))
    ? name.replace(/(?<=.)[片块丁]$/, '')
    : name;
  if (before.food !== food && !before.name.endsWith(whole) && !isFlesh) return false;
  // "一盆酸菜鱼，捞了几片鱼"
  const isPart = before.name !== name && amounts.some(({ unit }) => unit && PARTS.includes(unit));
  // "烤了六个鸡翅，老公吃了四个鸡翅"
  const isPartLeft = before.amounts.some(isPieces) && amounts.some(isPieces);
  if (role === 'not') before.role = isPartLeft ? before.role : role;
  else if (role !== 'had') return false;
  else if (isPart) return before.amounts.push(...amounts) > 0;
  else if (
    !isFlesh &&
    before.amounts.some(({ isVague }) => !isVague) &&
    amounts.some(isWhole) &&
    !SAYS_HOW_MUCH.test(said)
  )
    return false;
  // "喝了咖啡，冰美式" tells which; "拉面，二细" would be known to few.
  if (before.food === food && !before.amounts.length && !food.similarNames.includes(name)) before.name = name;
  // "拌面，问我加面不"
  if (/加/.test(said) && amounts.length && amounts.every(({ isVague }) => isVague)) return true;
  // "羊肉泡馍，两个馍掰的" are no two bowls.
  const isInBowl = before.food.course === 'bowl' && name.length < 2 && before.name !== name;
  // "青椒牛柳配米饭，多打了半份饭"
  const isOnTop = !before.amounts.length && amounts.some((amount) => amount.role === 'more');
  if (isOnTop) before.amounts.push({ ...ONE, clause: before.clause });
  before.amounts.push(...amounts.filter((amount) => !isInBowl || !isPieces(amount)));
  return true;
}

/** "饺子" and "韭菜饺子" */
const isNameOfBoth = (one: string, other: string) => one.endsWith(other) || other.endsWith(one);

/** What was picked out of a dish is no second food. */
function isOfDish({ name: dish, food, amounts: before }: Mention, part: Mention) {
  const { name, amounts, role, said, isAlone } = part;
  // "红烧鸡腿，鸡腿只啃了一半"
  if (name === dish || (name.length > 1 && dish.endsWith(name) && amounts.length)) return false;
  // "丸子汤，丸子吃了六个，汤剩下了"
  if (food.course === 'soup') {
    if (dish.startsWith(name) && !before.length) before.push(...amounts);
    return dish.startsWith(name) || (name === '汤' && role === 'not' && before.some(isPieces));
  }
  // "酸菜鱼，鱼片吃完了酸菜剩着"
  const isInside =
    (name.length > 1 && dish.includes(name.replace(/[片块丁肉]$/, ''))) ||
    // "黄焖鸡，土豆都吃了"
    (/都[吃喝]|[吃喝][完光]|剩/.test(said) &&
      !PUT_TOGETHER.test(dish) &&
      // The rice is half of a 盖饭, but the noodles are all of a 炸酱面.
      (!dish.endsWith(name) || /(?<!炒)饭$/.test(dish)) &&
      (dish.includes(name) || food.ingredients?.some((inside) => inside.food === part.food)));
  const isServed = food.course === 'main' || food.course === 'bowl';
  return (
    isInside === true &&
    isServed &&
    !isAlone &&
    amounts.every(({ unit }) => !unit) &&
    !/[加又再另]|里的/.test(said)
  );
}

/** "饺子吃了十个", but not "晚上又吃了十个饺子". */
const SAYS_HOW_MUCH = /^[^早中晚又还再]*[FL][^早中晚又还再FL#]*[吃喝][^FL#]*#/;

const isWhole = ({ unit, role }: ToldAmount) => Boolean(unit) && /had|ate/.test(role);
