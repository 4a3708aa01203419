import { waterGoal } from '../../body/water';
import { restOfToday, tooLowTarget } from '../../nutrition/dayRest';
import { energyOfDay } from '../../nutrition/targets';
import { askedFoods } from './askedFoods';
import { AMOUNTS } from './facts/amounts';
import { EATING_OUT } from './facts/eatingOut';
import { factAbout, withFoods } from './facts/facts';
import { HABITS } from './facts/habits';
import { KITCHEN } from './facts/kitchen';
import { SWAPS } from './facts/swaps';
import { TRAINING } from './facts/training';
import { energyOfEach, maySuggest } from './foodFigures';
import { labelOf, meaningOf } from './nutrientWords';
import type { Reading, Said } from './reading';

const SUBJECTS = {
  order: EATING_OUT,
  swap: SWAPS,
  kitchen: KITCHEN,
  myth: HABITS,
  need: AMOUNTS,
  training: TRAINING,
};

/** What everybody knows who cooks, shops and eats well. */
export function commonKnowledge(reading: Reading, subject: keyof typeof SUBJECTS): string | undefined {
  const { text } = reading.question;
  // "鸡蛋能和豆浆一起吃吗" may have been taken for a question about amounts.
  const fact = factAbout(text, SUBJECTS[subject]) ?? factAbout(text, [...KITCHEN, ...HABITS, ...AMOUNTS]);
  return fact && withFoods(fact, maySuggest(reading));
}

const figuresOf = ({ question }: Reading) => {
  const foods = askedFoods(question.text);
  return foods.length ? `${energyOfEach(foods)}。` : '';
};

/** "吃火锅怎么点" */
export const orderOut = (reading: Reading): Said => ({
  text:
    commonKnowledge(reading, 'order') ??
    withFoods(
      `先点两份蔬菜或菌菇，再点一份清蒸、白灼或小炒的{鱼 虾 瘦牛肉 豆腐}，主食一小碗。少碰油炸和糖醋，酱汁另放，饮料换成水或无糖茶。${figuresOf(reading)}`,
      maySuggest(reading),
    ),
});

/** "米饭换成什么好" */
export const swap = (reading: Reading): Said => ({
  text:
    commonKnowledge(reading, 'swap') ??
    withFoods(
      `${figuresOf(reading)}可以换成{鸡蛋 豆腐 虾 牛奶 燕麦 玉米 苹果}里合口味的一样，一次一小份，换着来就不腻。`,
      maySuggest(reading),
    ),
});

export const kitchen = (reading: Reading): Said => ({
  text:
    commonKnowledge(reading, 'kitchen') ??
    '最省事的三种做法：绿叶菜水开后焯 1 分钟再拌，肉切薄片大火快炒到变色，其他的上锅蒸 10 到 25 分钟、筷子能扎透就好。油一勺、盐最后放；闻着有异味的别留。',
});

/** "晚上吃水果会胖吗": no single food does, so the figures of those that are named. */
export const myth = (reading: Reading): Said => ({
  text:
    commonKnowledge(reading, 'myth') ??
    `胖不胖、好不好，看的是一天的总量和搭配，不看某一样。${figuresOf(reading)}今天还剩 ${Math.max(0, restOfToday(reading.context).calories)} kcal，想吃就吃一小份。`,
});

/** "一天要多少蛋白质": by the person's own targets. */
export function needs(reading: Reading): Said {
  const { context, period, question } = reading;
  const { targets } = period;
  if (
    /喝水|[杯升]水|水.{0,4}(?:[杯升]|毫升|多少)|多少.{0,3}水|毫升|喝几[升杯瓶]|喝多少/.test(question.text)
  ) {
    const water = waterGoal(context);
    return {
      text: `一天喝 ${water} ml 左右，约 ${Math.round(water / 250)} 杯，分开慢慢喝。天热、运动出汗多就再加一两杯，尿色淡黄就够了。`,
    };
  }
  const known = commonKnowledge(reading, 'need');
  if (known) return { text: known };
  const energy = energyOfDay(context, period.to);
  const key = meaningOf(question.text)?.key ?? 'calories';
  const ofDay = {
    calories: energy,
    protein: targets.protein,
    carbs: targets.carbs,
    fat: targets.fat,
    ...targets.micros,
  };
  const [label, unit] = labelOf(key);
  const first = key === 'calories' ? '' : `${label}一天 ${Math.round(ofDay[key])} ${unit} 左右。`;
  const split = `按你的目标，热量一天 ${energy} kcal，其中蛋白质 ${Math.round(targets.protein)} g、碳水 ${Math.round(targets.carbs)} g、脂肪 ${Math.round(targets.fat)} g。`;
  return { text: `${tooLowTarget(context)}${first}${split}` };
}

/** "太瘦了想长点肉" */
export function gaining(reading: Reading): Said {
  const { context, period } = reading;
  const protein = Math.round(period.targets.protein);
  return {
    text: withFoods(
      `每天多吃 300 kcal 左右，一个月重一两公斤最好。每顿多盛半碗饭，再加两次加餐：{牛奶 酸奶 豆浆}配{坚果 香蕉 全麦面包}，或者两个{鸡蛋}。蛋白质一天 ${protein} g，一周练三次力量，长的才是肌肉。你现在一天的目标是 ${energyOfDay(context, period.to)} kcal。`,
      maySuggest(reading),
    ),
  };
}

/** "练完吃什么": nothing when somebody wonders why they have no strength. */
export function aroundTraining(reading: Reading): Said | undefined {
  const isAboutFood = /[吃喝补垫饭餐]/.test(reading.question.text);
  const fact = isAboutFood && factAbout(reading.question.text, TRAINING);
  return fact ? { text: withFoods(fact, maySuggest(reading)) } : undefined;
}
