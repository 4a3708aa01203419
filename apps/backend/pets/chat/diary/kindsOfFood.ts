import type { FoodRecordItemPayload } from '@velmora/client';
import { eatenGrams } from '@velmora/domain/eatenFood';
import { foodNamed, nameAt } from '../../../food/foodNames';
import { foodsInText } from '../../../food/foodsInText';
import type { Food } from '../../../food/foodTable';

/** What somebody asks for: a food, or all of a kind. */
export interface Wanted {
  label: string;
  /** As the question calls it. */
  word: string;
  food?: Food;
  /** Grams of it in something that was eaten. */
  gramsIn: (item: FoodRecordItemPayload) => number;
  /** How much of it is right, a day in grams or a week in times. */
  right?: { unit: 'g' | '次'; least: number; most: number };
  /** How to have more. */
  more?: string;
  /** What one of it weighs: "几个鸡蛋". */
  piece?: number;
}

/**
 * Kinds of food: label | what people call them | what belongs to it: groups of the food table, or characters in the
 * name | how much is right | how to have more. "+" counts the parts of dishes, too: there is egg in a 番茄炒蛋, but a
 * beer duck is no beer.
 */
const KINDS = `
蔬菜 | 蔬菜 素菜 菜 | + vegetable | 300-500 g | 每顿多加一把{西兰花 菠菜 番茄 生菜}，一盘约 200 g。
绿叶菜 | 绿叶菜 绿叶子菜 绿叶蔬菜 绿叶 叶子菜 叶菜 青菜 绿菜 | + 青菜 白菜 菠菜 生菜 油麦菜 空心菜 菜心 韭菜 芥蓝 苋菜 茼蒿 豆苗 油菜 娃娃菜 荠菜 西洋菜 | 150-500 g | 下一顿加一盘{清炒青菜 蒜蓉菠菜 白灼生菜}就好。
水果 | 水果 生果 | + fruit | 200-350 g | 每天加一个{苹果 橙子 猕猴桃}，当加餐最合适。
粗粮 | 粗粮 杂粮 全谷物 | + 燕麦 玉米 红薯 紫薯 糙米 藜麦 荞麦 杂粮 小米 黑米 全麦 窝头 薏米 莜面 | 50-250 g | 把一半白米饭换成{糙米 燕麦 玉米 红薯}。
主食 | 主食 | + staple -珍珠 -淀粉 -土豆 | 150-700 g | 每顿一拳{米饭 面条 红薯}。
奶 | 奶制品 奶类 乳制品 牛奶 奶 | + dairy | 300-500 g | 每天加一杯{牛奶 酸奶 无糖豆浆}。
海鲜 | 海鲜 海货 | + 虾 蟹 贝 鱿鱼 生蚝 花蛤 蛤 蛏 海参 鲍鱼 三文鱼 鳕鱼 带鱼 金枪鱼 | | 一周安排两次{清蒸鱼 白灼虾}，一次一掌心大。
鱼虾 | 鱼虾 水产 | + 鱼 虾 蟹 贝 蛤 蚝 | 40-75 g | 一周安排两次{清蒸鱼 白灼虾}，一次一掌心大。
鱼 | 鱼 鱼肉 | + 鱼 鳕 | 40-75 g | 一周安排两次{清蒸鱼}，一次一掌心大。
红肉 | 红肉 | + 猪 牛 羊 排骨 里脊 五花 肉丝 瘦肉 -奶 -血 -油 | 30-75 g
肉 | 肉 肉类 荤菜 荤腥 荤 | + 肉 鸡 鸭 鹅 牛 羊 猪 排骨 里脊 五花 -蛋 -奶 -血 -油 -蜗 -肉松 | 40-75 g | 每天加一份{瘦牛肉 鸡胸肉 豆腐}，一掌心大就好。
蛋 | 鸡蛋 蛋 蛋类 | + 鸡蛋 蛋黄 鹌鹑蛋 鸭蛋 皮蛋 | 25-100 g | 每天加一个{水煮蛋}。 | 50
豆制品 | 豆制品 豆类 | + 豆腐 豆浆 豆干 豆皮 千张 腐竹 黄豆 毛豆 | 15-300 g | 每天加一块{豆腐 豆腐干}。
奶茶 | 奶茶 | 奶茶 奶盖 波波 奶绿 | 0-2 次
咖啡 | 咖啡 美式 拿铁 | 咖啡 拿铁 美式 摩卡 卡布奇诺 冷萃 浓缩 澳白 | 0-14 次
酒 | 酒 啤的 白的 | 啤酒 白酒 红酒 葡萄酒 黄酒 米酒 清酒 鸡尾酒 洋酒 威士忌 扎啤 生啤 烧酒 果酒 药酒 -啤酒鸭 -酒酿 | 0-1 次
饮料 | 甜饮料 含糖饮料 饮料 | 奶茶 可乐 汽水 果汁 饮料 冰红茶 柠檬茶 水果茶 酸梅汤 奶昔 雪碧 | 0-2 次
甜食 | 甜食 甜品 甜点 甜的 点心 糖果 | 蛋糕 蛋挞 冰淇淋 雪糕 冰棍 巧克力 糖果 饼干 曲奇 月饼 甜甜圈 布丁 泡芙 糖葫芦 瑞士卷 布朗尼 汤圆 豆沙 奶茶 可乐 绿豆糕 凤梨酥 | 0-3 次
油炸的 | 油炸的 油炸 炸的 炸物 | 炸 油条 薯条 薯片 鸡排 鸡米花 春卷 天妇罗 麻团 | 0-1 次
辣的 | 辣的 辣 | 辣 火锅 麻婆 剁椒 螺蛳粉 冒菜 毛血旺 水煮鱼 水煮牛肉 | 0-4 次
零食 | 零食 零嘴 | snack 薯片 辣条 饼干 瓜子 | 0-4 次
烧烤 | 烧烤 烤串 撸串 串 | 烧烤 烤串 羊肉串 肉串 烤翅 烤鸡翅 烤五花 烤生蚝 烤茄子 烤韭菜 | 0-1 次
粉 | 粉 | 米粉 米线 粉丝 螺蛳粉 酸辣粉 牛肉粉 羊肉粉 花甲粉 土豆粉 肥肠粉 河粉 牛河 拌粉 汤粉 炒粉 卷粉
面 | 面条 面食 面 | 面 -面包 -面筋 -面粉
饭 | 米饭 白饭 饭 | 饭
汤 | 汤 | 汤 羹
饮品 | 饮品 | beverage 奶茶 咖啡 牛奶 酸奶 豆浆 果汁
`
  .trim()
  .split('\n')
  .map((line) => line.split('|').map((part) => part.trim()))
  .map(([label = '', words = '', belongs = '', right = '', more = '', piece = '']) => {
    const [, least, most, unit] = /^(\d+)-(\d+) (g|次)$/.exec(right) ?? [];
    const marks = belongs.split(' ');
    return {
      label,
      words: words.split(' '),
      countsParts: marks[0] === '+',
      marks: marks.filter((mark) => mark !== '+'),
      right: unit ? { unit: unit as 'g' | '次', least: Number(least), most: Number(most) } : undefined,
      more: more || undefined,
      piece: piece ? Number(piece) : undefined,
    };
  });

