/*
 * Turns a text table of supplements into template objects once, while the module loads, and
 * searches the finished list. Each row is cut into five fields, and each entry of its ingredient
 * field goes through readComponent, which decides by its word whether the app follows that
 * nutrient. searchTemplates compares names in the simplified spelling of plain and only filters,
 * so it hands out the shared template objects themselves. An ingredient that doesn't fit the
 * pattern throws during loading, so a mistyped row shows at once.
 */
import type { SupplementComponent, SupplementTemplate } from '@velmora/client';
import { componentCode, SUPPLEMENT_NUTRIENT_OPTIONS } from '@velmora/domain';

/**
 * What a serving of common supplements holds, as their labels mostly say.
 * category | name | serving | ingredients | description
 * Nutrients that the app follows stand under their key, in its unit. "+" marks other nutrients, "~" mixtures.
 */
const ROWS = `
vitamin | 复合维生素 | 1片 | vitaminARaeMcg 400, vitaminDMcg 5, vitaminEMg 7, vitaminCMg 60, thiaminMg 0.7, riboflavinMg 0.7, niacinMg 7, vitaminB6Mg 0.7, folateMcg 200, vitaminB12Mcg 1.2 | 多种维生素各约半天的参考量
vitamin | 复合维生素矿物质 | 1片 | vitaminARaeMcg 300, vitaminDMcg 5, vitaminCMg 60, folateMcg 200, calciumMg 200, ironMg 5, zincMg 5, +硒 25 mcg | 维生素与常见矿物质一起补充
vitamin | 孕期复合营养素 | 1片 | folateMcg 400, ironMg 18, calciumMg 125, vitaminDMcg 10, +碘 110 mcg | 备孕与孕期常见的组合，请按医嘱选用
vitamin | 维生素 B 族 | 1片 | thiaminMg 1.4, riboflavinMg 1.4, niacinMg 15, vitaminB6Mg 1.4, folateMcg 200, vitaminB12Mcg 2.4, +泛酸 5 mg, +生物素 30 mcg | 八种 B 族维生素
vitamin | 维生素 A | 1粒 | vitaminARaeMcg 600 | 脂溶性，常随餐服用
vitamin | 维生素 B1 | 1片 | thiaminMg 10 | 单一成分
vitamin | 维生素 B2 | 1片 | riboflavinMg 5 | 单一成分
vitamin | 维生素 B6 | 1片 | vitaminB6Mg 10 | 单一成分
vitamin | 维生素 B12 | 1片 | vitaminB12Mcg 100 | 素食者常用
vitamin | 叶酸 | 1片 | folateMcg 400 | 备孕与孕早期常用
vitamin | 生物素 | 1粒 | +生物素 1000 mcg | 又叫维生素 B7
vitamin | 维生素 C | 1片 | vitaminCMg 100 | 普通片剂
vitamin | 维生素 C 泡腾片 | 1片 | vitaminCMg 1000, sodiumMg 280 | 冲水饮用，留意其中的钠
vitamin | 维生素 D3 | 1粒 | vitaminDMcg 10 | 10 微克即 400 国际单位
vitamin | 维生素 D3 K2 | 1粒 | vitaminDMcg 25, vitaminKMcg 60 | 两种脂溶性维生素的组合
vitamin | 维生素 E | 1粒 | vitaminEMg 100 | 软胶囊
mineral | 碳酸钙 D3 | 1片 | calciumMg 600, vitaminDMcg 3.1 | 随餐服用更容易吸收
mineral | 柠檬酸钙 | 1片 | calciumMg 250 | 空腹也可以服用
mineral | 钙镁锌 | 1片 | calciumMg 300, magnesiumMg 100, zincMg 5 | 三种矿物质的组合
mineral | 甘氨酸镁 | 2粒 | magnesiumMg 200 | 按元素镁计量
mineral | 葡萄糖酸锌 | 1片 | zincMg 10 | 按元素锌计量
mineral | 铁剂 | 1片 | ironMg 20 | 避免与茶、咖啡同服
mineral | 铁与维生素 C | 1片 | ironMg 14, vitaminCMg 60 | 维生素 C 帮助铁吸收
mineral | 硒酵母 | 1片 | +硒 50 mcg | 按元素硒计量
mineral | 柠檬酸钾 | 1粒 | potassiumMg 99 | 肾功能异常者请先咨询医生
sports | 乳清蛋白粉 | 1勺 | +蛋白质 24 g, 亮氨酸 2.5 g, calciumMg 120 | 一勺约 30 克
sports | 大豆分离蛋白粉 | 1勺 | +蛋白质 22 g, ironMg 3 | 植物来源，不含乳糖
sports | 一水肌酸 | 1勺 | 肌酸 3 g | 每天固定时间即可
sports | 支链氨基酸 | 1勺 | 亮氨酸 2.5 g, 异亮氨酸 1.25 g, 缬氨酸 1.25 g | 常见的 2:1:1 比例
sports | 谷氨酰胺 | 1勺 | 谷氨酰胺 5 g | 冲水饮用
sports | 左旋肉碱 | 2粒 | 左旋肉碱 1 g | 运动前常用
sports | 电解质泡腾片 | 1片 | sodiumMg 300, potassiumMg 150, magnesiumMg 50 | 大量出汗时补充
sports | 训练前复合粉 | 1勺 | ~训练前复合配方 6 g, 咖啡因 150 mg | 含咖啡因，傍晚后慎用
wellness | 深海鱼油 | 1粒 | EPA 180 mg, DHA 120 mg | Omega-3 脂肪酸
wellness | 藻油 DHA | 1粒 | DHA 200 mg | 植物来源的 Omega-3
wellness | 益生菌 | 1袋 | 益生菌 100 亿CFU | 用温水冲调
wellness | 车前子壳粉 | 1勺 | fiber 4 | 配足量的水
wellness | 菊粉 | 1勺 | fiber 5 | 水溶性膳食纤维
wellness | 叶黄素 | 1粒 | 叶黄素 10 mg, 玉米黄质 2 mg | 随餐服用
wellness | 辅酶 Q10 | 1粒 | 辅酶Q10 100 mg | 随餐服用
wellness | 氨糖软骨素 | 2片 | 氨基葡萄糖 750 mg, 软骨素 300 mg | 对海鲜过敏者请留意来源
wellness | 胶原蛋白肽 | 1袋 | 胶原蛋白肽 5 g, vitaminCMg 30 | 冲水饮用
wellness | 褪黑素 | 1片 | 褪黑素 1 mg | 睡前服用，服后不要开车
wellness | 草本舒缓片 | 1片 | ~草本复合配方 500 mg, magnesiumMg 50 | 复合草本，只标注总量
`;

