import type { MealType } from '@velmora/client';
import { fullLabel, MICRONUTRIENTS, type MicronutrientKey } from '@velmora/domain';
import { healthProfile } from '../../body/healthProfile';
import { waterGoal } from '../../body/water';
import { avoidedFood, ruledOutBy } from '../../food/avoidedFoods';
import { foodsNamed } from '../../food/foodsInText';
import { nutrientsOf, type Food } from '../../food/foodTable';
import { judgeNutrient, type Followed } from '../../insights/findings';
import { averageEnergy } from '../../insights/period';
import { restOfToday, tooLowTarget } from '../../nutrition/dayRest';
import type { Meal } from '../../nutrition/meals';
import { energyOfDay, targetsOn } from '../../nutrition/targets';
import { eatenNutrients } from '../../records/recordItems';
import type { PersonalContext } from '../../server/context';
import { carbs, salt } from './eatingAnswers';
import type { Reading, Said } from './reading';

type Nutrient = Followed | 'fat';

interface Meaning {
  words: RegExp;
  key: Nutrient;
  /** Everyday foods with much of it, and such with little. */
  much: string;
  little?: string;
}

/** What people mean when they speak of what food holds; the first whose words occur. */
const MEANINGS: Meaning[] = [
  {
    words: /热量|[大千]卡|多少卡|能量|卡路里/,
    key: 'calories',
    much: '坚果 炸鸡 薯片 奶茶 蛋糕 沙拉酱',
    little: '黄瓜 番茄 冬瓜 魔芋 菌菇 豆腐 虾 西兰花',
  },
  {
    words: /[盐咸钠]|血压/,
    key: 'sodiumMg',
    much: '酱油 蚝油 豆瓣酱 腐乳 榨菜 火腿肠 腊肉 方便面 挂面 面包 饼干 话梅 火锅汤底',
    little: '新鲜蔬菜 水果 牛奶 鸡蛋 无盐坚果 豆腐',
  },
  {
    words: /蛋白|肉/,
    key: 'protein',
    much: '鸡胸肉 瘦牛肉 虾 鸡蛋 豆腐 牛奶 希腊酸奶 毛豆',
  },
  {
    words: /升糖|粗粮|杂粮|碳水|主食/,
    key: 'carbs',
    much: '燕麦 糙米 荞麦面 玉米 红薯 全麦面包 藜麦',
  },
  {
    words: /[糖甜]/,
    key: 'sugar',
    much: '奶茶 可乐 果汁 风味酸奶 蜂蜜 蛋糕 蜜饯 糖醋菜',
    little: '草莓 柚子 番茄 黄瓜 圣女果 猕猴桃 无糖茶 白开水',
  },
  {
    words: /胆固醇|血脂/,
    key: 'cholesterolMg',
    much: '蛋黄 动物内脏 蟹黄 鱿鱼 虾 黄油',
    little: '燕麦 豆腐 鱼 蔬菜 水果 坚果',
  },
  {
    words: /脂肪|油|腻/,
    key: 'fat',
    much: '五花肉 炸鸡 薯片 坚果 蛋糕 黄油 沙拉酱',
    little: '鸡胸肉 虾 鳕鱼 豆腐 脱脂牛奶 蔬菜 水果',
  },
  { words: /纤维|蔬菜|青菜|吃菜|便秘/, key: 'fiber', much: '燕麦 西兰花 芹菜 木耳 玉米 豆子 梨 火龙果' },
  {
    words: /钙|骨|(?<!酸)奶(?!茶)/,
    key: 'calciumMg',
    much: '牛奶 酸奶 奶酪 北豆腐 豆腐干 芝麻酱 虾皮 小白菜 西兰花',
  },
  { words: /铁|补血|贫血|气血/, key: 'ironMg', much: '瘦牛肉 猪肝 鸭血 蛤蜊 木耳 黑芝麻 菠菜 红豆' },
  { words: /锌/, key: 'zincMg', much: '生蚝 瘦牛肉 虾 南瓜子 腰果 黄豆' },
  { words: /钾/, key: 'potassiumMg', much: '土豆 香蕉 菠菜 蘑菇 橙子' },
  { words: /镁|睡/, key: 'magnesiumMg', much: '坚果 菠菜 燕麦 牛奶 香蕉' },
  { words: /叶酸/, key: 'folateMcg', much: '菠菜 芦笋 黄豆 西兰花 橙子' },
  { words: /维(生素)?a|眼/i, key: 'vitaminARaeMcg', much: '胡萝卜 南瓜 菠菜 鸡蛋 蓝莓' },
  { words: /维(生素)?d/i, key: 'vitaminDMcg', much: '三文鱼 鸡蛋 香菇 强化牛奶' },
  { words: /维(生素)?b|[Bb]族/i, key: 'vitaminB12Mcg', much: '瘦肉 鸡蛋 牛奶 燕麦 紫菜' },
  { words: /维(生素)?c|皮肤|美白/i, key: 'vitaminCMg', much: '猕猴桃 橙子 草莓 青椒 西兰花' },
  { words: /omega|dha|鱼油|好脂肪/i, key: 'fat', much: '三文鱼 核桃 亚麻籽 牛油果 橄榄油' },
  {
    words: /嘌呤|尿酸/,
    key: 'protein',
    much: '动物内脏 贝类 沙丁鱼 浓肉汤 啤酒',
    little: '鸡蛋 牛奶 大部分蔬菜 水果 米饭',
  },
  {
    words: /胖|瘦|饱/,
    key: 'calories',
    much: '坚果 炸鸡 薯片 奶茶 蛋糕 沙拉酱',
    little: '黄瓜 番茄 冬瓜 魔芋 菌菇 豆腐 虾 西兰花',
  },
];

