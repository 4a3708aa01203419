/*
 * Tells whether somebody eats enough of a kind of food that is counted in grams. `ofKind` finds
 * the kind by the words of the question, adds up what the records of the period hold of it and
 * sets the daily average against a range. Dishes count by their share of matching ingredients,
 * which `shareOf` works out.
 */
import { eatenGrams } from '@velmora/domain/eatenFood';
import { foodsInText } from '../../food/foodsInText';
import type { Food } from '../../food/foodTable';
import { dayOf } from '../../records/foodRecords';
import { withFoods } from './facts/facts';
import { maySuggest } from './foodFigures';
import type { Reading, Said } from './reading';

/**
 * One countable kind; `ofKind` takes the first whose `words` match, so the order of the list
 * decides when a question names two.
 */
interface Kind {
  words: RegExp;
  label: string;
  /**
   * Asked of single foods and of the ingredients in a dish.
   */
  isOne: (food: Food) => boolean;
  /** Grams a day. */
  least: number;
  most: number;
  /**
   * The foods in braces go through `withFoods` with what this person may have.
   */
  more: string;
}

/** What the dietary guidelines count by weight, not by nutrient. */
const KINDS: Kind[] = [
  {
    words: /蔬菜|青菜|吃菜|绿叶|(?<![点做炒买])菜(?!单|谱|市)/,
    label: '蔬菜',
    isOne: ({ group }) => group === 'vegetable',
    least: 300,
    most: 500,
    more: '每顿多加一把{西兰花 菠菜 番茄 生菜}，一盘约 200 g。',
  },
  {
    words: /水果/,
    label: '水果',
    isOne: ({ group }) => group === 'fruit',
    least: 200,
    most: 350,
    more: '每天加一个{苹果 橙子 猕猴桃}，当加餐最合适。',
  },
  {
    words: /喝奶|牛奶|奶制品|奶类|乳制品/,
    label: '奶',
    isOne: ({ group }) => group === 'dairy',
    least: 300,
    most: 500,
    more: '每天加一杯{牛奶 酸奶 无糖豆浆}。',
  },
  {
    words: /吃鱼|鱼吃|鱼虾|海鲜|水产/,
    label: '鱼虾',
    // Goes by the name, whatever group the food is in.
    isOne: ({ name }) => /[鱼虾蟹贝]/.test(name),
    least: 40,
    most: 75,
    more: '一周安排两次{清蒸鱼 白灼虾}，一次一掌心大。',
  },
  {
    words: /吃肉|肉吃|的肉|肉类|红肉|荤/,
    label: '肉',
    // The name must hold one of these characters, and 蛋 rules it out: "鸡蛋" has 鸡 in it and is no
    // meat.
    isOne: ({ group, name }) => group === 'protein' && /[肉鸡鸭牛羊猪排]/.test(name) && !name.includes('蛋'),
    least: 40,
    most: 75,
    more: '每天加一份{瘦牛肉 鸡胸肉 豆腐}，一掌心大就好。',
  },
];

/** "这礼拜蔬菜吃够没": by weight, as nobody eats fibre. */
export function ofKind(reading: Reading): Said | undefined {
  const kind = KINDS.find(({ words }) => words.test(reading.question.text));
  if (!kind) return undefined;
  const { label, isOne, least, most, more } = kind;
  const { days, records } = reading.period;
  const total = records
    .filter((record) => days.some(({ date }) => date === dayOf(record)))
    .flatMap(({ items }) => items)
    .reduce((sum, item) => sum + shareOf(item.name, isOne) * eatenGrams(item), 0);
  // Divided by the days of the period, also those without a record, and rounded to tens: 1740 g in
  // 7 days is told as 250.
  const average = Math.round(total / days.length / 10) * 10;
  const told = `记录里${label}日均约 ${average} g，建议 ${least} 到 ${most} g`;
  const howToEatMore = withFoods(more, maySuggest(reading));
  // A tenth below the minimum still passes: vegetables are too few under 270 g, not under 300.
  if (average < least * 0.9) return { text: `吃得偏少。${told}。${howToEatMore}` };
  if (/怎么|咋|如何|推荐|挑|哪些|有啥/.test(reading.question.text))
    return { text: `${howToEatMore}${told}。` };
  // Likewise a fifth above the upper end is still enough; for vegetables "不少了" begins above 600 g.
  return { text: average > most * 1.2 ? `不少了，可以匀给别的。${told}。` : `够了。${told}，照这样吃就好。` };
}

/** Of a dish the part that counts. */
function shareOf(name: string, isOne: Kind['isOne']) {
  const [known] = foodsInText(name);
  // A name in which no food is found adds nothing to the total.
  if (!known) return 0;
  const { ingredients, portion } = known.food;
  if (!ingredients) return isOne(known.food) ? 1 : 0;
  const counted = ingredients.filter(({ food }) => isOne(food));
  // With 150 g of vegetables in a portion of 300 g the share is 0.5, so 200 g eaten count as 100.
  // Capped at 1, because raw ingredients can weigh more than the portion.
  return Math.min(1, counted.reduce((sum, { grams }) => sum + grams, 0) / portion.grams);
}
