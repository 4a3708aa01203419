import { avoidedFood } from '../food/avoidedFoods';
import type { FoodNutrients } from '../food/nutrients';
import type { MealPayload } from './submission';

export interface Meal {
  names: string[];
  nutrients: FoodNutrients;
  payload: MealPayload;
  /** Of the person's health profile. */
  goal?: string;
  avoided: string[];
}

const isSnack = ({ payload }: Meal) => payload.meal_type.endsWith('snack');

/** Without figures: people correct amounts, and the totals beside the text follow them. */
export function describe({ names }: Meal) {
  const shown =
    names.length > 4 ? `${names.slice(0, 3).join('、')}等 ${names.length} 种食物` : names.join('、');
  return `${shown}。`;
}

function warning({ names, avoided }: Meal) {
  const found = avoidedFood(avoided, names);
  return found && `注意：健康档案里写着${found.because}，这餐有${found.name}。`;
}

/** What the next bites or the next meal could do better, the most useful first. */
export function proportionAdvice(meal: Meal) {
  const { calories, protein, fiber, sugar, sodiumMg } = meal.nutrients;
  const advice = isSnack(meal)
    ? [
        calories > 500
          ? '这份加餐抵得上一顿正餐，分两次吃会更合适。'
          : calories > 300 && '这份加餐接近半顿正餐，分两次吃会更合适。',
        sugar > 25 && '糖分偏高，今天其余时间尽量选无糖饮品。',
      ]
    : [
        calories > 900 && '总量偏多，主食留下三分之一，八分饱就好。',
        protein < 15 && '蛋白质偏少，可以加一个鸡蛋、一杯牛奶或一块豆腐。',
        fiber < 5 && '蔬菜和粗粮偏少，再配一份绿叶菜会更均衡。',
        sodiumMg > 1500 && `钠约 ${Math.round(sodiumMg)} mg，已是一天的大部分，下一餐清淡些。`,
      ];
  const given = [warning(meal), ...advice].filter(Boolean);
  return given.slice(0, 2).join('') || '分量和搭配都合适，照这样吃就好。';
}

/** How the energy is made up, against what the Chinese dietary reference intakes advise. */
export function macroComment({ nutrients }: Meal) {
  const energy = { protein: nutrients.protein * 4, carbs: nutrients.carbs * 4, fat: nutrients.fat * 9 };
  const total = energy.protein + energy.carbs + energy.fat;
  if (total < 1) return undefined;
  const percent = (part: number) => Math.round((part / total) * 100);
  const [protein, carbs, fat] = [percent(energy.protein), percent(energy.carbs), percent(energy.fat)];
  const verdict =
    fat > 35
      ? '脂肪偏高，下一餐少油少炸。'
      : protein < 10
        ? '蛋白质占比偏低。'
        : carbs > 70
          ? '以碳水为主，配些蛋白质更抗饿。'
          : carbs < 40
            ? '碳水偏少，适量补充主食。'
            : '比例均衡。';
  return `供能占比：蛋白质 ${protein}%，碳水 ${carbs}%，脂肪 ${fat}%。${verdict}`;
}

export function absorptionNotes({ names, nutrients }: Meal) {
  const { ironMg, vitaminCMg, calciumMg, fat, vitaminARaeMcg } = nutrients;
  if (ironMg > 2 && names.some((name) => /茶|咖啡|拿铁/.test(name))) {
    return '茶和咖啡会妨碍铁的吸收，饭后一小时再喝更好。';
  }
  if (ironMg > 3 && vitaminCMg > 25) return '维生素 C 能帮助这餐的铁被身体吸收。';
  if (ironMg > 3) return '这餐含铁不少，配一份橙子或青椒，维生素 C 能让铁更好吸收。';
  if (vitaminARaeMcg > 200 && fat > 5) return '维生素 A 要和油脂一起吃才好吸收，这餐正合适。';
  if (calciumMg > 200) return '这餐的钙不少，多晒太阳补充维生素 D，钙才留得住。';
  return undefined;
}

export function contextAdvice({ nutrients, payload, goal = '' }: Meal) {
  const { protein, carbs, calories, fat } = nutrients;
  const timings: Record<string, string> = {
    post_workout:
      protein >= 20 && carbs >= 40
        ? '练后这一餐蛋白质和碳水都够，有助于恢复。'
        : protein < 20
          ? `练后建议补足 20 g 以上蛋白质，这餐约 ${Math.round(protein)} g，可以加一杯牛奶或两个鸡蛋。`
          : '练后可以多吃些主食，碳水能帮助肌肉恢复。',
    before_sleep:
      calories > 300 || fat > 15
        ? '睡前吃得偏多偏油，尽量留出两小时再休息。'
        : '睡前这个分量合适，不会影响休息。',
    daily: '日常活动量不大时，饭后走十五分钟有助于平稳血糖。',
  };
  const goals: Record<string, string> = {
    fat_loss: calories > 600 ? '减脂期这餐可以少吃两成主食。' : '减脂期保持这个分量就好，注意吃够蛋白质。',
    muscle_gain:
      protein < 30
        ? '增肌期每餐最好有 30 g 左右蛋白质，可以再加一份瘦肉或豆制品。'
        : '增肌期的蛋白质够了，配合力量训练。',
    maintain: '维持体重时，按现在的分量规律吃就好。',
  };
  const advice = [timings[payload.activity_timing ?? ''], goals[payload.diet_goal ?? ''] ?? goals[goal]];
  return advice.filter(Boolean).join('') || undefined;
}