const LABELS: Partial<Record<Nutrient, [label: string, unit: string]>> = {
  calories: ['热量', 'kcal'],
  protein: ['蛋白质', 'g'],
  carbs: ['碳水', 'g'],
  fat: ['脂肪', 'g'],
};

function labelOf(key: Nutrient): [string, string] {
  const micro = MICRONUTRIENTS.find((known) => known.key === key);
  return LABELS[key] ?? [fullLabel(micro!.label), micro!.unit];
}

const meaningOf = (text: string) => MEANINGS.find(({ words }) => words.test(text));

const allowed = ({ advice }: Reading, foods: string) =>
  foods.split(' ').filter((food) => advice.mayHave(food));

const EVERYDAY_FOODS = '鸡蛋 鸡胸肉 虾 鱼 瘦牛肉 豆腐 牛奶 燕麦 红薯 西兰花 番茄 苹果';

function figuresOf(food: Food, key: Nutrient) {
  const portion = nutrientsOf(food);
  const amount = (name: Nutrient) => {
    const [label, unit] = labelOf(name);
    return `${label} ${Math.round(portion[name] * 10) / 10} ${unit}`;
  };
  const both = key === 'calories' ? amount(key) : `${amount(key)}，${amount('calories')}`;
  return `${food.name}${food.portion.label}（${food.portion.grams}g）${both}`;
}

/** Of what the question names, how much a day had of it. */
export function amountOfDay(context: PersonalContext, text: string, records: Meal[]) {
  const key = meaningOf(text)?.key;
  if (!key || key === 'calories') return '';
  const targets = targetsOn(context, context.today());
  const eaten = eatenNutrients({ items: records.flatMap(({ items }) => items) })[key];
  const target = key in targets.micros ? targets.micros[key as MicronutrientKey] : targets[key as 'protein'];
  const [label, unit] = labelOf(key);
  return `${label} ${Math.round(eaten)} ${unit}，目标 ${Math.round(target)} ${unit}。`;
}

