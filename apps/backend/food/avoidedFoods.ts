/** What the names of foods say to people with an allergy, an aversion or a diet. */
const AVOIDED = new Map<string, [label: string, names: RegExp]>([
  // Fish-fragrant dishes have never seen a fish.
  ['seafood', ['海鲜', /[虾蟹贝蛤蚝鱿鲍]|鱼(?!香)|海鲜|海参|寿司/]],
  ['peanut', ['花生', /花生|坚果|宫保|沙茶/]],
  ['milk', ['牛奶', /奶|芝士|拿铁|披萨|布丁|蛋糕/]],
  ['egg', ['鸡蛋', /蛋/]],
  ['mango', ['芒果', /芒果|杨枝甘露/]],
  ['alcohol', ['酒精', /[酒醉]/]],
  ['spicy', ['辣', /辣|麻婆|剁椒|尖椒|火锅|冒菜|水煮[鱼肉牛]|宫保|鱼香|毛血旺|泡菜/]],
  ['vegetarian', ['荤菜', /[肉鸡鸭鹅牛羊猪排虾蟹鱼肠肝翅骨腩]|叉烧|培根|火腿/]],
  ['vegan', ['动物性食物', /[肉鸡鸭鹅牛羊猪排虾蟹鱼肠肝翅骨腩蛋奶]|叉烧|培根|火腿|芝士/]],
]);

/** The first of the foods that the person had better not eat, and why. Unknown words count as a food's name. */
export function avoidedFood(avoided: string[], names: string[]) {
  for (const word of avoided) {
    const [label, pattern] = AVOIDED.get(word) ?? [word];
    const name = names.find((food) => pattern?.test(food) ?? food.includes(word));
    if (name) return { label, name };
  }
  return undefined;
}
