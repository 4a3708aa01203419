import { isPieces, PIECES, POTS } from './amounts';
import { portionIn } from './countedFoods';
import type { Food } from './foodTable';

/**
 * Grams of one, by kind of food and unit, where the food has no such portion of its own; "-" is the usual portion.
 * Kinds are courses of what is cooked, groups of what isn't.
 */
const USUAL_WEIGHTS = `
               口 筷叉 勺调汤 茶  碗  碟  盒  杯 罐听  瓶 包袋   桶  壶  扎 块角牙 片 根支 条 串签贯 颗粒 段截节 朵瓣  把 球 个只
drink beverage 20   20     15  5 300   - 250 350  330 500  220 1000 600 500     15  5   15  -      -    5     15    5   - 60    -
dairy          20   20     15  5 250   - 200   -  250 250  200 1000   -   -     15 20   25 25      -    5      -    -   - 60    -
soup porridge  20   20     30  5   -   - 350 300  360 350  300  500 600   -     25 10    5  5     25    8     30    8   - 60   20
bowl           20   30     40  5   -   -   -   -    -   -    -    -   -   -     25 15    5  -     25    8     30   10 300  -    -
main egg meal  20   20     50  5   -   -   -   -    -   -    -    -   -   -     35 15   30  -     25   10     40   10   - 60   40
side           20   20     50  5   -   -   -   -    -   -    -    -   -   -     25 12   15 15     25    8     30   12  60 60    -
staple bite    15   20     40  5   -   -   -   -    - 250  300    -   -   -     50 25    -  -     30    5     60    -   - 60    -
protein        15   20     20  5 150 100 200 100  100 150  100    -   -   -     30 15   25  -     25   15     40   10  50 30    -
vegetable      15   20     35  5 150  60 150 150  150 200   50    -   -   -     25 10   20 20     30    -     40   12  60  -    -
fruit          20   20     30  5 150 150 200 200  250 250   60    -   -   -     30 15    -  -    150   10     30   12  60 30    -
treat snack    10   15     15  5 150 100 100   -  100 100   50  100   -   -     30 10   20 20     60    5     20    5  25 60   10
other           5    5     10  5   -  30   -   -    -   -   15    -   -   -     10  5    5  5      -    2      5    5   5  -    -`;

let usualWeights: Map<string, Map<string, number>> | undefined;

function readUsualWeights() {
  const [units = [], ...rows] = USUAL_WEIGHTS.trim()
    .split('\n')
    .map((line) => line.trim().split(/\s+/));
  return new Map(
    rows.flatMap((row) => {
      const weights = new Map(
        units.flatMap((alike, column) =>
          [...alike].map((unit) => [unit, Number(row.at(column - units.length))] as const),
        ),
      );
      return row.slice(0, -units.length).map((kind) => [kind, weights] as const);
    }),
  );
}

/** What a spoon, a box or a slice of such a food weighs. */
function usualWeight({ course, group, ingredients, portion }: Food, unit: string) {
  usualWeights ??= readUsualWeights();
  const grams = usualWeights.get(ingredients && course ? course : group)?.get(unit[0]!);
  // Nobody has a bowl of garlic.
  return grams ? Math.min(grams, portion.grams * 8) : undefined;
}

/** Into which food is cut. */
const CUT = '块片角牙瓣朵格段截节粒串';

/** What is heavier isn't meant by a slice. */
const MOUTHFUL = 60;

const PORTIONS_IN_POT = 3;

export const piecesIn = (label: string) => Number.parseFloat(label) || 0.5;

export const isPieceOf = ({ portion }: Food) => PIECES.includes(portion.label.at(-1)!);

export function gramsOfOne(food: Food, unit: string, count: number) {
  const { group, portion, portions } = food;
  const usual = usualWeight(food, unit);
  const named =
    portions.find(({ label }) => label.endsWith(unit)) ??
    portionIn(unit, food) ??
    // "半颗西兰花"
    (unit === '颗' ? portionIn('个', food) : undefined);
  const one = named && named.grams / piecesIn(named.label);
  // "几块鸡胸肉" are no whole breasts, but "披萨三块" three slices.
  const isServedSo = food.ingredients && portion.label.endsWith(unit);
  const areSmall = unit === '块' && count >= 3 && one && one >= 100 && group !== 'fruit' && !isServedSo;
  if (one && !(areSmall && usual)) return one;
  if (unit && POTS.includes(unit)) return portion.grams * (count < 1 ? PORTIONS_IN_POT : 1);
  const piece = isPieceOf(food) && portion.grams / piecesIn(portion.label);
  // "一张手抓饼", "一块饼干", but "一片苹果"
  if (piece && isPieces({ unit }) && (!CUT.includes(unit) || piece <= MOUTHFUL)) return piece;
  // Who orders one has a dish of them: "一个红烧肉".
  if (!usual || (unit === '个' && count <= 1)) return portion.grams;
  // Of what is counted by the dozen each is small.
  return isPieces({ unit }) && count > 1 ? Math.min(usual, (portion.grams * 1.5) / count) : usual;
}
