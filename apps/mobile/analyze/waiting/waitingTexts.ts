/** Also for whoever is pregnant or too thin: nothing here asks to eat less. */
export const WAITING_TIPS = [
  '先吃蔬菜，再吃蛋白质，最后吃主食，餐后血糖会更平稳。',
  '包装上的千焦数除以 4.184，就是大约的千卡数。',
  '点外卖时备注“酱汁分开放”，咸淡就由自己来定。',
  '汤面的盐大半在汤里：面吃饱，汤不必喝完。',
  '每餐有主食、有蛋白质、有蔬菜，到下一餐前都不容易饿。',
  '运动后补充一些蛋白质和主食，恢复更快，也不容易饿。',
];

interface WaitingQuiz {
  eyebrow: string;
  title: string;
  options: [string, string];
  /**
   * The place of the right answer in `options`, so swapping the two options means changing this as
   * well.
   */
  answerIndex: 0 | 1;
  reveal: string;
}

/**
 * Each reveal explains the option that answerIndex names and has to change with it. In the first,
 * 418 / 4.184 is about 99.9, so the index is 0, for 约 100 kcal.
 */
export const WAITING_QUIZZES: WaitingQuiz[] = [
  {
    eyebrow: '快问快答',
    title: '包装上写 418 kJ，大约是多少千卡？',
    options: ['约 100 kcal', '约 418 kcal'],
    answerIndex: 0,
    reveal: '1 kcal 约等于 4.184 kJ，所以 418 kJ 折算下来只有 100 kcal 左右。',
  },
  {
    eyebrow: '快问快答',
    title: '同样 100 克，哪种主食热量更高？',
    options: ['白米饭', '油条'],
    answerIndex: 1,
    reveal: '油条经过油炸，吸进了不少脂肪，同样重量的热量通常是米饭的三倍多。',
  },
  {
    eyebrow: '快问快答',
    title: '吃盖饭时，哪个小习惯能少吃些盐？',
    options: ['少淋酱汁', '先拌匀米饭'],
    answerIndex: 0,
    reveal: '盐多半藏在酱汁里。少淋一些，味道还在，盐少一截。',
  },
];
