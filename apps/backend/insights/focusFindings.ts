/*
 * Finds out what the records say about a free-text label. The words are matched against tables
 * that lead to nutrients, to habits counted by food name, and to water and sleep; only if none of
 * these yields a finding is the label read as a wish about one food. An empty result, or one
 * holding just undefined, makes the caller fall back on a fixed text.
 */
import { fullLabel, MICRONUTRIENTS } from '@velmora/domain';
import { conditionsOf } from '../body/healthProfile';
import { nights } from '../body/sleepRecords';
import { waterDays, waterGoal } from '../body/water';
import { foodsInText } from '../food/foodsInText';
import { countedDays } from '../nutrition/dailyIntake';
import type { PersonalContext } from '../server/context';
import { adviceFor, type Advice } from './advice';
import { judgeAmounts, judgeHabit, judgeNutrient, type Finding, type Followed, type Habit } from './findings';
import type { Period } from './period';

/** What people mean by the words in which they put what they care for. */
const MEANINGS: [words: RegExp, rests: Followed[]][] = [
  [/(?<!低)血压|水肿|咸|盐|钠/, ['sodiumMg']],
  [/(?<!低)血糖|(?<!血)糖|甜|抗老|抗衰/, ['sugar', 'fiber']],
  [/血脂|胆固醇|心脏|血管|脂肪肝/, ['saturatedFat', 'cholesterolMg', 'fiber']],
  [/减肥|减脂|减重|瘦|体重|热量|卡路里/, ['calories', 'protein']],
  [/增肌|肌肉|蛋白/, ['protein']],
  [/眼|视力/, ['vitaminARaeMcg', 'vitaminCMg', 'zincMg']],
  [/骨|长高|抽筋/, ['calciumMg', 'vitaminDMcg']],
  [/贫血|气血|气色|经期|例假/, ['ironMg', 'folateMcg', 'vitaminCMg']],
  [/备孕|孕/, ['folateMcg', 'ironMg', 'calciumMg']],
  [/免疫|感冒/, ['vitaminCMg', 'zincMg']],
  [/肠|便秘|消化|排便/, ['fiber', 'magnesiumMg']],
  [/皮肤|痘|美白/, ['sugar', 'vitaminCMg', 'vitaminEMg']],
  [/蔬菜|青菜|粗粮|杂粮/, ['fiber', 'vitaminCMg', 'folateMcg']],
  [/水果/, ['vitaminCMg', 'fiber']],
  [/油腻|肥肉|红肉/, ['saturatedFat', 'cholesterolMg']],
  [/脱发|掉发|头发|指甲/, ['protein', 'ironMg', 'zincMg']],
];

/** Less of anything would be the wrong way, and no record tells the cause. */
export const isLowBloodValue = (label: string) => /低血[糖压]|血[糖压][偏过太]?低/.test(label);

/**
 * The words are matched against the label and the inherited foods against what was recorded, so
 * the two patterns may differ widely: "痛风" in a label counts liver, shellfish and beer in the
 * meals.
 */
interface FocusHabit extends Habit {
  words: RegExp;
  /** Says nothing to whoever mustn't have it. */
  wants?: string;
}

/**
 * Entries may overlap with each other and with the nutrients: "脂肪肝" brings in the alcohol habit
 * through "肝", besides saturated fat, cholesterol and fibre. A least asks for more of the food, a
 * most for less.
 */
const HABITS: FocusHabit[] = [
  {
    words: /吃鱼|海鱼|深海/,
    label: '鱼',
    wants: '鲈鱼',
    foods: /鱼(?!香)|鳕|鲈/,
    least: 2,
    action: '这周安排一次清蒸鱼。',
  },
  {
    words: /尿酸|痛风|嘌呤/,
    label: '高嘌呤食物',
    foods: /肝|腰花|肥肠|毛肚|脑花|内脏|杂碎|[虾蟹贝蛤蚝]|牡蛎|鱿鱼|沙丁鱼|浓汤|火锅|啤酒/,
    most: 2,
    action: '内脏、海鲜和浓汤一周合起来不超过两次，痛风发作时一点都别吃。',
  },
  {
    words: /咖啡因|失眠|助眠/,
    label: '含咖啡因的饮品',
    foods: /咖啡|拿铁|美式|奶茶|浓茶|可乐/,
    most: 5,
    action: '咖啡和奶茶放在上午喝，下午换成温水。',
  },
  {
    words: /酒|肝/,
    label: '酒',
    foods: /啤酒|白酒|红酒|葡萄酒|黄酒|米酒|鸡尾酒/,
    most: 1,
    action: '聚餐时用苏打水或茶代替酒。',
  },
  {
    words: /胃|上火|辣/,
    label: '辛辣油炸的食物',
    foods: /辣|炸|麻婆|剁椒|火锅|水煮[鱼肉牛]|烧烤/,
    most: 2,
    action: '点菜时选微辣或清蒸的，油炸的隔几天再吃。',
  },
];

/** "少吃糖", "戒奶茶" */
export const WISHES_LESS = /少|不|戒|控|减/;

