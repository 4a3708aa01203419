import type { HealthMatter } from '../../../body/healthMatters';
import type { NutrientKey } from '../../../food/nutrients';
import { plainly } from './facts';
import { KINDS } from './kinds';

/** Why something suits somebody less: kinds of food and foods | in few words | with whom alone. */
const KINDS_AGAINST = `
杨桃 | 对肾有毒，一口也别碰 | kidneys dialysis
柚子 | 可能让药效过头
酒 | 是酒，吃着药一口也别沾 | antibiotic medicine
酒 | 有酒精，伤宝宝 | expecting nursing
酒 | 伤肝 | liver
酒 | 升尿酸 | gout
酒 | 能不喝就不喝
生食 | 有生的 | expecting wasting nursing
海藻 寿司 | 碘多 | thyroid
内脏 海鲜 浓汤 鱼 羊肉 鹅 | 嘌呤高 | gout
西瓜 葡萄 提子 荔枝 龙眼 香蕉 芒果 榴莲 菠萝 粥 糯米 年糕 饵块 凉皮 米粉 河粉 | 升糖快 | diabetes
高草酸 | 草酸多 | kidneyStones
高钾 | 钾高 | kidneys dialysis
辣 酸的 | 太刺激 | stomach
油炸 肥腻 浓汤 | 太油
咸货 | 太咸
甜饮 甜食 | 太甜
黏的 | 太黏
咖啡因 | 太提神
`
  .trim()
  .split('\n')
  .map((line) => {
    const [kinds = '', says = '', whom] = line.split(' | ');
    const names = kinds.split(' ').flatMap((kind) => KINDS.get(kind) ?? kind);
    return { names: names.map(plainly), says, whom: whom?.split(' ') as HealthMatter[] | undefined };
  });

/** What speaks against a food for somebody, by its kind. */
export function kindAgainst(food: string, has: ReadonlySet<HealthMatter>) {
  // "啤酒鸭" is no beer.
  const name = plainly(food).replace(/酒(?=[鸭鸡鱼])/g, '');
  return KINDS_AGAINST.find(
    ({ names, whom }) =>
      (whom?.some((matter) => has.has(matter)) ?? true) && names.some((one) => name.includes(one)),
  )?.says;
}

/** From how much on a portion has too much of it for everybody. */
export const TOO_MUCH: [key: NutrientKey, most: number, says: string][] = [
  ['saturatedFat', 8, '太油'],
  ['sodiumMg', 1300, '太咸'],
  ['sugar', 18, '太甜'],
  ['carbs', 90, '主食太多'],
  ['potassiumMg', 1200, '钾太高'],
];

/** What speaks for a food: whether more of it is better, and from which difference on. */
export type Merit = [key: NutrientKey, isMore: boolean, says: string, least: number];
export const MERITS: Merit[] = [
  ['saturatedFat', false, '油少', 3],
  ['sugar', false, '糖少', 8],
  ['sodiumMg', false, '没那么咸', 400],
  ['protein', true, '蛋白质多', 6],
  ['fiber', true, '纤维多', 3],
  ['calories', false, '热量低', 120],
];

/** Of what somebody needs more than others: how much of it counts as plenty. */
export const NEEDED: [who: RegExp, key: NutrientKey, plenty: number, says: string][] = [
  [/骨质疏松|骨量|骨折|怀?孕|哺乳|喂奶/, 'calciumMg', 250, '钙多'],
  [/贫血|缺铁/, 'ironMg', 6, '铁多'],
];

/** How somebody with an illness has any meal, where nothing else is known of it. */
export const WITH_A_MEAL: [matter: HealthMatter, says: string][] = [
  ['kidneys', '肉两三块就好，汤别喝'],
  ['diabetes', '先吃菜，饭一小碗以内，汁别拌饭'],
  ['gout', '汤别喝，别配酒'],
  ['hypertension', '汤和酱汁留下'],
  ['heart', '汤和酱汁留下'],
  ['hyperlipidemia', '肥的和皮去掉'],
  ['liver', '肥的和皮去掉，别配甜饮料'],
  ['expecting', '要全熟、趁热吃'],
];