/** "牛奶和豆浆哪个热量高", "一碗米饭多少卡" */
export function compare(reading: Reading): Said {
  const { text } = reading.question;
  const { key } = meaningOf(text) ?? { key: 'calories' as const };
  const foods = foodsNamed(text);
  if (!foods.length) return richIn(reading);
  const [label] = labelOf(key);
  const sorted = [...foods].sort((a, b) => b.per100g[key] - a.per100g[key]);
  const most =
    foods.length > 1 ? `同样重量，${sorted[0]!.name}的${label}最高，${sorted.at(-1)!.name}最低。` : '';
  return { text: `${most}${foods.map((food) => figuresOf(food, key)).join('；')}。` };
}

/** "补钙吃什么", "哪些东西盐多" */
export function richIn(reading: Reading): Said {
  const { text } = reading.question;
  const meaning = meaningOf(text);
  if (!meaning) return { text: `每天换着吃就不会缺：${allowed(reading, EVERYDAY_FOODS).join('、')}。` };
  const [label] = labelOf(meaning.key);
  const { much, little } = meaning;
  if (!little)
    return { text: `${label}多的食物：${allowed(reading, much).join('、')}。每天挑一两样换着吃。` };
  const few = `少的有${allowed(reading, little).join('、')}`;
  const many = `多的有${much.replaceAll(' ', '、')}`;
  return {
    text: /[低少无控]|不[高多]|友好/.test(text) ? `${few}。${many}，少碰就好。` : `${many}。${few}。`,
  };
}

const SWAPS: [words: RegExp, foods: string, how: string][] = [
  [/[盐咸味钠]|酱油|清淡/, '葱 姜 蒜 香醋 柠檬 花椒 胡椒 香菜 番茄 香菇', '提味，盐最后放，少一半也有味道'],
  [/饭|主食|面|馒头|粥|粉|升糖/, '糙米饭 杂粮饭 燕麦 荞麦面 玉米 红薯 全麦面包', '换掉一半，饱得更久'],
  [/奶茶|可乐|饮料|汽水|[白喝]水|咖啡|酒/, '无糖茶 气泡水加柠檬 黑咖啡 牛奶', '代替，先从每天少一杯开始'],
  [/[糖甜]|蛋糕|冰淇淋/, '草莓 苹果 香蕉 无糖酸奶 红枣', '代替，甜味够，糖少得多'],
  [/零食|薯片|嘴馋/, '原味坚果 苹果 无糖酸奶 水煮蛋 毛豆 圣女果', '代替，一次一小份'],
  [/(?<![炒做])菜/, '西兰花 胡萝卜 菠菜 番茄 南瓜 玉米', '换着来，切碎了包饺子、煎饼或炖汤更容易入口'],
  [/奶/, '无糖豆浆 酸奶 豆腐 燕麦奶', '代替'],
  [/蛋/, '豆腐 牛奶 鸡胸肉 虾', '代替'],
  [/[肉鸡]/, '鱼 虾 豆腐 鸡蛋 瘦牛肉 菌菇', '代替，清蒸或少油煎'],
  [/[油炸酱]/, '橄榄油 菜籽油 油醋汁 无糖酸奶', '代替，一天的油不超过 25 到 30 g'],
];

const HANDY: [meal: RegExp, foods: string][] = [
  [/breakfast/, '水煮蛋 牛奶 全麦面包 玉米 燕麦 豆浆 香蕉'],
  [/snack/, '苹果 无糖酸奶 水煮蛋 原味坚果 圣女果'],
  [/./, '番茄鸡蛋面 清蒸鱼 鸡胸肉 豆腐 蒜蓉西兰花 杂粮饭 青菜'],
];

/** What anybody has at home or gets at the next corner. */
export function handyFoods(reading: Reading, meal: MealType) {
  const [, foods] = HANDY.find(([meals]) => meals.test(meal))!;
  const without = ruledOutBy(reading.question.text);
  return allowed(reading, foods)
    .filter((food) => !avoidedFood(without, [food]))
    .slice(0, 5);
}

