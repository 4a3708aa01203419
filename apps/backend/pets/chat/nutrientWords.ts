import { fullLabel, MICRONUTRIENTS, type MicronutrientKey } from '@velmora/domain';
import type { NutrientKey } from '../../food/nutrients';
import type { Followed } from '../../insights/findings';

export type Nutrient = Followed | 'fat';

export interface Meaning {
  words: string[];
  /** Missing for what the food table doesn't know. */
  key?: Nutrient;
  label: string;
  /** Everyday foods with much of it, and such with little where one may want less. */
  much: string[];
  little: string[];
}

/** What people mean when they speak of what food holds: words | nutrient | much | little. */
const MEANINGS = `
钾 | potassiumMg | 土豆 香蕉 菠菜 口蘑 橙子
热量 大卡 千卡 多少卡 几卡 能量 卡路里 | calories | 坚果 炸鸡 薯片 珍珠奶茶 蛋糕 沙拉酱 | 黄瓜 番茄 冬瓜 魔芋 菌菇 豆腐 虾 西兰花
嘌呤 尿酸 痛风 | 嘌呤 | 动物内脏 贝类 沙丁鱼 浓肉汤 火锅汤 啤酒 | 鸡蛋 牛奶 豆腐 米饭 大部分蔬菜 水果
蛋白 | protein | 鸡胸肉 虾 瘦牛肉 鸡蛋 北豆腐 牛奶 毛豆 豆腐干 豆浆 黄豆 花生
胆固醇 血脂 | cholesterolMg | 猪肝 咸鸭蛋 鸡蛋 鱿鱼 虾 黄油 | 燕麦 豆腐 鱼 蔬菜 水果 坚果
升糖 粗粮 杂粮 慢碳 | carbs | 燕麦 糙米 荞麦面 玉米 红薯 全麦面包
盐 咸 钠 血压 | sodiumMg | 酱油 榨菜 腐乳 火腿肠 泡面 挂面 薯片 吐司面包 | 新鲜蔬菜 水果 牛奶 鸡蛋 原味坚果 豆腐
碘 | 碘 | 海带 紫菜 虾皮 海鱼 加碘盐
血糖 糖 甜 | sugar | 可乐 珍珠奶茶 橙汁 蛋糕 蜂蜜 | 草莓 柚子 番茄 黄瓜 圣女果 猕猴桃 无糖茶
碳水 主食 | carbs | 米饭 馒头 面条 燕麦 玉米 红薯 | 鸡蛋 豆腐 鱼 虾 绿叶菜 菌菇
好脂肪 omega dha 鱼油 | 好脂肪 | 三文鱼 核桃 牛油果 亚麻籽油 橄榄油
脂肪 油 | fat | 五花肉 炸鸡 薯片 坚果 蛋糕 沙拉酱 | 鸡胸肉 虾 鳕鱼 豆腐 脱脂牛奶 蔬菜 水果
纤维 便秘 通便 拉不出 排便 大便干 肠道 | fiber | 燕麦 黑豆 玉米 西兰花 木耳 梨 火龙果 红薯
维生素a 维a 眼 视力 | vitaminARaeMcg | 胡萝卜 南瓜 菠菜 红薯 鸡蛋
维生素d 维d | vitaminDMcg | 三文鱼 鸡蛋 香菇 牛奶
b族 维生素b1 维生素b2 维生素b6 | B族维生素 | 糙米 燕麦 瘦猪肉 鸡蛋 牛奶 黄豆 花生
维生素b 维b b12 | vitaminB12Mcg | 瘦牛肉 鸡蛋 牛奶 花蛤 紫菜
维生素c 维c 皮肤 美白 免疫 抵抗力 | vitaminCMg | 猕猴桃 青椒 草莓 橙子 西兰花
维生素e 维e | vitaminEMg | 坚果 葵花籽 牛油果 菠菜
钙 骨头 骨质 抽筋 长高 长个 | calciumMg | 牛奶 北豆腐 酸奶 奶酪 豆腐干 小白菜 芝麻酱 虾皮 黑芝麻
铁 补血 贫血 气血 气色 没劲 | ironMg | 瘦牛肉 鸭血 花蛤 木耳 黑芝麻 菠菜 黄豆 豆腐干
锌 | zincMg | 生蚝 瘦牛肉 虾 南瓜子 腰果 黄豆
镁 睡 失眠 | magnesiumMg | 坚果 菠菜 燕麦 牛奶 香蕉
叶酸 | folateMcg | 菠菜 芦笋 黄豆 西兰花 橙子
维生素 | 维生素 | 橙子 猕猴桃 胡萝卜 南瓜 番茄 大白菜 鸡蛋 牛奶
胖 瘦 | calories | 坚果 炸鸡 薯片 珍珠奶茶 蛋糕 沙拉酱 | 黄瓜 番茄 冬瓜 魔芋 菌菇 豆腐 虾 西兰花
`;

type Macro = Exclude<NutrientKey, MicronutrientKey>;

const MACROS: Record<Macro, [label: string, unit: string]> = {
  calories: ['热量', 'kcal'],
  protein: ['蛋白质', 'g'],
  carbs: ['碳水', 'g'],
  fat: ['脂肪', 'g'],
  waterMl: ['水分', 'ml'],
};

export function labelOf(key: NutrientKey): [label: string, unit: string] {
  const micro = MICRONUTRIENTS.find((known) => known.key === key);
  return micro ? [fullLabel(micro.label), micro.unit] : MACROS[key as Macro];
}

const meanings = MEANINGS.trim()
  .split('\n')
  .map((line): Meaning => {
    const [words = [], [name = ''] = [], much = [], little = []] = line
      .split(' | ')
      .map((part) => part.split(' '));
    const isKnown = /^\w+$/.test(name);
    return isKnown
      ? { words, key: name as Nutrient, label: labelOf(name as Nutrient)[0], much, little }
      : { words, label: name, much, little };
  });

/** Of these nobody tells what they hold by naming them: latte, avocado. */
const NO_NUTRIENT = /拿铁|[地高]铁|铁[锅板观]|牛油果|蛋白粉|油[条菜麦桃饼泼]|酱油|咸(?:鸭?蛋|鱼|菜)|糖葫芦/g;

const VITAMIN = /维(?:生素)? ?[a-e]/;

/** The first whose words occur; a vitamin is never named in passing. */
export function meaningOf(question: string) {
  const text = question.toLowerCase().replace(NO_NUTRIENT, '');
  const vitamin = VITAMIN.exec(text)?.[0].replace(' ', '');
  return meanings.find(({ words }) =>
    words.some((word) => (vitamin ? word === vitamin : text.includes(word))),
  );
}
