/** Eggs, milk and avocados are named after animals, too. */
const MEAT = /[肉鹅羊猪排虾蟹鱼肠肝翅骨腩]|鸡(?!蛋)|鸭(?!蛋)|牛(?!奶|油果)|叉烧|培根|火腿/;

/** What the names of foods say to people with an allergy, an aversion or a diet. */
const AVOIDED = new Map<string, [label: string, names: RegExp]>([
  // Fish-fragrant dishes have never seen a fish.
  ['seafood', ['海鲜', /[虾蟹贝蛤蚝鱿鲍]|鱼(?!香)|海鲜|海参|寿司/]],
  ['peanut', ['花生', /花生|坚果|宫保|沙茶/]],
  ['milk', ['牛奶', /奶|芝士|黄油|拿铁|披萨|布丁|蛋糕/]],
  ['egg', ['鸡蛋', /蛋/]],
  ['mango', ['芒果', /芒果|杨枝甘露/]],
  ['alcohol', ['酒精', /[酒醉]/]],
  ['spicy', ['辣', /辣|麻婆|剁椒|尖椒|火锅|冒菜|水煮[鱼肉牛]|宫保|鱼香|毛血旺|泡菜/]],
  // Soy sauce is brewed with wheat.
  [
    'gluten_free',
    ['麸质', /[小大]麦|面[粉条包饼]|[挂拉拌汤刀炒]面|意面|馒头|[包饺]子?$|馄饨|酱油|甜面酱|啤酒/],
  ],
  ['vegetarian', ['荤菜', MEAT]],
  ['vegan', ['动物性食物', new RegExp(`${MEAT.source}|[蛋奶]|芝士|黄油`)]],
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