/** Whether the words name anything that records could tell. */
export const isAboutRecords = (words: string) =>
  [...MEANINGS.map(([pattern]) => pattern), ...HABITS.map((habit) => habit.words), /水|睡|熬夜/].some(
    (pattern) => pattern.test(words),
  ) || MICRONUTRIENTS.some((nutrient) => isNamed(nutrient, words));

/**
 * Either form of the name will do, anywhere in the label: "补钙" names calcium.
 */
const isNamed = ({ label }: { label: string }, words: string) =>
  words.includes(label) || words.includes(fullLabel(label));

/** What the records say of a direction in somebody's own words; nothing when they don't speak of it. */
export function focusFindings(context: PersonalContext, period: Period, label: string) {
  // The lookbehinds above stop "低血糖" but not "血糖偏低", which would be judged for too much sugar if
  // it got past this line.
  if (isLowBloodValue(label)) return [];
  const advice = adviceFor(context, period);
  // A set, because several words can lead to the same nutrient: "补钙长高" reaches calcium by its name
  // and by "长高", and it must weigh only once in the score.
  const nutrients = new Set<Followed>([
    ...MEANINGS.flatMap(([words, rests]) => (words.test(label) ? rests : [])),
    ...MICRONUTRIENTS.filter((nutrient) => isNamed(nutrient, label)).map(({ key }) => key),
  ]);
  // The fish habit drops out when its sea bass may not be proposed. "水肿" and "水果" contain the
  // character for water but are about sodium and fruit, so they don't bring in the water finding.
  const found = [
    ...[...nutrients].map((key) => judgeNutrient(period, key, advice)),
    ...HABITS.filter(({ words, wants }) => words.test(label) && (!wants || advice.mayPropose(wants))).map(
      (habit) => judgeHabit(period, habit),
    ),
    /水/.test(label) && !/水肿|水果/.test(label) ? water(context, period) : undefined,
    /睡|熬夜/.test(label) ? sleep(context, period) : undefined,
  ].filter((finding) => finding !== undefined);
  // A nutrient that is left to the doctor also ends the search here, so the same label can't come
  // back as a plain wish for more or less of a food.
  if (found.length || [...nutrients].some(advice.isDoctorsMatter)) return found;
  return [namedFood(period, label, advice)];
}

/** Some kidneys and hearts can't bear what is good for others. */
const water = (context: PersonalContext, { from, to }: Period) =>
  conditionsOf(context).unknown.length
    ? undefined
    : judgeAmounts({
        label: '喝水',
        unit: 'ml',
        days: countedDays(
          waterDays(context, from).filter(({ date }) => date <= to),
          to,
        ).map(({ date, total }) => ({ date, amount: total })),
        least: waterGoal(context),
        action: '两餐之间各喝一杯水。',
      });

/**
 * Minutes become hours, so 450 count as 7.5 and lie within the range of 7 to 9.
 */
export const sleep = (context: PersonalContext, { from, to }: Period) =>
  judgeAmounts({
    label: '睡眠',
    unit: '小时',
    days: context
      .own(nights)
      .list({ from, to })
      .map(({ date, duration_minutes = 0 }) => ({ date, amount: duration_minutes / 60 })),
    least: 7,
    most: 9,
    action: '今晚比平时早半小时上床。',
  });

/**
 * Strips the wish from the front and leaves the food: "我想少喝奶茶" loses "我想", "少" and "喝" and becomes
 * "奶茶". Every part is optional, so a bare food name passes unchanged.
 */
const WISH = /^(我?[想要]?)?(每天|少|多|不|戒掉?|控制?|减少?|补充?|增加|坚持|爱)*(吃|喝|点)?/;

/** "少喝奶茶": how often it was had. A food that nobody knows and nobody recorded says nothing. */
function namedFood(period: Period, label: string, advice: Advice): Finding | undefined {
  const food = label.replace(WISH, '');
  // A single character would be found inside too many recorded names.
  if (food.length < 2) return undefined;
  // The whole rest must be a name of the food; a food merely mentioned within a longer phrase
  // isn't enough. For recorded items a part will do, so "奶茶" finds "珍珠奶茶".
  const isKnown = foodsInText(food).some(({ food: { name, otherNames, similarNames } }) =>
    [name, ...otherNames, ...similarNames].includes(food),
  );
  const isRecorded = period.records.some(({ items }) => items.some(({ name }) => name.includes(food)));
  if (!isKnown && !isRecorded) return undefined;
  const wanted = /多|补|增|坚持|每天|爱/.test(label);
  // A name alone doesn't tell whether there should be more or less of it.
  if (!wanted && !WISHES_LESS.test(label)) return undefined;
  // Wanting more needs a food that may be proposed, wanting less one that may be left out.
  if (wanted ? !advice.mayPropose(food) : !advice.mayDoWithout(food)) return undefined;
  // Whatever isn't a letter or digit becomes a dot, so that brackets or plus signs in the person's
  // text can't act as pattern syntax or make the expression invalid.
  return judgeHabit(period, {
    label: food,
    foods: new RegExp(food.replace(/[^\p{L}\p{N}]/gu, '.'), 'u'),
    ...(wanted ? { least: 3 } : { most: 2 }),
    action: wanted ? `这周再安排一次${food}。` : `这周的${food}少一次。`,
  });
}
