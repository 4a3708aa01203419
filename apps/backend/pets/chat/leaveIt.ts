import type { Conditions } from '../../body/conditions';
import { dietFor } from '../../food/personalDiet';
import { withFoods } from './facts/facts';

/** Where it hides, and what to have instead. */
const HIDES: [food: RegExp, says: string][] = [
  [
    /花生|坚果/,
    '只挑出碎粒不保险：酱料、油和共用的勺子、锅上也会沾到。点餐先说“过敏，一点都不能沾”，换白粥、{蒸蛋 蒸豆腐 蒸鱼}、水果',
  ],
  [
    /海鲜|[虾蟹鱼]|贝/,
    '挑掉它、涮一下都不行，汤、酱油汁和同一口锅里也有。换一样不带海鲜、锅也没煮过海鲜的，比如{白切鸡 豆腐 蒸蛋}',
  ],
  [
    /牛奶/,
    '水牛奶、羊奶、奶粉、黄油、芝士也是奶，配料表上写“乳”的都算。换{豆奶 燕麦奶 椰奶}做的，先看里面没加奶粉',
  ],
  [/鸡蛋/, '蛋糕、蛋面、沙拉酱和炸衣里也常有，挑掉蛋块不算。换{豆腐 瘦肉 鱼}，买包装的先看配料表'],
  [
    /麸质|小麦/,
    '酱油、澄面、面筋和炸衣里也有，抽掉面做的那一样不够。换米饭、米粥、红薯、玉米，配清蒸、白灼的菜，别放酱油',
  ],
  [/大豆/, '酱油、豆瓣酱和素肉里也是它，看配料表上有没有“大豆”。换{鸡蛋 瘦肉 鱼}，用盐调味'],
  [/芝麻/, '麻酱、香油和撒面的小粒都算。换醋、蒜和一点熟植物油来拌'],
];

/** What can be had without the meat in it. */
const MEATLESS: [dish: RegExp, says: string][] = [
  [/火锅|锅底|涮/, '点菌菇锅或番茄锅，先问清没放牛油和骨汤，涮豆腐、菌菇、青菜、粉丝和土豆'],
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

/** No to a food that harms somebody, with what they can do about it. `because` is "对花生过敏或忌口". */
export const leaveIt = (because: string, reason: string, conditions: Conditions) =>
  withFoods(refusal(because, reason), (food) => dietFor(conditions).allowsName([food]));

function refusal(because: string, reason: string) {
  if (because.startsWith('乳糖'))
    return `${reason}，喝多了会胀气、拉肚子，不是过敏。尝一两口、随饭吃多半没事；换成无乳糖的奶或者{豆奶 燕麦奶}做的就放心。`;
  const meatless =
    because.includes('素') && !HAS_NO_MEAT.test(reason) && MEATLESS.find(([dish]) => dish.test(reason))?.[1];
  if (meatless) return `能吃，别要带肉的：${meatless}。`;
  const hides = HIDES.find(([food]) => food.test(because))?.[1];
  return `先别碰。${reason}。${hides ? `${hides}。已经吃了又嘴麻、嗓子紧、起疹或喘，马上拨打 120。` : ''}`;
}
