import type { Conditions } from '../../body/conditions';
import type { AvoidedFood } from '../../food/avoidedFoods';
import { dietFor } from '../../food/personalDiet';
import { withFoods } from './facts/facts';

/** What can be had without the meat in it. */
const MEATLESS: [dish: RegExp, says: string][] = [
  [/火锅|锅底|番茄锅|涮/, '点菌菇锅或番茄锅，先问清没放牛油和骨汤，涮豆腐、菌菇、青菜、粉丝和土豆'],
  [
    /麻辣烫|冒菜|串串|关东煮|香锅/,
    '请店家用清水煮，不放骨汤和牛油，拣豆腐、腐竹、菌菇、青菜和粉丝，丸子别拿',
  ],
  [/饺|包子|馄饨/, '换素三鲜或香菇青菜馅的，问一句有没有放猪油'],
  [
    /(?:[拌汤肉凉炒热干担小拉]面|面条|米粉|河粉|[蛳辣]粉|米线)/,
    '换番茄或菌菇汤底的，加豆腐和青菜，先问汤是不是骨头熬的',
  ],
  [/汉堡|披萨|三明治|盖饭|炒饭|沙拉/, '点素的那一种，请店家别放肉和火腿'],
];

/** What is in it is no meat that could be left out: "沙琪玛通常含鸡蛋". */
const HAS_NO_MEAT = /含(?:鸡?蛋|牛?奶|蜂蜜|黄油)/;

/** No to a food that harms somebody, with what they can do about it. */
export const leaveIt = (ruledOut: AvoidedFood, conditions: Conditions) =>
  withFoods(refusal(ruledOut), (food) => dietFor(conditions).allowsName([food]));

/** What stands before an answer to something else: "凉皮多少大卡". */
export function warnOf({ because, name, has, instead }: AvoidedFood, conditions: Conditions) {
  if (!has) return `你${because}，${name}自己就别吃了。`;
  const advice = because.includes('过敏') || !instead ? '别放也别沾' : instead;
  return withFoods(`你${because}，${name}常含${has}，${advice}。`, (food) =>
    dietFor(conditions).allowsName([food]),
  );
}

function refusal({ because, name, has, instead }: AvoidedFood) {
  const reason = `你${because}，${name}${has ? `常含${has}` : '不适合'}`;
  if (because.startsWith('乳糖'))
    return `${reason}，喝多了会胀气、拉肚子，不是过敏。尝一两口、随饭吃多半没事；${instead}。`;
  const meatless =
    because.includes('素') && !HAS_NO_MEAT.test(reason) && MEATLESS.find(([dish]) => dish.test(reason))?.[1];
  if (meatless) return `能吃，别要带肉的：${meatless}。`;
  const trace = because.includes('过敏') && instead ? TRACE : '';
  return `先别碰。${reason}。${instead ? `${instead}。` : ''}${trace}`;
}

/** Whoever is allergic isn't helped by little of it. */
export const TRACE = '沾一点也可能发作：嘴麻、嗓子紧、起疹或喘，马上拨打 120。';