/** "米饭换成什么好" */
export function swap(reading: Reading): Said {
  const [, foods, how] = SWAPS.find(([words]) => words.test(reading.question.text)) ?? [
    /./,
    EVERYDAY_FOODS,
    '换着吃',
  ];
  return { text: `可以用${allowed(reading, foods).join('、')}${how}。` };
}

/** "吃火锅怎么点" */
export function orderOut(reading: Reading): Said {
  const proteins = allowed(reading, '鱼 虾 瘦牛肉 鸡胸肉 豆腐 鸡蛋').join('、');
  const { text } = reading.question;
  const place = /奶茶|咖啡|喝/.test(text)
    ? '选小杯、无糖或三分糖，用牛奶不用奶精，不加珍珠和奶盖。'
    : /火锅|麻辣烫|冒菜|串/.test(text)
      ? '锅底选清汤、番茄或菌菇，蘸料用醋、蒜和香菜，少麻酱和油碟，汤不喝。'
      : '选清蒸、白灼、炖和凉拌的，少点油炸、糖醋和红烧；酱汁另放，汤汁不拌饭。';
  return {
    text: `${place}先点两份蔬菜或菌菇，再点一份${proteins}，主食一小碗。饮料换成水或无糖茶。`,
  };
}

const KITCHEN: [words: RegExp, how: string][] = [
  [/发芽|发霉|变质|异味|野/, '发芽的土豆、发霉的和有异味的都整个扔掉，煮熟也去不掉毒。'],
  [
    /剩|隔夜|冰箱|冷藏|放|存|坏|过期/,
    '做好的菜两小时内放进冰箱，荤菜两三天、绿叶菜一天内吃完，吃前彻底热透。过期的、有异味的扔掉。',
  ],
  [/蛋/, '鸡蛋水开后煮 8 到 10 分钟全熟；炒和蒸也要到完全凝固。'],
  [
    /[鸡牛肉排]/,
    '鸡胸肉先用盐水或牛奶泡半小时，中火每面煎 4 分钟，再焖 3 分钟，切开不见粉色就好。炖牛肉小火一个半小时。',
  ],
  [/[鱼虾]/, '鱼用姜和葱去腥，水开后蒸 8 分钟；虾白灼 2 到 3 分钟，变红卷起就熟。'],
];

export const kitchen = ({ question }: Reading): Said => ({
  text:
    KITCHEN.find(([words]) => words.test(question.text))?.[1] ??
    '绿叶菜水开后焯 1 分钟，西兰花 2 分钟，红薯蒸 25 分钟。蒸、煮、焯比煎炸省一半以上的油。',
});

/** "晚上吃水果会胖吗": no single food does, so the figures of those that are named, or of some like them. */
export function myth(reading: Reading): Said {
  const { context, question } = reading;
  const kinds: [RegExp, string][] = [
    [/水果/, '苹果 橙子 草莓 西瓜'],
    [/夜宵|宵夜|晚/, '牛奶 番茄鸡蛋汤 香蕉 燕麦'],
    [/零食|下午茶/, '苹果 酸奶 坚果'],
    [/./, '米饭 鸡蛋 苹果 牛奶'],
  ];
  const named = foodsNamed(question.text);
  const foods = named.length
    ? named
    : foodsNamed(allowed(reading, kinds.find(([words]) => words.test(question.text))![1]).join(' '));
  const when = /先|顺序|几点|什么时候|[早午晚]上|空腹|前|后/.test(question.text)
    ? '什么时候吃差别不大，睡前两小时吃完更舒服；先吃菜和肉，再吃主食，血糖更稳。'
    : '';
  return {
    text: `胖不胖看一天的总量，不看某一样。${when}${foods.map((food) => figuresOf(food, 'calories')).join('；')}。今天还剩 ${Math.max(0, restOfToday(context).calories)} kcal。`,
  };
}

