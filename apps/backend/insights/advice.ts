import { LIMITED_NUTRIENTS, type MicronutrientKey } from '@velmora/domain';
import { conditionsOf } from '../body/healthProfile';
import { foodsInText } from '../food/foodsInText';
import { nutrientsOf } from '../food/foodTable';
import { dietOf } from '../food/personalDiet';
import type { PersonalContext } from '../server/context';
import type { Followed } from './findings';
import { averageEnergy, type Period } from './period';

/** Everyday foods that hold much of a nutrient, the handiest first. */
const RICH: Partial<Record<Followed, string[]>> = {
  calories: ['米饭', '鸡蛋', '牛奶'],
  protein: ['鸡蛋', '豆腐', '牛奶', '鸡胸肉'],
  carbs: ['米饭', '玉米', '红薯'],
  fiber: ['燕麦', '西兰花', '玉米'],
  calciumMg: ['牛奶', '豆腐', '小白菜'],
  ironMg: ['瘦牛肉', '木耳', '菠菜'],
  magnesiumMg: ['坚果', '菠菜', '燕麦'],
  zincMg: ['瘦牛肉', '牡蛎', '坚果', '黄豆'],
  vitaminARaeMcg: ['胡萝卜', '南瓜', '菠菜'],
  vitaminCMg: ['橙子', '猕猴桃', '青椒'],
  vitaminDMcg: ['三文鱼', '鸡蛋', '香菇'],
  vitaminEMg: ['坚果', '葵花籽', '牛油果'],
  thiaminMg: ['猪瘦肉', '燕麦', '黄豆'],
  riboflavinMg: ['牛奶', '鸡蛋', '香菇'],
  niacinMg: ['鸡胸肉', '花生', '香菇'],
  vitaminB6Mg: ['鸡胸肉', '土豆'],
  folateMcg: ['菠菜', '芦笋', '黄豆'],
  vitaminB12Mcg: ['鸡蛋', '牛奶', '瘦牛肉', '紫菜'],
};

/** More of these harms people with some illnesses or medicines, of which a profile may know nothing. */
const ASK_FIRST: Partial<Record<Followed, string>> = {
  potassiumMg: '要不要补钾先问医生，有些降压药和肾病不能多吃。',
  vitaminKMcg: '要不要补维生素 K 先问医生，它会影响抗凝血药。',
};

const LESS: Partial<Record<Followed, (food: string) => string>> = {
  sodiumMg: (food) =>
    /[面汤粉煲锅]/.test(food) ? `「${food}」的汤汁和酱料留下一半。` : `「${food}」少吃一半，配清淡的菜。`,
  sugar: (food) => `「${food}」减半，或换成无糖的。`,
  saturatedFat: (food) => `「${food}」少吃一次，换成清蒸或瘦一些的。`,
  cholesterolMg: (food) => `「${food}」隔天再吃。`,
};

/** For whoever mustn't get thinner: something else, and as much of it. */
const INSTEAD: Partial<Record<Followed, string>> = {
  carbs: '一部分换成粗粮',
  sodiumMg: '换成少盐的做法',
  sugar: '换成不那么甜的',
  saturatedFat: '换成清蒸或瘦一些的',
  cholesterolMg: '和别的菜换着吃',
};

/** How much of these damaged kidneys can bear hangs on what a laboratory measures. */
const FOR_KIDNEYS = new Set<Followed>(['protein', 'potassiumMg']);

const ASK_DOCTOR = '要不要调整先问医生，把这些数字带给他看。';

export type Advice = ReturnType<typeof adviceFor>;

/** Proposes nothing that the person's health profile rules out, nor more of what these days had too much of. */
export function adviceFor(context: PersonalContext, period?: Period) {
  const diet = dietOf(context);
  const { has, mayLoseWeight, unknown } = conditionsOf(context);
  const portionOf = (name: string) => {
    const [known] = foodsInText(name);
    return known && nutrientsOf(known.food, known.grams);
  };
  const mayHave = (name: string) => {
    const portion = portionOf(name);
    return portion ? diet.allowsDish([name], portion) : diet.allowsName([name]);
  };
  const exceeded = period
    ? LIMITED_NUTRIENTS.filter((key) => averageOf(period, key) > limitOf(period, key))
    : [];
  /** Eggs for whoever has had too much cholesterol. */
  const addsToExcess = (name: string) =>
    exceeded.some((key) => (portionOf(name)?.[key] ?? 0) > limitOf(period!, key) / 4);
  const richIn = (key: Followed) => (RICH[key] ?? []).filter((food) => mayHave(food) && !addsToExcess(food));
  const eatsEnough =
    mayLoseWeight && period && averageEnergy(period)! > Math.max(period.targets.calories, period.leastEnergy);
  return {
    mayHave,
    richIn,
    /** More of something needs grounds: nothing may speak against it, be it known here or to a doctor alone. */
    mayPropose: (food: string) => !unknown.length && mayHave(food),
    /** Staples, meat and vegetables feed people; who mustn't get thinner does without sweets and drinks at most. */
    mayDoWithout: (food: string) => mayLoseWeight || isExtra(food),
    /** An illness or a diet asks for little of it. */
    isLimited: (key: Followed) => diet.limits[key] !== undefined,
    /** No figure is a good or a bad one for everybody then. */
    isDoctorsMatter: (key: Followed) => has.has('kidneys') && FOR_KIDNEYS.has(key),
    /** Whoever eats enough already swaps instead of adding. */
    more(key: Followed) {
      if (unknown.length) return ASK_DOCTOR;
      const foods = richIn(key).slice(0, 2).join('或');
      if (ASK_FIRST[key]) return ASK_FIRST[key];
      if (!foods) return '每天多换几样食材。';
      if (key === 'calories') return `三餐都记全了的话，每天加一份${foods}。`;
      return eatsEnough ? `每天把一样零食或主食换成${foods}。` : `每天加一份${foods}。`;
    },
    less(key: Followed, food: string) {
      if (unknown.length) return ASK_DOCTOR;
      if (!mayLoseWeight) return `「${food}」${INSTEAD[key] ?? '换着花样吃'}，分量不用减。`;
      return LESS[key]?.(food) ?? `「${food}」下次少盛三分之一。`;
    },
  };
}

const isExtra = (name: string) =>
  foodsInText(name).every(({ food: { course } }) => course === 'treat' || course === 'drink');

const averageOf = ({ days }: Period, key: MicronutrientKey) =>
  days.reduce((sum, { nutrients }) => sum + nutrients[key], 0) / days.length;

const limitOf = ({ targets }: Period, key: MicronutrientKey) => targets.micros[key] || Infinity;