/**
 * An ingredient without a mark has no entry here; readComponent then falls back to "functional".
 */
const CATEGORIES = { '+': 'nutrient', '~': 'blend' } as const;

/**
 * Splits an ingredient into mark, word, amount and unit: "+硒 25 mcg" gives "+", "硒", 25 and "mcg".
 * The word can't hold a space, as the first one ends it.
 */
function readComponent(text: string): SupplementComponent {
  const [, mark = '', word = '', amount, unit] = /^([+~]?)(\S+) ([\d.]+) ?(.*)$/.exec(text)!;
  // Only an exact key counts as followed. "vitaminCMg 60" carries no unit in the table, so its
  // name and unit both come from the option found here.
  const followed = SUPPLEMENT_NUTRIENT_OPTIONS.find(({ key }) => key === word);
  const measured = { code: componentCode(word), amount: Number(amount) };
  return followed
    ? { ...measured, name: followed.label, category: 'nutrient', unit: followed.unit, nutrient_key: word }
    : { ...measured, name: word, category: CATEGORIES[mark as '+' | '~'] ?? 'functional', unit };
}

/**
 * Without trim, the line breaks at both ends of the table would give empty rows, whose missing
 * ingredients readComponent can't read. An id is the place in the table, the first row being
 * "template-1", so a row put in between shifts the ids of all that follow.
 */
export const supplementTemplates = ROWS.trim()
  .split('\n')
  .map((row, index) => {
    // Only a bar with a space on each side separates fields, so spaces within a name such as "维生素
    // C" survive.
    const [category, name = '', serving_label, components = '', description] = row.split(' | ');
    return {
      id: `template-${index + 1}`,
      name,
      category,
      serving_label,
      components: components.split(', ').map(readComponent),
      description,
    };
  }) satisfies SupplementTemplate[];

/** "维c", "维生素 C" and "维生素C" are one word. */
const plain = (text: string) =>
  text
    .normalize('NFKC')
    .toLowerCase()
    .replace(/维(?=[a-z])/g, '维生素')
    .replace(/[\s-]+/g, '');

/** By name or ingredient. Those that are called so come before those that merely contain it. */
export function searchTemplates(words = ''): SupplementTemplate[] {
  // Empty words are contained in every name, so a search without words returns the whole catalogue
  // in table order.
  const wanted = plain(words);
  const named = supplementTemplates.filter(({ name }) => plain(name).includes(wanted));
  // Leaves out what already matched by name, or a template such as "藻油 DHA", which has DHA in both
  // its name and its ingredients, would come twice.
  const holding = supplementTemplates.filter(
    (template) =>
      !named.includes(template) && template.components.some(({ name = '' }) => plain(name).includes(wanted)),
  );
  return [...named, ...holding];
}