type Kind = (typeof KINDS)[number];

/** Of a dish that has a little of it nobody says that they had some. */
const SOME = 30;

const known = new Map<string, Food | undefined>();

/** What the food table has for the name of a record. */
export function foodOf(name: string) {
  if (!known.has(name)) known.set(name, foodNamed(name) ?? foodsInText(name)[0]?.food);
  return known.get(name);
}

const isOne = ({ marks }: Kind, name: string, group?: string) =>
  marks.some((mark) => mark === group || name.includes(mark)) &&
  !marks.some((mark) => mark.startsWith('-') && name.includes(mark.slice(1)));

function gramsOfKind(kind: Kind, item: FoodRecordItemPayload) {
  const food = foodOf(item.name);
  const all = eatenGrams(item);
  // "水煮蛋" is an egg by another name.
  const isPlain = food !== undefined && !food.ingredients;
  const isNamed = isOne(kind, item.name, food?.group) || (isPlain && isOne(kind, food.name, food.group));
  const inside = kind.countsParts ? food?.ingredients : undefined;
  if (!inside) return isNamed ? all : 0;
  // What only counts as another dish has vegetables like that one, but needn't have its shrimps.
  if (!isNamed && !item.name.includes(food!.name) && !kind.marks.some((mark) => /^[a-z]+$/.test(mark)))
    return 0;
  const counted = inside.filter(({ food }) => isOne(kind, food.name, food.group));
  const share = counted.reduce((sum, { grams }) => sum + grams, 0) / food!.portion.grams;
  return aboveTraces(Math.min(1, share) * all);
}

const aboveTraces = (grams: number) => (grams < SOME ? 0 : grams);

/** "牛肉" is in a bowl of beef noodles, "火锅" in whatever is called so. */
function gramsOfFood(wanted: Food, name: string, item: FoodRecordItemPayload) {
  const all = eatenGrams(item);
  if (item.name.includes(name)) return all;
  const food = foodOf(item.name);
  const isNamed = [wanted.name, ...wanted.otherNames].includes(name);
  if (food === wanted && isNamed) return all;
  // What only counts as another dish needn't have in it what that one has.
  const inside =
    item.name.includes(food?.name ?? '-') && food?.ingredients?.find((part) => part.food === wanted);
  return inside ? aboveTraces((inside.grams / food!.portion.grams) * all) : 0;
}

const KIND_CALLED = new Map(KINDS.flatMap((kind) => kind.words.map((word) => [word, kind])));
const LONGEST = Math.max(...[...KIND_CALLED.keys()].map((word) => word.length));

/** The kind of food or the food that is named at a place of a text. */
export function foodAt(text: string, start: number): Wanted | undefined {
  const name = nameAt(text, start) || (foodNamed(text[start]!) ? text[start]! : '');
  for (let length = LONGEST; length >= name.length && length > 0; length--) {
    const word = text.slice(start, start + length);
    const kind = word.length === length && KIND_CALLED.get(word);
    if (kind) return { ...kind, word, food: foodNamed(word), gramsIn: (item) => gramsOfKind(kind, item) };
  }
  const food = foodNamed(name);
  return (
    food && {
      label: name,
      word: name,
      food,
      gramsIn: (item) => gramsOfFood(food, name, item),
      piece: pieceOf(food),
    }
  );
}

/** "8 只" weigh as much as eight. */
export function pieceOf({ portion }: Food) {
  const count = parseInt(portion.label, 10);
  return count > 0 ? portion.grams / count : undefined;
}