/** "一天要多少蛋白质": by the person's own targets. */
export function needs(reading: Reading): Said {
  const { context, period, question } = reading;
  const { text } = question;
  const { targets } = period;
  const energy = energyOfDay(context, period.to);
  if (/(?<!碳)水(?!果)|毫升/.test(text)) {
    const water = waterGoal(context);
    return {
      text: `一天喝 ${water} ml 左右，约 ${Math.round(water / 250)} 杯。出汗多就再加一两杯，分开慢慢喝。`,
    };
  }
  if (/水果/.test(text))
    return { text: '一天 200 到 350 g 水果，约一个苹果加一小把草莓，分两次吃。果汁不算。' };
  if (/蔬菜|青菜/.test(text))
    return { text: '一天 300 到 500 g 蔬菜，一半是菠菜、西兰花这样的深色菜，约每餐两拳头。' };
  const key = meaningOf(text)?.key ?? 'calories';
  const ofDay = {
    calories: energy,
    protein: targets.protein,
    carbs: targets.carbs,
    fat: targets.fat,
    ...targets.micros,
  }[key];
  const [label, unit] = labelOf(key);
  const foods = allowed(reading, '鸡蛋 牛奶 鸡胸肉 瘦牛肉 豆腐 坚果 香蕉 燕麦').slice(0, 5).join('、');
  const wantsMore = /[长增涨胖]|壮|太瘦/.test(text)
    ? `想长肉就每顿加一份${foods}，每天多吃 300 kcal 左右，配合力量训练。`
    : '';
  const first = key === 'calories' ? '' : `${label}一天 ${Math.round(ofDay)} ${unit} 左右。`;
  return {
    text: `${wantsMore}${tooLowTarget(context)}${first}热量一天 ${energy} kcal，蛋白质 ${Math.round(targets.protein)} g，碳水 ${Math.round(targets.carbs)} g，脂肪 ${Math.round(targets.fat)} g。`,
  };
}

/** "这样吃能瘦吗": what was eaten against what the body uses. Nothing while either is unknown. */
export function balance({ context, period }: Reading): Said | undefined {
  const { tdee } = healthProfile(context);
  const average = averageEnergy(period);
  if (!tdee || average === undefined) return undefined;
  const less = tdee - average;
  const kilos = Math.abs((less * 7) / 7700).toFixed(1);
  const told =
    less > 100
      ? `少 ${less} kcal，照这样一周约轻 ${kilos} kg`
      : less < -100
        ? `多 ${-less} kcal，这样吃瘦不了`
        : '差不多，体重会保持';
  const slower = less > 800 ? '这有点快，每天多吃一份主食或鸡蛋，身体才跟得上。' : '';
  return { text: `记录里日均吃 ${average} kcal，一天消耗约 ${Math.round(tdee)} kcal，${told}。${slower}` };
}

/** "最近蔬菜够吗": nothing when no nutrient is meant. */
export function ofNutrient(reading: Reading): Said | undefined {
  const key = meaningOf(reading.question.text)?.key;
  if (!key || key === 'fat') return undefined;
  if (key === 'carbs') return carbs(reading);
  if (key === 'sodiumMg') return salt(reading);
  const finding = judgeNutrient(reading.period, key, reading.advice);
  return (
    finding && {
      text: `${finding.brief}。${finding.points < 100 ? finding.action : ''}`,
      findings: [finding],
    }
  );
}

/** Whatever was made of the question: of the foods that it names everybody learns the figures. */
export function withFigures(said: Said, { question, advice }: Reading): Said {
  const without = ruledOutBy(question.text);
  const missing = foodsNamed(question.text).filter(
    ({ name }) => !said.text.includes(name) && advice.mayHave(name) && !avoidedFood(without, [name]),
  );
  if (!missing.length) return said;
  return {
    ...said,
    text: `${said.text}\n${missing.map((food) => figuresOf(food, 'calories')).join('；')}。`,
  };
}
